#include "engine/drawing/Picture.h"

#include <gtest/gtest.h>

#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "support/Expected.h"

TEST(Picture, OfItsOwnInAnEarlierFolderGoesBeforeThePackedOne) {
    const auto home = environment().writableDirectory;
    environment().resourceFolders = {home / "newer", home / "packed"};
    writeFile(home / "packed/pictures.json",
              R"({"pictures": {"ui/flag.png": {"size": [9, 9]}, "ui/tower.png": {"size": [9, 9]}}})");
    writeFile(home / "newer/ui/flag.png", "P6 3 2 255\n" + std::string(18, 'x'));
    const Size packed{9, 9}, own{3, 2};
    const Picture& tower = picture("ui/tower.png");
    EXPECT_EQ(picture("ui/flag.png").size, own);
    EXPECT_EQ(tower.size, packed);

    // An update comes while the game runs.
    rename(home / "newer/ui/flag.png", home / "newer/ui/tower.png");
    readPicturesAnew();
    EXPECT_EQ(picture("ui/flag.png").size, packed);
    EXPECT_EQ(picture("ui/tower.png").size, own);
    EXPECT_EQ(&picture("ui/tower.png"), &tower) << "whoever shows it goes on";
}

TEST(Picture, IsRefusedBeforeItTakesTheMemoryThatItsHeadClaims) {
    const auto home = environment().writableDirectory;
    environment().resourceFolders = {home};
    writeFile(home / "pictures.json", "{}");
    writeFile(home / "lying.png", "P6 18792 12289 255\n");
    EXPECT_TRUE(picture("lying.png").missing);
    EXPECT_EQ(lastError(), "lying.png: the picture cannot be read: Out of memory");
    expectedErrors = 1;
}
