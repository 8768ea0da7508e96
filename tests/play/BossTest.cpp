// Bosses as the player meets them: their great spells on the map, the buttons against them, and what the
// first victory over one is worth.

#include <gtest/gtest.h>

#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/MapCamera.h"
#include "battle/map/MapConstants.h"
#include "battle/map/Path.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/BossCountdown.h"
#include "battle/skills/SkillFactory.h"
#include "battle/skills/UnitSkills.h"
#include "battleui/BattlePanel.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "play/PlayedBattle.h"

namespace {
struct BossBattle {
    Player player;
    MapRuntime* battle;
    explicit BossBattle(Size screen = {1280, 720}) : player(screen) {
        enterBattle(3);
        player.skip(0.5);
        battle = runningBattle(player);
        BattleDataManager::setRoundStarted(1);
        BattleDataManager::setGoldCount(5000);
        for (ObjectBase* object : ObjectSet(battle->map_.getAllObjects()))
            if (auto* slot = object->get<TowerLocationBehavior>(); slot && !slot->tower)
                battle->buildTower(*slot, "160101");
        for (ObjectBase* hero : battle->map_.getHero()) hero->setPosition(-2000, 0);
    }

    // On its way, at this point of it.
    ObjectBase& come(const std::string& id, int point) const {
        ObjectBase& unit =
            *battle->newObject("static", Value::Record{{"defineId", id}, {"behaviors", "MonsterBehavior"}});
        unit.get<MonsterBehavior>()->initMonsterSkillAndBuff(*battle);
        auto& path = *battle->map_.getObject(battle->map_.getPathIds().front());
        unit.get<MovableBehavior>()->bindPath(static_cast<Path&>(path), point);
        unit.skills_->mp_ = 100;
        battle->map_.addTotalMonsterCountInThisMap(1);
        return unit;
    }
    void moveTowerBelow(Vec2 button) const {
        battle->towers_.at(0).centre = battle->map_.getCamera().convertToMapPosition(button.x, button.y);
    }
    // After so many seconds.
    void picture(double after, const std::string& name) {
        constexpr double drawn = 0.1;
        player.skip(after - drawn);
        player.wait(drawn);
        player.picture(name);
    }
    void cast(ObjectBase& unit, const char* skill, ObjectBase* target = nullptr) const {
        SkillFactory::playSkillAni({.runtime = *battle,
                                    .skill = SkillFactory::autoSkill(skill),
                                    .skillType = SKILL_TYPE_AUTO,
                                    .source = &unit,
                                    .target = target});
    }
    BattleUI& ui() const { return dynamic_cast<BattleUI&>(*player.find("BattleUI")); }
};

struct BossPages : testing::TestWithParam<Size> {};

struct Spell {
    const char *boss, *skill;
    std::vector<double> pictures;  // s after the one before
};
void PrintTo(const Spell& spell, std::ostream* out) { *out << spell.boss << " " << spell.skill; }
struct BossSpells : testing::TestWithParam<Spell> {};
}  // namespace

TEST(BossAward, IsPaidOnceAndHoldsTheBattle) {
    BossBattle field;
    Player& player = field.player;
    const auto confirm = [&](const char* boss) {
        const int diamonds = GlobalData::getDiamondCount();
        field.ui().showBossKillLayer(boss);
        player.skip(0.3);
        EXPECT_TRUE(field.battle->isPaused());
        EXPECT_FALSE(player.sees("confirmBtn"));
        player.press(Key::Escape);
        player.skip(2);
        const Vec2 button = player.find("confirmBtn")->placeOnStage().centre();
        field.moveTowerBelow(button);
        player.click("confirmBtn");
        player.click(button);
        player.skip(0.3);
        EXPECT_FALSE(player.sees("BossKillPanel") || field.battle->isPaused());
        EXPECT_FALSE(player.sees("upgrade1")) << "quick hands tap twice";
        return GlobalData::getDiamondCount() - diamonds;
    };
    EXPECT_EQ(confirm("100502"), 50);
    EXPECT_EQ(GlobalData::getAchieve("141202"), 2);
    EXPECT_EQ(confirm("100501"), 0);
    EXPECT_TRUE(GlobalData::getHeroActive("110204"));
    const auto owned = GlobalData::getCurActiveHero();
    confirm("100501");
    EXPECT_EQ(GlobalData::getCurActiveHero(), owned) << "nobody comes twice";

    field.ui().showBossKillLayer("100502");
    field.battle->restart();
    player.skip(0.2);
    EXPECT_FALSE(player.sees("BossKillPanel") || field.battle->isPaused());
}

