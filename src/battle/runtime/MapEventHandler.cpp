#include "battle/runtime/MapEventHandler.h"

#include <algorithm>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/FireBehavior.h"
#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/PropBehavior.h"
#include "battle/behaviors/TowerBehavior.h"
#include "battle/map/MapEvent.h"
#include "battle/map/Range.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"

namespace {
bool isSkillArea(const ObjectBase& range) { return range.classId_ == "areaobject"; }
}  // namespace

// A restart must not find anybody hidden by areas of the battle before.
void MapEventHandler::preparePlay() { objectsInRange_.clear(); }

void MapEventHandler::objectEnterRange(ObjectBase& object, ObjectBase& range) {
    runtime_.tell(MapEvent::OBJECT_ENTER_RANGE, &object, &range);
    objectsInRange_[&range].insert(&object);
    if (isSkillArea(range)) static_cast<Range&>(range).objectEnterRange(object);
}
void MapEventHandler::objectExitRange(ObjectBase& object, ObjectBase& range) {
    runtime_.tell(MapEvent::OBJECT_EXIT_RANGE, &object, &range);
    objectsInRange_[&range].erase(&object);
    if (isSkillArea(range)) static_cast<Range&>(range).objectExitRange(object);
}

void MapEventHandler::objectCollisionBegan(ObjectBase& object, ObjectBase& watcher) {
    runtime_.tell(MapEvent::OBJECT_COLLISION_BEGAN, &object, &watcher);
    watcher.get<FireBehavior>()->enterVision(object);
}
void MapEventHandler::objectCollisionEnded(ObjectBase& object, ObjectBase& watcher) {
    runtime_.tell(MapEvent::OBJECT_COLLISION_ENDED, &object, &watcher);
    watcher.get<FireBehavior>()->noLook(object);
}

void MapEventHandler::fire(ObjectBase& object, const std::vector<ObjectBase*>& targets) {
    auto& fight = *object.get<FireBehavior>();
    if (object.has(BehaviorKind::Tower)) {
        fight.canFireObjects = targets;
    } else if (object.has(BehaviorKind::Hero)) {
        // Heroes and soldiers fight the one that is theirs, and nobody else.
        ObjectBase* opponent = BattleDataManager::getOpponent(object);
        if (opponent && std::ranges::count(targets, opponent) > 0) fight.bList = {opponent};
    } else {
        fight.bList = targets;
    }
}

void MapEventHandler::noTarget(ObjectBase& object) {
    if (object.has(BehaviorKind::Tower)) object.get<FireBehavior>()->canFireObjects.clear();
}

void MapEventHandler::hit(ObjectBase* attacker, ObjectBase& target, double damage) {
    auto& life = *target.get<DestroyedBehavior>();
    if (life.isDestroyed() || runtime_.over_) return;
    if (attacker && attacker->has(BehaviorKind::Tower) && attacker->attributes.atkGold != 0)
        BattleDataManager::addGold(attacker->attributes.atkGold);
    const double before = life.getHp();
    life.decreaseHp(damage);
    if (onHit) onHit(attacker, target, before - life.getHp());
    if (life.isDestroyed()) destroy(target);
}

void MapEventHandler::destroy(ObjectBase& target) {
    if (auto* hero = target.get<HeroBehavior>()) hero->isDead_ = true;
    if (auto* prop = PropBehavior::of(target)) prop->showDestroyedStatus();
    if (auto* fight = target.get<FireBehavior>()) fight->onDead();
    target.updateView();
    runtime_.objectDestroyed(target);
}
