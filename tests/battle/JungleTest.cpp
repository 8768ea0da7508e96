// What sleeps on the map: it wakes in its waves, waits for a tap, and sleeps again.

#include <gtest/gtest.h>

#include "battle/StraightRoad.h"
#include "battle/behaviors/DecorateBehavior.h"
#include "battle/behaviors/PropBehavior.h"
#include "battle/behaviors/TowerBehavior.h"
#include "battle/map/JungleItem.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/skills/BuffBase.h"

namespace {
JungleItem& item(BattlePlayer& battle) {
    return static_cast<JungleItem&>(*battle.map().getObject("rangeobject:9"));
}
bool isAwake(BattlePlayer& battle) { return item(battle)._dayeCurState == DAYE_STATE_CAN_CLICK; }
}  // namespace

TEST(JungleItems, WakeInTheirWavesAndPayOnce) {
    struct {
        const char* kind;
        double awakeAfter;  // the draw
    } const kinds[] = {{"molehill", 0}, {"cactusFruit", 0}, {"emberPot", 1.6}};
    for (const auto& [kind, awakeAfter] : kinds) {
        SCOPED_TRACE(kind);
        BattlePlayer battle =
            battleOf({{{1, 0, 0}}, {{1, 0, 0}}},
                     "objects[\"rangeobject:9\"] = {defineId = \"" + std::string(kind) +
                         "\", x = 300, y = 600, checkWave = {2}, checkCD = 3, random = 101}\n");
        battle.callWave();
        wait(battle, 15);
        EXPECT_FALSE(isAwake(battle));
        EXPECT_FALSE(item(battle).onClick({300, 600}));
        battle.callWave();
        wait(battle, 2.9);
        EXPECT_FALSE(isAwake(battle));
        wait(battle, 0.2 + awakeAfter);
        ASSERT_TRUE(isAwake(battle));
        const int gold = BattleDataManager::getGoldCount();
        EXPECT_FALSE(item(battle).onClick({300, 645})) << "beside it";
        EXPECT_TRUE(item(battle).onClick({300, 630}));
        EXPECT_FALSE(item(battle).onClick({300, 630}));
        EXPECT_EQ(BattleDataManager::getGoldCount(), gold + item(battle).area.addGold);
        wait(battle, 5);
        EXPECT_EQ(item(battle)._dayeCurState, DAYE_STATE_IDLE);
    }
}

TEST(Snowball, FreezesTowersOnItsWayUntilItIsBroken) {
    for (const int taps : {0, 3}) {
        // It comes down over the slot at (500, 480).
        BattlePlayer battle = battleOf({{{1, 60000, 0}}},
                                       "objects[\"rangeobject:9\"] = {defineId = \"snowball\", x = 520, "
                                       "y = 760, checkWave = {1}, checkCD = 1, random = 101}\n",
                                       {.level = 9});
        ASSERT_TRUE(battle.build("towerlocation:3", "160101"));
        battle.callWave();
        while (!isAwake(battle) && battle.step()) {
        }
        const Vec2 at = item(battle).position();
        item(battle).onClick(at + Vec2{56, 0});
        for (int i = 0; i < taps; ++i) item(battle).onClick(item(battle).position());
        wait(battle, 3);
        constexpr int frost = 48;
        EXPECT_EQ(BuffBase::hasTimeBuff(*battle.runtime().towers_[0].tower, frost), taps == 0);
        wait(battle, 8);
        EXPECT_EQ(item(battle).position(), (Vec2{520, 760})) << "back for its next wave";
        EXPECT_FALSE(isAwake(battle));
    }
}

TEST(Props, FallAndStayAsRuins) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}}, R"(
objects["static:9"] = {defineId = "100401", campId = 1, behaviors = "BuildingBehavior", buildingId = "unknown"}
objects["static:11"] = {defineId = "100401", behaviors = "NPCBehavior"}
)");
    ObjectBase &house = *battle.map().getObject("static:9"), &somebody = *battle.map().getObject("static:11");
    EXPECT_EQ(house.vardump()["buildingId"].text(), "BuildingP001");
    EXPECT_EQ(somebody.vardump()["npcId"].text(), "NPC001");
    EXPECT_EQ(hp(house), 100);
    for (ObjectBase* prop : {&house, &somebody}) {
        kill(battle, *prop);
        EXPECT_TRUE(prop->isDestroyed());
        EXPECT_FALSE(prop->_hasBeRemoved);
        EXPECT_FALSE(battle.map().checkobjects_.has(*prop));
    }
    EXPECT_FALSE(house.isVisible());
    wait(battle, 2);
}

// Whoever put them there, and however the level is edited.
TEST(Props, AreNobodysOpponentsOnEitherSide) {
    for (const char* camp : {"2", "8"}) {
        const std::string prop = std::string("defineId = \"100401\", y = 400, campId = ") + camp;
        BattlePlayer battle = battleOf(
            {{{1, 0, 0}}},
            "objects[\"rangeobject:8\"] = {defineId = \"heroes\", x = 450, y = 400}\n"
            "objects[\"static:9\"] = {x = 400, behaviors = \"BuildingBehavior\", " +
                prop + "}\nobjects[\"static:11\"] = {x = 480, behaviors = \"NPCBehavior\", " + prop + "}\n");
        ASSERT_TRUE(battle.build("towerlocation:3", "160101"));
        battle.runtime().towers_[0].tower->get<TowerBehavior>()->upLevel("160104");
        battle.callWave();
        wait(battle, 20);
        EXPECT_TRUE(battle.won) << "who only stands there is not waited for";
        for (const char* untouched : {"static:9", "static:11"})
            EXPECT_EQ(lost(*battle.map().getObject(untouched)), 0) << untouched;
    }
}
