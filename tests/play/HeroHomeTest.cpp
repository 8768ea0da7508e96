#include <gtest/gtest.h>

#include <algorithm>

#include "engine/nodes/Label.h"
#include "engine/nodes/Stage.h"
#include "services/GlobalData.h"
#include "services/Recruits.h"
#include "services/Scenes.h"
#include "services/Settings.h"
#include "services/viewMgr.h"
#include "support/Player.h"
#include "support/Progress.h"
#include "support/Screen.h"
#include "tables/StableGameProperties.h"

using GlobalData::getHeroStar;
using std::string;

namespace {
constexpr const char *wim = "110202", *maud = "110101", *kael = "110203", *ellis = "110205";

void enterHeroHome(Player& player) {
    skipStory();
    Scenes::replace("HallScene");
    player.skip(1);
    player.click("Button_hero");
    player.skip(1.5);
}

string text(const Player& player, const string& control) {
    const auto* label = dynamic_cast<Label*>(player.find(control));
    return label ? label->text() : "";
}
}  // namespace

TEST(HeroHome, AHeroIsBoughtRaisedAndResetAndStaysSoAfterARestart) {
    {
        Player player;
        winUpTo(3);
        GlobalData::addDiamondCount(Recruits::priceOf(ellis) +
                                    StableGameProperties().HERO_RESET_COST_DIAMOND);
        enterHeroHome(player);
        player.picture("first");
        EXPECT_EQ(text(player, "has_Star_txt"), "9");

        player.drag({100, 200}, {100, 700}, 0.2);  // to the end of the wheel
        player.skip(1.5);
        player.drag({100, 20}, {100, 700}, 0.2);
        player.skip(1.5);
        player.picture("for-sale");
        player.click("upLv_btn");
        player.skip(0.6);
        player.picture("price");
        player.click("buyBtn");
        player.click(Vec2{640, 100});  // too early: nobody has seen her yet
        player.skip(1);
        player.picture("new-hero");
        EXPECT_TRUE(player.sees("continueLab"));
        EXPECT_TRUE(GlobalData::getHeroActive(ellis));
        player.click(Vec2{640, 100});
        EXPECT_FALSE(player.sees("continueLab"));

        for (int star = 1; star <= 2; ++star) {
            player.click("upLv_btn");
            player.skip(0.3);
            player.picture("sure");
            player.click("sureBtn");
            player.skip(0.3);
            player.picture("raised");
        }
        EXPECT_EQ(getHeroStar(ellis), 3);
        EXPECT_EQ(text(player, "has_Star_txt"), "3");
        player.skip(1);
        player.click("upLv_btn");
        EXPECT_TRUE(player.sees("星星不够"));
        player.wait(0.3);
        player.picture("short-of-stars");

        player.click("resetHeroBtn");
        player.skip(0.3);
        player.picture("reset");
        EXPECT_EQ(text(player, "returnStarLab"), "6");
        player.click("confrimBtn");
        EXPECT_EQ(text(player, "has_Star_txt"), "9");
        EXPECT_FALSE(player.sees("resetHeroBtn"));
        player.click("upLv_btn");
        player.click("sureBtn");
    }
    startAgain();
    Player player;
    player.click("enter");
    player.waitFor("HallScene");
    EXPECT_TRUE(GlobalData::getHeroActive(ellis));
    EXPECT_EQ(getHeroStar(ellis), 2);
    EXPECT_EQ(GlobalData::getTotalStar(), 7);
    EXPECT_EQ(GlobalData::getDiamondCount(), 0);
}

TEST(HeroHome, WhoCannotPayKeepsWhatTheyHave) {
    Player player;
    winUpTo(2);
    GlobalData::addDiamondCount(49);
    GlobalData::setHeroStar(wim, 3);
    enterHeroHome(player);
    player.click("upLv_btn");
    player.click("sureBtn");  // six of six stars
    EXPECT_EQ(getHeroStar(wim), 4);
    player.click("upLv_btn");
    EXPECT_FALSE(player.sees("sureBtn"));
    player.click("resetHeroBtn");
    player.skip(0.2);
    player.click("confrimBtn");
    EXPECT_EQ(getHeroStar(wim), 4);
    player.click("cancelBtn");
    EXPECT_FALSE(player.sees("cancelBtn"));

    viewMgr::show(viewMgr::def.GETTIPS_UI, kael);
    player.skip(0.3);
    player.click("buyBtn");
    player.skip(0.2);
    player.picture("too-few-diamonds");
    EXPECT_TRUE(player.sees("AniText")) << "one is told why";
    EXPECT_FALSE(GlobalData::getHeroActive(kael));
    EXPECT_EQ(GlobalData::getDiamondCount(), 49);
    EXPECT_FALSE(player.sees("buyBtn"));
}

