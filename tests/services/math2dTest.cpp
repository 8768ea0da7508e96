/*
 * Checks plane geometry and random picks with cases whose results are easy to work out by hand.
 */
#include "services/math2d.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <numbers>

using namespace math2d;

TEST(math2d, RangesReachLessFarUpThanSideways) {
    const struct {
        Vec2 target;
        double radius, size;
        bool inside;
    } cases[] = {{{100, 0}, 100, 0, true}, {{101, 0}, 100, 0, false}, {{0, 80}, 100, 0, true},
                 {{0, 90}, 100, 0, false}, {{0, 90}, 100, 10, true},  {{0, 0}, 50, 0, true},
                 {{0, 0}, 0, 10, false},   {{5, 0}, 0, 10, false}};
    // The edge counts as inside, as 100 of 100 sideways shows. Along y 80 is reached and 90 is
    // not, unless the size of 10 helps; a radius of 0 reaches nothing, even with a size.
    for (const auto& [target, radius, size, inside] : cases)
        EXPECT_EQ(pointInEllipse({}, target, radius, size), inside)
            << target.x << " " << target.y << " in " << radius;
}

TEST(math2d, PicksDifferentNumbersAndAllWhenFewAreLeft) {
    for (int i = 0; i < 50; ++i) {
        auto some = getNRandom(1, 5, 3), all = getNRandom(1, 2, 3);
        // Once sorted, equal numbers would stand side by side, and the two ends show the range.
        std::ranges::sort(some), std::ranges::sort(all);
        EXPECT_EQ(some.size(), 3);
        EXPECT_TRUE(std::ranges::adjacent_find(some) == some.end() && some.front() >= 1 && some.back() <= 5);
        EXPECT_EQ(all, (std::vector{1, 2}));
    }
    EXPECT_TRUE(getNRandom(1, 5, 0).empty());
}

TEST(math2d, DirectionAndDistanceLeadBackToThePoint) {
    const Vec2 a{10, 20}, b{-30, 70}, back = pointAtCircle(a, radians4point(a, b), dist(a, b));
    EXPECT_NEAR(back.x, b.x, 1e-9);
    EXPECT_NEAR(back.y, b.y, 1e-9);
    // Angles run against y: a point 10 along y lies at minus a quarter turn, and pointAtCircle has
    // to turn the same way.
    EXPECT_DOUBLE_EQ(radians4point({}, {0, 10}), -std::numbers::pi / 2);
}

TEST(math2d, FindsTheNearestPointOfAWay) {
    EXPECT_EQ(pointAtLineToPoint({5, 5}, {0, 0}, {10, 0}), (Vec2{5, 0}));
    // The perpendicular would meet the line at x -5, before the way begins, so its near end
    // counts.
    EXPECT_EQ(pointAtLineToPoint({-5, 5}, {0, 0}, {10, 0}), (Vec2{0, 0}));
    EXPECT_EQ(pointAtLineToPoint({5, 5}, {2, 2}, {2, 2}), (Vec2{2, 2}));
}
