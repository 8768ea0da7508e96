// What the player orders heroes and altars: where to go, which errands to run, whom to summon.

#include <algorithm>
#include <cmath>
#include <utility>

#include "battle/behaviors/FireBehavior.h"
#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/bullets/BulletBase.h"
#include "battle/bullets/BulletFactory.h"
#include "battle/map/LifeLine.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectEffect.h"
#include "battle/map/RangeObject.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/Achievements.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/Errands.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "battle/runtime/Tomb.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillBase.h"
#include "services/AudioMgr.h"
#include "services/math2d.h"
#include "tables/HeroProperties.h"
#include "tables/SkillProperties.h"
#include "tables/SoldierProperties.h"
#include "tables/StableGameProperties.h"
#include "tables/TowerProperties.h"
#include "tables/WordLanguage.h"

namespace {
void setPost(ObjectBase& hero, Vec2 post) { hero.patrolX_ = post.x, hero.patrolY_ = post.y; }

void stand(ObjectBase& hero, ObjectState state) {
    hero.get<MovableBehavior>()->unbindPath();
    setPost(hero, hero.position());
    hero.setState(state);
    hero.playAni("Idle", true, true);
    hero.fastUpdateView();
}

// To be seen only: a skill that does nothing.
void throwCoin(ObjectBase& monster, ObjectBase& altar) {
    const BulletRow* coin = BulletProperties.find("150102");
    if (!coin) return;
    MapRuntime& runtime = *altar.mapRuntime_;
    auto bullet = BulletFactory::newBullets(coin->bulletType, {.runtime = runtime,
                                                               .source = &monster,
                                                               .target = &altar,
                                                               .weaponConfig = *coin,
                                                               .trajectory = PARABOLA,
                                                               .skillConfig = std::make_shared<SkillRow>()});
    if (bullet) runtime.addBullet(std::move(bullet));
}

int loot(const TowerObject& altar, std::size_t victims) {
    const auto& [fromEach, once] = altar.row().plunderFactor;
    return victims > 0 ? static_cast<int>(std::ceil(victims * fromEach + once)) : 0;
}
}  // namespace

// --- Going

void MapRuntime::moveSingleHeroTo(ObjectBase& hero, Vec2 to) {
    hero.get<FireBehavior>()->nofind();
    auto& self = *hero.get<HeroBehavior>();
    if (self.isDead_ || hero.isStunned()) return;
    BattleDataManager::forgetOpponents(hero);
    self.backInFight();
    // Where no way leads, the hero guards the place where it is.
    if (!hero.get<MovableBehavior>()->moveByRoad(to)) return stand(hero, ObjectState::IDLE);
    setPost(hero, to);
    hero.setState(ObjectState::MOVE);
    hero.playAni("Move_Side", true, true);
}

void MapRuntime::moveMasterTo(Vec2 to) {
    const std::vector<Vec2> places = Map::calPos(to.x, to.y);
    const auto& heroes = map_.getHero();
    for (std::size_t i = 0; i < std::min(heroes.size(), places.size()); ++i)
        moveSingleHeroTo(*heroes[i], places[i]);
}

// --- Errands: all go, the fallen too, and come back to where they were.

void MapRuntime::heroDoTask(RangeObject& task) {
    if (nowHeroTask) return;
    for (ObjectBase* hero : map_.getHero()) {
        auto& self = *hero->get<HeroBehavior>();
        // Who is carried off already comes back first.
        if (hero->buffs_)
            for (const auto& [slot, buff] : std::map(hero->buffs_->timeBuff_))
                if (buff->row.addData.disappear) BuffBase::clearOneTimeBuff(*hero, slot);
        self.leftFrom = hero->position();
        if (self.isDead_) continue;
        relocate(*hero, Map::offTheMap);
        stand(*hero, ObjectState::STOP);
    }
    for (const auto& tomb : tombs) tomb->leave();
    Errands::write(task, WordLanguage("OnErrand"), 50);
    task.playAni("AfterClick");
    task._canTouch = false;
    std::erase(canTouchRanges, &task);
    nowHeroTask = &task;
    taskSpentTime = task.area.spendTime / MILLISECOND;
}

