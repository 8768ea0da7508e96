#include "services/Flourish.h"

#include <gtest/gtest.h>

#include "engine/nodes/Stage.h"
#include "support/Screen.h"

TEST(FloatingWords, StayOnTheScreen) {
    const auto scene = std::make_shared<Node>();
    stage().show(scene);
    const Size screen = stage().size();
    for (const Vec2 edge : {Vec2{5, 200}, {screen.width - 5, 200}, {300, screen.height - 5}}) {
        const Node& word = floatText(*scene, "这种塔建够了", edge);
        stage().step(0.8);  // it rises
        EXPECT_TRUE(isWhole(word)) << edge.x;
    }
}
