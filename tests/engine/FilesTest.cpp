#include "engine/data/Files.h"

#include <gtest/gtest.h>
#include <sys/resource.h>

#include <csignal>

#include "engine/data/Environment.h"
#include "support/Expected.h"

TEST(Files, WritesWholeOrLeavesTheOldFile) {
    const auto path = environment().writableDirectory / "deep" / "save.json";
    EXPECT_TRUE(writeFile(path, "first"));
    EXPECT_TRUE(writeFile(path, "second"));
    EXPECT_EQ(readFile(path), "second");

    for (const char* ending : {".new", ".new-2", ".new-3"})  // in the way of the next write
        std::filesystem::create_directories(path.string() + ending + "/full");
    EXPECT_FALSE(writeFile(path, "third"));
    EXPECT_EQ(readFile(path), "second");
    expectedErrors = 1;
}

TEST(Files, LeavesNothingBesideTheOldOneWhenTheDiskIsFull) {
    const auto path = environment().writableDirectory / "full" / "save.json";
    EXPECT_TRUE(writeFile(path, "first"));
    constexpr rlim_t room = 8'000'000;
    std::signal(SIGXFSZ, SIG_IGN);
    rlimit before{};
    getrlimit(RLIMIT_FSIZE, &before);
    const rlimit full{room, before.rlim_max};
    setrlimit(RLIMIT_FSIZE, &full);
    EXPECT_FALSE(writeFile(path, std::string(room + 1, 'x')));
    setrlimit(RLIMIT_FSIZE, &before);
    EXPECT_EQ(readFile(path), "first");
    const std::filesystem::directory_iterator files(path.parent_path());
    EXPECT_EQ(std::distance(begin(files), end(files)), 1);
    expectedErrors = 1;
}

TEST(Files, FindsResourcesInTheOrderOfTheFolders) {
    const auto folder = environment().writableDirectory;
    environment().resourceFolders = {folder / "new", folder / "old"};
    writeFile(folder / "old" / "a.txt", "old a");
    writeFile(folder / "old" / "b.txt", "old b");
    writeFile(folder / "new" / "a.txt", "new a");
    EXPECT_EQ(readResource("a.txt"), "new a");
    EXPECT_EQ(readResource("b.txt"), "old b");
    EXPECT_EQ(readResource("c.txt"), std::nullopt);
}
