#include "engine/data/Files.h"

#include <gtest/gtest.h>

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
