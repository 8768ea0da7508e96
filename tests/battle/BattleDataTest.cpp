#include <gtest/gtest.h>

#include "battle/runtime/BattleDataManager.h"
#include "services/EventNames.h"
#include "services/GlobalData.h"
#include "support/Listener.h"
#include "tables/MapConfig.h"
#include "tables/WaveModule.h"

using namespace BattleDataManager;

TEST(BattleData, GoldIsWholeAndLivesEndAtZero) {
    setConfig({.maxHp = 20, .goldCount = 100});
    Listener lives(EventNames::UI_UPDATE_HP);
    addGold(2.1);
    EXPECT_EQ(getGoldCount(), 103);
    costGold(0.5);
    EXPECT_EQ(getGoldCount(), 102);
    setHp(-3);
    EXPECT_EQ(getHp(), 0);
    setHp(0);
    EXPECT_EQ(lives.count, 1) << "told only when they change";
    setHp(-3);
    EXPECT_EQ(lives.count, 2) << "whoever gets through is told, also after the last life";
}

TEST(BattleData, IsToldAnewWhenABattleBeginsAgain) {
    setConfig({.maxHp = 20});
    setRoundStarted(1);
    Listener lives(EventNames::UI_UPDATE_HP);
    setConfig(getConfig());
    EXPECT_EQ(lives.count, 0);
    onRestart();
    setConfig(getConfig());
    EXPECT_EQ(lives.count, 1);
    EXPECT_FALSE(getIsRoundStarted());
}

TEST(BattleData, HeroesGrowAsFarAsTheLevelSays) {
    setMonsterData({.heroUpLevelLimit = {120, 300, 0, 0}});
    EXPECT_EQ(getMaxHeroLevel(), 3);
    EXPECT_EQ(getHeroLevelNeedExp(1), 0);
    EXPECT_EQ(getHeroLevelNeedExp(3), 300);
    setMonsterData({});
    EXPECT_EQ(getMaxHeroLevel(), 1);
}

// The hall shows by these marks what a victory has opened.
TEST(BattleData, VictoriesOpenWhatComesNextAndAreRecorded) {
    constexpr int level = 4;
    const struct {
        int mode, difficulty, stars;
        int opensAfterMode, isNewlyWon, allStars;
    } victories[] = {
        {1, 2, 2, 1, level, 2}, {1, 1, 3, 0, 0, 5}, {1, 1, 1, 0, 0, 5},
        {2, 1, 1, 2, 0, 6},     {2, 1, 3, 0, 0, 8}, {3, 1, 2, 0, 0, 10},
    };
    GlobalData::setGameLv(level);
    for (const auto& victory : victories) {
        GlobalData::setGameMode(victory.mode);
        GlobalData::setHardMode(victory.difficulty);
        recordVictory(victory.stars);
        const std::string which = "mode " + std::to_string(victory.mode) + ", difficulty " +
                                  std::to_string(victory.difficulty) + ", " + std::to_string(victory.stars) +
                                  " stars";
        EXPECT_EQ(GlobalData::getNewThroughMode(level), victory.opensAfterMode) << which;
        EXPECT_EQ(GlobalData::getNewThroughLv(), victory.isNewlyWon) << which;
        EXPECT_EQ(GlobalData::getTotalStar(), victory.allStars) << which;
        // The hall has shown it.
        GlobalData::setNewThroughMode(level, 0);
        GlobalData::setNewThroughLv(0);
    }
    EXPECT_EQ(GlobalData::getLvStar(level), (GlobalData::LvStar{3, 2, 3, 2}));
}

TEST(BattleData, VictoriesReachTheirAchievementsOnce) {
    GlobalData::setGameLv(9);
    GlobalData::setGameMode(1);
    GlobalData::setHardMode(2);
    calcAchievements(1, 2);
    EXPECT_EQ(GlobalData::getAchieve("141216"), 1) << "the boss of level 9";
    EXPECT_EQ(GlobalData::getAchieve("141232"), 0) << "three stars on hard";
    GlobalData::setAchieve("141216", 2);
    calcAchievements(1, 3);
    EXPECT_EQ(GlobalData::getAchieve("141232"), 1);
    EXPECT_EQ(GlobalData::getAchieve("141216"), 2);
}
