#include <algorithm>

#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/RangeObject.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battles/BattlePlayer.h"
#include "battles/Goals.h"
#include "battles/Orders.h"
#include "services/math2d.h"
#include "tables/TowerProperties.h"

namespace {
// An altar's soldiers of one kind, against the monster that has come farthest in its reach.
void summon(BattlePlayer& battle, TowerObject& altar, int kind) {
    const MapRuntime& runtime = battle.runtime();
    const auto& [soldier, gold] = altar.row().soldiers.at(kind - 1);
    const bool areThere = std::ranges::any_of(runtime.map_.soldiers, [&](const ObjectBase* other) {
        return other->mainID_ == soldier && other->get<HeroBehavior>()->_towerIndex == altar.index_;
    });
    if (areThere || gold > BattleDataManager::getGoldCount()) return;
    for (const ObjectBase* monster :
         runtime.getRangeEnemies(TOWER_CAMP, altar.centre(), altar.row().plunderRange)) {
        const Vec2 place = monster->get<MovableBehavior>()->getFuturePosition(1);
        if (monster->walkLayer() == MONSTER_WALK_LAYER_EARTH && runtime.map_.isWalkable(place.x, place.y) &&
            math2d::pointInEllipse(altar.centre(), place, altar.row().plunderRange))
            return battle.orders().summon(altar, kind, place);
    }
}

// Whoever can be had for gold fights at every altar, the strongest first.
void hireEverybody(BattlePlayer& battle) {
    constexpr std::size_t firstTowers = 8;
    MapRuntime& runtime = battle.runtime();
    if (runtime.towers_.size() < firstTowers) return;
    for (ObjectBase* altar : runtime.soldierTowers_)
        for (const int kind : {3, 2, 1}) summon(battle, static_cast<TowerObject&>(*altar), kind);
}

// A cactus fruit bursts under the feet of the biggest who comes.
void waitForTheBiggest(BattlePlayer& battle) {
    constexpr double thorns = 95;
    const Map& map = battle.map();
    const auto& big = map.bossMonsters.empty() ? map.simpleMonsters : map.bossMonsters;
    for (ObjectBase* fruit : ObjectSet(map.dayeItems_))
        if (std::ranges::any_of(big, [&](const ObjectBase* monster) {
                return math2d::pointInEllipse(fruit->position(), monster->position(), thorns);
            }))
            battle.orders().tap(static_cast<RangeObject&>(*fruit));
}
}  // namespace

Goal desertGoal(int level) {
    // They all come underground, where only magic reaches them.
    if (level == 4) return {.towers = {"160301"}};
    // Towers do not grow, so gold goes to the altars.
    if (level == 5) return {.towers = {"160201", "160101", "160301"}, .act = hireEverybody};
    return {.act = waitForTheBiggest, .savesItems = true};
}
