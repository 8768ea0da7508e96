/*
 * Pins a few facts of the shipped lists: the monster order counts from 1 and gives nullopt on both
 * sides of its 32 entries, and the two achievement tables are equally long but differ in their
 * awards.
 */
#include "tables/Lists.h"

#include <gtest/gtest.h>

#include "tables/RewardProperties.h"

TEST(Lists, CountFromOne) {
    EXPECT_EQ(MonsterOrder.get(0), std::nullopt);
    EXPECT_EQ(MonsterOrder.get(1), "100401");
    EXPECT_EQ(MonsterOrder.get(32), "100505");
    EXPECT_EQ(MonsterOrder.get(33), std::nullopt);
}

TEST(Achievements, OnDesktopsGiveHeroesAndNoDiamonds) {
    EXPECT_EQ(AchievementsProperties.all().size(), 44u);
    EXPECT_EQ(AchievementsProperties_PC.all().size(), 44u);
    EXPECT_EQ(AchievementsProperties.find("141214")->award.diamond, 20);
    EXPECT_EQ(AchievementsProperties_PC.find("141214")->award.hero, "110102");
    // A row may stand in the table and still award nothing.
    EXPECT_TRUE(AchievementsProperties_PC.find("141203")->award.isEmpty());
    EXPECT_EQ(AchievementsProperties_PC.find("141227")->name.CN, "击杀3000只小怪");
    EXPECT_EQ(AchievementsProperties_PC.find("141227")->name.EN, "Kill 3000 Creeps");
}