void MapRuntime::checkHeroTaskOver(double dt) {
    const TaskBonus bonus = Errands::bonus(map_);
    for (const ObjectBase* hero : map_.getHero()) {
        const auto& self = *hero->get<HeroBehavior>();
        if (self.isDead_) continue;
        const auto& [work, factor] = self.row->questSpeed;
        taskSpentTime -= work * factor / MILLISECOND * dt * (1 + bonus.time / FOUDATION_PERCENT);
    }
    if (taskSpentTime <= 0) endTask(1 + bonus.gold / FOUDATION_PERCENT);
}

void MapRuntime::endTask(double goldFactor) {
    for (ObjectBase* hero : map_.getHero()) {
        auto& self = *hero->get<HeroBehavior>();
        const auto home = std::exchange(self.leftFrom, {});
        if (!home) continue;
        // Who has just fallen will get his stone there.
        relocate(*hero, *home);
        setPost(*hero, *home);
        if (!self.isDead_) stand(*hero, ObjectState::IDLE);
    }
    for (const auto& tomb : tombs) tomb->comeBack();
    RangeObject& task = *nowHeroTask;
    nowHeroTask = nullptr;
    taskSpentTime = 0;
    taskBars_.erase(&task);
    BattleDataManager::addGold(task.area.awardCount * goldFactor);
    if (Node* layer = map_.getBatchLayer()) showEffectAt(*layer, "Add_gold", task.centre(), BULLET_ZORDER);
    map_.removeObject(task);
}

// --- Altars

void MapRuntime::callTowerSoldier(ObjectBase& altar, int summon, Vec2 to) {
    constexpr const char* sounds[] = {"Wood", "Water", "Dragon"};
    const SoldierPrice& wanted = static_cast<TowerObject&>(altar).row().soldiers.at(summon - 1);
    if (!SoldierProperties.find(wanted.soldier) || BattleDataManager::getGoldCount() < wanted.gold) {
        AudioMgr::playSound(AudioMgr::allUIEffect::Error);
        return;
    }
    BattleDataManager::costGold(wanted.gold);
    AudioMgr::playSound(sounds[summon - 1]);
    for (ObjectBase* former : std::vector(map_.soldiers)) {
        auto& self = *former->get<HeroBehavior>();
        if (former->mainID_ != wanted.soldier || self._towerIndex != altar.index_) continue;
        self._isReplaceDie = true;
        handler_->hit(nullptr, *former, MapEventHandler::deadly);
    }
    for (const Vec2 place : math2d::calcPos(to, StableGameProperties().TOWER_SOLDIER_NUMS.at(summon - 1)))
        if (ObjectBase* soldier = newSoldier(wanted.soldier, place))
            soldier->get<HeroBehavior>()->_towerIndex = altar.index_;
    Achievements::summoned();
}

std::vector<ObjectBase*> MapRuntime::whomToPlunder(TowerObject& altar) {
    constexpr int everybody = 999;
    constexpr TargetFlags monsters = {0, 0, 0, 0, 0, 0, 0, 1, 1, 1};
    return SkillBase::dealTarget(*this, altar.centre(), altar.row().plunderRange, everybody, monsters,
                                 &altar);
}

int MapRuntime::plunderGold(TowerObject& altar) { return loot(altar, whomToPlunder(altar).size()); }

void MapRuntime::plunder(TowerObject& altar) {
    if (!altar.canPlunder()) return;
    AudioMgr::playSound("Altar");
    const std::vector<ObjectBase*> victims = whomToPlunder(altar);
    if (const int gold = loot(altar, victims.size()); gold > 0) BattleDataManager::addGold(gold);
    for (ObjectBase* monster : victims) throwCoin(*monster, altar);
    for (ObjectBase* other : soldierTowers_) static_cast<TowerObject*>(other)->emptyPlunderPower();
    Achievements::plundered();
}

ObjectBase* MapRuntime::newSoldier(const std::string& id, Vec2 place) {
    ObjectBase* soldier = map_.newObject("static", Value::Record{{"defineId", id},
                                                                 {"behaviors", "HeroBehavior"},
                                                                 {"x", place.x},
                                                                 {"y", place.y},
                                                                 {"patrolX", place.x},
                                                                 {"patrolY", place.y}});
    if (!soldier) return nullptr;
    soldier->mapRuntime_ = this;
    soldier->get<HeroBehavior>()->initMonsterSkillAndBuff(*this);
    map_.soldiers.push_back(soldier);
    return soldier;
}
