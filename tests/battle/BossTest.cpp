// The great spells of bosses: a flight over the towers, lava that can be tapped away, an army called in
// sleep.

#include <gtest/gtest.h>

#include "battle/StraightRoad.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/Path.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/BossCountdown.h"
#include "battle/skills/BossSkills.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillFactory.h"
#include "battle/skills/UnitSkills.h"
#include "services/GlobalData.h"
#include "tables/MonsterProperties.h"
#include "tables/SkillProperties.h"
#include "tables/StableGameProperties.h"

namespace {
struct Boss : testing::Test {
    BattlePlayer battle = battleOf({{{1, 0, 1000}}});
    MapRuntime& runtime = battle.runtime();
    BossCountdown& countdown = *runtime.bossCountdown;
    ObjectBase* tower = nullptr;

    ObjectBase& come(const char* id, double x = 500) {
        BattleDataManager::setRoundStarted(1);
        ObjectBase& boss =
            *runtime.newObject("static", Value::Record{{"defineId", id}, {"behaviors", "MonsterBehavior"}});
        boss.get<MonsterBehavior>()->initMonsterSkillAndBuff(runtime);
        boss.get<MovableBehavior>()->bindPath(static_cast<Path&>(*battle.map().getObject("path:1")));
        boss.setPosition(x, 400);
        boss.skills_->timeTriggerSkill.clear();  // it casts when it is told to
        battle.map().addTotalMonsterCountInThisMap(1);
        return boss;
    }
    static bool cast(ObjectBase& boss, const char* id) {
        const auto skill = SkillFactory::autoSkill(id);
        ObjectBase* nobody = nullptr;
        boss.skills_->mp_ = 100;
        if (!SkillFactory::checkIsSkillPowerEnough(boss, *skill, nobody) && skill->target == 0) return false;
        SkillFactory::playSkillAni(
            {.runtime = *boss.mapRuntime_, .skill = skill, .skillType = SKILL_TYPE_AUTO, .source = &boss});
        return true;
    }
    ObjectBase& buildTower() {
        auto& slot = *battle.map().getObject("towerlocation:3")->get<TowerLocationBehavior>();
        runtime.buildTower(slot, "160101");
        return *slot.tower;
    }
    template <class Until>
    bool within(double seconds, Until until) {
        for (double end = runtime.time_ + seconds; runtime.time_ < end; battle.step())
            if (until()) return true;
        return until();
    }
};
}  // namespace

TEST_F(Boss, WyrmFliesOverTheTowersAndComesBack) {
    ObjectBase &wyrm = come("100503"), &built = buildTower();
    const Vec2 home = wyrm.position();
    built.y_ = 520;  // near the highest of his three ways
    ObjectBase& hero = *runtime.newSoldier("170301", home + Vec2{80, 0});
    EXPECT_FALSE(cast(wyrm, BossSkills::flight)) << "not with a soldier beside him";
    hero.setPosition(-3000, 0);
    BattleDataManager::setHeroWillAttackTarget(hero, &wyrm);
    bool isFrozen = false;
    for (int flight = 0; !isFrozen; ++flight) {
        ASSERT_LT(flight, 12) << "he chooses among three ways";
        ASSERT_TRUE(cast(wyrm, BossSkills::flight));
        EXPECT_FALSE(BattleDataManager::isHeroHasTarget(hero));
        BuffBase::addTimeBuff(wyrm, "200302", nullptr);
        EXPECT_FALSE(wyrm.isStunned()) << "nothing holds whoever is away";
        ASSERT_TRUE(within(3, [&] { return wyrm.position() == Map::offTheMap; }));
        ASSERT_TRUE(within(8, [&] { return wyrm.position() == home; }));
        isFrozen = built.buffs_ && built.buffs_->timeBuff_.size() > 0;
        EXPECT_TRUE(wyrm.isVisible());
        EXPECT_FALSE(wyrm.isHide);
        ASSERT_TRUE(within(3, [&] { return wyrm.curState == ObjectState::IDLE; }));
    }
    kill(battle, hero);
    EXPECT_TRUE(within(8, [&] { return wyrm.x_ > home.x; }));
}

