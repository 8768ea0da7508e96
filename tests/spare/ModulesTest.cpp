/*
 * Checks three small helpers, each on its own: a cache of animations, a maker of buttons and a
 * dump of values.
 */
#include <gtest/gtest.h>

#include "engine/nodes/Stage.h"
#include "spare/CsbAniCache.h"
#include "spare/LayoutParser.h"
#include "spare/dump.h"

TEST(CsbAniCache, KeepsWhatWasAdded) {
    using namespace spare::CsbAniCache;
    addCsbAniCache("100401");
    ASSERT_FALSE(getAllCsbAniCache().at("100401").empty());
    // The names under this id are not known to the test, so it takes the first.
    const std::string name = getAllCsbAniCache().at("100401").begin()->first;
    EXPECT_GT(getCsbAniCache("100401", name)->interval, 0);
    // Either lookup finding something would fail the test: id and name both have to match.
    EXPECT_FALSE(getCsbAniCache("100401", "none") || getCsbAniCache("1", name));
    removeCsbAniCache("100401");
    // Removing what is already gone must do no harm.
    removeCsbAniCache("100401");
    EXPECT_TRUE(getAllCsbAniCache().empty());
}

TEST(LayoutParser, MakesAButtonThatStaysDown) {
    stage().show(std::make_shared<Node>());
    const auto button =
        spare::LayoutParser::createButton({.width = 120, .height = 40, .skin = "MapEditor.Button1"});
    EXPECT_EQ(button->size(), (Size{120, 40}));
    const Colour up = button->colour();
    button->setIsToggled(true);
    EXPECT_NE(button->colour(), up);
    button->setIsToggled(false);
    EXPECT_EQ(button->colour(), up);
}

TEST(Dump, WritesAValueToTheLog) {
    // Capturing has to start before the dump; fetching the text ends it.
    testing::internal::CaptureStdout();
    spare::dump(Value::Record{{"hp", 5}});
    EXPECT_EQ(testing::internal::GetCapturedStdout(), "{\n  \"hp\": 5\n}\n");
}
