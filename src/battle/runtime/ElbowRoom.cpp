// Who fights shares his place with foes that walk through him, and often with a friend who strikes at the
// same monster. Heroes and soldiers are therefore seen a little beside it, in front of the crowd and next to
// each other. For the battle itself they stand where they stand.

#include <algorithm>
#include <cmath>

#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"

namespace {
constexpr double inFront = 10, nextToHim = 34, closeBy = 17, haste = 60;
// Whoever arrives within so many seconds makes for his room already: who stands should not slide.
constexpr double soon = 1;

bool isWalking(const ObjectBase& unit) { return unit.get<MovableBehavior>()->isMoving(); }
bool isOnItsWay(const ObjectBase& unit) {
    return isWalking(unit) && unit.get<MovableBehavior>()->distanceToEnd() > soon * unit.attributes.speed;
}
// Where it is seen when it stands there with so much room.
Vec2 placeWith(double room, const ObjectBase& unit) {
    return unit.get<MovableBehavior>()->getFuturePosition(soon) + Vec2{room, 0};
}

// Who stands keeps his room as long as it is behind him; who comes takes the first that is left.
double roomFor(const ObjectBase& unit, const std::vector<ObjectBase*>& heroes) {
    if (isOnItsWay(unit)) return 0;
    const bool stands = !isWalking(unit);
    const auto isFree = [&](double room) {
        return std::ranges::none_of(heroes, [&](const ObjectBase* other) {
            if (other == &unit || isOnItsWay(*other) || (stands && isWalking(*other))) return false;
            const Vec2 taken = placeWith(other->get<HeroBehavior>()->room, *other);
            return (placeWith(room, unit) - taken).length() < closeBy;
        });
    };
    const ObjectBase* opponent = BattleDataManager::getOpponent(unit);
    const bool looksLeft = opponent ? opponent->x_ < placeWith(0, unit).x : unit.isFlipSprite();
    const double back = looksLeft ? nextToHim : -nextToHim, own = unit.get<HeroBehavior>()->room;
    if (stands && own * back >= 0 && isFree(own)) return own;
    double room = 0;
    while (!isFree(room)) room += back;
    return room;
}

// Every other one also stands a little lower.
double stepDown(const ObjectBase& unit, double room) {
    if (isOnItsWay(unit)) return 0;
    const bool isOdd = std::lround(room / nextToHim) % 2 != 0;
    return (BattleDataManager::getOpponent(unit) ? inFront : 0) + (isOdd ? inFront : 0);
}
}  // namespace

void MapRuntime::makeElbowRoom(std::vector<ObjectBase*> heroes, double dt) {
    std::erase_if(heroes, [](const ObjectBase* hero) { return hero->get<HeroBehavior>()->isDead_; });
    for (ObjectBase* hero : heroes) {
        double& room = hero->get<HeroBehavior>()->room;
        room = roomFor(*hero, heroes);
        const Vec2 way = Vec2{room, -stepDown(*hero, room)} - hero->aside_;
        const double step = haste * dt;
        hero->aside_ = hero->aside_ + (way.length() > step ? way * (step / way.length()) : way);
    }
}
