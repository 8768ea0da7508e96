// The spare screens of the hall: each is opened, and each of its buttons used.

#include "play/SpareScreens.h"

#include <SDL_events.h>

#include "engine/nodes/Sprite.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/ScrollView.h"
#include "spare/ChooseModePanel.h"
#include "spare/EncyclopediaStudio.h"
#include "spare/EncyclopediaStudioTest.h"
#include "spare/GuideUI.h"
#include "spare/HeroHomePage.h"
#include "spare/HeroHomeTest.h"
#include "spare/Layouts.h"
#include "spare/UpdateScene.h"

using std::string;
using namespace GlobalData;

namespace {
const string wim = "110202", maud = "110101", ansel = "110201", selri = "110301";
}

TEST_F(SpareScreens, TheGuidesButtonCallsOrCloses) {
    int calls = 0;
    for (const auto& [type, y] : {std::pair{1, -117}, {2, 117}}) {
        viewMgr::show(spare::GUIDE_UI, type, "ui/fight/wingame/bg.png", "ui/fight/wingame/win_CN.png",
                      Button::Faces{.normal = "ui/common/6.png"}, [&] { ++calls; });
        player.wait(0.1);
        player.picture("GuideUI");
        EXPECT_EQ(player.waitFor("close").position(), (Vec2{535 / 2.0 + 50, y * 1.0}));
        player.click("close");
        EXPECT_EQ(player.sees("GuideUI"), type == 1) << "that one is up to its caller";
        EXPECT_EQ(calls, 1);
        if (type == 1) viewMgr::hide(spare::GUIDE_UI);
    }
    open(std::make_shared<spare::GuideUI>(3, "ui/fight/wingame/bg.png", "ui/fight/wingame/win_CN.png",
                                          Button::Faces{}),
         centre);
    EXPECT_FALSE(player.sees("close"));
}

TEST_F(SpareScreens, AnyThreeHeroesAreSeatedAndBegin) {
    open(std::make_shared<spare::ChooseModePanel>(12));
    EXPECT_EQ(getHeroInFight(), (LineUp{wim, maud, ansel})) << "who has never chosen begins with the first";
    EXPECT_EQ(getActiveGroup(), (std::vector<string>{"1", "2"}));
    EXPECT_EQ(seen({"groupOpenImg1", "groupOpenImg2", "groupOpenImg3", "groupOpenImg4", "groupOpenImg5",
                    "groupOpenImg6"}),
              "groupOpenImg1 groupOpenImg2 groupOpenImg3 groupOpenImg6 ");
    player.click("DetailBtn");
    player.picture("GroupDetailPanel");
    EXPECT_EQ(player.waitFor("GroupDetailPanel").find("bg")->children().size(), 4u);
    EXPECT_EQ(text("line").find('$'), string::npos);
    player.click(centre);
    EXPECT_FALSE(player.sees("GroupDetailPanel"));
    player.click("help");
    player.waitFor("InformateUI");
    viewMgr::hide(viewMgr::def.INFORMATE_UI);

    player.click("slot7");  // no seat is free
    player.click("seat2");
    player.click("slot1");
    EXPECT_EQ(getHeroInFight(), (LineUp{"", "", ansel}));
    player.click("slot7");  // is not owned
    player.click("slot12");
    EXPECT_EQ(getHeroInFight(), (LineUp{selri, "", ansel}));
    EXPECT_EQ(seen({"upHeroOut1", "upHeroOut2", "upHeroOut3", "bottomHeroOut1", "bottomHeroOut7"}),
              "upHeroOut1 upHeroOut3 bottomHeroOut7 ");

    EXPECT_EQ(seen({"easySelected", "hardSelected", "modeSelected1_1"}), "easySelected modeSelected1_1 ");
    player.click("hard");
    player.click("mode3");
    EXPECT_EQ(seen({"btnBg", "modeSelected1", "modeSelected2", "modeSelected3"}), "modeSelected3 ");
    player.click("mode1");
    EXPECT_EQ(seen({"easySelected", "hardSelected"}), "hardSelected ");
    player.click("easy");
    player.click("hard");
    player.click("mode2");
    string begun;
    Scenes::introduce("TransitionScene", [&](const Value& params) {
        begun = params["mapId"].text() + "-" + std::to_string(params["modeId"].integer());
        return std::make_shared<Node>();
    });
    player.click("begin");
    EXPECT_EQ(begun, "A0012-2");
    EXPECT_EQ(std::tuple(getGameLv(), getGameMode(), getHardMode()), std::tuple(12, 2, 2));
}

TEST_F(SpareScreens, TheLevelChoiceCloses) {
    open(std::make_shared<spare::ChooseModePanel>(1));
    player.click("close");
    EXPECT_FALSE(player.sees("ChooseModePanel"));
}

