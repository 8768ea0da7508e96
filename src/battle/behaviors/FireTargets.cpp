// Whom a unit sees and whom it chooses.

#include <algorithm>

#include "battle/behaviors/CampBehavior.h"
#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/FireBehavior.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "services/math2d.h"
#include "tables/Fighter.h"

namespace {
using Units = FireBehavior::Units;

// More attackers than this do not crowd around one unit.
constexpr int enough = 10;

bool has(const Units& list, const ObjectBase& unit) { return std::ranges::find(list, &unit) != list.end(); }
void add(Units& list, ObjectBase& unit) {
    if (!has(list, unit)) list.push_back(&unit);
}
void drop(Units& list, const ObjectBase& unit) {
    const auto found = std::ranges::find(list, &unit);
    if (found != list.end()) list.erase(found);
}

bool isGone(const ObjectBase& unit) { return unit.isHide || unit.get<DestroyedBehavior>()->isDestroyed(); }

int aiMode(const ObjectBase& unit) {
    const auto* monster = unit.get<MonsterBehavior>();
    return monster ? monster->AImode_ : 0;
}
}  // namespace

void FireBehavior::enterVision(ObjectBase& seen) {
    if (object.has(BehaviorKind::Hero)) {
        const auto& layers = object.fighter_->enemyType;
        const bool canShoot = std::ranges::count(layers, static_cast<int>(seen.attributes.walkLayer)) > 0;
        if (!canShoot || aiMode(seen) == MONSTER_AI_MODE_Five) return;
    }
    add(lookList, seen);
}

void FireBehavior::noLook(ObjectBase& seen) {
    drop(lookList, seen);
    nothreaten(seen);
}
bool FireBehavior::isLooking(const ObjectBase& other) const { return has(lookList, other); }

void FireBehavior::threaten(ObjectBase& other) {
    add(threatList, other);
    ++numAttackers;
}
void FireBehavior::nothreaten(ObjectBase& other) {
    drop(threatList, other);
    --numAttackers;
}
bool FireBehavior::isThreatening(const ObjectBase& other) const { return has(threatList, other); }

void FireBehavior::onDead() {
    object.setState(ObjectState::STOP);
    if (target) target->get<FireBehavior>()->noLook(object);
    target = nullptr;
    bList.clear();
    lookList.clear();
    threatList.clear();
    numAttackers = 0;
}

ObjectBase* FireBehavior::find() {
    if (target) {
        if (object.isHide || isGone(*target)) {
            noLook(*target);
            return target = nullptr;
        }
        if (isLooking(*target)) return target;
        target->get<FireBehavior>()->nothreaten(object);
    }
    target = object.isHide ? nullptr : chooseNearest();
    if (target) {
        target->get<FireBehavior>()->threaten(object);
        threaten(*target);
    }
    return target;
}

// First somebody with whom it is at odds already, then the nearest in sight.
ObjectBase* FireBehavior::chooseNearest() {
    const auto& camp = *object.get<CampBehavior>();
    const auto canTake = [&](const ObjectBase& other) { return camp.canAttack(other) && !isGone(other); };
    for (ObjectBase* other : threatList) {
        const auto& fight = *other->get<FireBehavior>();
        const bool hasRoom = fight.numAttackers < enough || fight.isThreatening(object);
        if (canTake(*other) && isLooking(*other) && hasRoom) return other;
    }
    std::ranges::stable_sort(lookList, {}, [this](const ObjectBase* other) {
        return math2d::dist(object.position(), other->position());
    });
    for (ObjectBase* other : lookList)
        if (canTake(*other) && static_cast<int>(other->get<FireBehavior>()->threatList.size()) < enough)
            return other;
    return nullptr;
}

// A hero's shot goes to a monster that flees, else to the first of the layer that it prefers.
ObjectBase* FireBehavior::pickShot() const {
    ObjectBase* first = nullptr;
    for (const int layer : object.fighter_->enemyType)
        for (ObjectBase* other : lookList) {
            if (other->attributes.walkLayer != layer || isGone(*other)) continue;
            if (aiMode(*other) == MONSTER_AI_MODE_ONE) return other;
            if (!first) first = other;
        }
    return first;
}
