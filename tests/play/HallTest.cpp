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

// Everything that three heroes, a boss's level and all towers may show.
TEST(Hall, ALaterBattleKeepsItsPicturesInBounds) {
    Player player;
    player.waitFor("enter");
    const auto& order = GlobalData::getHeroOrder();
    for (int i = 0; i < 3; ++i) GlobalData::setCurActiveHero(order[i]);
    GlobalData::setHeroInFight({order[0], order[1], order[2]});
    GlobalData::setGameLv(3);
    GlobalData::setGameMode(1);
    GlobalData::setHardMode(1);
    Scenes::replace("TransitionScene",
                    Value::Record{{"mapId", "A0003"}, {"modeId", 1}, {"isEnterFight", true}});
    player.waitFor("roundStart", 30);
    player.click("roundStart");
    player.wait(8);
    EXPECT_LT(pictureMemory(), 150e6);
    std::printf("    pictures of a battle                         %.0f MB\n", pictureMemory() / 1e6);
}
