// The first hour of somebody who starts with an empty save.

#include <gtest/gtest.h>

#include <algorithm>

#include "battle/map/MapConstants.h"
#include "battles/Ways.h"
#include "road/Journey.h"
#include "services/GlobalData.h"

TEST(Journey, BeginsWithOneHeroAndBringsOneInEachOfTheFirstLevels) {
    const auto ordinary = std::ranges::find(ways, std::string("ordinary"), &Way::name);
    Journey journey(DIFFICULTY_MODE_EASY, *ordinary);
    for (const int level : {1, 2, 3}) {
        const auto leg = journey.next();
        ASSERT_TRUE(leg);
        EXPECT_EQ(leg->battle.level, level);
        EXPECT_EQ(std::ssize(leg->heroes), level);
        EXPECT_GT(leg->stars, 0);
    }
    EXPECT_GT(GlobalData::getSkillItemsCount(2), 0) << "the lesson of level 3";
    EXPECT_EQ(GlobalData::getAchieve("141202"), 2) << "the boss is paid for";
}
