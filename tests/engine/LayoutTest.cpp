#include "engine/nodes/Layout.h"

#include <gtest/gtest.h>

#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/drawing/Canvas.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Bar.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/RadialBar.h"
#include "engine/widgets/Widget.h"
#include "support/Expected.h"

namespace {
constexpr const char* page = R"([
{"name": "Node", "kind": "node"},
{"name": "board", "kind": "panel", "size": [200, 100]},
{"name": "caption", "in": "board", "kind": "text", "text": "deep"},
{"name": "close", "kind": "panel", "size": [50, 50], "at": [300, 0], "click": "clickEvent"},
{"name": "badge", "in": "board", "kind": "node"},
{"name": "caption", "in": "badge", "kind": "text", "text": "deeper"},
{"name": "ok", "kind": "panel", "size": [50, 50], "at": [400, 0], "click": "other"}
])";

struct LayoutTest : testing::Test {
    void SetUp() override {
        writeFile(environment().writableDirectory / "layouts/page.json", page);
        environment().resourceFolders.insert(environment().resourceFolders.begin(),
                                             environment().writableDirectory);
    }
};
}  // namespace

TEST_F(LayoutTest, FindsTheControlOfTheNearestLevel) {
    const Layout layout = Layout::create("page"), other = Layout::create("page");
    EXPECT_EQ(layout.get<Label>("caption").text(), "deep");
    EXPECT_EQ(layout["Node"], nullptr) << "the root is not found by its own name";
    EXPECT_NE(layout["board"], other["board"]);
    layout["caption"]->remove();
    stage().step(0);
    EXPECT_EQ(layout.get<Label>("caption").text(), "deeper");
}

TEST_F(LayoutTest, AnUnseenControlStandsInForOneThatIsMissing) {
    const Layout layout = Layout::create("page");
    layout.get<Label>("board").setText("of another kind");
    layout.get<Button>("gone").setTouchable(true);
    EXPECT_EQ(&layout.get<Button>("gone"), &layout.get<Button>("gone"));
    expectedErrors = 1;
    EXPECT_EQ(lastError(), "layout page: there is no fitting control board");
}

TEST_F(LayoutTest, TellsOfAMissingPictureInItsOwnName) {
    writeFile(environment().writableDirectory / "pictures.json", R"({"sheets": {}, "pictures": {}})");
    writeFile(environment().writableDirectory / "layouts/torn.json",
              R"([{"name": "Node", "kind": "sprite", "picture": "nowhere.png"}])");
    const Layout layout = Layout::create("torn");
    layout.get<Button>("gone").setTouchable(true);
    expectedErrors = 1;
    EXPECT_EQ(lastError(), "layout torn: there is no picture nowhere.png");
}

TEST_F(LayoutTest, DrawsControlsThatNameNoPicture) {
    const char* const kinds[] = {"sprite", "image", "button", "bitmapText", "bar", "radialBar"};
    std::string controls = R"({"name": "Node", "kind": "node"})";
    for (const std::string kind : kinds)
        controls += ",{\"name\": \"" + kind + "\", \"kind\": \"" + kind + "\", \"size\": [40, 40]}";
    writeFile(environment().writableDirectory / "layouts/bare.json", "[" + controls + "]");
    const Layout layout = Layout::create("bare");
    layout.get<Bar>("bar").setPercent(50);
    layout.get<RadialBar>("radialBar").setPercent(50);
    Canvas canvas;
    canvas.begin({100, 100});
    layout.root()->visit(canvas, {}, {});
    EXPECT_EQ(canvas.vertexCount(), 0u);
}

TEST_F(LayoutTest, AsksOnceWhatEachClickDoes) {
    std::string asked, clicked;
    const auto provider = [&](const std::string& name, Node& control, const std::string& click) {
        asked += name + "." + control.name + "." + click + " ";
        return click == "clickEvent" ? [&](Node& node) { clicked += node.name; }
                                     : std::function<void(Node&)>();
    };
    const auto scene = std::make_shared<Node>();
    scene->add(Layout::create("page", provider).root());
    stage().show(scene);
    for (const Vec2 at : {Vec2{320, 20}, {420, 20}, {20, 20}}) {
        stage().touchBegan(0, at);
        stage().touchEnded(0, at);
    }
    EXPECT_EQ(asked, "page.close.clickEvent page.ok.other ");
    EXPECT_EQ(clicked, "close");
}
