#include "engine/nodes/Stage.h"

#include <gtest/gtest.h>

#include "engine/data/Events.h"
#include "engine/data/Log.h"
#include "engine/nodes/Actions.h"
#include "engine/widgets/ScrollView.h"
#include "engine/widgets/Widget.h"
#include "support/Expected.h"

namespace {
std::shared_ptr<Node> showScene() {
    auto scene = std::make_shared<Node>();
    stage().show(scene);
    return scene;
}

Widget& addWidget(Node& parent, Rect where, std::vector<std::string>& heard, std::string name) {
    Widget& widget = parent.add(std::make_shared<Widget>());
    widget.setPosition({where.x, where.y});
    widget.setSize({where.width, where.height});
    widget.onClick([&heard, name](Node&) { heard.push_back(name); });
    return widget;
}

void tap(Vec2 from, Vec2 to) {
    stage().touchBegan(0, from);
    stage().touchMoved(0, to);
    stage().touchEnded(0, to);
}
}  // namespace

TEST(Stage, GivesATapToTheTopmostControlAndADragToNone) {
    const auto scene = showScene();
    std::vector<std::string> heard;
    addWidget(*scene, {0, 0, 100, 100}, heard, "below");
    Widget& above = addWidget(*scene, {50, 50, 100, 100}, heard, "above");
    tap({60, 60}, {62, 62});
    tap({10, 10}, {10, 10});
    tap({60, 60}, {140, 140});  // a drag within one control
    tap({60, 60}, {500, 500});
    above.isRound = true;
    tap({60, 60}, {60, 60});  // its corner
    tap({70, 70}, {70, 70});
    above.setVisible(false);
    tap({70, 70}, {70, 70});
    EXPECT_EQ(heard, (std::vector<std::string>{"above", "below", "below", "above", "below"}));
}

TEST(Stage, AsksByHeightEvenWhatWasNeverDrawn) {
    const auto scene = showScene();
    std::vector<std::string> heard;
    addWidget(*scene, {0, 0, 100, 100}, heard, "popup").setZOrder(4);
    addWidget(*scene, {0, 0, 100, 100}, heard, "page").setZOrder(3);
    tap({50, 50}, {50, 50});
    EXPECT_EQ(heard, std::vector<std::string>{"popup"});
}

TEST(ScrollView, TurnsAPressIntoADragAndGlidesOn) {
    const auto scene = showScene();
    ScrollView& list = scene->add(std::make_shared<ScrollView>());
    list.setSize({100, 100});
    list.setContentSize({100, 500});
    std::vector<std::string> heard;
    addWidget(list.content(), {0, 420, 100, 60}, heard, "upper");
    addWidget(list.content(), {0, 300, 100, 60}, heard, "lower");
    tap({50, 50}, {52, 50});
    tap({50, 150}, {50, 150});  // above the window
    EXPECT_EQ(heard, std::vector<std::string>{"upper"});

    tap({50, 20}, {50, 90});
    EXPECT_EQ(heard.size(), 1u) << "a drag presses nothing";
    const double let = list.content().position().y;
    EXPECT_EQ(let, -330);
    stage().step(0.1);
    EXPECT_GT(list.content().position().y, let);
    for (int i = 0; i < 100; ++i) stage().step(0.1);
    EXPECT_LE(list.content().position().y, 0);

    list.reveal(*list.content().children()[0]);
    EXPECT_EQ(list.content().position().y, -380);
    Node& popup = addWidget(*scene, {0, 0, 100, 100}, heard, "popup");
    tap({50, 20}, {50, 90});
    EXPECT_EQ(list.content().position().y, -380) << "below a popup it rests";
    popup.remove();
    list.setScrollable(false);
    tap({50, 20}, {50, 90});
    EXPECT_EQ(list.content().position().y, -380);
}

TEST(ScrollView, RunsSidewaysWhereThereIsMoreToSee) {
    const auto scene = showScene();
    ScrollView& strip = scene->add(std::make_shared<ScrollView>());
    strip.setSize({100, 100});
    strip.setContentSize({500, 100});
    std::vector<std::string> heard;
    const Node& last = addWidget(strip.content(), {420, 0, 60, 100}, heard, "last");
    tap({90, 50}, {20, 10});
    EXPECT_EQ(strip.content().position(), (Vec2{-70, 0})) << "not up or down";
    strip.reveal(last);
    EXPECT_EQ(strip.content().position(), (Vec2{-380, 0}));
    tap({90, 50}, {90, 50});
    EXPECT_EQ(heard, std::vector<std::string>{"last"});
}

TEST(Stage, SendsToTheSceneWhatNoControlTakes) {
    const auto scene = showScene();
    std::vector<std::string> heard;
    addWidget(*scene, {0, 0, 100, 100}, heard, "button");
    TouchHandler ground;
    ground.began = [&](const Touch&) { return heard.push_back("ground"), true; };
    scene->onTouch(std::move(ground));
    tap({50, 50}, {50, 50});
    tap({300, 300}, {300, 300});
    EXPECT_EQ(heard, (std::vector<std::string>{"button", "ground"}));
}

