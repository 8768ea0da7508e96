// The spare pages of battle and editor: each is opened, and each of its buttons used.

#include "battle/TestLevel.h"
#include "battle/map/Road.h"
#include "engine/data/Events.h"
#include "engine/nodes/BitmapText.h"
#include "engine/sound/Sound.h"
#include "engine/widgets/Image.h"
#include "play/SpareScreens.h"
#include "spare/BossAchieveUI.h"
#include "spare/BossFightView.h"
#include "spare/PausePanel.h"
#include "spare/RoadListPanel.h"
#include "spare/SuttleUI.h"
#include "spare/Tips.h"

using std::string;
using namespace GlobalData;

namespace {
using SpareBattlePages = SpareScreens;
}

TEST_F(SpareBattlePages, ThePausePanelGoesOnBeginsAnewOrLeaves) {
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

TEST_F(SpareBattlePages, TheSettlementShowsItsStarsAndCloses) {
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

TEST_F(SpareBattlePages, TheBossPanelClosesAndCreditsNothing) {
    open(std::make_shared<spare::BossAchieveUI>(), centre);
    const int before = getDiamondCount();
    player.click("Button");
    EXPECT_FALSE(player.sees("BossAchieveUI"));
    EXPECT_EQ(getDiamondCount(), before);
}

TEST_F(SpareBattlePages, TheBossBarFollowsItsBoss) {
    auto& view = open(std::make_shared<spare::BossFightView>());
    view.createView();
    const auto tell = [&](const char* event, double hp, const char* boss = "100501") {
        raise(event, Value::Record{{"hp", hp}, {"maxHp", 2000}, {"resId", boss}});
    };
    const auto length = [&] { return view.children()[1]->scale().x; };
    const auto marks = [&] {
        return std::string(view.children()[2]->isVisible() ? "glow " : "") +
               (view.children()[3]->isVisible() ? "blood" : "");
    };
    tell(spare::FIGHT_BOSS_HP_CHANGE_EVENT, 500);
    EXPECT_FALSE(view.isVisible()) << "nobody has been shown";
    tell(spare::FIGHT_BOSS_SHOW, 2000);
    EXPECT_TRUE(view.isVisible());
    EXPECT_EQ(marks(), "") << "unhurt";
    tell(spare::FIGHT_BOSS_HP_CHANGE_EVENT, 1000);
    player.wait(0.5);
    EXPECT_NEAR(length(), 0.75, 0.02);
    EXPECT_EQ(marks(), "glow ");
    player.picture("falling");
    tell(spare::FIGHT_BOSS_SHOW, 1000, "100502");
    EXPECT_EQ(length(), 0.5) << "another boss, with as many hit points";
    EXPECT_EQ(marks(), "blood");
    tell(spare::FIGHT_BOSS_HP_CHANGE_EVENT, 0, "100502");
    player.wait(0.9);
    EXPECT_TRUE(view.isVisible());
    player.wait(0.2);
    EXPECT_FALSE(view.isVisible());

    tell(spare::FIGHT_BOSS_HP_CHANGE_EVENT, 500, "100502");
    view.removeView();  // while it moves
    view.createView();
    tell(spare::FIGHT_BOSS_SHOW, 2000, "100502");
    player.wait(1.1);
    EXPECT_TRUE(view.isVisible() && view.children().size() == 5 && length() == 1);
    raise(spare::BattleRoundBegin);
    EXPECT_FALSE(view.isVisible());
}

TEST_F(SpareBattlePages, RoadsAreListedChosenAndAdded) {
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

TEST_F(SpareBattlePages, ATipIsAsLargeAsItsText) {
    auto& tip = open(std::make_shared<spare::Tips>(spare::Tips::Params{200, 50}), centre);
    const Image& flat = tip.setBg({.height = 10});
    EXPECT_EQ(flat.size(), (Size{200, 10}));
    const Image& plate = tip.setBg();
    EXPECT_EQ(plate.size(), (Size{200, 50}));
    EXPECT_EQ(flat.pictureName(), plate.pictureName()) << "only its height was asked for";
    tip.setText("守住每一个路口");
    const Size size = tip.size();
    EXPECT_EQ(plate.size(), size);
    tip.setText("守住每一个路口，夺回三面旗");
    EXPECT_EQ(tip.size(), size) << "the first text has settled it";
    player.picture("Tips");
}
