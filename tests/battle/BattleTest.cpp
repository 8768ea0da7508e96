// Whole battles, from the first wave to the result.

#include <gtest/gtest.h>

#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battles/BattlePlayer.h"

TEST(Battle, WithoutATowerTheFirstLevelIsLost) {
    BattlePlayer battle({.level = 1});
    battle.callWave();
    while (battle.step() && battle.runtime().time_ < 600) {
    }
    EXPECT_TRUE(battle.lost);
    EXPECT_EQ(BattleDataManager::getHp(), 0);
}
