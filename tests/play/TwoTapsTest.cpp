// Quick hands tap twice. The second tap means what was there before the first: it opens nothing again, and
// does nothing to the page that has just come, or to what lies below one that has just gone.

#include <gtest/gtest.h>

#include <algorithm>
#include <cstdio>
#include <set>

#include "battle/map/ObjectBase.h"
#include "engine/drawing/Picture.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Widget.h"
#include "play/PlayedBattle.h"
#include "play/Rooms.h"
#include "services/HeroStars.h"
#include "support/Progress.h"

using std::string;

namespace {
constexpr double gaps[] = {0, 0.05, 0.12, 0.2};  // seconds between the taps

// Pictures have made room for others, so that the next room takes a while to come.
void forgetRooms(Player& player) {
    limitPictures(0);
    player.isBlind = false;
    player.wait(0.05);
    player.isBlind = true;
}

void tapTwice(Player& player, Vec2 at, double gap) {
    player.click(at);
    player.skip(gap);
    player.click(at);
    player.skip(0.5);
}

// Which pages lie over each other now.
string pages(const Player& player) {
    string open = stage().scene()->name;
    for (const Room& room : rooms())
        if (const auto page = room.entry.page.lock(); page && page->isRunning())
            open += string(" + ") + room.entry.name;
    return open + (player.sees("HeroHomePanelTest") ? " + heroes" : "");
}

// One of each kind, by their names without the numbers, and where it is.
std::vector<std::pair<string, Vec2>> controls(Node& page) {
    std::vector<std::pair<string, Vec2>> found;
    std::set<string> kinds;
    std::vector<Node*> toSee{&page};
    while (!toSee.empty()) {
        Node& node = *toSee.back();
        toSee.pop_back();
        if (!node.isVisible()) continue;
        for (const auto& child : node.children()) toSee.push_back(child.get());
        string kind = node.name;
        std::erase_if(kind, [](char c) { return c >= '0' && c <= '9'; });
        const auto* widget = dynamic_cast<const Widget*>(&node);
        if (widget && widget->isTouchable() && isWhole(node) && kinds.insert(kind).second)
            found.emplace_back(node.name, node.toStage().apply(node.size().middle()));
    }
    return found;
}
}  // namespace

TEST(TwoTaps, OpenAndCloseWhatOneDoes) {
    Player player({640, 360});
    player.isBlind = true;
    skipStory();
    winUpTo(6);
    GlobalData::setNewThroughLv(0);
    seatHeroes(3);
    struct Place {
        string name;
        std::function<void()> open;
        std::function<Node*()> page;
    };
    std::vector<Place> places = {
        {"map", [] {}, [] { return stage().scene(); }},
        {"heroes", [&] { player.click("Button_hero"); }, [&] { return player.find("HeroHomePanelTest"); }}};
    for (const Room& room : rooms())
        places.push_back({room.name, room.open, [&entry = room.entry] { return viewMgr::find(entry); }});
    int tried = 0;
    for (const auto& [place, open, page] : places) {
        const auto enter = [&, &open = open] {
            Scenes::replace("HallScene");
            player.skip(0.8);
            open();
            player.skip(0.8);
        };
        enter();
        const string before = pages(player);
        for (const auto& [control, at] : controls(*page())) {
            player.click(at);
            player.skip(0.5);
            const string after = pages(player);
            if (after == before) continue;
            for (const double gap : gaps) {
                enter();
                tapTwice(player, at, gap);
                EXPECT_EQ(pages(player), after) << place << ": " << control << " after " << gap << " s";
                ++tried;
            }
            enter();
        }
    }
    std::printf("    %d double taps\n", tried);
    EXPECT_GT(tried, 100);
}

// Everything is dark but for what is to be tapped, so a light that stays would hold the player for ever.
class GuidedTwice : public testing::TestWithParam<std::tuple<int, double>> {};
INSTANTIATE_TEST_SUITE_P(, GuidedTwice, testing::Combine(testing::Values(1, 3, 4), testing::Values(0, 0.12)));

