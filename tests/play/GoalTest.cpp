// What the player sees of mode 3's goals, and how mechanisms are used. And, only for eyes, each of these
// battles played with the mouse by somebody who knows its goal and by somebody who does not:
//
//     test-play --gtest_also_run_disabled_tests --gtest_filter='*GoalBattles.*'

#include <gtest/gtest.h>

#include <algorithm>

#include "battle/StraightRoad.h"
#include "battle/map/JungleItem.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/LevelRules.h"
#include "battles/BattlePlayer.h"
#include "battles/Ways.h"
#include "engine/nodes/BitmapText.h"
#include "play/MouseOrders.h"
#include "play/PlayedBattle.h"

namespace {
constexpr const char* areas = R"(
objects["rangeobject:10"] = {defineId = "heroes", x = 600, y = 400}
objects["rangeobject:11"] = {defineId = "magicCircle", x = 300, y = 250}
objects["rangeobject:12"] = {defineId = "magicCircle", x = 500, y = 250}
objects["rangeobject:13"] = {defineId = "magicCircle", x = 700, y = 250}
objects["rangeobject:14"] = {defineId = "essence", x = 600, y = 400}
objects["rangeobject:15"] = {defineId = "essenceHome", x = 900, y = 250}
objects["rangeobject:16"] = {defineId = "treasure", x = 700, y = 560}
objects["rangeobject:17"] = {defineId = "mushroomBell", x = 300, y = 560, rangeClickCD = 1000, skillId = {"130601", "130601"}}
)";

void begin(Player& player, int level, const char* monster = "100401") {
    GlobalData::setHeroInFight({"110202", "110101", "110201"});
    writeRoad({{{12, 0, 300, monster}, {1, 200000, 0}}}, areas, level, 3);
    enterBattle(level, 3);
    player.waitFor("BattleUI");
    skipPages(player);
    player.wait(1);
    runningBattle(player)->handler_->startRoundByClickBtn();
}

void killSome(const MapRuntime& battle, int count) {
    for (ObjectBase* monster : ObjectSet(battle.map_.simpleMonsters))
        if (count-- > 0) battle.handler_->hit(nullptr, *monster, hp(*monster));
}

struct Look {
    int level;
    Size screen;
};
void PrintTo(const Look& look, std::ostream* out) { *out << "level " << look.level; }

class Goals : public testing::TestWithParam<Look> {};
}  // namespace

TEST_P(Goals, AreSeen) {
    const auto& [level, screen] = GetParam();
    Player player(screen);
    begin(player, level, level == 7 ? "100107" : "100401");
    for (const char* unknown :
         {"100101", "100102", "100103", "100104", "100105", "100106", "100201", "100202"})
        runningBattle(player)->map_.uiLayer->seeOneNewEnemy(unknown);
    player.wait(0.1);
    player.picture("begins");
    player.skip(level == 10 ? 31 : 9);
    killSome(*runningBattle(player), 3);
    if (level == 3) BattleDataManager::setHp(5);
    player.wait(0.5);
    player.picture("goes-on");
    const Rect goal = player.find("GoalPanel")->children().front()->children().front()->placeOnStage();
    for (const char* other : {"hero1", "pause"})
        EXPECT_TRUE(goal.cutTo(player.find(other)->placeOnStage()).isEmpty()) << other;
    for (const auto& card : player.find("TipsBtnPanel")->children()) {
        const Rect button = card->children().back()->placeOnStage();
        EXPECT_TRUE(goal.cutTo(button).isEmpty()) << "a card covers the goal";
        EXPECT_TRUE(player.find("pause")->placeOnStage().cutTo(button).isEmpty())
            << "a card covers the pause button";
    }
}
// Each goal once, on all sorts of screens.
constexpr Size usual{1280, 720}, wide{2340, 1080}, tablet{1024, 768}, small{800, 480};
INSTANTIATE_TEST_SUITE_P(, Goals,
                         testing::Values(Look{3, wide}, Look{7, wide}, Look{9, small}, Look{10, tablet},
                                         Look{11, small}, Look{12, tablet}, Look{14, usual}),
                         [](const auto& test) { return "Level" + std::to_string(test.param.level); });

