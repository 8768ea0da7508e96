// Every room behind the hall opens at once, and leaves nothing behind.

#include <gtest/gtest.h>
#include <malloc.h>

#include <cstdio>
#include <thread>

#include "engine/data/Environment.h"
#include "engine/drawing/Picture.h"
#include "engine/nodes/Stage.h"
#include "play/Rooms.h"
#include "services/Scenes.h"
#include "support/Player.h"

namespace {
constexpr Size small{640, 360};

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
    }
};

// Pictures come in the background, as on a player's machine. To be run by itself while the machine is quiet:
// what was opened before comes quicker, and beside other work everything takes twice as long.
TEST_F(Rooms, OpenWithoutAPause) {
    constexpr double bearable = 100;  // milliseconds
    Player player(small);
    environment().threads = true;
    const auto watch = [&](double seconds) {
        constexpr double frame = 1.0 / 60;
        for (double passed = 0; passed < seconds; passed += frame) {
            player.wait(frame);
            std::this_thread::sleep_for(std::chrono::milliseconds(8));
        }
    };
    const auto check = [&](const char* room) {
        const double longest = player.longestFrame();
        std::printf("    %-20s %4.0f ms\n", room, longest);
        EXPECT_LT(longest, bearable) << room;
    };
    winUpTo(5);
    while (!player.sees("enter")) watch(0.1);
    watch(0.5);
    player.longestFrame();
    player.click("enter");
    while (!player.sees("HallScene")) watch(0.1);
    watch(2);
    check("hall");
    for (const Room& room : rooms()) {
        stage().scene()->after(0, room.open);
        watch(0.4);
        check(room.name);
        viewMgr::hide(room.entry);
        watch(0.1);
    }
    player.click("Button_hero");
    watch(0.4);
    check("heroes");
}

TEST_F(Rooms, LeaveNothingBehind) {
    Player player(small);
    winUpTo(5);
    Scenes::replace("HallScene");
    player.wait(0.5);
    const auto check = [&](const char* room, const auto& open, const auto& close) {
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
    for (const Room& room : rooms()) check(room.name, room.open, [&] { viewMgr::hide(room.entry); });
    check(
        "heroes", [&] { player.click("Button_hero"); }, [&] { player.click("close_btn"); });
}
