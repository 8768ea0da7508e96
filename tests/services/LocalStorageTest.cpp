#include "services/LocalStorage.h"

#include <gtest/gtest.h>

#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "support/Expected.h"

namespace fs = std::filesystem;

namespace {
fs::path file() { return environment().writableDirectory / "mine.encrypted.json"; }

void save(int diamonds) {
    LocalStorage storage("mine");
    storage.data.set("diamondCount", diamonds);
    storage.save();
}
int savedDiamonds() { return LocalStorage("mine").data["diamondCount"].integer(-1); }

std::string content() { return readFile(file()).value_or(""); }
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
