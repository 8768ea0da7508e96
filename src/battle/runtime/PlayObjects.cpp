// Who comes into the battle and who leaves it, and what a death brings to the living.

#include <algorithm>
#include <utility>

#include "battle/BattleInterface.h"
#include "battle/behaviors/CollisionBehavior.h"
#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/FireBehavior.h"
#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/PropBehavior.h"
#include "battle/bullets/BulletBase.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/MapEvent.h"
#include "battle/map/MapRuntimeC.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/ObjectEffect.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/Achievements.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/DragonFlight.h"
#include "battle/runtime/LevelRules.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/Tomb.h"
#include "battle/skills/SkillFactory.h"
#include "battle/skills/UnitSkills.h"
#include "engine/nodes/Node.h"
#include "services/AudioMgr.h"
#include "services/Timer.h"
#include "services/math2d.h"
#include "services/umengSdk.h"
#include "services/utils.h"
#include "tables/MonsterProperties.h"
#include "tables/SkillProperties.h"
#include "tables/StableGameProperties.h"
#include "tables/TowerProperties.h"
#include "tables/TowerTalentProperties.h"

ObjectBase* MapRuntime::newObject(const std::string& classId, Value state) {
    ObjectBase* object = map_.newObject(classId, std::move(state));
    if (!object) return nullptr;
    object->mapRuntime_ = this;
    object->preparePlay();
    object->updateView();
    return object;
}

void MapRuntime::addBullet(std::unique_ptr<BulletBase> bullet) {
    if (Node* view = bullet->getView(); view && map_.getBatchLayer())
        map_.getBatchLayer()->add(view->shared_from_this(), BULLET_ZORDER);
    bullets_.push_back(std::move(bullet));
}

void MapRuntime::addBingLong(ObjectBase& dragon) {
    flights_.push_back(std::make_unique<DragonFlight>(dragon));
}

void MapRuntime::addTimer(double delay, std::function<void()> callback) {
    timers_.emplace_back(Timer::Params{.delay = delay, .callback = std::move(callback)});
}

void MapRuntime::objectDestroyed(ObjectBase& object) {
    if (object._hasBeRemoved) return;
    tell(MapEvent::OBJECT_DESTROY, &object);
    if (const auto* monster = object.get<MonsterBehavior>()) BattleDataManager::addGold(monster->deadGold_);
    removeObject(object);
}

void MapRuntime::removeObject(ObjectBase& object, bool hasReachedExit) {
    if (auto* collision = object.get<CollisionBehavior>()) collision->setCollisionEnabled(false);
    if (object.has(BehaviorKind::Monster))
        removeMonster(object, hasReachedExit);
    else if (object.has(BehaviorKind::Hero))
        removeHero(object);
    else if (PropBehavior::of(object))  // what is left of it stays to be seen
        map_.checkobjects_.remove(object), map_.removeCheckObjs_.add(object);
    else
        map_.removeObject(object);
    // Whoever was to fight it may fight others again.
    for (ObjectBase* unit : map_.checkobjects_)
        if (unit->_willNearAttackIndex == object.index_) unit->_willNearAttackIndex = 0;
}

void MapRuntime::removeMonster(ObjectBase& monster, bool hasReachedExit) {
    AudioMgr::playSound(monster.get<MonsterBehavior>()->row->sound_dead);
    if (hasReachedExit) {
        if (const auto level = utils::getSDKLevelID(true))
            umengSdk::customEvent_1("new_monster_lose", *level,
                                    std::to_string(BattleDataManager::getCurRound()));
        map_.removeObject(monster);
    } else {
        rewardKill(monster);
        fall(monster, [this, &monster] { map_.removeObject(monster); });
    }
    forget(monster);
    feedTowers(monster);
    map_.addDestroyedMonsterCount();
}

void MapRuntime::rewardKill(ObjectBase& monster) {
    const auto& traits = *monster.get<MonsterBehavior>();
    if (traits.deadGold_ > 0) showEffect(monster, "Add_gold");
    for (ObjectBase* hero : map_.getHero())
        if (auto& growing = *hero->get<HeroBehavior>(); !growing.isDead_)
            growing.heroAddExp(traits.row->addExp);
    Achievements::killed();
    rules_->monsterKilled(monster);
}

