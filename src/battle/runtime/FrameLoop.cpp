// One frame of the battle, kind by kind. A hit can remove anybody, so whoever may hit is called from a copy
// of his list, and bullets are gone through from the last to the first.

#include <algorithm>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/FireBehavior.h"
#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/bullets/BulletBase.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/MapRuntimeC.h"
#include "battle/map/ObjectEffect.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/BossCountdown.h"
#include "battle/runtime/DragonFlight.h"
#include "battle/runtime/LevelRules.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "battle/runtime/Tomb.h"
#include "battle/runtime/Weather.h"
#include "battle/skills/AreaObject.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillFactory.h"
#include "services/Timer.h"
#include "tables/TowerProperties.h"

namespace {
constexpr double waveBeat = 0.1;
}

void MapRuntime::tick(double dt) {
    map_.forgetFormerObjects();
    if (!starting_ || paused_) return;
    time_ += dt;
    if (time_ - lastSecond_ >= waveBeat) {
        lastSecond_ = time_;
        if (!over_) handler_->time();
    }
    weather_->tick(dt);
    tickStates(dt);
    tickHeroes(dt);
    tickMonsters(dt);
    tickTowers(dt);
    for (ObjectBase* item : ObjectSet(map_.dayeItems_)) item->tick(dt);
    if (!over_) tickCollisions();
    tickBullets(dt);
    tickTombs(dt);
    if (BattleDataManager::getCurRound() > 0) {
        tickTasks();
        tickMechanisms(dt);
        rules_->tick(dt);
    }
    if (nowHeroTask) checkHeroTaskOver(dt);
    tickBosses(dt);
    checkVictory();
    dealLoveRival(dt);
    tickTimers(dt);
}

void MapRuntime::tickStates(double dt) {
    for (ManualSkill& skill : map_.manualSkills) skill.left = std::max(0.0, skill.left - dt * MILLISECOND);
    for (ObjectBase* area : ObjectSet(map_.getObjectsByClassId("areaobject")))
        if (!area->_hasBeRemoved) static_cast<AreaObject*>(area)->tickArea(dt);
    for (ObjectBase* object : ObjectSet(map_.checkobjects_))
        if (object->classIndex_ == kMapObjectClassIndexStatic) BuffBase::tickBuffBase(*object, dt);
}

void MapRuntime::tickHeroes(double dt) {
    std::vector<ObjectBase*> heroes = map_.getHero();
    heroes.insert(heroes.end(), map_.soldiers.begin(), map_.soldiers.end());
    for (ObjectBase* hero : heroes) {
        SkillFactory::reduceSkilCD(*hero, dt);
        if (hero->get<HeroBehavior>()->isDead_) continue;
        findOpponent(*hero);
        hero->tick(dt);
        hero->get<FireBehavior>()->bList.clear();
    }
    makeElbowRoom(heroes, dt);
}

// A hero or soldier that guards its post looks for a monster nobody else has taken.
void MapRuntime::findOpponent(ObjectBase& hero) {
    using enum ObjectState;
    using namespace BattleDataManager;
    const ObjectState state = hero.curState;
    if (state == MOVE || state == ATTACK || hero.isStunned() || isHeroHasTarget(hero)) return;
    const Attributes& worth = hero.attributes;
    const Vec2 post{hero.patrolX_ + hero.radiusOffsetX_, hero.patrolY_ + hero.radiusOffsetY_};
    // Who was held up on a long way goes on by road, and fights when he is there.
    const bool isFar = (hero.centre() - post).length() > 2 * worth.patrolRange;
    if (isFar && !isHeroHasNearAttTarget(hero)) {
        if (state == IDLE) moveSingleHeroTo(hero, {hero.patrolX_, hero.patrolY_});
        return;
    }
    const auto near =
        getRangeEnemies(hero, post, worth.patrolRange > 0 ? worth.patrolRange : worth.fireVision);
    if (near.empty()) return goBackToPost(hero);
    const auto canTake = [&](const ObjectBase& monster) {
        const int mode = monster.get<MonsterBehavior>()->AImode_;
        if (mode == MONSTER_AI_MODE_ONE || mode == MONSTER_AI_MODE_Five) return false;
        if (monster.isHide || monster._isImpact || !map_.shows(monster)) return false;
        if (hero.walkLayer() == MONSTER_WALK_LAYER_SKY) return true;
        return hero.walkLayer() == MONSTER_WALK_LAYER_EARTH && monster.walkLayer() != MONSTER_WALK_LAYER_SKY;
    };
    for (ObjectBase* monster : near)
        if (canTake(*monster) && !isMonsterInHeroTarget(*monster))
            return setHeroWillAttackTarget(hero, monster);
    if (isHeroHasNearAttTarget(hero)) return;
    // All are taken: each of them turns to this helper, who fights the last.
    for (ObjectBase* monster : near)
        if (canTake(*monster)) setHeroNearAttTarget(hero, monster);
}

