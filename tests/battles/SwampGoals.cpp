#include <algorithm>

#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/JungleItem.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/Path.h"
#include "battle/map/RangeObject.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/levels/PassingItem.h"
#include "battles/BattlePlayer.h"
#include "battles/Goals.h"
#include "battles/Orders.h"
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
        if (battle.orders().tap(static_cast<RangeObject&>(*item))) {
            nextTap = runtime.time_ + lasts;
            return;
        }
}

// Heroes wait where the road comes to the treasure, and until one is there, at the beginning: all lie farther
// on.
std::optional<Vec2> beforeTreasures(BattlePlayer& battle) {
    const auto& road = static_cast<const Path&>(*battle.map().getObject("path:1"));
    constexpr std::size_t beginning = 6;
    constexpr double near = 130;
    for (const JungleItem* treasure : itemsOf(battle.map(), DAYE_TYPE_EIGHT))
        if (treasure->isVisible())
            for (std::size_t i = 1; i < road.points_.size(); ++i)
                if (math2d::dist(road.points_[i], treasure->position()) < near) return road.points_[i - 1];
    return road.points_[beginning];
}
}  // namespace

Goal swampGoal(int level) {
    if (level == 13)
        return {.act = [nextTap = 0.0](BattlePlayer& battle) mutable { tapMushrooms(battle, nextTap); },
                .savesItems = true};
    if (level == 14) return {.guardedRoad = 1400, .post = beforeTreasures};
    // Many small towers: none of them is much of a loss.
    return {.firstTowers = 9};
}