TEST_F(Boss, WyrmThatDiesInTheAirStaysDead) {
    ObjectBase& wyrm = come("100503");
    ASSERT_TRUE(cast(wyrm, BossSkills::flight));
    ASSERT_TRUE(within(3, [&] { return wyrm.position() == Map::offTheMap; }));
    kill(battle, wyrm);
    wait(battle, 8);
    EXPECT_TRUE(wyrm._hasBeRemoved);
    EXPECT_EQ(wyrm.position(), Map::offTheMap);
}

TEST_F(Boss, LavaBreaksWhenItIsTappedOftenEnough) {
    for (const bool isQuick : {false, true}) {
        ObjectBase& boss = come("100504");
        ObjectBase& built = isQuick ? *tower : *(tower = &buildTower());
        BuffBase::clearEveryTimeBuff(built);
        cast(boss, BossSkills::lava);
        ASSERT_TRUE(within(1.2, [&] { return countdown.isRunning(); }));
        const int needed = StableGameProperties().YAN_MO_TOWER_CLICK_COUNT;
        for (int i = 0; i < (isQuick ? needed : needed - 1); ++i) countdown.onClick();
        EXPECT_EQ(countdown.isRunning(), !isQuick);
        wait(battle, 3.5);
        EXPECT_EQ(built.buffs_ && !built.buffs_->timeBuff_.empty(), !isQuick);
        EXPECT_FALSE(countdown.isRunning());
        EXPECT_NE(boss.curState, ObjectState::RELEASE_SKILL);
        kill(battle, boss);
    }
}

TEST_F(Boss, DemaraCallsAnArmyInHisSleepUntilHeIsWoken) {
    for (const bool isTapped : {false, true}) {
        ObjectBase& boss = come("100505", 200);
        const Vec2 home = boss.position();
        const int before = battle.map().getTotalMonsterCountInThisMap();
        boss.skills_->attackCount_ = 3;
        cast(boss, BossSkills::teleport);
        EXPECT_TRUE(boss.isHide);
        ASSERT_TRUE(within(6, [&] { return countdown.isRunning(); }));
        const double begin = runtime.time_;
        EXPECT_EQ(boss.position(), (Vec2{500, 400})) << "the only point in the middle of the map";
        EXPECT_TRUE(boss.isStunned());
        EXPECT_FALSE(boss.isHide);
        wait(battle, 4.5);
        EXPECT_GT(battle.map().getTotalMonsterCountInThisMap(), before);
        if (isTapped)
            for (int i = 0; i < 4; ++i) countdown.onClick();
        ASSERT_TRUE(within(20, [&] { return boss.curState == ObjectState::MOVE; }));
        EXPECT_EQ(runtime.time_ - begin < 10, isTapped);
        EXPECT_NEAR((boss.position() - home).length(), 0, 2);
        EXPECT_FALSE(boss.isStunned() || boss.isHide || countdown.isRunning());
        EXPECT_EQ(boss.get<MonsterBehavior>()->AImode_, MONSTER_AI_MODE_TWO) << "he fights on";
        EXPECT_EQ(boss.skills_->attackCount_, 0);
        BuffBase::addTimeBuff(boss, "200302", nullptr);
        EXPECT_TRUE(boss.isStunned()) << "whoever is back can be held again";
        kill(battle, boss);
        wait(battle, 1);
    }
}

TEST_F(Boss, WhoeverTakesTheCountdownWakesTheSleeper) {
    ObjectBase &sleeper = come("100505", 200), &other = come("100504", 300);
    cast(sleeper, BossSkills::teleport);
    ASSERT_TRUE(within(6, [&] { return countdown.isRunning(); }));
    cast(other, BossSkills::lava);
    EXPECT_TRUE(within(7, [&] { return sleeper.curState == ObjectState::MOVE; }));
    EXPECT_FALSE(sleeper.isHide || sleeper.isStunned());
}

