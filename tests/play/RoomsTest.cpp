// Every room behind the hall opens at once and leaves nothing behind; no frame holds up a battle or the way
// back.

#include <gtest/gtest.h>
#include <malloc.h>

#include <cstdio>
#include <thread>

#include "engine/data/Environment.h"
#include "engine/drawing/Picture.h"
#include "engine/nodes/Stage.h"
#include "play/PlayedBattle.h"
#include "play/Rooms.h"
#include "services/Scenes.h"
#include "support/Player.h"
#include "support/Progress.h"

namespace {
constexpr Size small{640, 360};
constexpr double bearable = 50;  // milliseconds, for a frame

std::size_t memory() {
    const auto heap = mallinfo2();
    return heap.uordblks + heap.hblkhd + pictureMemory();
}
}  // namespace

class Rooms : public testing::Test {
 protected:
    void SetUp() override {
#ifdef __SANITIZE_ADDRESS__
        GTEST_SKIP() << "only the release build is as quick and as thrifty as the game";
#endif
        environment().threads = true;
        skipStory();
        winUpTo(5);
    }

    // At about the speed of a screen.
    static void watch(Player& player, double seconds) {
        constexpr double frame = 1.0 / 60;
        for (double passed = 0; passed < seconds; passed += frame) {
            player.wait(frame);
            std::this_thread::sleep_for(std::chrono::milliseconds(8));
        }
    }
    static void watchFor(Player& player, const char* control) {
        for (int tenths = 0; tenths < 300 && !player.sees(control); ++tenths) watch(player, 0.1);
        EXPECT_TRUE(player.sees(control)) << control;
    }
    static void check(Player& player, const char* name) {
        const double longest = player.longestFrame();
        std::printf("    %-20s %4.0f ms\n", name, longest);
        EXPECT_LT(longest, bearable) << name;
    }
};

// Pictures come in the background, as on a player's machine. To be run by itself while the machine is quiet:
// what was opened before comes quicker, and beside other work everything takes twice as long.
TEST_F(Rooms, OpenWithoutAPause) {
    Player player(small);
    watchFor(player, "enter");
    watch(player, 0.5);
    player.longestFrame();
    player.click("enter");
    watchFor(player, "HallScene");
    watch(player, 2);
    check(player, "hall");
    for (const Room& room : rooms()) {
        stage().scene()->after(0, room.open);
        watch(player, 0.4);
        check(player, room.name);
        viewMgr::hide(room.entry);
        watch(player, 0.1);
    }
    player.click("Button_hero");
    watch(player, 0.4);
    check(player, "heroes");
}

TEST_F(Rooms, LeadToABattleAndBackWithoutAPause) {
    Player player(small);
    watchFor(player, "enter");
    player.click("enter");
    watchFor(player, "HallScene");
    watch(player, 2);
    player.longestFrame();
    for (const int level : {5, 3}) {
        viewMgr::show(viewMgr::def.CHOOSE_UI, level);
        watch(player, 0.5);
        check(player, "level choice");
        player.click("btn_begin");
        watchFor(player, "roundStart");
        check(player, "loading page");
        skipPages(player);
        watch(player, 0.5);
        check(player, "battle");
        runningBattle(player)->winGame();
        watchFor(player, "victory");
        watch(player, 3);
        check(player, "victory");
        player.click("Back");
        watchFor(player, "HallScene");
        watch(player, 2);
        check(player, "hall again");
    }
}

TEST_F(Rooms, LeaveNothingBehind) {
    environment().threads = false;
    Player player(small);
    Scenes::replace("HallScene");
    player.wait(0.5);
    const auto visitOften = [&](const char* room, const auto& open, const auto& close) {
        const auto visit = [&](int times) {
            for (int i = 0; i < times; ++i) {
                open();
                player.skip(0.1);
                player.wait(0.01);
                close();
                player.skip(0.02);
            }
        };
        visit(3);
        const std::size_t before = memory();
        visit(50);
        const double grown = static_cast<double>(memory()) - static_cast<double>(before);
        std::printf("    %-20s %6.1f KB\n", room, grown / 1024);
        // The graphics driver takes and returns some by itself.
        EXPECT_LT(grown, 512 * 1024) << room;
    };
    for (const Room& room : rooms()) visitOften(room.name, room.open, [&] { viewMgr::hide(room.entry); });
    visitOften(
        "heroes", [&] { player.click("Button_hero"); }, [&] { player.click("close_btn"); });
}
