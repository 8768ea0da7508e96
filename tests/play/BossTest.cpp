// Bosses as the player meets them: their great spells on the map, the buttons against them, and what the
// first victory over one is worth.

#include <gtest/gtest.h>

#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/Path.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/BossCountdown.h"
#include "battle/skills/SkillFactory.h"
#include "battle/skills/UnitSkills.h"
#include "play/PlayedBattle.h"

namespace {
struct BossBattle {
    Player player;
    MapRuntime* battle;
    explicit BossBattle(Size screen = {1280, 720}) : player(screen) {
        enterBattle(3);
        player.wait(0.5);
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
}  // namespace

TEST_P(BossPages, PayOnceAndHoldTheBattle) {
    BossBattle field(GetParam());
    Player& player = field.player;
    const std::string size = std::to_string(static_cast<int>(GetParam().width));
    for (const auto& [boss, achievement] : {std::pair{"100502", "141202"}, {"100501", "141209"}}) {
        SCOPED_TRACE(boss);
        const int diamonds = GlobalData::getDiamondCount();
        field.ui().showBossKillLayer(boss);
        EXPECT_TRUE(field.battle->isPaused());
        player.wait(0.3);
        player.picture(size + "-" + boss + "-opens");
        player.press(Key::Escape);
        EXPECT_FALSE(player.sees("confirmBtn"));
        player.waitFor("confirmBtn");
        player.wait(0.6);
        player.picture(size + "-" + boss);
        player.click("confirmBtn");
        player.wait(0.3);
        EXPECT_FALSE(player.sees("BossKillPanel"));
        EXPECT_FALSE(field.battle->isPaused());
        EXPECT_EQ(GlobalData::getAchieve(achievement), 2);
        EXPECT_EQ(GlobalData::getDiamondCount() - diamonds, boss == std::string("100502") ? 50 : 0);
        player.picture(size + "-" + boss + "-paid");
    }
    EXPECT_TRUE(GlobalData::getHeroActive("110204"));
    const auto owned = GlobalData::getCurActiveHero().size();
    field.ui().showBossKillLayer("100501");
    player.waitFor("confirmBtn");
    player.wait(0.5);
    player.click("confirmBtn");
    EXPECT_EQ(GlobalData::getCurActiveHero().size(), owned) << "nobody comes twice";
    field.ui().showBossKillLayer("100502");
    field.battle->restart();
    player.wait(0.2);
    EXPECT_FALSE(player.sees("BossKillPanel") || field.battle->isPaused());
}

TEST_P(BossPages, ButtonsHangOverWhoeverWalks) {
    BossBattle field(GetParam());
    Player& player = field.player;
    field.come("100416", 14);
    ObjectBase& boss = field.come("100504", 7);
    field.cast(boss, "130414");
    player.waitFor("timeBtn", 2);
    player.wait(0.7);
    player.picture(std::to_string(static_cast<int>(GetParam().width)) + "-countdown");
    for (int i = 0; i < 8; ++i) player.click("timeBtn");
    EXPECT_FALSE(player.sees("timeBtn"));
    player.wait(0.5);
    EXPECT_EQ(boss.getCurrentAniName(), "Skill_02");

    BattleDataManager::setWeather(4);
    player.click("btn");
    EXPECT_NE(BattleDataManager::getWeather(), 4);
    const int chosen = BattleDataManager::getWeather();
    player.wait(2);
    player.picture(std::to_string(static_cast<int>(GetParam().width)) + "-machine");
    player.click("btn");
    EXPECT_EQ(BattleDataManager::getWeather(), chosen) << "it rests";
    field.battle->restart();
    player.wait(0.2);
    EXPECT_FALSE(player.sees("btn"));
}

INSTANTIATE_TEST_SUITE_P(Screens, BossPages,
                         testing::Values(Size{1280, 720}, Size{2340, 1080}, Size{1024, 768}, Size{800, 480}));

// Each of them in the middle of his spells, for eyes. Nobody is left hidden, asleep or off the map.
struct Spell {
    const char *boss, *skill;
    std::vector<double> pictures;  // s after the one before
};
static void PrintTo(const Spell& spell, std::ostream* out) { *out << spell.boss << " " << spell.skill; }

struct BossSpells : testing::TestWithParam<Spell> {};

TEST_P(BossSpells, PlayInARunningBattle) {
    const auto& [id, skill, pictures] = GetParam();
    BossBattle field;
    ObjectBase& boss = field.come(id, 10);
    ObjectBase& soldier = *field.battle->newSoldier("170301", boss.position() + Vec2{-90, 0});
    if (skill == std::string("130428")) soldier.setPosition(-2000, 0);
    field.player.wait(0.1);
    field.cast(boss, skill, &soldier);
    int number = 0;
    for (const double seconds : pictures) {
        field.player.wait(seconds);
        field.player.picture(std::string(id) + "-" + skill + "-" + std::to_string(++number));
    }
    field.player.skip(8);
    EXPECT_FALSE(boss.isHide || boss.isStunned() || boss.get<MonsterBehavior>()->_beforeFlyPos);
    EXPECT_LT(boss.x_, 5000);
}

INSTANTIATE_TEST_SUITE_P(
    All, BossSpells,
    testing::Values(Spell{"100502", "130412", {0.6, 0.6}}, Spell{"100502", "130413", {0.8, 0.7}},
                    Spell{"100501", "130411", {0.8, 0.6}}, Spell{"100501", "130415", {0.8, 0.5}},
                    Spell{"100503", "130425", {1, 1.2}}, Spell{"100503", "130428", {0.8, 1.9, 1.5, 1.5, 2.2}},
                    Spell{"100504", "130414", {1.5, 1.2, 0.6}}, Spell{"100505", "130416", {1, 0.8}},
                    Spell{"100505", "130417", {1, 2, 2.7, 2.4, 6.8, 1.6}},
                    Spell{"100608", "130414", {2, 1.2}}, Spell{"100609", "130417", {1, 2, 3, 8}}));
