#include <gtest/gtest.h>

#include "support/Player.h"

TEST(Start, ShowsTheHealthNoticeForTwoSecondsWhateverIsTapped) {
    Player player;
    player.wait(1);
    player.picture("notice");
    player.click(Vec2{640, 360});
    player.wait(0.8);
    EXPECT_TRUE(player.sees("AdviceScene"));
    player.wait(0.2);
    EXPECT_FALSE(player.sees("AdviceScene"));
}
