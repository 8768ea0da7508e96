#include <gtest/gtest.h>

#include <cstdio>

#include "engine/drawing/Picture.h"
#include "play/PlayedBattle.h"

TEST(Hall, EscapeOpensAndClosesTheSettings) {
    Player player;
    Scenes::replace("HallScene");
    player.wait(0.1);
    player.press(Key::Escape);
    player.wait(0.2);
    EXPECT_TRUE(player.sees("backBtn_1"));
    player.press(Key::Escape);
    EXPECT_FALSE(player.sees("backBtn_1"));
}

// The heaviest battles, with everything that their monsters, three heroes and all towers may show, and the
// result. LongPlayTest.cpp plays all of them to their ends.
TEST(Hall, ALaterBattleKeepsItsPicturesInBounds) {
    struct Heavy {
        int level, mode;
    };
    Player player({320, 180});
    player.waitFor("enter");
    const auto& order = GlobalData::getHeroOrder();
    for (int i = 0; i < 3; ++i) GlobalData::setCurActiveHero(order[i]);
    GlobalData::setHeroInFight({order[0], order[1], order[2]});
    GlobalData::setHardMode(1);
    for (const auto [level, mode] : {Heavy{12, 1}, Heavy{13, 3}, Heavy{15, 1}}) {
        GlobalData::setGameLv(level);
        GlobalData::setGameMode(mode);
        Scenes::replace("TransitionScene",
                        Value::Record{{"mapId", mapIdOf(level)}, {"modeId", mode}, {"isEnterFight", true}});
        player.waitFor("roundStart", 30);
        EXPECT_LT(pictureMemory(), 150e6) << "level " << level << " begins";
        skipPages(player);
        player.click("roundStart");
        player.wait(1);
        runningBattle(player)->winGame();
        player.waitFor("victory");
        player.wait(1);
        EXPECT_LT(pictureMemory(), 150e6) << "level " << level << " ends";
        std::printf("    pictures of level %2d                         %.0f MB\n", level,
                    pictureMemory() / 1e6);
    }
}
