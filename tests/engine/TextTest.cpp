#include "engine/drawing/Text.h"

#include <gtest/gtest.h>

#include "engine/data/Environment.h"
#include "support/Expected.h"

TEST(Text, ShowsTheUsualFontForAMissingOneAndTellsOnceWhatIsMissing) {
    const TextStyle usual{.size = 77}, lost{.size = 77, .font = "fonts/lost.ttf"};
    const double width = arrangeText("flag", usual).size.width;
    EXPECT_GT(width, 0);
    EXPECT_EQ(arrangeText("flag", lost).size.width, width);
    expectedErrors = 1;

    environment().resourceFolders.clear();
    for (int i = 0; i < 2; ++i) EXPECT_EQ(arrangeText("flag", {.size = 78}).size.width, 0);
    expectedErrors = 2;
}
