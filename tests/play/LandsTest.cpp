// Every battle that the game has, opened as players see it, and a while later.

#include <gtest/gtest.h>

#include "battle/runtime/BattleDataManager.h"
#include "engine/data/Files.h"
#include "play/PlayedBattle.h"

class Lands : public testing::TestWithParam<int> {};

TEST_P(Lands, OpenInAllTheirModes) {
    const int level = GetParam();
    Player player;
    GlobalData::setHeroInFight({"110202", "110101", "110204"});
    for (const int mode : {1, 2, 3}) {
        if (!findResource(levelModuleFile(levelModuleName(mapIdOf(level), mode, "Monster")))) continue;
        enterBattle(level, mode);
        player.waitFor("BattleUI");
        player.wait(0.3);
        const std::string name = "level " + std::to_string(level) + " mode " + std::to_string(mode);
        if (mode == 3) player.picture(name + " rules");
        skipPages(player);
        player.waitFor("roundStart");
        player.wait(0.2);
        player.picture(name + " begins");
        player.click("roundStart");
        BattleDataManager::setHp(1000);
        playOn(player, 75);
        player.wait(0.2);
        player.picture(name + " goes on");
        EXPECT_GT(BattleDataManager::getCurRound(), 1);
    }
}
INSTANTIATE_TEST_SUITE_P(, Lands, testing::Range(1, 16));
