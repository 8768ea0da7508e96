#include <gtest/gtest.h>

#include <cstdio>

#include "engine/Environment.h"
#include "engine/Fresh.h"
#include "engine/Label.h"
#include "services/GlobalData.h"
#include "services/Scenes.h"
#include "support/Player.h"

namespace {
// Frames count only from the second time on: the first fetches what is not there yet.
void tellLongestFrame(Player& player, const char* what) {
    std::printf("    longest frame %-28s %5.0f ms\n", what, player.longestFrame());
}

void winFirstLevel() {
    GlobalData::addTotalStar(3);
    GlobalData::setNewThroughLv(1);
}

void startAgain() {
    const auto folder = environment().writableDirectory;
    startFresh();
    environment().writableDirectory = folder;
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
        player.wait(1);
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

        winFirstLevel();
        Scenes::replace("HallScene");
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
    EXPECT_EQ(dynamic_cast<Label&>(player.waitFor("star_Txt")).text(), "3/180");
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
