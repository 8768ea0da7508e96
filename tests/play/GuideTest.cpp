// The first evening: what battles teach, played by people who know nothing yet, and by others who do not want
// to hear of it.

#include <gtest/gtest.h>

#include <cstdio>

#include "battle/BattleInterface.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battleui/guides/GameTips.h"
#include "engine/nodes/Label.h"
#include "play/PlayedBattle.h"
#include "services/GuideMask.h"
#include "services/Settings.h"
#include "support/Progress.h"
#include "support/Screen.h"
#include "tables/WordLanguage.h"

namespace {
struct Play {
    int level;
    Size screen = {1280, 720};

    friend void PrintTo(const Play& play, std::ostream* out) { *out << "level " << play.level; }
};
std::string nameOf(const testing::TestParamInfo<Play>& test) {
    return "level" + std::to_string(test.param.level) + "on" +
           std::to_string(static_cast<int>(test.param.screen.width));
}

class FirstPlay : public testing::TestWithParam<Play>, protected BattleOnScreen {
 protected:
    const int level = GetParam().level;

    FirstPlay() : BattleOnScreen(GetParam().screen) {}
    void SetUp() override {
        winUpTo(level - 1);
        seatHeroes(level);
        enterBattle(level);
        player.waitFor("BattleUI");
    }
    bool isOver() const { return player.sees("victory") || player.sees("defeat"); }
};
class IgnoredGuides : public FirstPlay {};

bool isTold(const Player& player, const char* word) {
    const Node* sign = player.find("TipsBoxPanel");
    const Node* words = sign ? sign->find("words") : nullptr;
    return words && dynamic_cast<const Label&>(*words).text() == WordLanguage(word);
}

// New monsters' cards blink until somebody reads them, who has nothing else in his hand.
void readCard(Player& player) {
    const auto* ui = dynamic_cast<BattleUI*>(player.find("BattleUI"));
    if (!ui || ui->rt->isPaused() || ui->isHandFull() || !player.sees("newEnemy")) return;
    player.click("newEnemy");
    player.skip(1);
    if (player.sees("Button")) player.click("Button");
    player.skip(0.5);
}
}  // namespace

// Closes pages, but else taps only where there is nothing, and waits.
TEST_P(IgnoredGuides, LockNothing) {
    constexpr Vec2 nothingThere{1268, 300};
    constexpr double tappedAway = 3 + timeToSee;
    double standstill = 0, time = battle().time_;
    for (int taps = 0; taps < 1200 && !isOver(); ++taps) {
        // Lessons begin while the finger rests.
        const double between = level > 3 ? 2 : taps % 12 == 0 ? 2.5 : 0.5;
        player.skip(between);
        const bool isPage = player.sees("GameTips");
        if (isPage)
            followGuides(player);
        else if (!BattleDataManager::getIsRoundStarted())
            player.click("roundStart");
        else
            player.click(nothingThere);
        standstill = isPage || battle().time_ > time ? 0 : standstill + between;
        time = battle().time_;
        if (standstill > tappedAway) player.picture("locked");
        ASSERT_LE(standstill, tappedAway) << "at " << time;
    }
    EXPECT_TRUE(isOver());
    EXPECT_TRUE(level > 3 || player.sees("defeat"));
}

TEST_P(FirstPlay, IsWonByWhoeverDoesNothingButWhatHeIsShown) {
    player.isBlind = level > 1;
    int pictures = 0;
    double time = 0;
    const double before = battle().time_;
    for (; !isOver() && time < 1200; time += 0.5) {
        player.skip(0.5);
        const bool isNew = player.sees("GameTips") || player.sees("TipsBoxPanel") || player.sees("finger");
        if (isNew && level == 1 && pictures < 60) {
            player.wait(0.05);
            player.picture("step " + std::to_string(100 + pictures++));
        }
        const Node* sign = player.find("TipsBoxPanel");
        const bool isAtSkill = ui().find("HeroSkillBtnPanel")->find("TipsBoxPanel");
        EXPECT_FALSE(sign && !isAtSkill && sign->isVisible() &&
                     ui().isHidden(sign->find("box")->placeOnStage()))
            << player.picture("hidden sign");
        EXPECT_TRUE(!sign || !sign->isVisible() || isWhole(*sign->find("words")))
            << player.picture("cut sign");
        for (const ObjectBase* slot : battle().map_.getObjectsByClassId("towerlocation")) {
            if (!sign || !sign->isVisible() || !isTold(player, "ClickToBuildTower")) break;
            EXPECT_FALSE(sign->find("box")->placeOnStage().contains(seen(slot->position())))
                << player.picture("covered slot");
        }
        readCard(player);
        followGuides(player);
    }
    std::printf("    level %d: %.0f s, %d lives, %zu towers, %d gold left, round %d\n", level, time - before,
                BattleDataManager::getHp(), battle().towers_.size(), BattleDataManager::getGoldCount(),
                BattleDataManager::getCurRound());
    player.wait(1);
    player.picture("end");
    EXPECT_TRUE(player.sees("victory"));
    constexpr double firstBattle = 360, firstLands = 720, longest = 1200;
    EXPECT_LT(time, level == 1 ? firstBattle : level <= 6 ? firstLands : longest);
}
INSTANTIATE_TEST_SUITE_P(, FirstPlay,
                         testing::Values(Play{1}, Play{2}, Play{3}, Play{4}, Play{5}, Play{6},
                                         Play{1, {800, 480}}, Play{1, {1024, 768}}, Play{4, {1024, 768}},
                                         Play{5, {1024, 768}}, Play{1, {2340, 1080}}),
                         nameOf);
