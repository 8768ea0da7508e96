#include "services/GlobalData.h"

#include <gtest/gtest.h>

#include "services/LocalStorage.h"

using namespace GlobalData;

namespace {
void win(int lv, int mode, int hard, int stars) {
    setGameLv(lv), setGameMode(mode), setHardMode(hard);
    addTotalStar(stars);
}
}  // namespace

TEST(GlobalData, StarsCountOnlyBeyondTheRecordOfTheSameWayToPlay) {
    win(1, 1, 1, 3);
    win(1, 1, 1, 2);
    EXPECT_EQ(getTotalStar(), 3);
    win(1, 1, 2, 3);
    win(1, 2, 1, 1);
    win(1, 2, 1, 3);
    win(15, 3, 1, 2);
    EXPECT_EQ(getTotalStar(), 11);
    EXPECT_EQ(getLvStar(1), (LvStar{3, 3, 3, 0}));
    EXPECT_EQ(getLvStar(15), (LvStar{0, 0, 0, 2}));
    EXPECT_EQ(getLvStar(0), std::nullopt);
    reduceTotalStar(20);
    EXPECT_EQ(getTotalStar(), 0);
    EXPECT_EQ(getHasGetStar(), 11);
}