void MapRuntime::goBackToPost(ObjectBase& hero) {
    using enum ObjectState;
    const Vec2 post{hero.patrolX_, hero.patrolY_};
    const bool isFree = hero.curState == IDLE || hero.curState == TRACK || hero.curState == DANCE;
    if (hero.position() == post || !isFree) return;
    hero.setState(MOVE_TO_PATROL);
    hero.playAni("Move_Side", true);
    hero.get<MovableBehavior>()->moveTo(post);
}

void MapRuntime::tickMonsters(double dt) {
    for (const ObjectSet& kind : {map_.simpleMonsters, map_.bossMonsters})
        for (ObjectBase* monster : kind) {
            if (monster->get<DestroyedBehavior>()->isDestroyed()) continue;
            SkillFactory::reduceSkilCD(*monster, dt);
            monster->tick(dt);
            monster->get<FireBehavior>()->bList.clear();
        }
}

void MapRuntime::tickTowers(double dt) {
    std::vector<ObjectBase*> towers = soldierTowers_;
    for (const BuiltTower& built : towers_) towers.push_back(built.tower);
    for (ObjectBase* object : towers) {
        auto& tower = static_cast<TowerObject&>(*object);
        SkillFactory::reduceSkilCD(tower, dt);
        tower.tick(dt);
        if (BattleDataManager::getIsRoundStarted()) tickIncome(tower, dt);
    }
    for (ObjectBase* tower : specialTowers_) tower->tick(dt);
}

// Gold, energy and souls that towers gather while monsters come.
void MapRuntime::tickIncome(TowerObject& tower, double dt) {
    const bool isAltar = tower.row().towerType == TOWER_TYPE_ALTAR;
    if (const double gold = tower.updateGoldProduce(dt * MILLISECOND); gold > 0) {
        BattleDataManager::addGold(gold);
        if (isAltar) showEffect(tower, "Add_gold", 50);
    }
    if (isAltar) tower.dealTowerPlunderPower(dt);
    if (tower.mainID_ == "160304") tower.dealTowerFantasy(dt);
}

void MapRuntime::tickCollisions() {
    const auto events = collisionEngine_.newTick(map_.addedCheckObjs_, map_.removeCheckObjs_);
    map_.addedCheckObjs_.clear();
    map_.removeCheckObjs_.clear();
    map_.placeViews();
    std::vector<ObjectBase*> targets;
    // What one event sets off may have removed whom the next one names.
    for (const CollisionEvent& event : events) {
        if (event.object->_hasBeRemoved || (event.other && event.other->_hasBeRemoved)) continue;
        ObjectBase& object = *event.object;
        const bool isArea = event.other && event.other->classIndex_ == kMapObjectClassIndexRange;
        switch (event.type) {
            case kMapEventCollisionBegan:
                if (isArea)
                    handler_->objectEnterRange(object, *event.other);
                else
                    handler_->objectCollisionBegan(object, *event.other);
                break;
            case kMapEventCollisionEnded:
                if (isArea)
                    handler_->objectExitRange(object, *event.other);
                else
                    handler_->objectCollisionEnded(object, *event.other);
                break;
            case kMapEventCollisionFire:
                targets.clear();
                for (ObjectBase* target : event.targets)
                    if (map_.checkobjects_.has(*target)) targets.push_back(target);
                if (!targets.empty()) handler_->fire(object, targets);
                break;
            case kMapEventCollisionNoTarget:
                handler_->noTarget(object);
                break;
        }
    }
}

void MapRuntime::tickBullets(double dt) {
    for (std::size_t i = bullets_.size(); i-- > 0;) {
        BulletBase& bullet = *bullets_[i];
        bullet.tick(dt);
        if (bullet.isOver()) bullets_.erase(bullets_.begin() + static_cast<std::ptrdiff_t>(i));
    }
}

void MapRuntime::tickTombs(double dt) {
    for (const auto& tomb : tombs) tomb->tick(dt);
    std::erase_if(tombs, [](const auto& tomb) { return tomb->isOver(); });
}

void MapRuntime::tickBosses(double dt) {
    bossCountdown->tick(dt);
    for (const auto& flight : flights_) flight->tick(dt);
    std::erase_if(flights_, [](const auto& flight) { return flight->isOver(); });
}

void MapRuntime::tickTimers(double dt) {
    for (std::size_t i = timers_.size(); i-- > 0;) {
        Timer timer = timers_[i];  // what it calls may add another
        timer.tick(dt);
        if (i >= timers_.size()) return;  // or begin the battle anew
        if (timer.isOver())
            timers_.erase(timers_.begin() + static_cast<std::ptrdiff_t>(i));
        else
            timers_[i] = std::move(timer);
    }
}