TEST(BossAward, ComesBeforeTheResult) {
    BossBattle field;
    Player& player = field.player;
    BattleDataManager::setCurRound(BattleDataManager::getTotalRound());
    field.battle->setRoundMonsterFinished(true);
    player.skip(0.1);
    EXPECT_EQ(GlobalData::getLvStar(3)->mode1(), 3) << "for whoever leaves at once";
    player.skip(8);
    ASSERT_TRUE(player.sees("BossKillPanel"));
    EXPECT_FALSE(player.sees("victory")) << "it waits";
    player.click("confirmBtn");
    player.waitFor("victory");
    player.wait(0.1);
    player.picture("award and victory");
    player.press(Key::Escape);
    EXPECT_TRUE(player.sees("victory"));
    EXPECT_EQ(GlobalData::getAchieve("141202"), 2);
}

// Who sees the button needs a moment to aim, and taps no faster than a finger can.
TEST(BossButtons, BreakLavaForWhoeverTapsAsPeopleDo) {
    constexpr double toSeeAndAim = 0.7, eachSecond = 6, press = 0.08;
    BossBattle field;
    ObjectBase& boss = field.come("100504", 7);
    field.cast(boss, "130414");
    field.player.waitFor("timeBtn");
    const double begin = field.battle->time_;
    for (int tap = 1; field.battle->bossCountdown->isRunning(); ++tap) {
        field.player.skip(begin + toSeeAndAim + tap / eachSecond - press - field.battle->time_);
        field.player.click("timeBtn");
    }
    EXPECT_EQ(boss.getCurrentAniName(), "Skill_02");
}

TEST(BossButtons, BreakASpellAndChooseTheWeather) {
    BossBattle field;
    Player& player = field.player;
    field.come("100416", 14);
    ObjectBase& boss = field.come("100504", 7);
    field.cast(boss, "130414");
    player.skip(1.5);
    const Vec2 button = player.waitFor("timeBtn").placeOnStage().centre();
    field.moveTowerBelow(button);
    for (int i = 0; i < 8; ++i) player.click("timeBtn");
    player.click(button);
    player.skip(0.3);
    EXPECT_FALSE(player.sees("upgrade1")) << "one tap too many is none for the tower below";
    EXPECT_EQ(boss.getCurrentAniName(), "Skill_02");
    player.skip(0.3);
    player.click(button);
    player.skip(0.3);
    EXPECT_TRUE(player.sees("upgrade1"));
    player.click(button);
    player.skip(0.5);

    BattleDataManager::setWeather(4);
    const auto shown = [&] { return dynamic_cast<Sprite&>(player.waitFor("weatherImg")).pictureName(); };
    const std::string aimedAt = shown();
    for (int frame = 0; frame < 100 && shown() == aimedAt; ++frame) player.wait(0.02);
    ASSERT_NE(shown(), aimedAt) << "each weather is shown for a while";
    player.click("btn");
    EXPECT_EQ(shown(), aimedAt) << "too late to think again";
    const int chosen = BattleDataManager::getWeather();
    EXPECT_NE(chosen, 4);
    player.skip(2);
    player.click("btn");
    EXPECT_EQ(BattleDataManager::getWeather(), chosen) << "it rests";
    field.battle->restart();
    player.skip(0.2);
    EXPECT_FALSE(player.sees("btn"));
}

