// Clouds, storms and auras: whoever stands in them feels it, and nobody who has left.

#include <gtest/gtest.h>

#include <algorithm>

#include "battle/StraightRoad.h"
#include "battle/behaviors/FireBehavior.h"
#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/Path.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/Tomb.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillFactory.h"
#include "battle/skills/Summons.h"
#include "battle/skills/UnitSkills.h"
#include "services/GlobalData.h"
#include "tables/SkillProperties.h"

namespace {
struct Field {
    static BattlePlayer withWim(int star) {
        GlobalData::setCurActiveHero("110202");
        GlobalData::setHeroStar("110202", star);
        return BattlePlayer({.level = 1});
    }
    BattlePlayer battle;
    MapRuntime& runtime = battle.runtime();
    explicit Field(int star) : battle(withWim(star)) {}

    ObjectBase& wim() { return *battle.map().getHero().front(); }
    ObjectBase& monster(Vec2 place) {
        ObjectBase& made = *runtime.newObject(
            "static",
            Value::Record{
                {"defineId", "100401"}, {"behaviors", "MonsterBehavior"}, {"x", place.x}, {"y", place.y}});
        made.get<MonsterBehavior>()->initMonsterSkillAndBuff(runtime);
        return made;
    }
    std::size_t areas() { return battle.map().getObjectsByClassId("areaobject").size(); }
};
}  // namespace

TEST(Storm, SlowsAndHurtsWhoeverStandsInIt) {
    Field field(1);
    BattleDataManager::setWeather(0);
    kill(field.battle, field.wim());  // who would fight them otherwise; his storm blows all the same
    const Vec2 eye{200, 100};
    ObjectBase &inside = field.monster(eye), &outside = field.monster(eye + Vec2{400, 0});
    const double speed = inside.attributes.speed;
    SkillFactory::castManual(field.runtime, "130101", eye);
    ASSERT_EQ(field.areas(), 1u);
    wait(field.battle, 5.5);
    EXPECT_EQ(inside.attributes.speed, speed / 2);
    EXPECT_EQ(lost(inside), 10);
    EXPECT_EQ(lost(outside), 0);
    inside.setPosition(eye.x + 400, eye.y);
    wait(field.battle, 0.1);
    EXPECT_EQ(inside.attributes.speed, speed);
    wait(field.battle, 6.6);
    EXPECT_EQ(field.areas(), 0u);
    EXPECT_EQ(lost(inside), 10);
}

TEST(Storm, LetsGoOfWhoeverLeavesOneOfTwo) {
    Field field(1);
    kill(field.battle, field.wim());
    ObjectBase& inside = field.monster({400, 100});
    const double speed = inside.attributes.speed;
    for (const double x : {300.0, 480.0}) SkillFactory::castManual(field.runtime, "130101", {x, 100});
    wait(field.battle, 0.1);
    EXPECT_EQ(inside.attributes.speed, speed / 2) << "not a quarter";
    EXPECT_EQ(inside.buffs_->areaImages.size(), 1u);
    inside.setPosition(500, 100);
    wait(field.battle, 0.1);
    EXPECT_EQ(inside.attributes.speed, speed);
    EXPECT_TRUE(inside.buffs_->areaImages.empty());
}

TEST(Seed, GrowsThornsWhereItLandsAndSnowMakesThemWorse) {
    constexpr int sun = 0, snow = 3;
    for (const auto& [weather, poison] : {std::pair{sun, 1.5}, {snow, 3.0}}) {
        Field field(1);
        BattleDataManager::setWeather(weather);
        const ObjectBase& wim = field.wim();
        SkillFactory::releaseSkill({.runtime = field.runtime,
                                    .skill = SkillFactory::autoSkill("130281"),
                                    .skillType = SKILL_TYPE_AUTO,
                                    .source = &field.wim()});
        EXPECT_EQ(field.areas(), 0u) << "it flies first";
        wait(field.battle, 1.5);
        ASSERT_EQ(field.areas(), 1u);
        const Vec2 thorns = (*field.battle.map().getObjectsByClassId("areaobject").begin())->position();
        const double distance = (thorns - wim.position()).length();
        EXPECT_TRUE(distance > wim.radius_ && distance < 320) << distance;
        kill(field.battle, field.wim());
        const ObjectBase& victim = field.monster(thorns);
        for (int frame = 0; frame < 600 && lost(victim) == 0; ++frame) field.battle.step();
        EXPECT_EQ(lost(victim), poison);
    }
}

// Thrown in place of a shot, it flies to the road and not to whom its caster fights.
TEST(Seed, LandsOnTheRoad) {
    Field field(1);
    ObjectBase& wim = field.wim();
    wim.skills_->attackMode = {"130281"};
    wim.get<FireBehavior>()->lookList = {&field.monster(wim.position() + Vec2{0, 90})};
    EXPECT_FALSE(SkillFactory::takeTurn(wim));
    for (int i = 0; i < 300 && field.areas() == 0; ++i) field.battle.step();
    ASSERT_EQ(field.areas(), 1u);
    const Vec2 thorns = (*field.battle.map().getObjectsByClassId("areaobject").begin())->position();
    double beside = 1e6;
    for (const std::string& id : field.battle.map().getPathIds())
        for (const Vec2 point : static_cast<const Path&>(*field.battle.map().getObject(id)).points_)
            beside = std::min(beside, (thorns - point).length());
    EXPECT_LT(beside, 20);
}

