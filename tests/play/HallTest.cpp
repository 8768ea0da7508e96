#include <gtest/gtest.h>

#include <cstdio>

#include "engine/drawing/Picture.h"
#include "engine/nodes/Label.h"
#include "play/PlayedBattle.h"
#include "services/viewMgr.h"
#include "support/Progress.h"
#include "support/Screen.h"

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

TEST(Hall, WhateverIsLockedSaysWhy) {
    Player player;
    skipStory();
    Scenes::replace("HallScene");
    player.skip(1);
    player.click("seal_3");
    player.skip(0.2);
    EXPECT_TRUE(player.sees("先通过第6关"));
    player.picture("land");

    viewMgr::show(viewMgr::def.CHOOSE_UI, 1);
    player.skip(0.6);
    for (const auto& [lock, why] :
         {std::pair{"btn_mode2", "先通过第6关"}, {"bnt_selectedHero3", "这一关不行"}}) {
        player.click(lock);
        player.skip(1);  // one looks up from one's finger
        const auto* said = dynamic_cast<const Label*>(player.find("AniText"));
        EXPECT_EQ(said ? said->text() : "", why);
        player.picture(lock);
    }
}

// He was the award for the last battle, and the player left before he took it.
TEST(Hall, GreetsNobodyWhoIsNotThere) {
    Player player;
    skipStory();
    winUpTo(6);
    GlobalData::setNewThroughLv(6);
    Scenes::replace("HallScene");
    player.skip(1);
    EXPECT_TRUE(player.sees("heroNameImg"));
    EXPECT_TRUE(GlobalData::getHeroActive("110204"));
}

TEST(Hall, PaysOnceForABossWhoseAwardWasNotTaken) {
    Player player;
    skipStory();
    winUpTo(3);
    GlobalData::setNewThroughLv(3);
    for (int visit = 1; visit <= 2; ++visit) {
        Scenes::replace("HallScene");
        player.skip(1);
        EXPECT_EQ(GlobalData::getDiamondCount(), 50) << "visit " << visit;
    }
}

// The heaviest battles, with everything that their monsters, three heroes and all towers may show, and the
// result. LongPlayTest.cpp plays all of them to their ends.
TEST(Hall, ALaterBattleKeepsItsPicturesInBounds) {
    struct Heavy {
        int level, mode;
    };
    Player player({320, 180});
    player.waitFor("enter");
    seatHeroes(3);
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

// For eyes: the other popups and the level choice in their states.
class HallOn : public testing::TestWithParam<Screen> {};
INSTANTIATE_TEST_SUITE_P(, HallOn, allScreens, nameOfScreen);

TEST_P(HallOn, EveryPopupCanBeRead) {
    Player player(GetParam().size);
    GlobalData::setLanguage(GetParam().language);
    const auto look = [&](const std::string& state, double seconds = 0.6) {
        player.skip(seconds);
        show(player, state);
    };
    skipStory();
    for (const int mode : {1, 2, 3})
        for (int lv = 1; lv <= 9; ++lv) {
            GlobalData::setGameLv(lv), GlobalData::setGameMode(mode), GlobalData::setHardMode(1);
            GlobalData::addTotalStar(mode);
        }
    GlobalData::setNewThroughLv(0);
    GlobalData::setTimeHero("110205", 3, true);
    Scenes::replace("HallScene");
    look("hall", 1);
    auto& popups = viewMgr::def;
    for (const int lv : {3, 10}) {
        const std::string level = "level-" + std::to_string(lv);
        viewMgr::show(popups.CHOOSE_UI, lv);
        look(level);
        for (const char* mode : {"btn_hard", "btn_mode2", "btn_mode3"}) {
            player.click(mode);
            look(level + "-" + mode, 0.2);
        }
        viewMgr::hide(popups.CHOOSE_UI);
    }
    viewMgr::show(popups.SETTING_UI, nullptr);
    look("settings");
    viewMgr::hide(popups.SETTING_UI);
    viewMgr::show(popups.NEWMONSTER_UI, "100503", nullptr);
    look("new-monster", 1);
    viewMgr::hide(popups.NEWMONSTER_UI);
    for (const char* hero : {"110204", "110301"}) {
        viewMgr::show(popups.GETNEWHERO_UI, hero, nullptr);
        look(std::string("new-hero-") + hero, 1.2);
        viewMgr::hide(popups.GETNEWHERO_UI);
    }
}
