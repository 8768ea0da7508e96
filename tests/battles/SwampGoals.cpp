#include <algorithm>

#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/Path.h"
#include "battle/map/RangeObject.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/MapRuntime.h"
#include "battles/BattlePlayer.h"
#include "battles/Goals.h"
#include "services/math2d.h"

namespace {
// A mushroom bursts when a crowd is wading past the towers, and the next one when its spores are gone.
void tapMushrooms(BattlePlayer& battle, double& nextTap) {
    constexpr int crowd = 3;
    constexpr double lasts = 8;
    const MapRuntime& runtime = battle.runtime();
    const auto isPassing = [&](const ObjectBase* monster) {
        return monster->walkLayer() == MONSTER_WALK_LAYER_EARTH &&
               std::ranges::any_of(runtime.towers_, [&](const MapRuntime::BuiltTower& built) {
                   return math2d::pointInEllipse(built.tower->centre(), monster->centre(),
                                                 built.tower->attributes.fireRange);
               });
    };
    if (runtime.time_ < nextTap || std::ranges::count_if(battle.map().simpleMonsters, isPassing) < crowd)
        return;
    for (ObjectBase* item : ObjectSet(battle.map().dayeItems_))
        if (static_cast<RangeObject*>(item)->onClick(item->position())) {
            nextTap = runtime.time_ + lasts;
            return;
        }
}

// All treasures lie farther on: who holds the beginning of the road guards every one.
std::optional<Vec2> beforeTreasures(BattlePlayer& battle) {
    return static_cast<const Path&>(*battle.map().getObject("path:1")).getPoint(6);
}
}  // namespace

Goal swampGoal(int level) {
    if (level == 13)
        return {.act = [nextTap = 0.0](BattlePlayer& battle) mutable { tapMushrooms(battle, nextTap); },
                .savesItems = true};
    if (level == 14) return {.guardedRoad = 900, .post = beforeTreasures};
    // Many small towers: none of them is much of a loss.
    return {.firstTowers = 9};
}
