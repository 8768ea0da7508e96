// Who fights shares his place with foes that walk through him, and often with a friend who strikes at the
// same monster. Heroes and soldiers are therefore seen a little beside it, in front of the crowd and next to
// each other. For the battle itself they stand where they stand.

#include <algorithm>

#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"

namespace {
constexpr double inFront = 10, nextToHim = 34, closeBy = 17;
constexpr double leisure = 60, haste = 240;  // how fast they step aside
// Whoever arrives within so many seconds makes for his room already: who stands should not slide.
constexpr double soon = 1;

bool isWalking(const ObjectBase& unit) { return unit.get<MovableBehavior>()->isMoving(); }
bool isOnItsWay(const ObjectBase& unit) {
    return isWalking(unit) && unit.get<MovableBehavior>()->distanceToEnd() > soon * unit.attributes.speed;
}
// Where it will stand, so far beside its own place.
Vec2 placeWith(double across, const ObjectBase& unit) {
    return unit.get<MovableBehavior>()->getFuturePosition(soon) + Vec2{across, 0};
}

// Who stands keeps his room as long as it is behind him; who comes takes the first that is left.
Vec2 roomFor(const ObjectBase& unit, const std::vector<ObjectBase*>& heroes) {
    if (isOnItsWay(unit)) return {};
    const bool stands = !isWalking(unit);
    const auto isFree = [&](double across) {
        return std::ranges::none_of(heroes, [&](const ObjectBase* other) {
            if (other == &unit || isOnItsWay(*other) || (stands && isWalking(*other))) return false;
            const Vec2 taken = placeWith(other->get<HeroBehavior>()->room.x, *other);
            return (placeWith(across, unit) - taken).length() < closeBy;
        });
    };
    const ObjectBase* opponent = BattleDataManager::getOpponent(unit);
    const bool looksLeft = opponent ? opponent->x_ < placeWith(0, unit).x : unit.isFlipSprite();
    const double back = looksLeft ? nextToHim : -nextToHim;
    const Vec2 own = unit.get<HeroBehavior>()->room;
    if (stands && own.x * back >= 0 && isFree(own.x)) return own;
    int before = 0;
    while (!isFree(back * before)) ++before;
    return {back * before, -(opponent ? inFront : 0) - before % 2 * inFront};
}

// Whoever is about to arrive is in his room by then.
double hasteFor(double way, const ObjectBase& unit) {
    if (!isWalking(unit)) return leisure;
    const double left = unit.get<MovableBehavior>()->distanceToEnd() / unit.attributes.speed;
    return way > leisure * left ? std::min(haste, way / left) : leisure;
}
}  // namespace

void MapRuntime::makeElbowRoom(std::vector<ObjectBase*> heroes, double dt) {
    std::erase_if(heroes, [](const ObjectBase* hero) { return hero->get<HeroBehavior>()->isDead_; });
    for (ObjectBase* hero : heroes) {
        Vec2& room = hero->get<HeroBehavior>()->room;
        room = roomFor(*hero, heroes);
        const Vec2 way = room - hero->aside_;
        const double step = hasteFor(way.length(), *hero) * dt;
        hero->aside_ = hero->aside_ + (way.length() > step ? way * (step / way.length()) : way);
    }
}
