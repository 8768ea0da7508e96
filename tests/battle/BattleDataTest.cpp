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
