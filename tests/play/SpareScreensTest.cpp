// The spare screens: each is opened, and each of its buttons used.

#include <SDL_events.h>
#include <gtest/gtest.h>

#include "battle/TestLevel.h"
#include "battle/map/Road.h"
#include "engine/data/Events.h"
#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Image.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/sound/Sound.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/ScrollView.h"
#include "play/PlayedBattle.h"
#include "spare/BossAchieveUI.h"
#include "spare/BossFightView.h"
#include "spare/ChooseModePanel.h"
#include "spare/EncyclopediaStudioTest.h"
#include "spare/GroupDetailPanel.h"
#include "spare/GuideUI.h"
#include "spare/HeroHomePage.h"
#include "spare/HeroHomeTest.h"
#include "spare/Layouts.h"
#include "spare/PausePanel.h"
#include "spare/RoadListPanel.h"
#include "spare/SuttleUI.h"
#include "spare/Tips.h"
#include "spare/UpdateScene.h"

using std::string;
using namespace GlobalData;

namespace {
const string wim = "110202", maud = "110101", ansel = "110201", selri = "110301";

struct SpareScreens : testing::Test {
    Player player;

    void SetUp() override { stage().show(std::make_shared<Node>()); }
    template <class Page>
    Page& open(std::shared_ptr<Page> page, Vec2 at = {}) {
        Page& opened = stage().scene()->add(std::move(page));
        opened.setPosition(at);
        player.wait(0.3);
        player.picture(opened.name);
        return opened;
    }
    // Those of these controls that are seen.
    string seen(std::initializer_list<const char*> controls) const {
        string all;
        for (const char* control : controls)
            if (player.sees(control)) all += string(control) + " ";
        return all;
    }
    string text(const string& label) { return dynamic_cast<Label&>(player.waitFor(label)).text(); }
};
constexpr Vec2 centre{640, 360};
}  // namespace

TEST_F(SpareScreens, ThePausePanelGoesOnBeginsAnewOrLeaves) {
    setMusicOn(true);
    enterBattle(2);
    player.skip(1);
    MapRuntime& battle = *runningBattle(player);
    const auto pause = [&] {
        battle.pausePlay();
        open(std::make_shared<spare::PausePanel>(battle));
    };
    pause();
    EXPECT_EQ(dynamic_cast<BitmapText&>(player.waitFor("gameLvLabel")).text(), "2");
    EXPECT_EQ(seen({"musicOnImg", "soundOnImg", "vibrationOnImg"}), "musicOnImg soundOnImg ");
    for (const char* button : {"musicBtn", "soundBtn", "vibrationBtn"}) player.click(button);
    EXPECT_EQ(seen({"musicOnImg", "soundOnImg", "vibrationOnImg"}), "vibrationOnImg ");
    EXPECT_FALSE(getMusicOn() || getSoundEffectOn());
    EXPECT_TRUE(getVibrationOn() && currentMusic().empty());
    player.click("musicBtn");
    EXPECT_EQ(currentMusic(), getMusicName());

    for (const char* button : {"close", "resume", "restart"}) {
        if (!player.sees("PausePanel")) pause();
        const double before = battle.time_;
        player.click(button);
        EXPECT_FALSE(battle.isPaused() || player.sees("PausePanel")) << button;
        EXPECT_EQ(battle.time_ < before, button == string("restart"));
        player.wait(0.5);
    }
    pause();
    player.click("quit");
    player.waitFor("HallScene", 0.1);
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
}

TEST_F(SpareScreens, TheSettlementShowsItsStarsAndCloses) {
    spare::introduceSuttleUI();
    int replays = 0;
    const auto show = [&](int stars) {
        viewMgr::show(viewMgr::def.SUTTLE_UI, true, stars, [&] { ++replays; });
        player.wait(0.1);
    };
    show(2);
    player.wait(0.1);
    EXPECT_GT(player.waitFor("star_1").scale().x, 1.5);
    EXPECT_EQ(player.waitFor("star_2").scale().x, 1);
    player.wait(0.3);
    EXPECT_GT(player.waitFor("star_2").scale().x, 1.5);
    player.wait(0.5);
    player.picture("SuttleUI");
    EXPECT_EQ(dynamic_cast<Image&>(player.waitFor("star_3")).pictureName(),
              "ui/fight/wingame/starRightGray.png");
    player.click("btn_Back");
    EXPECT_EQ(replays, 0);
    show(0);
    player.click("btn_Replay");
    EXPECT_EQ(replays, 1);
    EXPECT_FALSE(player.sees("SuttleUI"));
}

