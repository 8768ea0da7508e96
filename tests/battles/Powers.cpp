/*
 * Looks round the battle once per use(): altars first, then items, then what can be tapped on the
 * map. Orders go out at once through the battle's Orders. Only the item times last from one look
 * to the next, so one object has to serve for a whole battle, and the battle has to outlive it
 * because its map, runtime and orders are held by reference.
 */
#include "battles/Powers.h"

#include <algorithm>

#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/RangeObject.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/BossCountdown.h"
#include "battle/runtime/MapRuntime.h"
#include "battles/BattlePlayer.h"
#include "battles/Orders.h"
#include "services/GlobalData.h"
#include "services/Items.h"
#include "services/math2d.h"
#include "tables/SkillProperties.h"
#include "tables/TowerProperties.h"

namespace {
constexpr std::size_t crowd = 4;

bool walks(const ObjectBase* monster) { return monster->walkLayer() == MONSTER_WALK_LAYER_EARTH; }
}  // namespace

Powers::Powers(BattlePlayer& battle, std::size_t towersFirst)
    : map_(battle.map()), runtime_(battle.runtime()), orders_(battle.orders()), towersFirst_(towersFirst) {}

void Powers::use(bool tapsItems) {
    for (ObjectBase* altar : runtime_.soldierTowers_) useAltar(static_cast<TowerObject&>(*altar));
    useItems();
    tapTheMap(tapsItems);
}

// Plunders a crowd. Twig troopers hold a crowd up where towers stand already, the dragon is for bosses.
void Powers::useAltar(TowerObject& altar) {
    constexpr int troopers = 1, dragon = 3;
    std::vector<ObjectBase*> near =
        runtime_.getRangeEnemies(TOWER_CAMP, altar.centre(), altar.row().plunderRange);
    if (near.size() >= crowd) orders_.plunder(altar);
    // Plundering counted everybody in reach, but soldiers are called against walkers only: three
    // walkers and one flyer are plundered, yet bring no troopers.
    std::erase_if(near, [](const ObjectBase* monster) { return !walks(monster); });
    if (near.empty() || runtime_.towers_.size() < towersFirst_ || !BattleDataManager::getCanCallSoldier())
        return;
    const auto boss = std::ranges::find_if(
        near, [&](ObjectBase* monster) { return std::ranges::count(map_.bossMonsters, monster) > 0; });
    // A boss goes before a crowd, so an altar calls one kind at most in a look.
    if (boss != near.end())
        summon(altar, dragon, **boss);
    else if (near.size() >= crowd)
        summon(altar, troopers, *near.front());
}

// Soldiers of this kind standing anywhere on the map, even from another altar, prevent a new call.
// The place is where the monster is expected to be, not where it is, and must be walkable and
// within the altar's reach; if it is not, no other monster is tried in this look.
void Powers::summon(TowerObject& altar, int soldiers, const ObjectBase& against) {
    const auto& [id, gold] = altar.row().soldiers.at(soldiers - 1);
    const bool areThere = std::ranges::any_of(
        map_.soldiers, [&, wanted = id](const ObjectBase* soldier) { return soldier->mainID_ == wanted; });
    const Vec2 place = against.get<MovableBehavior>()->getFuturePosition(1);
    if (!areThere && gold <= BattleDataManager::getGoldCount() && map_.isWalkable(place.x, place.y) &&
        math2d::pointInEllipse(altar.centre(), place, altar.row().plunderRange))
        orders_.summon(altar, soldiers, place);
}

void Powers::useItems() {
    constexpr double lastSteps = 250, pause = 4;
    constexpr int tooMany = 3;
    const auto escapes = [](const ObjectBase* monster) {
        return monster->get<MovableBehavior>()->distanceToEnd() < lastSteps;
    };
    // A boss weighs as much as three others: two simple monsters near the end give 2 and are left
    // alone, one boss gives 3 and is enough.
    const auto danger = std::ranges::count_if(map_.simpleMonsters, escapes) +
                        tooMany * std::ranges::count_if(map_.bossMonsters, escapes);
    const double now = runtime_.time_;
    if (danger < tooMany || now < nextItem_) return;
    for (const int item : {3, 1, 2}) {
        double& readyAt = itemReadyAt_.at(item - 1);
        // An item is bought only if its own waiting time is over and none is left; if buying
        // fails, the next one is tried.
        if (now < readyAt || (GlobalData::getSkillItemsCount(item) == 0 && !Items::buy(item))) continue;
        // At time 100, with a wait of 30 seconds, this item is ready again at 130, but another may
        // follow at 104.
        readyAt = now + RMBSkillProperties.find(Items::idOf(item))->skillCD / MILLISECOND;
        nextItem_ = now + pause;
        return orders_.useItem(item);
    }
}

void Powers::tapTheMap(bool tapsItems) {
    constexpr double earshot = 600;
    if (runtime_.bossCountdown->isRunning()) orders_.tapBoss();
    // Walks a copy, so a tap may take items off the map without upsetting the loop.
    for (ObjectBase* item : tapsItems ? ObjectSet(map_.dayeItems_) : ObjectSet())
        orders_.tap(static_cast<RangeObject&>(*item));
    const bool isQuiet = map_.simpleMonsters.empty() && map_.bossMonsters.empty();
    for (RangeObject* range : std::vector(runtime_.canTouchRanges)) {
        if (range->getRangeType() == TASK_RANGE) {
            // Errands wait until no monster is left on the map, while other mechanisms need a
            // crowd of four within earshot.
            if (isQuiet) orders_.sendOnErrand(*range);
        } else if (runtime_.getRangeEnemies(TOWER_CAMP, range->position(), earshot).size() >= crowd) {
            orders_.use(*range);
        }
    }
}