INSTANTIATE_TEST_SUITE_P(, IgnoredGuides,
                         testing::Values(Play{1}, Play{2}, Play{3}, Play{4}, Play{5}, Play{6}, Play{12}),
                         nameOf);

// What a sign says is tapped as often as what it points at.
TEST(Signs, DoWhatTheySayWhenTheirWordsAreTapped) {
    Player player;
    GlobalData::setHeroInFight({"110202", "", ""});
    enterBattle(1);
    player.waitFor("BattleUI");
    readPages(player);
    const auto tapWords = [&player] {
        player.skip(0.3);
        player.waitFor("TipsBoxPanel");
        player.skip(0.6);  // to read them
        const Node& words = *player.find("TipsBoxPanel")->find("words");
        EXPECT_TRUE(isWhole(words)) << player.picture("cut sign");
        player.click(words.toStage().apply({5, words.size().height / 2}));
        player.skip(0.3);
    };
    tapWords();
    EXPECT_TRUE(player.sees("160101")) << "the slot's ring";
    for (int taps = 0; taps < 2; ++taps) player.click("160101");
    tapWords();
    EXPECT_EQ(BattleDataManager::getCurRound(), 1);
    readPages(player);

    runningBattle(player)->map_.uiLayer->guideWhenRoundStart(3);
    for (int i = 0; i < 300 && !player.sees("finger"); ++i) player.skip(0.1);
    tapWords();
    EXPECT_FALSE(runningBattle(player)->selectedSkillId.empty());
}

static const MapRuntime& beginFirstTime(Player& player, int level) {
    winUpTo(level - 1);
    seatHeroes(level);
    enterBattle(level);
    player.waitFor("BattleUI");
    readPages(player);
    return *runningBattle(player);
}

// On a tablet the sign for the fourth tower has little room below the next slot.
TEST(Signs, LeaveTheNextSlotItsTaps) {
    Player player({1024, 768});
    const MapRuntime& battle = beginFirstTime(player, 5);
    for (int steps = 0; steps < 60 && battle.towers_.size() < 3; ++steps) {
        followGuides(player);
        player.skip(0.5);
    }
    player.skip(2);
    const ObjectBase& next = *battle.map_.getObject("towerlocation:24");
    player.click(onScreen(battle, next.position() + Vec2{15, -20}));
    for (int taps = 0; taps < 2 && player.sees("160101"); ++taps) player.click("160101");
    EXPECT_TRUE(next.get<TowerLocationBehavior>()->tower) << player.picture("sign");
}

// The next sign would like to stand at the right edge.
TEST(Signs, LeaveTheMapToWhoeverBuilds) {
    Player player({1024, 768});
    const MapRuntime& battle = beginFirstTime(player, 5);
    while (battle.towers_.empty()) followGuides(player), player.skip(0.5);
    player.skip(0.5);
    const Vec2 before = onScreen(battle, {});
    player.skip(3);
    EXPECT_EQ(onScreen(battle, {}), before) << "somebody looks for the next place";
    player.skip(4);
    EXPECT_NE(onScreen(battle, {}), before);
}

// When the map is pulled to its corner, a slot lies where the words stand above the skills.
TEST(Signs, LeaveTheSlotAboveTheSkillsItsTaps) {
    Player player({1024, 768});
    const MapRuntime& battle = beginFirstTime(player, 6);
    player.click("roundStart");
    for (double time = 0; time < 60 && !isTold(player, "ClickSkillBtn"); time += 0.5)
        player.skip(0.5), takeLessons(player);
    ASSERT_TRUE(isTold(player, "ClickSkillBtn"));
    battle.map_.getCamera().moveOffset(-2000, 2000);
    player.skip(1);
    player.click(onScreen(battle, battle.map_.getObject("towerlocation:23")->position()));
    player.skip(0.3);
    EXPECT_TRUE(player.sees("160101")) << player.picture("sign");
}

