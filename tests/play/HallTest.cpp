#include <gtest/gtest.h>

#include <cstdio>

#include "battle/map/ObjectBase.h"
#include "engine/drawing/Picture.h"
#include "engine/nodes/BitmapText.h"
#include "play/PlayedBattle.h"

namespace {
void tellLongestFrame(Player& player, const char* what) {
    std::printf("    longest frame %-28s %5.0f ms\n", what, player.longestFrame());
}

// Battles are fought elsewhere: here every monster falls as soon as it comes.
void winBattle(Player& player) {
    player.waitFor("roundStart");
    readPages(player);
    player.wait(0.3);
    player.click("roundStart");
    MapRuntime& battle = *runningBattle(player);
    for (int seconds = 0; seconds < 400 && !player.sees("victory"); ++seconds) {
        for (ObjectBase* monster : ObjectSet(battle.map_.simpleMonsters)) battle.objectDestroyed(*monster);
        playOn(player, 1);
    }
    player.waitFor("victory");
    player.wait(2);
}
}  // namespace

TEST(Hall, ANewPlayerFindsTheFirstBattleAndTheStarsOfIt) {
    {
        Player player;
        player.waitFor("enter");
        player.click("enter");
        for (int page = 1; page <= 5; ++page) {
            player.wait(1.5);
            player.click(Vec2{200, 300});
        }
        player.waitFor("HallScene");
        hearTheStory(player);
        player.picture("hall");
        EXPECT_TRUE(player.sees("flagArraw"));
        EXPECT_FALSE(player.sees("towerBtn_2"));
        player.longestFrame();

        player.click("towerBtn_1");
        player.wait(0.5);
        tellLongestFrame(player, "opening the level choice");
        player.picture("choice");
        player.click("btn_begin");
        player.waitFor("TransitionScene");
        player.wait(0.2);
        player.picture("loading");
        player.waitFor("EditorScene");
        tellLongestFrame(player, "on the way to the battle");
        EXPECT_LT(pictureMemory() >> 20, 150u) << "the hall's pictures have made room";

        winBattle(player);
        player.longestFrame();
        player.click("Back");
        player.waitFor("HallScene");
        player.wait(3);
        tellLongestFrame(player, "back in the hall");
        player.picture("won");
        EXPECT_TRUE(player.sees("towerBtn_2"));
        EXPECT_FALSE(player.sees("towerBtn_3"));
    }
    startAgain();
    Player player;
    player.click("enter");
    player.waitFor("HallScene");
    player.wait(0.5);
    player.picture("next-start");
    EXPECT_EQ(dynamic_cast<BitmapText&>(player.waitFor("star_Txt")).text(), "3/180");
    EXPECT_TRUE(player.sees("towerBtn_2"));
}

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