TEST(Stage, LetsAHandlerRemoveTheTreeItRunsIn) {
    const auto scene = showScene();
    Widget& page = scene->add(std::make_shared<Widget>());
    Widget& close = page.add(std::make_shared<Widget>());
    close.setSize({10, 10});
    int after = 0;
    close.onClick([&](Node& self) {
        page.remove();
        after = self.parent() == &page;
    });
    tap({5, 5}, {5, 5});
    EXPECT_EQ(after, 1);
    EXPECT_TRUE(scene->children().empty());
    stage().step(0.1);
}

TEST(Stage, KeepsASceneUntilTheHandlerThatReplacesItHasEnded) {
    const auto scene = showScene();
    const auto next = std::make_shared<Node>();
    Widget& widget = scene->add(std::make_shared<Widget>());
    widget.setSize({100, 100});
    bool stillThere = false;
    widget.onClick([&](Node& clicked) {
        clicked.remove();
        stage().show(next);
        stillThere = scene->isRunning() && !next->isRunning();
    });
    tap({50, 50}, {50, 50});
    EXPECT_TRUE(stillThere);
    EXPECT_TRUE(next->isRunning());
}

TEST(Stage, ChangesTheSceneEvenWhenSomethingBreaksOnTheWay) {
    struct Fragile : Node {
        void onEnter() override { broken("cannot enter"); }
        void onExit() override { broken("cannot leave"); }
    };
    expectedErrors = 2;
    const auto first = showScene();
    first->add(std::make_shared<Fragile>());
    Node& sibling = first->add(std::make_shared<Node>());
    EXPECT_TRUE(sibling.isRunning());
    const auto second = showScene();
    EXPECT_FALSE(sibling.isRunning());
    EXPECT_TRUE(second->isRunning());
}

TEST(Stage, LeavesNobodyOutWhenOneRemovesItselfOnTheWay) {
    struct Hasty : Node {
        void onEnter() override { remove(); }
    };
    struct Tidy : Node {
        void onExit() override { remove(); }
    };
    const auto scene = std::make_shared<Node>();
    scene->add(std::make_shared<Hasty>());
    scene->add(std::make_shared<Tidy>());
    const auto last = std::make_shared<Node>();
    scene->add(last);
    stage().show(scene);
    EXPECT_TRUE(scene->children().front()->isRunning());
    EXPECT_TRUE(last->isRunning());
    showScene();
    EXPECT_FALSE(last->isRunning());
}

TEST(Stage, CarriesTheRestOfAFrameIntoTheNextAction) {
    const auto scene = showScene();
    Node& walker = scene->add(std::make_shared<Node>());
    int arrived = 0;
    walker.run(sequence(moveTo(1, {100, 0}), moveBy(1, {0, 50}), call([&] { ++arrived; })));
    stage().step(1.5);
    EXPECT_EQ(walker.position(), (Vec2{100, 25}));
    walker.pause();
    stage().step(5);
    EXPECT_EQ(arrived, 0);
    walker.resume();
    stage().step(0.5);
    EXPECT_EQ(arrived, 1);
    EXPECT_FALSE(walker.hasActions());
}

TEST(Stage, StopsASequenceWhoseNodeIsGoneOrStopped) {
    const auto scene = showScene();
    int calls = 0;
    Node& removed = scene->add(std::make_shared<Node>());
    removed.run(sequence(removeSelf(), call([&] { ++calls; })));
    Node& stopped = scene->add(std::make_shared<Node>());
    stopped.run(sequence(call([&] { stopped.stopActions(); }), call([&] { ++calls; })));
    stage().step(1);
    stage().step(1);
    EXPECT_EQ(calls, 0);
}

TEST(Stage, TellsTheFrontmostListenerFirst) {
    const auto scene = showScene();
    std::string order;
    const auto listener = [&](Node& parent, const char* name, int zOrder) -> Node& {
        Node& node = parent.add(std::make_shared<Node>(), zOrder);
        node.listen("gold", [&order, name](const Value&) { order += name; });
        return node;
    };
    Node& middle = listener(*scene, "middle ", 3);
    listener(*scene, "back ", 1);
    listener(*scene, "front ", 7);
    listener(middle, "shadow ", -1);
    listener(middle, "badge ", 0);
    raise("gold");
    EXPECT_EQ(order, "front badge middle shadow back ");
}

TEST(Stage, LetsOnlyNodesOnStageHearEvents) {
    const auto scene = showScene();
    int heard = 0;
    const auto listener = std::make_shared<Node>();
    listener->listen("gold", [&](const Value& amount) { heard += amount.integer(); });
    raise("gold", 1);
    scene->add(listener);
    raise("gold", 2);
    listener->remove();
    raise("gold", 4);
    EXPECT_EQ(heard, 2);
}