TEST_P(GuidedTwice, IsNotHeldForEver) {
    const auto [won, gap] = GetParam();
    Player player({640, 360});
    player.isBlind = true;
    GlobalData::setPainterHasShow();
    GlobalData::setStoryGuideHasShow();
    winUpTo(won);
    GlobalData::setNewThroughLv(won);
    Scenes::replace("HallScene");
    int steps = 0;
    for (int tenths = 0; tenths < 150 && steps < 10; ++tenths) {
        player.skip(0.1);
        if (player.sees("continueLab")) player.click(Vec2{640, 300});
        const Node* hand = player.find("finger");
        if (!hand) continue;
        forgetRooms(player);
        tapTwice(player, hand->placeOnStage().centre(), gap);
        ++steps;
    }
    EXPECT_GT(steps, 0);
    EXPECT_FALSE(player.sees("GuideMask")) << player.picture("held");
}

// Whoever is led to a hero's button and taps it twice has not sent her home again.
TEST(TwoTaps, SeatTheSecondHero) {
    Player player({640, 360});
    player.isBlind = true;
    skipStory();
    winUpTo(1);
    GlobalData::setNewThroughLv(0);
    seatHeroes(1);
    Scenes::replace("HallScene");
    player.click("towerBtn_2");
    player.waitFor("heroNameImg");
    player.skip(1);
    player.click(Vec2{640, 60});
    const Node& maud = player.waitFor("btn_110101");
    player.skip(1);
    tapTwice(player, maud.placeOnStage().centre(), 0.12);
    EXPECT_EQ(std::ranges::count(GlobalData::getHeroInFight(), "110101"), 1);
}

// The map makes way for a ring at its edge, and the ring goes with it.
TEST(TwoTaps, ChooseNoTowerWhileTheRingStillMoves) {
    BattleOnScreen screen;
    Player& player = screen.player;
    winUpTo(2);
    seatHeroes(2);
    enterBattle(2);
    player.waitFor("roundStart");
    skipPages(player);
    player.skip(0.5);
    const auto fromEdge = [&](const ObjectBase* slot) { return screen.seen(slot->position()).y; };
    const ObjectSet& slots = screen.battle().map_.getObjectsByClassId("towerlocation");
    const ObjectBase* lowest = *std::ranges::min_element(slots, {}, fromEdge);
    const Vec2 slot = screen.seen(lowest->position());
    player.click(slot);
    player.skip(0.1);
    const Vec2 tower = player.waitFor("160301").placeOnStage().centre();
    player.click(tower);
    player.skip(0.4);
    EXPECT_NE(player.find("160301")->placeOnStage().centre(), tower) << "it has moved";
    EXPECT_FALSE(player.sees("TowerDetails"));
    player.click("160301");
    player.skip(0.4);
    EXPECT_TRUE(player.sees("TowerDetails")) << player.picture("chosen");
}

TEST(TwoTaps, CloseALessonAndChooseNothingBelow) {
    BattleOnScreen screen;
    Player& player = screen.player;
    enterBattle(4);
    const Vec2 button = player.waitFor("okBtn").placeOnStage().centre();
    const Vec2 below = screen.battle().map_.getCamera().convertToMapPosition(button.x, button.y);
    ObjectBase* slot = *screen.battle().map_.getObjectsByClassId("towerlocation").begin();
    slot->setPosition(below.x, below.y);
    tapTwice(player, button, 0.12);
    EXPECT_FALSE(player.sees("GameTips") || player.sees("160101"));
    player.click(button);
    player.skip(0.5);
    EXPECT_TRUE(player.sees("160101")) << "the third one means it";
}

TEST(TwoTaps, OpenARing) {
    BattleOnScreen screen;
    Player& player = screen.player;
    enterBattle(1);
    player.skip(0.5);
    skipPages(player);
    const ObjectBase* slot = *screen.battle().map_.getObjectsByClassId("towerlocation").begin();
    for (const double gap : gaps) {
        tapTwice(player, screen.seen(slot->position()), gap);
        EXPECT_TRUE(player.sees("160101")) << "after " << gap << " s";
        player.click(Vec2{640, 700});
        player.skip(0.5);
        EXPECT_FALSE(player.sees("160101")) << "a tap beside it closes it";
    }
}
