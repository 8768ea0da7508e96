// Goals of mode 3 reached with the mouse alone, on their real maps, against a handful of monsters.

#include <gtest/gtest.h>

#include <algorithm>

#include "battle/StraightRoad.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/JungleItem.h"
#include "battle/map/Path.h"
#include "battle/runtime/LevelRules.h"
#include "battle/runtime/levels/PassingItem.h"
#include "engine/nodes/Stage.h"
#include "play/PlayedBattle.h"
#include "support/Progress.h"

namespace {
// Each test calls `begin` first, because the other helpers look into the battle that it starts.
struct LedGoals : testing::Test, BattleOnScreen {
    // Heroes and waves are written before the battle is entered, and the pages are read before the
    // round is started.
    void begin(int level, const std::vector<std::vector<Group>>& waves) {
        seatHeroes(3);
        writeWaves(waves, level, 3);
        enterBattle(level, 3);
        player.waitFor("GameTips");
        player.wait(0.6);
        player.picture("rules");
        readPages(player);
        player.click("roundStart");
    }

    // Returned by value and asked anew on each call, so a condition given to `until` sees the
    // present count.
    LevelGoal goal() { return battle().rules().goal(); }
    // Heroes count from 1, as in the names of their buttons. The place is on the map and is turned
    // into a point on the screen only after the hero has been chosen, just before the click.
    void lead(int hero, Vec2 place) {
        player.click("hero" + std::to_string(hero));
        player.wait(0.1);
        player.click(seen(place));
    }
    // Of one kind, that can be seen now.
    std::vector<JungleItem*> shown(int kind) {
        std::vector<JungleItem*> items = itemsOf(battle().map_, kind);
        // Only the returned list is shortened. The items themselves stay on the map and may show
        // up in a later call.
        std::erase_if(items, [](const JungleItem* item) { return !item->isVisible(); });
        return items;
    }
    void win() {
        player.waitFor("victory", 90);
        player.wait(2);
        player.picture("victory");
    }
};
}  // namespace

TEST_F(LedGoals, ThreeHeroesInCirclesFellEverybody) {
    begin(9, {{{30, 0, 200, "100101"}}});
    // All three circles must be there before the list is taken, since each hero is given one by
    // its index.
    until([&] { return shown(DAYE_TYPE_SIX).size() == 3; });
    const std::vector<JungleItem*> circles = shown(DAYE_TYPE_SIX);
    for (int hero = 1; hero <= 3; ++hero) lead(hero, circles[hero - 1]->position());
    until([&] { return goal().count == 2; });
    player.wait(0.1);
    player.picture("two of three");
    win();
}

TEST_F(LedGoals, ACactusIsTappedAtItsFootAndAtItsFruit) {
    begin(6, {{{1, 200000, 0, "100106"}}});
    std::vector<JungleItem*> cacti = itemsOf(battle().map_, DAYE_TYPE_FOUR);
    // The nearest to the middle of the screen comes first, which makes it the likeliest to be
    // within reach of the mouse.
    std::ranges::sort(cacti, {}, [&](const JungleItem* one) {
        return (seen(one->position()) - stage().centre()).length();
    });
    // The first tap is at the cactus's position, the second 75 above it. The state is set back
    // before each, or the second check would pass on what the first tap had done.
    for (const double height : {0, 75}) {
        cacti[0]->_dayeCurState = DAYE_STATE_CAN_CLICK;
        player.click(seen(cacti[0]->position() + Vec2{0, height}));
        EXPECT_EQ(cacti[0]->_dayeCurState, DAYE_STATE_AFTER_CLICK) << height;
    }
}

TEST_F(LedGoals, KillsBringAKeyThatOpensTheSlotThatIsTapped) {
    begin(12, {{{9, 0, 1500, "100106"}}, {{1, 200000, 0, "100106"}}});
    const auto& road = static_cast<const Path&>(*battle().map_.getObject("path:1")).points_;
    // The heroes are spread over neighbouring points a third of the way along the road: with 90
    // points they go to 31, 32 and 33.
    for (int hero = 1; hero <= 3; ++hero) lead(hero, road[road.size() / 3 + hero]);
    // Compared with the level's own number, so the test needs no change if the goal does.
    until([&] { return goal().count == goal().wanted; });
    player.wait(0.1);
    player.picture("a key");
    const ObjectSet slots = battle().map_.getObjectsByClassId("towerlocation");
    // The search gives an iterator to a pointer, hence the two asterisks. `slots` is a named copy,
    // so that the iterator has something to point into.
    const ObjectBase& slot = **std::ranges::min_element(slots, {}, [&](const ObjectBase* one) {
        return (seen(one->position()) - stage().centre()).length();
    });
    player.click(seen(slot.position()));
    player.wait(0.3);
    // The tap alone must have opened the slot, before a tower is chosen for it.
    EXPECT_FALSE(slot.get<TowerLocationBehavior>()->isLock);
    player.click("160101");
    player.click("160101");
    player.wait(0.3);
    player.picture("a tower");
    EXPECT_TRUE(slot.get<TowerLocationBehavior>()->tower);
}

TEST_F(LedGoals, AnEssenceIsFetchedAndCarriedHome) {
    begin(10, {{{1, 0, 0, "100106"}}, {{1, 200000, 0, "100106"}}});
    until([&] { return !shown(DAYE_TYPE_SEVEN).empty(); });
    lead(1, shown(DAYE_TYPE_SEVEN).front()->position());
    // An essence that has been picked up is no longer among the visible ones, so an empty list
    // means that the hero has it. Only then is he sent on to where it belongs.
    until([&] { return shown(DAYE_TYPE_SEVEN).empty(); });
    player.wait(0.1);
    player.picture("on his back");
    lead(1, shown(DAYE_TYPE_SEVEN_TWO).front()->position());
    until([&] { return goal().count == 1; });
    player.wait(0.4);
    player.picture("at home");
}
