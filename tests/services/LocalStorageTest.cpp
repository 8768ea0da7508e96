/*
 * Checks what a storage reads back after its file was damaged, a save broke off, the disk was slow
 * or the process was killed. The helpers open a new storage under the same name for each call, so
 * what they see has gone through the file and not just through memory. The fsync defined here
 * takes the place of the system's, which lets a test count the waits for the disk and hold them
 * up.
 */
#include "services/LocalStorage.h"

#include <gtest/gtest.h>
#include <sys/wait.h>
#include <unistd.h>

#include <atomic>
#include <chrono>
#include <csignal>
#include <semaphore>
#include <thread>

#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "support/Expected.h"

namespace fs = std::filesystem;

// The engine's files go through this one: the disk stands still while a test holds it.
static std::binary_semaphore disk(1);
static std::atomic<int> waits;
// With the semaphore free it is taken and given back at once. While a test holds it, a writer
// stands here for up to 5 seconds, so a failing test does not hang for ever.
extern "C" int fsync(int /*file*/) {
    ++waits;
    if (disk.try_acquire_for(std::chrono::seconds(5))) disk.release();
    return 0;
}

namespace {
fs::path file() { return environment().writableDirectory / "mine.encrypted.json"; }

void save(int diamonds) {
    LocalStorage storage("mine");
    storage.data.set("diamondCount", diamonds);
    storage.save();
}
int savedDiamonds() { return LocalStorage("mine").data["diamondCount"].integer(-1); }

std::string content() { return readFile(file()).value_or(""); }
// The letter at this place is sure to differ afterwards: an A becomes B, anything else A.
std::string changed(std::size_t place) {
    std::string text = content();
    text[place] = text[place] == 'A' ? 'B' : 'A';
    return text;
}
}  // namespace

TEST(LocalStorage, ReadsBackTextsOfEveryLengthAndNamesThePlatform) {
    for (int length = 0; length < 20; ++length) {
        LocalStorage written("mine");
        written.data.set("text", std::string(length, 'x'));
        written.save();
        EXPECT_EQ(LocalStorage("mine").data, written.data);
        // 17 % 4 is 1: at each length tried, the file is one letter longer than a multiple of
        // four.
        EXPECT_EQ(content().size() % 4, 17 % 4);
    }
    environment().platform = Platform::Android;
    EXPECT_EQ(LocalStorage("mine").data["platform"], Value("android"));
}

TEST(LocalStorage, WhateverSavingLeavesBehindTheLastWholeSaveCounts) {
    const fs::path unfinished = file().string() + ".new";
    writeFile(unfinished, "the very first save broke o");
    EXPECT_EQ(savedDiamonds(), -1);
    save(1);
    EXPECT_EQ(savedDiamonds(), 1);

    const std::string whole = content();
    save(2);
    // Nothing, a piece, and the whole save of 1: even the readable one must not win over the 2 in
    // the real file.
    for (const std::string& left : {std::string(), whole.substr(0, 30), whole}) {
        writeFile(unfinished, left);
        EXPECT_EQ(savedDiamonds(), 2);
    }
    save(3);
    EXPECT_EQ(savedDiamonds(), 3);
}

TEST(LocalStorage, KeepsAsideWhatItCannotRead) {
    save(7);
    const std::string whole = content();
    const std::string broken[] = {"", whole.substr(0, 17), whole.substr(0, whole.size() / 2), changed(20),
                                  "{\"diamondCount\": 7}"};
    // Reading leaves the broken file where it is. The save that follows moves it to .unreadable-1,
    // the next one to -2 and so on up to -5, so none kept earlier is overwritten.
    for (int number = 1; const std::string& text : broken) {
        writeFile(file(), text);
        EXPECT_EQ(savedDiamonds(), -1) << text;
        EXPECT_EQ(content(), text) << "only a save needs the place";
        save(0);
        EXPECT_EQ(savedDiamonds(), 0);
        EXPECT_EQ(readFile(file().string() + ".unreadable-" + std::to_string(number++)), text);
    }
    expectedErrors = std::size(broken);

    writeFile(file(), "broken");
    LocalStorage running("mine");
    fs::remove(file());  // somebody tidies up
    running.save();
    EXPECT_TRUE(fs::exists(file()));
}

TEST(LocalStorage, TheLettersAroundTheTextMeanNothing) {
    save(7);
    writeFile(file(), changed(0));
    EXPECT_EQ(savedDiamonds(), 7);
    writeFile(file(), changed(content().size() - 1));
    EXPECT_EQ(savedDiamonds(), 7);
}

TEST(LocalStorage, NobodyWaitsForTheDiskAndOnlyTheNewestComesNext) {
    save(0);
    environment().threads = true;
    LocalStorage running("mine");
    const auto win = [&](int diamonds) { running.data.set("diamondCount", diamonds), running.save(); };
    disk.acquire();
    waits = 0;
    win(1);
    while (waits == 0) std::this_thread::yield();
    // The save of 1 is held in fsync, so these pile up behind it and only the 10 is written later.
    // Meanwhile a reader still finds the 0.
    for (int diamonds = 2; diamonds <= 10; ++diamonds) win(diamonds);
    EXPECT_EQ(savedDiamonds(), 0);
    EXPECT_EQ(waits, 1);
    disk.release();
    running.finish();
    EXPECT_EQ(savedDiamonds(), 10);
    EXPECT_EQ(waits, 4) << "the first and the last, each with its folder";
}

// Also in the middle of a save: one whole state is there, and not an old one.
TEST(LocalStorage, AKilledGameLosesNothingThatWasSeenForAWhile) {
    using std::chrono::milliseconds;
    environment().threads = true;
    for (int moment = 10; moment < 15; ++moment) {
        int shown[2];
        ASSERT_EQ(pipe(shown), 0);
        const pid_t game = fork();
        if (game == 0) {
            // Made after the fork, since only the calling thread goes on in a child.
            LocalStorage running("mine");
            for (int won = 1; write(shown[1], &won, sizeof won) > 0; ++won) {
                running.data.set("diamondCount", won);
                running.data.set("totalStar", won);
                running.save();
                std::this_thread::sleep_for(milliseconds(1));
            }
        }
        int seen = 0;
        for (int i = 0; i < moment; ++i) ASSERT_EQ(read(shown[0], &seen, sizeof seen), sizeof seen);
        // A number goes into the pipe before it is saved, so the last one seen needs time to reach
        // the disk.
        std::this_thread::sleep_for(milliseconds(500));  // a fifth of it would do on a quiet machine
        kill(game, SIGKILL);
        waitpid(game, nullptr, 0);
        close(shown[0]), close(shown[1]);
        const LocalStorage next("mine");
        EXPECT_GE(next.data["diamondCount"].integer(), seen);
        EXPECT_EQ(next.data["diamondCount"], next.data["totalStar"]);
        // A higher count left from this round could let the next one pass even if it had lost
        // everything.
        fs::remove(file());
    }
}
