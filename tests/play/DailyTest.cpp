// An evening's small things in the hall, and the pictures of them.

#include <SDL.h>
#include <gtest/gtest.h>

#include <algorithm>

#include "engine/data/Environment.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "play/PlayedBattle.h"
#include "services/DailyGift.h"
#include "services/viewMgr.h"
#include "support/Progress.h"
#include "support/Screen.h"

using std::string;

namespace {
constexpr double day = 86400;

// Somebody who has seen the story and won some levels.
void comeBack(Player& player, int won) {
    skipStory();
    winUpTo(won);
    Scenes::replace("HallScene");
    player.skip(3);  // clouds part over a new land
}
string textOf(Player& player, const string& label) {
    return dynamic_cast<Label&>(player.waitFor(label)).text();
}
}  // namespace

TEST(Daily, AnEveningsSmallThingsAreThereTheNextTime) {
    double now = 20000 * day;
    environment().clock = [&] { return now; };
    {
        Player player;
        GlobalData::setPainterHasShow();
        player.click("enter");
        player.waitFor("HallScene");
        hearTheStory(player);
        comeBack(player, 4);
        player.click("btnDaily");
        player.skip(0.5);
        player.click("getAward");
        player.skip(1);
        player.click("colseBtn");
        EXPECT_EQ(GlobalData::getTimeHeroNum("110301"), 3);

        const auto pursesKeepStill = [&player] {
            const auto& faces = dynamic_cast<Button&>(player.waitFor("diamondBtn")).faces();
            return faces.pressed == faces.normal;
        };
        GlobalData::addDiamondCount(20);
        EXPECT_TRUE(pursesKeepStill());
        player.click("Button_item");
        player.skip(0.5);
        EXPECT_TRUE(pursesKeepStill());
        player.click("itemBtn_3");
        player.click("diamondFrame_1_0");  // the price tag of the second
        const Vec2 buy = player.find("buyBtn")->placeOnStage().centre();
        for (int i = 0; i < 3; ++i) player.click(buy);
        EXPECT_EQ(textOf(player, "allHasDiamond") + " " + textOf(player, "itemCountLab2"), "0 2");
    }
    startAgain();
    environment().clock = [&] { return now; };
    Player player;
    player.click("enter");
    player.waitFor("HallScene");
    player.skip(0.8);
    EXPECT_FALSE(player.sees("FirstGuideAni")) << "the story is told once";
    player.click("Button_item");
    EXPECT_EQ(textOf(player, "allHasDiamond") + " " + textOf(player, "itemCountLab2"), "0 2");
    player.skip(0.3);
    player.click("closeBtn");
    player.click("btnDaily");
    player.skip(0.3);
    player.picture("next-start");
    player.click("getAward");
    EXPECT_EQ(GlobalData::getSignNum(), 1) << "one gift a day";
    player.click("colseBtn");
    now += day;
    player.click("btnDaily");
    player.skip(0.3);
    player.click("getAward");
    EXPECT_EQ(GlobalData::getDiamondCount(), 15);
}

// Whoever comes for the first gift is led to the fifth level, with Selri.
TEST(Daily, TheGuideToTheFirstGiftLeadsToTheFifthLevel) {
    Player player;
    GlobalData::setStoryGuideHasShow();
    winUpTo(4);
    Scenes::replace("HallScene");
    player.waitFor("GuideMask");
    player.skip(0.5);
    player.picture("hall");
    player.click("Button_ach");  // lies in the dark
    player.click("btnDaily");
    player.skip(0.5);
    player.picture("first-gift");
    player.click("colseBtn");
    EXPECT_TRUE(player.sees("ScrollView")) << "only the gift can be tapped";
    player.click("getAward");
    player.skip(1.5);
    player.picture("selri");
    player.click("goOn");
    player.skip(0.5);
    player.picture("fifth-level");
    EXPECT_FALSE(viewMgr::find(viewMgr::def.DailyAward));
    EXPECT_EQ(std::ranges::count(GlobalData::getHeroInFight(), "110301"), 1) << "Selri comes along";

    Scenes::replace("HallScene");
    player.skip(0.5);
    EXPECT_FALSE(player.sees("GuideMask")) << "once";
}

TEST(Daily, WhereNoGiftWaitsNobodyIsLedOrHeld) {
    double now = 20000 * day;
    environment().clock = [&] { return now; };
    Player player;
    GlobalData::setStoryGuideHasShow();
    winUpTo(4);
    const auto visit = [&](const char* when) {
        SCOPED_TRACE(when);
        const int taken = GlobalData::getSignNum();
        Scenes::replace("HallScene");
        player.skip(0.8);
        EXPECT_FALSE(player.sees("GuideMask"));
        player.click("btnDaily");
        player.skip(0.5);
        player.click("getAward");
        EXPECT_EQ(GlobalData::getSignNum(), taken);
        player.click("colseBtn");
        EXPECT_FALSE(player.sees("colseBtn"));
    };
    DailyGift::take();
    now -= 3 * day;
    visit("with the clock set back");
}