TEST(Aura, GoesWithItsHeroAndEndsWithHim) {
    Field field(2);
    ObjectBase& wim = field.wim();
    ASSERT_EQ(field.areas(), 1u);
    auto& slot = *field.battle.map().getObject("towerlocation:12")->get<TowerLocationBehavior>();
    const ObjectBase& tower = *slot.addTower(field.runtime, "160101");
    const double attack = tower.originalPro_.attack;
    const auto strongerBy = [&] { return tower.attributes.attack - attack; };
    const Vec2 near = tower.centre(), far = near + Vec2{600, 0};
    wim.setPosition(far.x, far.y);
    wait(field.battle, 0.1);
    EXPECT_EQ(strongerBy(), 0);
    wim.setPosition(near.x, near.y);
    wait(field.battle, 0.1);
    EXPECT_EQ(strongerBy(), 2);
    wim.get<HeroBehavior>()->heroAddExp(9000);
    EXPECT_EQ(field.areas(), 1u) << "a new level brings no second one";
    kill(field.battle, wim);
    wait(field.battle, 0.1);
    EXPECT_EQ(strongerBy(), 0);
    EXPECT_EQ(field.areas(), 0u);
    while (field.wim().get<HeroBehavior>()->isDead_) field.battle.step();
    wait(field.battle, 0.1);
    EXPECT_EQ(strongerBy(), 2);
    field.runtime.upgradeTower(static_cast<TowerObject&>(*slot.tower), "160102");
    field.wim().setPosition(far.x, far.y);
    wait(field.battle, 0.5);
    EXPECT_EQ(tower.mainID_, "160102");
    EXPECT_EQ(tower.attributes.attack, tower.originalPro_.attack) << "he has left while it grew";
}

TEST(Companions, WalkTheRestOfTheWayAndHaveToBeBeatenToo) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}});
    battle.callWave();
    while (monsters(battle) == 0 || firstMonster(battle).x_ < 300) battle.step();
    ObjectBase& caller = firstMonster(battle);
    auto call = std::make_shared<SkillRow>();
    call->callUnit = Summon{.chance = 10000, .id = "100401", .count = 1};
    SkillFactory::releaseSkill(
        {.runtime = battle.runtime(), .skill = call, .skillType = SKILL_TYPE_AUTO, .source = &caller});
    kill(battle, caller);
    wait(battle, 4);
    ASSERT_EQ(monsters(battle), 1);
    EXPECT_FALSE(battle.won);
    EXPECT_GT(firstMonster(battle).x_, 310);
    EXPECT_EQ(firstMonster(battle).y_, 400);
    kill(battle, firstMonster(battle));
    wait(battle, 4);
    EXPECT_TRUE(battle.won);
}

TEST(Companions, OfWhoeverHasArrivedGoToTheEndToo) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}});
    const auto& path = static_cast<const Path&>(*battle.map().getObject("path:1"));
    callMonster(battle.runtime(), "100401", {900, 400}, path, path.getPointsCount() + 1, false);
    const int lives = BattleDataManager::getHp();
    wait(battle, 5);
    EXPECT_EQ(monsters(battle), 0);
    EXPECT_EQ(BattleDataManager::getHp(), lives - 1);
}

TEST(Companions, WalkOnAfterAStunInTheMomentTheyStepOut) {
    BattlePlayer battle = battleOf({{{1, 0, 0, "100411"}}});
    battle.callWave();
    while (monsters(battle) == 0 || firstMonster(battle).x_ < 300) battle.step();
    kill(battle, firstMonster(battle));
    while (monsters(battle) == 0) battle.step();
    ObjectBase& rider = firstMonster(battle);
    ASSERT_EQ(rider.curState, ObjectState::BORN);
    BuffBase::addTimeBuff(rider, "200302", nullptr);
    const double x = rider.x_;
    wait(battle, 1);
    EXPECT_EQ(rider.x_, x);
    wait(battle, 3);
    EXPECT_GT(rider.x_, x + 20);
}

// A worm that falls leaves its rider behind; whoever was called himself leaves the next one.
TEST(Companions, OfTheFallenGoOnFromWhereTheyFell) {
    BattlePlayer battle = battleOf({{{1, 0, 0, "100411"}}});
    battle.callWave();
    while (monsters(battle) == 0 || firstMonster(battle).x_ < 300) battle.step();
    const auto fallAndGoOn = [&](const char* next) {
        const double fell = firstMonster(battle).x_;
        kill(battle, firstMonster(battle));
        wait(battle, 4);
        ASSERT_EQ(monsters(battle), 1);
        EXPECT_EQ(firstMonster(battle).mainID_, next);
        EXPECT_GT(firstMonster(battle).x_, fell);
    };
    fallAndGoOn("100206");
    firstMonster(battle).skills_->hpTriggerSkill = {{0, SkillFactory::autoSkill("130421"), 0}};
    fallAndGoOn("100206");
    EXPECT_FALSE(battle.won) << "victory waits for the last of them";
    kill(battle, firstMonster(battle));
    wait(battle, 7);
    EXPECT_TRUE(battle.won);
}