static void expectAskedForAWhile(Player& player, const char* word) {
    double asked = 0;
    for (double time = 0; time < 40; time += 0.5, player.skip(0.5)) asked += isTold(player, word) ? 0.5 : 0;
    EXPECT_TRUE(asked > 5 && asked < 20) << asked;
}

// Heroes who stand far from all towers would do more elsewhere. Not everybody wants to lead them.
TEST(Signs, AskForAHeroOnlyForAWhile) {
    Player player;
    GlobalData::setHeroInFight({"110202", "", ""});
    enterBattle(2);
    player.waitFor("BattleUI");
    readPages(player);
    MapRuntime& battle = *runningBattle(player);
    const Vec2 hero = battle.map_.getHero().front()->position();
    constexpr double far = 260;
    for (ObjectBase* slot : battle.map_.getObjectsByClassId("towerlocation"))
        if ((slot->position() - hero).length() > far)
            battle.buildTower(*slot->get<TowerLocationBehavior>(), "160101");
    player.click("roundStart");
    expectAskedForAWhile(player, "ChooseHero");
}

TEST(Signs, StayAwayUntilTheNextWaveWhenNobodyFollows) {
    Player player;
    winUpTo(4);
    enterBattle(5);
    player.waitFor("BattleUI");
    readPages(player);
    BattleDataManager::setGoldCount(500);
    player.click("roundStart");
    expectAskedForAWhile(player, "ClickToBuildTower");
    EXPECT_FALSE(player.sees("TipsBoxPanel"));
    runningBattle(player)->map_.uiLayer->startRound(2);
    player.skip(1);
    EXPECT_TRUE(isTold(player, "ClickToBuildTower"));
}

// Whoever has come that far knows the rest.
TEST(Signs, ShowNothingButTheBossOnLevel12) {
    Player player;
    winUpTo(11);
    seatHeroes(3);
    enterBattle(12);
    player.waitFor("BattleUI");
    readPages(player);
    player.click("roundStart");
    for (double time = 0; time < 20; time += 0.5, player.skip(0.5)) ASSERT_FALSE(player.sees("TipsBoxPanel"));
    MapRuntime& battle = *runningBattle(player);
    ObjectBase& boss =
        *battle.newObject("static", Value::Record{{"defineId", "100504"}, {"behaviors", "MonsterBehavior"}});
    boss.setPosition(700, 200);
    player.skip(3);
    EXPECT_TRUE(isTold(player, "ClickSkillBtn"));
    followGuides(player);
    player.skip(0.5);
    EXPECT_TRUE(isTold(player, "CastSkillHere"));
    player.wait(0.1);
    player.picture("boss");
}

TEST(Signs, AskForHelpersOnlyForAWhile) {
    Player player;
    winUpTo(6);
    enterBattle(6);
    player.waitFor("BattleUI");
    readPages(player);
    runningBattle(player)->map_.uiLayer->startRound(2);
    expectAskedForAWhile(player, "CallSummon");
}

TEST(Signs, SpeakOfGoldWhenNobodyUsesHisSkill) {
    Player player;
    GlobalData::setHeroInFight({"110202", "", ""});
    enterBattle(2);
    player.waitFor("BattleUI");
    readPages(player);
    player.click("roundStart");
    const auto waitUntilToldTo = [&player](const char* word) {
        double time = 0;
        for (; time < 60 && !isTold(player, word); time += 0.5) player.skip(0.5), takeLessons(player);
        return time;
    };
    BattleDataManager::setGoldCount(0);
    EXPECT_LT(waitUntilToldTo("ClickSkillBtn"), 60);
    BattleDataManager::setGoldCount(1000);
    EXPECT_LT(waitUntilToldTo("ClickToBuildTower"), 10);
}

TEST(Lesson, GoesWithTheBattleAndFreesWhatItHeld) {
    Player player;
    GlobalData::setHeroInFight({"110202", "", ""});
    enterBattle(1);
    player.waitFor("BattleUI");
    readPages(player);
    player.click("roundStart");
    readPages(player);
    runningBattle(player)->map_.uiLayer->guideWhenRoundStart(3);
    for (int i = 0; i < 300 && !player.sees("finger"); ++i) player.skip(0.1);
    ASSERT_TRUE(player.sees("finger") && runningBattle(player)->isPaused());
    player.click("pause");
    EXPECT_FALSE(player.sees("SettingUI")) << "it rests while the skill is taught";

    player.press(Key::Escape);
    player.wait(0.2);
    player.click("rePlayBtn");
    player.wait(0.4);
    EXPECT_FALSE(player.sees("finger"));
    EXPECT_TRUE(player.sees("continueBtn")) << "who has read the page closes it at once";
    readPages(player);
    EXPECT_FALSE(runningBattle(player)->isPaused());
    player.click("pause");
    EXPECT_TRUE(player.sees("SettingUI"));
}