TEST(Daily, AfterTheWeekEachDayBringsDiamonds) {
    double now = 20000 * day;
    environment().clock = [&] { return now; };
    Player player;
    GlobalData::setStoryGuideHasShow();
    winUpTo(5);
    for (int i = 0; i < 9; ++i) now += day, DailyGift::take();
    const int before = GlobalData::getDiamondCount();
    now += day;
    Scenes::replace("HallScene");
    player.skip(0.8);
    player.click("btnDaily");
    player.skip(0.5);
    player.click("getAward");
    player.skip(0.3);
    player.picture("later-day");
    EXPECT_EQ(textOf(player, "AniText"), "10颗钻石");
    player.skip(1);
    player.click("getAward");
    EXPECT_EQ(GlobalData::getDiamondCount(), before + 10);
}

TEST(Daily, TheThirdLevelLeadsToEllisStall) {
    Player player;
    GlobalData::setStoryGuideHasShow();
    winUpTo(3);
    GlobalData::setNewThroughLv(3);
    Scenes::replace("HallScene");
    player.waitFor("continueLab");
    player.picture("ellis");
    player.click(Vec2{640, 300});
    player.waitFor("GuideMask");
    player.skip(0.1);
    player.picture("stall-button");
    player.click("Button_item");
    player.skip(0.3);
    player.click("closeBtn");
    EXPECT_EQ(GlobalData::getNewThroughLv(), 0);
    EXPECT_FALSE(player.sees("GuideMask"));
}

TEST(Daily, ADesktopsPointerIsAHandThatPresses) {
    environment().platform = Platform::Windows;
    Player player;
    GlobalData::setStoryGuideHasShow();
    Scenes::replace("HallScene");
    player.skip(0.3);
    const auto& hand = dynamic_cast<Image&>(player.waitFor("mouseImage"));
    const auto middle = [&] { return hand.toStage().apply(hand.size().middle()); };
    EXPECT_NEAR((middle() - stage().centre()).length(), 0, 0.01) << "until the mouse stirs";
    player.drag({100, 300}, {400, 500});
    player.skip(0.1);
    EXPECT_NEAR((middle() - Vec2{415, 500 - hand.size().height / 2}).length(), 0, 0.01);
    player.picture("hand");
    stage().mouse->pressed = true;
    player.skip(0.1);
    EXPECT_EQ(hand.pictureName(), "ui/common/fingerClick.png");

    Scenes::replace("TransitionScene", Value::Record{{"mapId", "A0001"}, {"modeId", 1}});
    player.skip(0.1);
    EXPECT_TRUE(player.sees("mouseImage")) << "also while a battle is loaded";
    EXPECT_EQ(SDL_ShowCursor(SDL_QUERY), SDL_DISABLE) << "there is one pointer";
}

// --- The screens in all their states, on phones, tablets and small windows

class DailyPictures : public testing::TestWithParam<Screen> {};

TEST_P(DailyPictures, OfTheHallsSmallRooms) {
    double now = 20000 * day;
    environment().clock = [&] { return now; };
    Player player(GetParam().size);
    GlobalData::setLanguage(GetParam().language);

    Scenes::replace("HallScene");
    for (const char* page : {"story-1", "story-2", "story-3"}) {
        player.skip(2.1);
        show(player, page);
        player.click(stage().centre());
    }
    player.skip(1);
    player.click("closeBtn");  // of the torn map
    show(player, "first-flag");

    for (int i = 0; i < 2; ++i, now += day) DailyGift::take();
    GlobalData::setCurActiveHero("110204");
    GlobalData::setAchieve("141201", 1);
    GlobalData::seeOneMonster("100101");
    GlobalData::addDiamondCount(60);
    for (const int item : {1, 1, 1, 2}) GlobalData::changeSkillItemsCount(item, 1);
    comeBack(player, 5);
    show(player, "badges");

    player.click("btnDaily");
    player.skip(0.5);
    show(player, "sign-in");
    player.click("getAward");
    player.skip(0.3);
    show(player, "sign-in-stamp");
    player.skip(1);
    show(player, "sign-in-taken");
    player.click("getAward");
    player.skip(0.3);
    show(player, "sign-in-already");
    player.skip(1);
    player.click("colseBtn");

    player.click("Button_item");
    player.skip(0.5);
    show(player, "shop");
    player.click("itemBtn_3");
    player.skip(0.15);
    player.click("buyBtn");
    player.skip(0.3);
    show(player, "shop-bought");
    player.skip(2);
    player.click("closeBtn");

    for (int i = 0; i < 4; ++i) now += day, DailyGift::take();
    player.click("btnDaily");
    player.skip(0.5);
    show(player, "sign-in-all-taken");
}
INSTANTIATE_TEST_SUITE_P(, DailyPictures, allScreens, nameOfScreen);
