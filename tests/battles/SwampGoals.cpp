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
// A mushroom bursts when a good part of all who walk are wading past it.
void tapMushrooms(BattlePlayer& battle) {
    constexpr double spores = 220, goodPart = 0.3;
    const auto healthWithin = [&](Vec2 place, double radius) {
        double health = 0;
        for (const ObjectBase* monster : battle.map().simpleMonsters)
            if (monster->walkLayer() == MONSTER_WALK_LAYER_EARTH &&
                math2d::pointInEllipse(place, monster->position(), radius))
                health += monster->attributes.maxHp;
        return health;
    };
    for (ObjectBase* item : ObjectSet(battle.map().dayeItems_)) {
        constexpr double everywhere = 1e6;
        const double all = healthWithin(item->position(), everywhere);
        if (all > 0 && healthWithin(item->position(), spores) > goodPart * all)
            battle.orders().tap(static_cast<RangeObject&>(*item));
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
    if (level == 13) return {.act = tapMushrooms, .savesItems = true};
    if (level == 14) return {.guardedRoad = 1400, .post = beforeTreasures};
    // Many small towers: none of them is much of a loss.
    return {.firstTowers = 9};
}