TEST_F(SpareScreens, TheHeroHomeRaisesAnybodyForThreeStarsOrTheLast) {
    setGameLv(1), setGameMode(1), setHardMode(1);
    addTotalStar(3);
    setGameLv(2);
    addTotalStar(1);
    auto& page = open(std::make_shared<spare::HeroHomePage>(), centre);
    const auto marks = [&] { return seen({"opened1_1", "opened1_2", "opened2_1", "opened3_1"}); };
    EXPECT_EQ(marks(), "opened1_1 ");
    player.click("upStarBtn");
    EXPECT_EQ(marks(), "opened1_1 opened1_2 opened2_1 ");
    player.click("hero2");
    EXPECT_EQ(marks(), "opened1_1 ") << "another choice takes it back";
    player.click("hero3");
    player.click("upStarBtn");
    player.click("upStarBtn");
    EXPECT_EQ(std::pair(getHeroStar(ansel), getTotalStar()), std::pair(2, 1));
    player.click("upStarBtn");
    player.click("upStarBtn");
    EXPECT_EQ(std::pair(getHeroStar(ansel), getTotalStar()), std::pair(3, 0));
    EXPECT_EQ(text("starNumLabel"), "4") << "as it was when the page was opened";
    setHeroStar(ansel, 5);
    player.click("upStarBtn");
    player.click("upStarBtn");
    EXPECT_EQ(getHeroStar(ansel), 5);

    EXPECT_EQ(text("descLabel").find('$'), string::npos);
    player.click("attributesBtn");
    player.picture("attributes");
    EXPECT_EQ(seen({"HeroAttributePanel", "HeroOutlinePanel", "attributesBtn"}), "HeroAttributePanel ");
    EXPECT_EQ(text("outlineLabel1"), std::to_string(static_cast<int>(heroGrowth(ansel, 1)->maxHp)));
    player.click("outlineBtn");
    player.drag({250, 200}, {250, 400});
    player.click("hero8");
    EXPECT_EQ(text("heroNameLab"), HeroProperties.find("110205")->name.CN);
    player.drag({250, 200}, {250, 30});
    player.click("hero1");

    ScrollView& list = page.createListView6();
    player.click("item2");
    player.click("item3");
    EXPECT_EQ(list.content().children().size(), 9u);
    EXPECT_EQ(list.content().find("item4")->position().x, 280);
    player.picture("listView6");
    player.click("close");
    EXPECT_FALSE(player.sees("HeroHomePage"));
}

TEST_F(SpareScreens, TheFirstSketchOfTheHeroHomeStays) {
    open(std::make_shared<spare::HeroHomeTest>()).setScale(0.46);
    for (const char* button : {"closeButton", "leftUpBtn", "leftDownBtn"}) player.click(button);
    EXPECT_TRUE(player.sees("HeroHomeTest"));
}

TEST_F(SpareScreens, TheEncyclopediaShowsTwentyMonsters) {
    auto& page = open(std::make_shared<spare::EncyclopediaStudioTest>(), centre);
    const auto picture = [&] { return dynamic_cast<Sprite&>(player.waitFor("monsterImg")).pictureName(); };
    for (int i = 1; i <= 20; ++i) {
        player.click("monsterBtn_" + std::to_string(i));
        EXPECT_FALSE(player.sees("mask_" + std::to_string(i)));
        EXPECT_EQ(picture().ends_with("monsterImg.png"), i != 3 && i != 8) << i;
    }
    EXPECT_TRUE(player.sees("mask_1") && player.sees("hp_text"));
    EXPECT_EQ(seen({"heroSkill", "Panel_3", "line", "jt"}), "");
    player.click("close_btn");
    EXPECT_FALSE(player.sees("EncyclopediaStudioTest"));
    page.setVisible(true);
    EXPECT_FALSE(player.sees("mask_20")) << "it has kept the choice";

    string asked;
    const Layout book = spare::EncyclopediaStudio::create([&](auto&, Node& control, auto& click) {
        asked += control.name + ":" + click + " ";
        return std::function<void(Node&)>();
    });
    EXPECT_EQ(asked, "close_btn:clickEvent btn_Monster:clickEvent btn_def:clickEvent ");
    EXPECT_FALSE(book["heroSkill"]);
}

TEST_F(SpareScreens, LayoutsOfScreensThatAreStillToCome) {
    const auto show = [&](const char* name, std::size_t controls) {
        const Layout layout = spare::openLayout(name);
        layout.root()->name = name;
        EXPECT_EQ(open(layout.root(), centre).children().size(), controls);
        return layout;
    };
    show("JibanDetail", 8);
    const Layout world = show("worldMap", 22);
    for (int i = 1; i <= 15; ++i)
        EXPECT_EQ(world.get<Button>("btn_lv" + std::to_string(i)).title(), std::to_string(i));
    EXPECT_FALSE(world["map_full_1"]->isVisible());
}

TEST_F(SpareScreens, WithoutAnAddressTheUpdateSaysSoAndEnds) {
    stage().show(std::make_shared<spare::UpdateScene>(1000, 1001));
    player.waitFor("UpdateDialog", 1);
    player.picture("UpdateScene");
    EXPECT_EQ(text("status"), "网络连接失败");
    const Node& confirm = player.waitFor("confirm");
    const Vec2 at = confirm.toStage().apply(confirm.size().middle());
    stage().touchBegan(0, at);
    stage().touchEnded(0, at);
    EXPECT_TRUE(SDL_HasEvent(SDL_QUIT));
}
