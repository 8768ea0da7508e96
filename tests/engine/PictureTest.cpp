#include "engine/drawing/Picture.h"

#include <gtest/gtest.h>

#include "engine/data/Environment.h"
#include "engine/data/Files.h"

TEST(Picture, OfItsOwnInAnEarlierFolderGoesBeforeThePackedOne) {
    const auto home = environment().writableDirectory;
    environment().resourceFolders = {home / "newer", home / "packed"};
    writeFile(home / "packed/pictures.json",
              R"({"pictures": {"ui/flag.png": {"size": [9, 9]}, "ui/tower.png": {"size": [9, 9]}}})");
    writeFile(home / "newer/ui/flag.png", "P6 3 2 255\n" + std::string(18, 'x'));
    EXPECT_EQ(picture("ui/flag.png").size, (Size{3, 2}));
    EXPECT_EQ(picture("ui/tower.png").size, (Size{9, 9}));
}
