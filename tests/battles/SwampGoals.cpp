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

// Heroes wait on the road, a few steps before the place where thieves reach for the treasure.
std::optional<Vec2> beforeTreasure(BattlePlayer& battle) {
    constexpr double before = 90;
    const Map& map = battle.map();
    const auto isShown = [](const ObjectBase* item) {
        return static_cast<const RangeObject*>(item)->area.dayeType == DAYE_TYPE_EIGHT && item->isVisible();
    };
    const auto treasure = std::ranges::find_if(map.dayeItems_, isShown);
    if (treasure == map.dayeItems_.end()) return {};
    const auto& road = static_cast<const Path&>(*map.getObject("path:1")).points_;
    for (std::size_t i = 1; i < road.size(); ++i) {
        const double length = math2d::dist(road[i - 1], road[i]);
        const Vec2 step = (road[i] - road[i - 1]) * (1 / length);
        for (double at = 0; at < length; at += 10) {
            const Vec2 away = road[i - 1] + step * at - (*treasure)->position();
            if (std::max(std::abs(away.x), std::abs(away.y)) < (*treasure)->radius_)
                return road[i - 1] + step * (at - before);
        }
    }
    return {};
}
}  // namespace

Goal swampGoal(int level) {
    if (level == 13)
        return {.act = [nextTap = 0.0](BattlePlayer& battle) mutable { tapMushrooms(battle, nextTap); },
                .savesItems = true};
    if (level == 14) return {.guardedRoad = 1300, .post = beforeTreasure};
    // Many small towers: none of them is much of a loss.
    return {.firstTowers = 9};
}