// Roads lead along the edges of the map, and the larger the boss, the higher it hangs.
TEST(BossButtons, AreSeenWholeWhereverTheBossStands) {
    BossBattle field;
    ObjectBase& boss = field.come("100504", 7);
    field.cast(boss, "130414");
    field.player.skip(1.5);
    field.battle->pausePlay();
    const Size map = field.battle->map_.getSize(), screen = stage().size();
    for (const Vec2 place :
         {Vec2{700, map.height - 90}, {map.width - 20, map.height - 90}, {20, 60}, {map.width - 75, -12}}) {
        boss.setPosition(place.x, place.y);
        boss.fastUpdateView();
        field.battle->map_.getCamera().setOffset(screen.width / 2 - place.x, screen.height / 2 - place.y);
        field.player.wait(0.05);
        EXPECT_TRUE(isWhole(field.player.waitFor("timeBtn")))
            << place.x << ", " << place.y << ": " << field.player.picture("cut");
        const Rect button = field.player.find("timeBtn")->placeOnStage();
        EXPECT_GE(button.x, heroColumn * battleScale())
            << place.x << ", " << place.y << ": a miss hits a hero";
        EXPECT_TRUE(button.cutTo(field.player.waitFor("skillFrameBg").placeOnStage()).isEmpty())
            << place.x << ", " << place.y << ": a miss uses up an item";
        field.player.picture("at " + std::to_string(static_cast<int>(place.x)));
    }
}

// For eyes.
TEST_P(BossPages, FitEveryScreen) {
    BossBattle field(GetParam());
    field.come("100416", 14);
    field.cast(field.come("100504", 7), "130414");
    field.picture(2, "buttons");
    for (const Language language : {Language::CN, Language::EN})
        for (const char* boss : {"100502", "100501"}) {
            GlobalData::setLanguage(language);
            const std::string name = boss + std::string(language == Language::CN ? "" : " English");
            field.ui().showBossKillLayer(boss);
            field.picture(0.4, name + " opens");
            field.picture(2.5, name);
            field.player.click("confirmBtn");
            field.picture(0.3, name + " paid");
            field.player.skip(2);
        }
}

INSTANTIATE_TEST_SUITE_P(Screens, BossPages,
                         testing::Values(Size{1280, 720}, Size{2340, 1080}, Size{1024, 768}, Size{800, 480}));

// Each of them in the middle of his spells, for eyes. Nobody is left hidden, asleep or off the map.
TEST_P(BossSpells, PlayInARunningBattle) {
    const auto& [id, skill, pictures] = GetParam();
    BossBattle field;
    ObjectBase& boss = field.come(id, 10);
    ObjectBase& soldier = *field.battle->newSoldier("170301", boss.position() + Vec2{-90, 0});
    if (skill == std::string("130428")) soldier.setPosition(-2000, 0);
    field.player.skip(0.1);
    field.cast(boss, skill, &soldier);
    int number = 0;
    for (const double after : pictures)
        field.picture(after, std::string(id) + "-" + skill + "-" + std::to_string(++number));
    field.player.skip(8);
    EXPECT_FALSE(boss.isHide || boss.isStunned() || boss.get<MonsterBehavior>()->_beforeFlyPos);
    EXPECT_LT(boss.x_, 5000);
}

INSTANTIATE_TEST_SUITE_P(
    All, BossSpells,
    testing::Values(Spell{"100502", "130412", {0.6, 0.6}}, Spell{"100502", "130413", {0.8, 0.7}},
                    Spell{"100501", "130411", {0.8, 0.6}}, Spell{"100501", "130415", {0.8, 0.5}},
                    Spell{"100503", "130425", {1, 0.2, 1}},
                    Spell{"100503", "130428", {0.8, 1.9, 1.5, 1.5, 2.2}},
                    Spell{"100504", "130414", {1.5, 1.2, 0.6}}, Spell{"100505", "130416", {1, 0.8}},
                    Spell{"100505", "130417", {1, 2, 2.7, 2.4, 6.8, 1.6}},
                    Spell{"100608", "130414", {2, 1.2}}, Spell{"100609", "130417", {1, 2, 3, 8}}));
