#include <gtest/gtest.h>

#include <filesystem>
#include <map>

#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/nodes/Stage.h"
#include "services/AppActivity.h"
#include "services/GlobalData.h"
#include "support/Expected.h"
#include "support/Player.h"

TEST(Start, ShowsTheHealthNoticeForTwoSecondsWhateverIsTapped) {
    Player player;
    player.wait(1);
    player.picture("notice");
    player.click(Vec2{640, 360});
    player.wait(0.8);
    EXPECT_TRUE(player.sees("AdviceScene"));
    player.wait(0.2);
    EXPECT_FALSE(player.sees("AdviceScene"));
}

TEST(Start, ANewPlayerReadsTheComicOnTheWayToTheHall) {
    Player player({1024, 768});
    player.waitFor("enter");
    player.wait(0.2);
    player.picture("title");
    player.click("enter");
    player.skip(6);
    EXPECT_GT(player.waitFor("continueLab").opacity(), 0) << "it does not say that it waits for a tap";
    for (int page = 1; page <= 5; ++page) {
        player.wait(1.5);
        player.picture("comic-" + std::to_string(page));
        EXPECT_GE(player.waitFor("wrapping").placeOnStage().height, stage().size().height) << "black edges";
        player.click(Vec2{200, 300});
    }
    EXPECT_TRUE(GlobalData::getPainterHasShow()) << "who leaves while it loads does not see the comic again";
    player.wait(0.1);
    player.picture("loading");
    player.waitFor("HallScene");
}

TEST(Start, TheNextStartSkipsTheComic) {
    GlobalData::setPainterHasShow();
    startAgain();
    Player player({2340, 1080});
    player.waitFor("enter");
    player.wait(0.2);
    player.picture("title");
    player.click("enter");
    player.wait(0.1);
    player.picture("loading");
    player.waitFor("HallScene", 1);
}

TEST(Start, TellsWhoeverCannotSave) {
    writeFile(environment().writableDirectory, "in the place of the folder");
    Player player;
    player.waitFor("cannotSave");
    player.waitFor("enter");
    player.wait(0.2);
    player.picture("title");
    expectedErrors = errorCount();
}

TEST(Start, ALongFrameIsLivedThroughInShortSteps) {
    Game game({});
    double passed = 0, longest = 0;
    stage().scene()->onFrame([&](double seconds) {
        passed += seconds;
        longest = std::max(longest, seconds);
    });
    game.frame(0.1);
    EXPECT_NEAR(passed, 0.1, 1e-9);
    EXPECT_LT(longest, 0.034);
}

TEST(Start, ASecondGameLeavesTheProgressOfTheFirstAlone) {
    namespace fs = std::filesystem;
    const auto files = [] {
        std::map<fs::path, fs::file_time_type> changed;
        for (const auto& file : fs::recursive_directory_iterator(environment().writableDirectory))
            changed[file.path()] = file.last_write_time();
        return changed;
    };
    Player player;
    player.waitFor("enter");
    const auto before = files();
    EXPECT_THROW(Player(), BrokenInvariant);
    EXPECT_EQ(files(), before);
}

TEST(Start, OnAndroidTheBackKeyLeavesTheGameAlsoFromTheComic) {
    environment().platform = Platform::Android;
    std::string calls;
    AppActivity::setBridge(
        [&](const std::string& method, auto&, auto&) { return calls += method + " ", true; });
    Player player;
    player.waitFor("enter");
    player.press(Key::Escape);
    player.click("enter");
    player.press(Key::Escape);
    EXPECT_EQ(calls, "setLogin_1 exitGame exitGame ");
}

TEST(Start, TheAboutPageAndTheCreditsCloseWithATap) {
    Player player;
    player.waitFor("enter").parent()->find("about")->setVisible(true);
    player.click("about");
    player.picture("about");
    player.click("Notice_1");
    EXPECT_FALSE(player.sees("Notice_1"));

    for (const Vec2 corner : {Vec2{300, 600}, {1000, 600}, {1000, 200}, {300, 200}, {300, 600}})
        player.click(corner);
    player.picture("credits");
    EXPECT_TRUE(player.sees("colorLayer"));
    player.click("enter");
    player.wait(0.1);
    EXPECT_FALSE(player.sees("colorLayer"));
    EXPECT_TRUE(player.sees("gameName")) << "that tap closed the credits and nothing else";
}
