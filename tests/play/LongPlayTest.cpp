// Plays whole battles and walks through all rooms, for hours of the game's time. These take minutes:
//
//     build/play/test-play --gtest_also_run_disabled_tests --gtest_filter='*LongPlay*'

#include <gtest/gtest.h>
#include <malloc.h>

#include <cstdio>
#include <fstream>

#include "battles/BattlePlayer.h"
#include "battles/Ways.h"
#include "engine/data/Environment.h"
#include "engine/drawing/Picture.h"
#include "play/PlayedBattle.h"
#include "play/Rooms.h"
#include "support/Progress.h"

namespace {
// A quarter of 1280 by 720 each way, so the shape stays the same while there is much less to draw.
constexpr Size small{320, 180};

// Takes the way through the transition scene instead of `enterBattle`. The start button may take a
// while to appear, and only after that are the pages skipped.
void open(Player& player, int level, int mode = 1) {
    BattlePlayer::prepare({.level = level, .mode = mode});
    Scenes::replace("TransitionScene",
                    Value::Record{{"mapId", mapIdOf(level)}, {"modeId", mode}, {"isEnterFight", true}});
    player.waitFor("roundStart", 30);
    skipPages(player);
}

// An attentive player to the end, and what comes after it. `frame` lets time pass.
void playToTheEnd(Player& player, const std::function<void(double)>& frame) {
    // The battle must already be running, so `open` comes before this.
    MapRuntime& runtime = *runningBattle(player);
    BattlePlayer battle(runtime, frame);
    play(battle, ways.front());
    // The result is watched for about four seconds in steps of 0.1, and a confirm button is
    // clicked whenever one is seen, however many follow each other. These steps go through `frame`
    // too, so they count as played and are measured like the battle.
    for (double passed = 0; passed < 4; passed += 0.1) {
        frame(0.1);
        if (player.sees("confirmBtn")) player.click("confirmBtn");
    }
}

double heapMemory() {
    // Large blocks are mapped separately and are missing from `uordblks`, so `hblkhd` is added to
    // get everything that is in use.
    const auto heap = mallinfo2();
    return static_cast<double>(heap.uordblks + heap.hblkhd) / 1e6;
}

double processMemory() {
    std::ifstream file("/proc/self/statm");
    double all = 0, resident = 0;
    // The file counts in pages. The first number is the whole address space and is read only to
    // get to the second, the resident part. With pages of 4096 bytes, 25600 of them are about 105
    // MB.
    file >> all >> resident;
    return resident * 4096 / 1e6;
}
}  // namespace

TEST(LongPlay, DISABLED_NeedsNoMoreMemoryAfterHours) {
    constexpr int battles[] = {3, 8, 12, 15};
    constexpr double hours = 3;
    Player player(small);
    player.waitFor("enter");
    skipStory();
    winUpTo(15);
    double played = 0, before = 0;
    std::puts("    hours   heap   pictures   process (MB)");
    // The time is checked only between rounds, so the last round is always finished. Only battles
    // add to `played`; the walk through the rooms does not.
    for (int round = 1; played < hours * 3600; ++round) {
        double sinceDrawn = 0;
        const auto frame = [&](double seconds) {
            player.skip(seconds);
            takeLessons(player);
            played += seconds;
            // Skipping draws nothing, so one frame is drawn for about every second of game time.
            // Without it, pictures would hardly be loaded and their memory would not be tested.
            if ((sinceDrawn += seconds) < 1) return;
            sinceDrawn = 0;
            player.wait(0.01);
        };
        for (const int level : battles) {
            open(player, level);
            playToTheEnd(player, frame);
        }
        // The battle scene is replaced before the rooms are visited and the memory is measured, so
        // each round is compared in the same state.
        Scenes::replace("HallScene");
        player.wait(0.5);
        for (const Room& room : rooms()) {
            room.open();
            player.skip(0.5);
            player.wait(0.01);
            viewMgr::hide(room.entry);
            player.skip(0.1);
        }
        const double now = heapMemory();
        std::printf("    %5.1f  %5.1f   %8.0f   %7.0f\n", played / 3600, now, pictureMemory() / 1e6,
                    processMemory());
        std::fflush(stdout);
        // The first rounds still fill what is kept for good. Growth is therefore counted from the
        // end of the second, and 2 MB are allowed for chance.
        if (round == 2) before = now;  // by then everything has been seen once
    }
    EXPECT_LT(heapMemory(), before + 2);
}

class LongPlayOfLevel : public testing::TestWithParam<int> {};

// The most that each battle ever needs, with its pages and its result.
TEST_P(LongPlayOfLevel, DISABLED_KeepsPicturesInBounds) {
    constexpr double betweenLooks = 0.25;
    const int level = GetParam();
    for (int mode = 1; mode <= 3; ++mode) {
        if (!BattlePlayer::canPlay({.level = level, .mode = mode})) continue;
        // Each mode begins with fresh progress and a new player, so that one mode's pictures are
        // not counted for the next.
        startAgain();
        Player player(small);
        player.waitFor("enter");
        skipStory();
        // Wins everything before this level, but not the level itself, which is then played for
        // the first time.
        winUpTo(level - 1);
        std::size_t most = 0;
        std::string sheets;
        double sinceDrawn = 0;
        open(player, level, mode);
        // Memory is looked at only just after a frame has been drawn, at most every quarter of a
        // second. The sheet names are gathered anew at each new peak, so the printed list belongs
        // to the printed maximum.
        playToTheEnd(player, [&](double seconds) {
            player.skip(seconds);
            takeLessons(player);
            if ((sinceDrawn += seconds) < betweenLooks) return;
            sinceDrawn = 0;
            player.wait(0.01);
            if (pictureMemory() <= most) return;
            most = pictureMemory();
            sheets.clear();
            for (const auto& [sheet, bytes] : pictureMemoryBySheet()) sheets += " " + sheet;
        });
        std::printf("    level %2d mode %d  %4.0f MB:%s\n", level, mode, most / 1e6, sheets.c_str());
        EXPECT_LT(most, 150e6) << "level " << level << " mode " << mode;
    }
}
// With pictures coming in the background, as on a player's machine. To be run by itself while the machine is
// quiet.
TEST_P(LongPlayOfLevel, DISABLED_HasNoLongFrames) {
    constexpr double bearable = 50, worthTelling = 12;  // milliseconds
    // Set before the player is made, so that it already holds while the game starts.
    environment().threads = true;
    Player player(small);
    player.waitFor("enter");
    skipStory();
    winUpTo(GetParam() - 1);
    open(player, GetParam());
    player.wait(0.5);
    // The result is thrown away on purpose: it clears the long frames of loading, so that the
    // first reading in the battle tells only of the battle.
    player.longestFrame();
    const MapRuntime& battle = *runningBattle(player);
    playToTheEnd(player, [&](double seconds) {
        // Waits where the other tests skip, because only frames that are really drawn can be
        // timed.
        player.wait(seconds);
        takeLessons(player);
        const double longest = player.longestFrame();
        if (longest > worthTelling)
            std::printf("    level %2d  %4.0f s  %3.0f ms\n", GetParam(), battle.time_, longest);
        EXPECT_LT(longest, bearable) << "at " << battle.time_;
    });
}

// The first level waits for its pupil.
INSTANTIATE_TEST_SUITE_P(, LongPlayOfLevel, testing::Range(2, 16));
