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
constexpr double inFront = 10, nextToHim = 34, closeBy = 26, haste = 120;

bool isWalking(const ObjectBase& unit) { return unit.get<MovableBehavior>()->isMoving(); }

// `friends` stand there already.
Vec2 roomFor(const ObjectBase& unit, const std::vector<ObjectBase*>& friends) {
    if (isWalking(unit)) return {};
    const auto sharesPlace = [&](const ObjectBase* other) {
        return !isWalking(*other) && (other->position() - unit.position()).length() < closeBy;
    };
    const auto before = static_cast<int>(std::ranges::count_if(friends, sharesPlace));
    const double back = unit.isFlipSprite() ? 1 : -1;
    const double down = BattleDataManager::getOpponent(unit) ? inFront : 0;
    return {back * nextToHim * before, -down - (before % 2) * inFront};
}
}  // namespace

void MapRuntime::makeElbowRoom(const std::vector<ObjectBase*>& heroes, double dt) {
    std::vector<ObjectBase*> standing;
    for (ObjectBase* hero : heroes) {
        if (hero->get<HeroBehavior>()->isDead_) continue;
        const Vec2 way = roomFor(*hero, standing) - hero->aside_;
        const double step = haste * dt;
        hero->aside_ = hero->aside_ + (way.length() > step ? way * (step / way.length()) : way);
        standing.push_back(hero);
    }
}