// On level 10 the first monsters come from behind the board.
TEST(GoalBoard, LiesBesideTheCallButton) {
    Player player(wide);
    GlobalData::setHeroInFight({"110202", "110101", "110201"});
    enterBattle(10, 3);
    player.waitFor("roundStart");
    skipPages(player);
    player.wait(0.3);
    player.picture("call");
    const Rect board = player.find("GoalPanel")->children().front()->children().front()->placeOnStage();
    EXPECT_TRUE(board.cutTo(player.find("roundStart")->placeOnStage()).isEmpty());
}

namespace {
struct Defeat {
    int level;
    const char *monster, *reason;
};
void PrintTo(const Defeat& defeat, std::ostream* out) { *out << "level " << defeat.level; }
class Defeats : public testing::TestWithParam<Defeat> {};
}  // namespace

// All monsters of the only wave are killed at once; on level 3 they get through.
TEST_P(Defeats, TellWhy) {
    const auto& [level, monster, reason] = GetParam();
    Player player;
    GlobalData::setHeroInFight({"110202", "110101", "110201"});
    writeRoad({{{5, 0, 300, monster}}}, areas, level, 3);
    enterBattle(level, 3);
    player.waitFor("BattleUI");
    readPages(player);
    player.wait(1);
    runningBattle(player)->handler_->startRoundByClickBtn();
    player.skip(3);
    if (level == 3)
        BattleDataManager::setHp(0), runningBattle(player)->checkHp();
    else
        killSome(*runningBattle(player), 5);
    player.waitFor("defeat");
    player.wait(1.5);
    player.picture("defeat");
    EXPECT_EQ(dynamic_cast<BitmapText&>(player.waitFor("reason")).text(), reason);
    player.click("Restart");
    EXPECT_FALSE(player.sees("defeat"));
}
INSTANTIATE_TEST_SUITE_P(, Defeats,
                         testing::Values(Defeat{3, "100401", "0/10"}, Defeat{7, "100107", "5/5"},
                                         Defeat{10, "100401", "0/8"}),
                         [](const auto& test) { return "Level" + std::to_string(test.param.level); });

class GoalBattles : public testing::TestWithParam<int> {
 protected:
    void fight(const std::string& way) {
        BattlePlayer::prepare({.level = GetParam(), .mode = 3});
        enterBattle(GetParam(), 3);
        player_.waitFor("BattleUI");
        player_.wait(1);
        photograph("begins");
        skipPages(player_);
        player_.isBlind = true;
        BattlePlayer battle(
            *runningBattle(player_), [&](double seconds) { frame(seconds); },
            std::make_unique<MouseOrders>(player_));
        play(battle, *std::ranges::find(ways, way, &Way::name));
        player_.wait(3);
        photograph("ends");
    }

 private:
    // Each wave is photographed when it is on its way.
    void frame(double seconds) {
        constexpr double onItsWay = 16;
        player_.skip(seconds);
        takeLessons(player_);
        const double now = runningBattle(player_)->time_;
        if (const int wave = BattleDataManager::getCurRound(); wave != wave_) wave_ = wave, since_ = now;
        if (wave_ == photographed_ || now < since_ + onItsWay) return;
        photographed_ = wave_;
        photograph("wave " + std::to_string(wave_));
    }
    void photograph(const std::string& moment) {
        player_.wait(0.01);
        player_.picture("level " + std::to_string(GetParam()) + " " + moment);
    }

    Player player_;
    int wave_ = 0, photographed_ = 0;
    double since_ = 0;
};

TEST_P(GoalBattles, DISABLED_OfWhoKnowsTheGoal) { fight("attentive"); }
TEST_P(GoalBattles, DISABLED_OfWhoPlaysAsAlways) { fight("as always"); }
INSTANTIATE_TEST_SUITE_P(, GoalBattles, testing::Range(1, 16));

TEST(Mechanisms, CastWhatIsTappedAndRest) {
    Player player;
    begin(player, 13);
    MapRuntime& battle = *runningBattle(player);
    player.wait(1.5);
    const auto tap = [&] {
        player.click(onScreen(battle, battle.map_.getObject("rangeobject:17")->position()));
    };
    tap();
    player.wait(0.5);
    player.picture("open");
    EXPECT_TRUE(player.sees("mechanism2"));
    EXPECT_FALSE(player.sees("mechanism3")) << "it has two skills";
    player.click("mechanism1");
    EXPECT_FALSE(player.sees("SkillRangePanel"));
    tap();
    EXPECT_FALSE(player.sees("SkillRangePanel")) << "it rests";
    player.wait(1.5);
    tap();
    EXPECT_TRUE(player.sees("SkillRangePanel"));
}