TEST(Pages, AreClosedAtOnceByWhoeverHasReadThem) {
    Player player;
    for (const auto& [level, mode] : {std::pair{1, 1}, {7, 3}})
        for (const bool isRead : {false, true}) {
            enterBattle(level, mode);
            player.waitFor("BattleUI");
            player.wait(0.5);
            EXPECT_EQ(player.sees("continueBtn") || player.sees("okBtn"), isRead) << level;
            readPages(player);
        }
}

TEST(Pages, HearATapThatComesTooEarly) {
    Player player;
    winUpTo(4);
    enterBattle(5);
    player.waitFor("okGray");
    player.skip(0.8);
    player.click("okGray");
    EXPECT_TRUE(player.sees("GameTips")) << "there is time to look";
    player.skip(2);
    EXPECT_FALSE(player.sees("GameTips"));
}

class GuidePages : public testing::TestWithParam<Size>, protected BattleOnScreen {
 protected:
    GuidePages() : BattleOnScreen(GetParam()) {}
    void SetUp() override {
        enterBattle(1);
        player.waitFor("BattleUI");
        readPages(player);
    }

    // Everything of the page is seen, and its button is wide and high enough for a thumb.
    void check(const std::string& picture, const char* button, const char* frame) {
        player.skip(0.5);
        ASSERT_TRUE(player.sees(button)) << picture;
        player.wait(0.02);
        player.picture(picture);
        for (const char* part : {button, frame})
            EXPECT_TRUE(isWhole(*player.find(part))) << picture << ": " << part;
        constexpr double thumb = 45;
        EXPECT_GT(player.find(button)->size().height * GLOBAL_HALL_UI_SCALE2, thumb) << picture;
    }
    void read(const std::string& picture) {
        for (int page = 1; player.sees("GameTips"); ++page) {
            while (!player.sees("okBtn") && !player.sees("continueBtn")) player.skip(0.1);
            check(picture + " " + std::to_string(page), player.sees("okBtn") ? "okBtn" : "continueBtn",
                  "frame");
            followGuides(player);
            player.skip(0.4);
        }
    }
};

TEST_P(GuidePages, AreSeenWhole) {
    for (const TipsType tip : {TipsType_HeroMove, TipsType_JiTanPlunder, TipsType_JiTanSummon}) {
        ui().addPage(std::make_shared<GameTips>(ui(), tip));
        if (tip == TipsType_JiTanPlunder) {
            player.skip(3);
            EXPECT_FALSE(player.sees("okBtn")) << "the coins have not come yet";
        }
        read("tip " + std::to_string(tip));
    }
    // They differ in their pictures alone, so one screen shows them all.
    const int last = GetParam() == Size{1280, 720} ? 15 : 1;
    for (const int mode : {1, 3})
        for (int level = 1; level <= last; ++level) {
            if (mode == 1 && !GameTips::hasGuide(level)) continue;
            GlobalData::setGameMode(mode);
            GlobalData::setGameLv(level);
            ui().addPage(std::make_shared<GameTips>(ui(), GameTips::Guide{}));
            read("mode " + std::to_string(mode) + " level " + std::to_string(level));
        }
    EXPECT_FALSE(battle().isPaused());
}

TEST_P(GuidePages, ShowNewMonsters) {
    for (const Language language : {Language::CN, Language::EN}) {
        GlobalData::setLanguage(language);
        for (const char* monster : {"100301", "100407"}) {
            ui().seeOneNewEnemy(monster);
            player.wait(0.4);
            player.click("newEnemy");
            EXPECT_FALSE(battle().isPaused()) << "the finger meant the tower below";
            player.wait(0.4);
            player.click("newEnemy");
            EXPECT_TRUE(battle().isPaused());
            check(std::string(monster) + (language == Language::CN ? "" : " English"), "Button", "Image_2");
            player.click("Button");
            player.wait(0.7);
            EXPECT_FALSE(player.sees("newEnemy") || battle().isPaused());
        }
    }
}
INSTANTIATE_TEST_SUITE_P(, GuidePages,
                         testing::Values(Size{1280, 720}, Size{2340, 1080}, Size{1024, 768}, Size{800, 480}),
                         nameOfScreen);