TEST_F(Boss, RestsNowAndThenAndTheKnaramaDoesSoAboveTheGround) {
    for (const char* id : {"100502", "100504"}) {
        SCOPED_TRACE(id);
        ObjectBase& boss = come(id, 100);
        const int below = boss.walkLayer();
        const auto& [walking, resting] = *boss.get<MonsterBehavior>()->row->restCD;
        const double begin = runtime.time_;
        ASSERT_TRUE(within(20, [&] { return boss.curState == ObjectState::BOSS_REST; }));
        EXPECT_NEAR(runtime.time_ - begin, walking / 1000, 0.1);
        EXPECT_EQ(boss.walkLayer(), MONSTER_WALK_LAYER_EARTH);
        const double x = boss.x_;
        EXPECT_GT(x, 200);
        wait(battle, resting / 1000 - 0.2);
        EXPECT_EQ(boss.x_, x);
        ASSERT_TRUE(within(12, [&] { return boss.x_ > x; })) << "it goes on";
        wait(battle, 0.1);
        EXPECT_EQ(boss.walkLayer(), below);
        kill(battle, boss);
    }
}

// Else heroes who hold him far from all towers fight him for ten minutes.
TEST_F(Boss, TheKnaramaRecoversSlowly) {
    ObjectBase& boss = come("100504");
    boss.originalPro_.speed = boss.attributes.speed = 0;
    boss.get<DestroyedBehavior>()->setHp(1);
    while (runtime.time_ < 600) battle.step(0.05);
    EXPECT_LT(hp(boss), boss.attributes.maxHp / 2);
}

TEST_F(Boss, StandsIdleWhereThereIsNowhereToSleep) {
    ObjectBase& boss = come("100505", 200);
    static_cast<Path&>(*battle.map().getObject("path:1")).points_ = {{0, 400}, {1000, 400}};
    cast(boss, BossSkills::teleport);
    EXPECT_EQ(boss.curState, ObjectState::IDLE);
    EXPECT_FALSE(boss.isHide);
}

TEST_F(Boss, LeavesNothingOfItsSpellsToTheNextBattle) {
    cast(come("100503"), BossSkills::flight);
    cast(come("100505", 200), BossSkills::teleport);
    ASSERT_TRUE(within(6, [&] { return countdown.isRunning(); }));
    runtime.restart();
    wait(battle, 8);
    EXPECT_FALSE(countdown.isRunning());
}

// --- Victory

TEST(Victory, IsReportedWhenNobodyCanTurnItAnyMore) {
    BattlePlayer battle = battleOf({{{1, 0, 0, "100411"}}});
    battle.callWave();
    while (monsters(battle) == 0 || firstMonster(battle).x_ < 300) battle.step();
    BattleDataManager::setHp(1);
    kill(battle, firstMonster(battle));
    EXPECT_FALSE(battle.runtime().checkPassGame()) << "its rider has not got up yet";
    while (monsters(battle) == 0) battle.step();
    while (battle.step()) EXPECT_FALSE(battle.runtime().checkPassGame());
    EXPECT_TRUE(battle.lost);
}

TEST(Victory, WaitsForWhomABossHasThrown) {
    BattlePlayer battle = battleOf({{{1, 0, 0, "100502"}}});
    battle.callWave();
    const auto& bosses = battle.map().bossMonsters;
    while (bosses.size() == 0 || (*bosses.begin())->x_ < 350) battle.step();
    ObjectBase& boss = **bosses.begin();
    SkillFactory::releaseSkill({.runtime = battle.runtime(),
                                .skill = SkillFactory::autoSkill("130413"),
                                .skillType = SKILL_TYPE_AUTO,
                                .source = &boss});
    wait(battle, 0.1);
    kill(battle, boss);
    EXPECT_FALSE(battle.runtime().checkPassGame());
    wait(battle, 4);
    ASSERT_EQ(monsters(battle), 1);
    EXPECT_FALSE(battle.won);
    kill(battle, firstMonster(battle));
    wait(battle, 4);
    EXPECT_TRUE(battle.won);
}
