/*
 * Puts a mask with holes between a clickable panel and the finger, and counts the clicks that get
 * down to the panel.
 */
#include "services/GuideMask.h"

#include <gtest/gtest.h>

#include "engine/nodes/Stage.h"
#include "engine/widgets/Panel.h"

TEST(GuideMask, LetsTouchesThroughItsHolesOnly) {
    const auto scene = std::make_shared<Node>();
    stage().show(scene);
    int clicks = 0;
    Panel& below = scene->add(std::make_shared<Panel>());
    below.setSize(stage().size());
    below.onClick([&](Node&) { ++clicks; });
    GuideMask& mask = scene->add(std::make_shared<GuideMask>());
    mask.addHole({100, 100, 50, 50}, false);
    mask.addFrame({300, 100, 50, 50});  // to be looked at
    Node& control = scene->add(std::make_shared<Node>());
    control.setSize({40, 20});
    control.setPosition({600, 300});
    control.setScale(2);
    // Scaled by 2, the control covers 600..680 by 300..340. The hole goes about 10 beyond it, so
    // 592 and 688 pass while 589 and 352 do not.
    mask.addHole(control);

    const auto clicksAt = [&](Vec2 at) {
        clicks = 0;
        stage().touchBegan(0, at);
        stage().touchEnded(0, at);
        return clicks;
    };
    for (const Vec2 through : {Vec2{125, 125}, Vec2{101, 149}, Vec2{592, 292}, Vec2{688, 348}})
        EXPECT_EQ(clicksAt(through), 1) << through.x;
    for (const Vec2 dark : {Vec2{99, 125}, Vec2{325, 125}, Vec2{125, 151}, Vec2{589, 310}, Vec2{640, 352}})
        EXPECT_EQ(clicksAt(dark), 0) << dark.x;
}