// Altars draw energy from everybody who leaves, the magic tower of souls from those near it once it has
// learned to.
void MapRuntime::feedTowers(const ObjectBase& monster) {
    for (const BuiltTower& built : towers_) {
        auto& tower = static_cast<TowerObject&>(*built.tower);
        const TowerTalentRow* gathers = tower.mainID_ == "160304" ? tower.talent(2) : nullptr;
        if (gathers && math2d::dist(tower.centre(), monster.centre()) <= tower.row().collectRange)
            tower.addTowerFantasy(gathers->killRestore);
    }
    for (ObjectBase* altar : soldierTowers_)
        static_cast<TowerObject*>(altar)->addPlunderPower(
            StableGameProperties().MONSTER_DIE_ADD_PLUNDER_POWER);
}

void MapRuntime::relocate(ObjectBase& unit, Vec2 to) {
    forget(unit);
    unit.setPosition(to.x, to.y);
}

// Nobody fights it or looks at it any more.
void MapRuntime::forget(ObjectBase& unit) {
    collisionEngine_.forget(unit);
    if (unit.has(BehaviorKind::Hero)) {
        BattleDataManager::forgetOpponents(unit);
        for (const ObjectSet* kind : {&map_.simpleMonsters, &map_.bossMonsters})
            for (ObjectBase* monster : *kind) monster->get<FireBehavior>()->noLook(unit);
    } else {
        BattleDataManager::clearHeroesOfMonster(unit);
        for (const auto* side : {&map_.heros, &map_.soldiers})
            for (ObjectBase* hero : *side) hero->get<FireBehavior>()->noLook(unit);
    }
}

void MapRuntime::removeHero(ObjectBase& hero) {
    forget(hero);
    auto& self = *hero.get<HeroBehavior>();
    self.isDead_ = true;
    if (hero._isSoldier) {
        std::erase(map_.soldiers, &hero);
        std::erase(map_.fireTotem_, &hero);
        return fall(hero, [this, &hero] { map_.removeObject(hero); });
    }
    Trigger* skill = SkillFactory::reviveSkill(hero);
    ObjectBase* nobody = nullptr;
    const bool isCalledBack =
        skill && skill->left <= 0 && SkillFactory::checkIsSkillPowerEnough(hero, *skill->skill, nobody);
    if (isCalledBack) skill->left = skill->skill->skillCD / MILLISECOND;
    const double skillCD = skill ? skill->left : 0;
    self.reviveTime_ = isCalledBack ? 0 : hero.attributes.liveCd / MILLISECOND;
    fall(hero, [this, &hero, isCalledBack, skillCD] {
        tombs.push_back(std::make_unique<Tomb>(hero, *this, isCalledBack, skillCD));
    });
    map_.uiLayer->heroDestroyed(hero.mainID_);
}

Tomb* MapRuntime::tombOf(const std::string& hero) const {
    const auto found = std::ranges::find_if(tombs, [&](const auto& tomb) { return tomb->mainID == hero; });
    return found == tombs.end() ? nullptr : found->get();
}

// Nobody meets it any more, but it is seen until its death has played.
void MapRuntime::fall(ObjectBase& object, std::function<void()> gone) {
    map_.checkobjects_.remove(object);
    map_.removeCheckObjs_.add(object);
    map_.simpleMonsters.remove(object);
    map_.bossMonsters.remove(object);
    object.setState(ObjectState::DEATH);
    if (object.get<DestroyedBehavior>()->_dieToCallUnitFunc) ++heirs_;
    // When the animation says so; at its end at the latest.
    const auto setFree = [this, &object] {
        const auto free = std::exchange(object.get<DestroyedBehavior>()->_dieToCallUnitFunc, {});
        if (!free) return;
        free();
        --heirs_;
    };
    object.playAni("Death", false, true, setFree, [setFree, gone = std::move(gone)] {
        setFree();
        gone();
    });
}