TEST(HeroHome, ATapBesideTheQuestionTakesItBack) {
    Player player;
    winUpTo(2);
    GlobalData::setCurActiveHero(maud);
    enterHeroHome(player);
    player.click("upLv_btn");
    player.click(Vec2{500, 400});
    EXPECT_FALSE(player.sees("sureBtn"));
    player.click("upLv_btn");
    player.click("btn_110101");
    player.skip(1);
    EXPECT_FALSE(player.sees("sureBtn"));
    player.click("attr_Btn");
    player.skip(0.3);
    player.picture("attributes");
    EXPECT_EQ(text(player, "cooldown1"), "1.50秒");
    player.click("close_btn");
    player.click("Button_hero");
    player.skip(0.5);
    EXPECT_TRUE(player.sees("img_leftSelected1") && player.sees("right_Info_Panel"));
    EXPECT_EQ(GlobalData::getTotalStar(), 6);
}

TEST(HeroHome, ATapStopsTheWheelAndItsEndsChooseAtOnce) {
    Player player;
    winUpTo(1);
    enterHeroHome(player);
    player.drag({100, 200}, {100, 500}, 0.15);
    player.click("btn_110204");  // the fourth
    player.skip(0.4);
    EXPECT_TRUE(player.sees("img_leftSelected3")) << "nearest to the line";
    player.drag({100, 100}, {100, 700}, 0.15);
    player.skip(0.3);
    EXPECT_TRUE(player.sees("img_leftSelected8"));
}

TEST(HeroHome, AnAttributeHasValueAndBarOrNeither) {
    Player player;
    winUpTo(2);
    enterHeroHome(player);
    for (const string& hero : GlobalData::getHeroOrder()) {
        SCOPED_TRACE(hero);
        player.click("btn_" + hero);
        player.skip(0.6);
        EXPECT_TRUE(player.sees("right_Info_Panel"));
        player.click("attr_Btn");
        for (int row = 1; row <= 14; ++row) {
            const auto& pieces = player.waitFor("att_panel_" + std::to_string(row)).children();
            const auto seen =
                std::ranges::count_if(pieces, [](const auto& piece) { return piece->isVisible(); });
            EXPECT_TRUE(seen == 5 || seen == 2) << "row " << row << " shows " << seen << " of its pieces";
        }
        EXPECT_EQ(player.sees("fireVision"), player.sees("cooldown2")) << "only who shoots has a reach";
    }
}

TEST(HeroHome, TheFirstStarIsExplainedOnceItCanBePaid) {
    Player player;
    winUpTo(1);
    GlobalData::reduceTotalStar(2);
    GlobalData::setNewThroughLv(1);
    enterHeroHome(player);
    EXPECT_FALSE(player.sees("GuideMask"));
    player.click("close_btn");
    GlobalData::setGameLv(2);
    GlobalData::addTotalStar(1);
    GlobalData::setNewThroughLv(2);
    Scenes::replace("HallScene");
    player.waitFor("GuideMask");
    player.click("Button_ach");  // lies in the dark
    player.click("Button_hero");
    player.skip(0.5);
    player.picture("guide");
    player.click("close_btn");
    player.click("heroSkillBg_1");
    player.press(Key::Escape);
    player.skip(0.5);
    player.picture("settings");
    player.click("close");
    EXPECT_FALSE(player.sees("SettingUI")) << "settings lie over the guide";
    player.click("upLv_btn");
    player.click("sureBtn");
    EXPECT_FALSE(player.sees("GuideMask"));
    EXPECT_EQ(getHeroStar(wim), 2);
    EXPECT_EQ(GlobalData::getNewThroughLv(), 2) << "the third hero is still to come";
    player.click("close_btn");
    Scenes::replace("HallScene");
    player.skip(1);
    EXPECT_FALSE(player.sees("GuideMask")) << "once";
}

// For eyes: every state on screens of all shapes.
class HeroHomeOn : public testing::TestWithParam<Screen> {};
INSTANTIATE_TEST_SUITE_P(, HeroHomeOn, allScreens, nameOfScreen);

TEST_P(HeroHomeOn, EveryPartIsOnTheScreen) {
    Player player(GetParam().size);
    GlobalData::setLanguage(GetParam().language);
    const auto look = [&](const string& state, double seconds = 0.3) {
        player.skip(seconds);
        show(player, state);
    };
    winUpTo(3);
    GlobalData::setNewThroughLv(1);
    enterHeroHome(player);
    look("guide");
    player.click("upLv_btn");
    look("sure");
    player.click("sureBtn");
    look("raised");
    player.click("attr_Btn");
    look("attributes", 0.8);
    const Rect screen{0, 0, stage().size().width, stage().size().height};
    for (const char* control : {"close_btn", "btn_110202", "resetHeroBtn", "attr_Btn", "has_Star_txt"}) {
        const Node& node = player.waitFor(control);
        EXPECT_TRUE(screen.contains(node.toStage().apply(node.size().middle()))) << control;
    }
    player.click("resetHeroBtn");
    look("reset");
    player.click("cancelBtn");
    player.click("info_btn");
    for (const char* hero : {maud, "110201", "110204"}) {
        player.click("btn_" + string(hero));
        look(hero, 1);
    }
    for (const char* hero : {kael, "110204", "110301"}) {
        viewMgr::show(viewMgr::def.GETTIPS_UI, hero);
        look("way-to-" + string(hero), 0.5);
        viewMgr::hide(viewMgr::def.GETTIPS_UI);
    }
    GlobalData::setHeroStar(wim, 5);
    Scenes::replace("HallScene");
    player.skip(1);
    player.click("Button_hero");
    look("all-stars", 1.5);
}