TEST_F(SpareScreens, TheBossPanelClosesAndCreditsNothing) {
    open(std::make_shared<spare::BossAchieveUI>(), centre);
    const int before = getDiamondCount();
    player.click("Button");
    EXPECT_FALSE(player.sees("BossAchieveUI"));
    EXPECT_EQ(getDiamondCount(), before);
}

TEST_F(SpareScreens, TheBossBarFollowsItsBoss) {
    auto& view = open(std::make_shared<spare::BossFightView>());
    view.createView();
    const auto tell = [&](const char* event, double hp, const char* boss = "100501") {
        raise(event, Value::Record{{"hp", hp}, {"maxHp", 2000}, {"resId", boss}});
    };
    const auto length = [&] { return view.children()[1]->scale().x; };
    tell(spare::FIGHT_BOSS_HP_CHANGE_EVENT, 500);
    EXPECT_FALSE(view.isVisible()) << "nobody has been shown";
    tell(spare::FIGHT_BOSS_SHOW, 2000);
    EXPECT_TRUE(view.isVisible());
    tell(spare::FIGHT_BOSS_HP_CHANGE_EVENT, 1000);
    player.wait(0.5);
    EXPECT_NEAR(length(), 0.75, 0.02);
    player.picture("falling");
    tell(spare::FIGHT_BOSS_SHOW, 1000, "100502");
    EXPECT_EQ(length(), 0.5) << "another boss, with as many hit points";
    tell(spare::FIGHT_BOSS_HP_CHANGE_EVENT, 0, "100502");
    player.wait(0.9);
    EXPECT_TRUE(view.isVisible());
    player.wait(0.2);
    EXPECT_FALSE(view.isVisible());

    view.removeView();
    view.createView();
    tell(spare::FIGHT_BOSS_SHOW, 2000, "100502");
    EXPECT_TRUE(view.isVisible() && view.children().size() == 5);
    raise(spare::BattleRoundBegin);
    EXPECT_FALSE(view.isVisible());
}

TEST_F(SpareScreens, RoadsAreListedChosenAndAdded) {
    TestMap map;
    auto& list = open(std::make_shared<spare::RoadListPanel>(), {100, 300});
    const auto chosen = [&] { return list.getSelectedRoad() ? list.getSelectedRoad()->id_ : ""; };
    const auto bright = [&] {
        const Colour plain = list.children().back()->colour();
        return std::ranges::count_if(list.children(), [&](auto& each) { return each->colour() != plain; });
    };
    list.setInfo(map);
    EXPECT_EQ(chosen(), "");
    for (int i = 1; i <= 10; ++i) player.click("+");
    EXPECT_EQ(chosen(), "road:10");
    static_cast<Road*>(map.getObject("road:10"))->setIsDefault(true);
    list.setInfo(map);
    EXPECT_EQ(list.children().front()->name, "road:10*");
    player.click("road:1");
    EXPECT_EQ(std::pair(chosen(), bright()), std::pair(string("road:1"), 1L)) << "and not road:10";
    player.picture("roads");
}

TEST_F(SpareScreens, ATipIsAsLargeAsItsText) {
    auto& tip = open(std::make_shared<spare::Tips>(spare::Tips::Params{200, 50}), centre);
    const Node& plate = tip.setBg();
    EXPECT_EQ(plate.size(), (Size{200, 50}));
    tip.setText("守住每一个路口");
    const Size size = tip.size();
    EXPECT_EQ(plate.size(), size);
    tip.setText("守住每一个路口，夺回三面旗");
    EXPECT_EQ(tip.size(), size) << "the first text has settled it";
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
