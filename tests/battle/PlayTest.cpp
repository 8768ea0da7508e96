// The rules of a battle, on a straight road with a few monsters.

#include <gtest/gtest.h>

#include "battle/StraightRoad.h"
#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/FireBehavior.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/Path.h"
#include "battle/map/RangeObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillFactory.h"
#include "tables/MapConfig.h"

TEST(Waves, WaitForThePlayerThenComeByThemselves) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}, {{1, 0, 0}}});
    wait(battle, 60);
    EXPECT_EQ(BattleDataManager::getCurRound(), 0);
    battle.callWave();
    wait(battle, 9.5);
    EXPECT_FALSE(battle.callWave()) << "offered 20 s before its time, not earlier";
    wait(battle, 20.7);
    EXPECT_EQ(BattleDataManager::getCurRound(), 2);
}

TEST(Waves, ThatAreCalledEarlyPayForTheTimeSavedAndLoseNobody) {
    BattlePlayer battle = battleOf({{{3, 0, 10000}}, {{1, 0, 0}}});
    battle.callWave();
    wait(battle, 15);
    const int gold = BattleDataManager::getGoldCount();
    ASSERT_TRUE(battle.callWave());
    EXPECT_EQ(BattleDataManager::getGoldCount(), gold + 30) << "three quarters of the time, of 40 gold";
    // The third monster of wave 1 was still to come.
    while (battle.step() && battle.runtime().time_ < 200)
        if (monsters(battle) > 0) kill(battle, firstMonster(battle));
    EXPECT_TRUE(battle.won);
    EXPECT_EQ(battle.map().getTotalMonsterCountInThisMap(), 4);
}

TEST(Waves, GiveTheHurtNewStrength) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}, {{1, 0, 0}}, {{1, 0, 0}}}, R"(
objects["rangeobject:5"] = {defineId = "heroes", x = 500, y = 2000}
)",
                                   {.level = 7, .mode = 3});
    const auto& heroes = battle.map().getHero();
    ASSERT_EQ(heroes.size(), 3u);
    const double healthy = hp(*heroes[0]);
    for (const int wave : {1, 2}) {
        heroes[1]->get<DestroyedBehavior>()->setHp(50);
        heroes[2]->get<DestroyedBehavior>()->setHp(heroes[2]->attributes.maxHp - 1);
        ASSERT_TRUE(battle.callWave());
        EXPECT_EQ(hp(*heroes[0]), healthy);
        EXPECT_EQ(hp(*heroes[1]), wave == 1 ? 50 : 50 + heroes[1]->attributes.restoreHp);
        EXPECT_EQ(hp(*heroes[2]), heroes[2]->attributes.maxHp - (wave == 1 ? 1 : 0));
        wait(battle, 10.1);
    }
}

TEST(Waves, AreTougherForWhoWantsItHard) {
    const auto health = [](int mode, int difficulty) {
        BattlePlayer battle = battleOf({{{1, 0, 0}}}, "", {.mode = mode, .difficulty = difficulty});
        battle.callWave();
        wait(battle, 0.2);
        EXPECT_EQ(hp(firstMonster(battle)), firstMonster(battle).attributes.maxHp);
        return hp(firstMonster(battle));
    };
    const double usual = health(1, 1);
    EXPECT_EQ(health(1, 2), usual * 1.5);
    EXPECT_EQ(health(3, 2), usual) << "mode 3 knows no difficulty";
}

TEST(Battle, AMonsterThatGetsThroughCostsLivesAndPaysNothing) {
    BattlePlayer battle = battleOf({{{2, 0, 0}}});
    battle.callWave();
    wait(battle, 1);
    kill(battle, firstMonster(battle));
    EXPECT_EQ(BattleDataManager::getGoldCount(), 158);
    while (battle.step() && battle.runtime().time_ < 100) {
    }
    EXPECT_TRUE(battle.won) << "the last monster may leave alive";
    EXPECT_EQ(BattleDataManager::getHp(), 19);
    EXPECT_EQ(BattleDataManager::getGoldCount(), 158);
}

TEST(Battle, GoesOnUntilMonstersThatOthersBringAreGoneToo) {
    BattlePlayer battle = battleOf({{{1, 0, 0, "100502"}}});
    battle.callWave();
    wait(battle, 15);
    ObjectBase& boss = **battle.map().bossMonsters.begin();
    SkillFactory::releaseSkill({.runtime = battle.runtime(),
                                .skill = SkillFactory::autoSkill("130413"),
                                .skillType = SKILL_TYPE_AUTO,
                                .source = &boss});
    while (monsters(battle) == 0 && battle.runtime().time_ < 25) battle.step();
    ASSERT_EQ(monsters(battle), 1);
    kill(battle, boss);
    wait(battle, 3);
    EXPECT_FALSE(battle.isOver());
    while (battle.step() && battle.runtime().time_ < 100) {
    }
    EXPECT_TRUE(battle.won);
    EXPECT_EQ(BattleDataManager::getHp(), 19) << "it has walked on to the exit";
}

TEST(Battle, IsDecidedOnce) {
    BattlePlayer battle = battleOf({{{30, 0, 100}}});
    battle.callWave();
    while (BattleDataManager::getHp() > 0) battle.step();
    EXPECT_FALSE(battle.isOver()) << "the defeat takes a second to sink in";
    wait(battle, 3);
    EXPECT_TRUE(battle.lost && !battle.won);
    const double hp = firstMonster(battle).get<DestroyedBehavior>()->getHp();
    battle.runtime().handler_->hit(nullptr, firstMonster(battle), 1);
    EXPECT_EQ(firstMonster(battle).get<DestroyedBehavior>()->getHp(), hp) << "nobody is hurt any more";
}

TEST(Battle, TellsWhoeverFollowsItWhatHappens) {
    std::string told;
    BattlePlayer battle = battleOf({{{2, 0, 0}}});
    MapRuntime& runtime = battle.runtime();
    runtime.onEvent = [&](std::string_view event, const ObjectBase* object, const ObjectBase* other) {
        told += std::string(event) + (object ? " " + object->mainID_ : "") + (other ? " " + other->id_ : "") +
                "\n";
    };
    battle.callWave();
    wait(battle, 1);
    for (int i = 0; i < 2; ++i) runtime.pausePlay();
    for (int i = 0; i < 2; ++i) runtime.resumePlay();
    kill(battle, firstMonster(battle));
    while (battle.step() && runtime.time_ < 100) {
    }
    runtime.restart();
    EXPECT_EQ(told,
              "MAP_PAUSE_PLAY\nMAP_RESUMT_PLAY\nOBJECT_DESTROY 100401\n"
              "OBJECT_ENTER_RANGE 100401 rangeobject:2\nMAP_PAUSE_PLAY\n"
              "MAP_STOP_PLAY\nMAP_PREPARE_START\nMAP_START_PLAY\n");
}

TEST(Battle, StandsStillWhilePaused) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}});
    battle.callWave();
    wait(battle, 2);
    const double x = firstMonster(battle).x_;
    battle.runtime().pausePlay();
    battle.runtime().pausePlay();
    for (int i = 0; i < 100; ++i) battle.step();
    EXPECT_EQ(firstMonster(battle).x_, x);
    battle.runtime().resumePlay();
    battle.step();
    EXPECT_GT(firstMonster(battle).x_, x);
}

TEST(Battle, PlayedAgainIsAsNew) {
    BattlePlayer battle = battleOf({{{2, 0, 0}}});
    battle.build("towerlocation:3", "160101");
    battle.callWave();
    wait(battle, 3);
    battle.runtime().restart();
    EXPECT_EQ(BattleDataManager::getGoldCount(), 150);
    EXPECT_EQ(BattleDataManager::getTowerNum("160101"), 0);
    EXPECT_EQ(monsters(battle), 0);
    EXPECT_TRUE(battle.build("towerlocation:3", "160101"));
    EXPECT_TRUE(battle.callWave());
    while (battle.step() && battle.runtime().time_ < 100) {
    }
    EXPECT_TRUE(battle.won);
}

// --- Areas

TEST(Areas, HideMonstersAndLetThemJump) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}}, R"(
objects["rangeobject:5"] = {defineId = "bush", imageName = "tower/shadow.png", x = 200, y = 400, radius = 40}
objects["rangeobject:6"] = {defineId = "jump", x = 400, y = 400, radius = 40, delayTime = 1500}
)");
    battle.callWave();
    battle.step();
    wait(battle, 0.2);
    ObjectBase& monster = firstMonster(battle);
    while (monster.x_ < 200) battle.step();
    EXPECT_TRUE(monster.isHide);
    while (monster.x_ < 300) battle.step();
    EXPECT_FALSE(monster.isHide);
    while (monster.x_ < 501) battle.step();
    EXPECT_EQ(monster.x_, 1000) << "put on the point after the next";
}

TEST(Areas, WhoeverBeginsAtADoorGoesThroughAtOnce) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}}, R"(
objects["rangeobject:5"] = {defineId = "jump", x = 500, y = 400, radius = 40, delayTime = 1500}
)");
    battle.callWave();
    wait(battle, 0.2);
    ObjectBase& monster = firstMonster(battle);
    monster.get<MovableBehavior>()->bindPath(static_cast<Path&>(*battle.map().getObject("path:1")), 2);
    battle.step();
    EXPECT_EQ(monster.x_, 1000);
}

TEST(Areas, ATunnelHidesWhoIsInItUpToItsOtherEnd) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}}, R"(
objects["rangeobject:5"] = {defineId = "tunnelIn", x = 400, y = 400, radius = 30}
objects["rangeobject:6"] = {defineId = "tunnelOut", x = 700, y = 400, radius = 30}
)");
    battle.callWave();
    wait(battle, 0.2);
    ObjectBase& monster = firstMonster(battle);
    while (monster.x_ < 400) battle.step();
    EXPECT_TRUE(monster.isHide);
    while (monster.x_ < 600) battle.step();
    EXPECT_TRUE(monster.isHide) << "the entrance lies far behind it";
    while (monster.x_ < 700) battle.step();
    EXPECT_FALSE(monster.isHide);
    auto& feet = *monster.get<MovableBehavior>();
    feet.goBack(0);
    EXPECT_TRUE(monster.isHide) << "the last point lies in the tunnel";
    feet.goBack(1);
    EXPECT_FALSE(monster.isHide) << "the first one does not";
}

TEST(Areas, ARoadOpensWithItsWave) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}, {{1, 0, 0}}, {{1, 0, 0}}}, R"(
objects["road:5"] = {isDefault = true, points = {{200, 200}, {216, 200}, {264, 200}, {280, 200}}}
objects["road:6"] = {points = {{232, 200}, {248, 200}}}
)");
    MapConfigRow config = BattleDataManager::getConfig();
    config.addRoad = {{"road:6", 2}};
    BattleDataManager::setConfig(config);
    Map& map = battle.map();
    const auto canCross = [&map] { return map.newAstarPath(200, 200, 280, 200) != nullptr; };
    for (const int wave : {1, 2}) {
        battle.callWave();
        EXPECT_EQ(map.isWalkable(240, 200), wave == 2);
        EXPECT_EQ(canCross(), wave == 2);
        wait(battle, 15);
    }
    battle.runtime().restart();
    EXPECT_FALSE(map.isWalkable(240, 200) || canCross());
}

TEST(Areas, TasksAndMechanismsWaitForTheirTime) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}}, R"(
objects["rangeobject:5"] = {defineId = "errand", imageName = "tower/shadow.png", x = 200, y = 500, appearTime = 5000, spendTime = 3000, awardCount = 5}
objects["rangeobject:6"] = {defineId = "mushroomBell", imageName = "tower/shadow.png", x = 400, y = 500, rangeClickCD = 7000, skillId = {"130601"}}
)");
    const auto& ready = battle.runtime().canTouchRanges;
    wait(battle, 20);
    EXPECT_TRUE(ready.empty()) << "time counts from the first wave";
    battle.callWave();
    wait(battle, 4.5);
    EXPECT_TRUE(ready.empty());
    wait(battle, 1);
    ASSERT_EQ(ready.size(), 1u);
    EXPECT_EQ(ready[0]->getRangeType(), TASK_RANGE);
    wait(battle, 3);
    ASSERT_EQ(ready.size(), 1u);
    EXPECT_EQ(ready[0]->getRangeType(), SKILL_RANGE);
}

// --- Walking

TEST(Movable, WalksPointByPointAndKnowsWhereItWillBe) {
    BattlePlayer battle =
        battleOf({{{1, 0, 0}}}, "objects[\"path:7\"] = {points = {{0, 0}, {100, 0}, {100, 50}}}\n");
    battle.callWave();
    wait(battle, 0.2);
    ObjectBase& monster = firstMonster(battle);
    auto& feet = *monster.get<MovableBehavior>();
    monster.attributes.speed = 60;
    feet.bindPath(static_cast<Path&>(*battle.map().getObject("path:7")));
    EXPECT_EQ(feet.getFuturePosition(2), (Vec2{100, 20}));
    EXPECT_EQ(feet.getFuturePosition(9), (Vec2{100, 50}));
    const Vec2 expected[] = {{60, 0}, {100, 20}, {100, 50}};
    for (const Vec2 place : expected) {
        feet.tick(1);
        EXPECT_EQ(monster.position(), place);
    }
    EXPECT_EQ(monster.curState, ObjectState::IDLE);
    EXPECT_EQ(feet.bindingPathId_, "path:7");
    feet.tick(1);
    EXPECT_EQ(monster.position(), (Vec2{100, 50}));
}

TEST(Movable, IsSeenFartherFromItsNeighboursWhereTheRoadClimbs) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}}, R"(
objects["path:7"] = {points = {{0, 100}, {200, 100}, {300, 100}, {300, 200}, {300, 300}, {300, 400}}}
objects["path:8"] = {points = {{0, 120}, {180, 120}, {280, 120}, {280, 200}, {280, 300}, {280, 400}}}
)");
    battle.callWave();
    wait(battle, 0.2);
    ObjectBase& monster = firstMonster(battle);
    monster.attributes.speed = 100;
    const auto after = [&](const char* path, int seconds) {
        auto& feet = *monster.get<MovableBehavior>();
        feet.bindPath(static_cast<Path&>(*battle.map().getObject(path)));
        monster.setState(ObjectState::MOVE);
        for (int i = 0; i < seconds; ++i) feet.tick(1);
        return monster.seenAt().x - monster.offsetX_;
    };
    EXPECT_EQ(after("path:7", 1), 100) << "on the level it is seen on its line";
    const double right = after("path:7", 5), left = after("path:8", 5);
    EXPECT_EQ(monster.x_, 280) << "and for the battle it stays there";
    EXPECT_GT(right - left, 40);
    EXPECT_LT(right - left, 90) << "a road's width";
}

TEST(Movable, WalksOnFromWhereTheLevelPlacesIt) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}}, R"(
objects["static:7"] = {defineId = "100401", behaviors = "MonsterBehavior", bindingPathId = "path:1", bindingPointIndex = 2}
)");
    wait(battle, 1);
    EXPECT_GT(firstMonster(battle).x_, 520);
}

// --- Heroes and monsters

namespace {
ObjectBase& hero(BattlePlayer& battle, double x, const char* id = "110202") {
    ObjectBase& added = *battle.map().newHero(Value::Record{{"defineId", id},
                                                            {"behaviors", "HeroBehavior"},
                                                            {"x", x},
                                                            {"y", 400},
                                                            {"patrolX", x},
                                                            {"patrolY", 400}});
    added.mapRuntime_ = &battle.runtime();
    SkillFactory::initSkillAndBuff(added, battle.runtime());
    return added;
}
}  // namespace

TEST(Heroes, StopAMonsterEachAndFightIt) {
    BattlePlayer battle = battleOf({{{3, 0, 0}}});
    ObjectBase &first = hero(battle, 300), &second = hero(battle, 330, "110101");
    battle.callWave();
    while (!BattleDataManager::isHeroHasTarget(first) || !BattleDataManager::isHeroHasTarget(second)) {
        ASSERT_TRUE(!battle.isOver());
        battle.step();
    }
    ObjectBase& monster = *BattleDataManager::getHeroWillAttackTarget(first);
    EXPECT_NE(&monster, BattleDataManager::getHeroWillAttackTarget(second));
    EXPECT_EQ(BattleDataManager::isMonsterInHeroTarget(monster), &first);
    EXPECT_EQ(monster._willNearAttackIndex, first.index_);

    const double x = monster.x_;
    wait(battle, 4);
    EXPECT_NEAR(monster.x_, x, 2) << "it waits for its hero";
    EXPECT_LT(monster.get<DestroyedBehavior>()->getHp(), monster.attributes.maxHp);
    EXPECT_LT(first.get<DestroyedBehavior>()->getHp(), first.attributes.maxHp);

    while (battle.step() && battle.runtime().time_ < 100) {
    }
    EXPECT_FALSE(BattleDataManager::isHeroHasTarget(first));
    EXPECT_EQ(first.position(), (Vec2{300, 400})) << "back at its post";
}

TEST(Heroes, WithoutAMonsterOfTheirOwnHelpTheOthers) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}});
    ObjectBase &first = hero(battle, 300), &second = hero(battle, 300, "110101");
    battle.callWave();
    while (!BattleDataManager::isHeroHasNearAttTarget(second)) {
        ASSERT_TRUE(!battle.isOver());
        battle.step();
    }
    ObjectBase& monster = *BattleDataManager::getHeroNearAttTarget(second);
    EXPECT_EQ(BattleDataManager::getHeroWillAttackTarget(first), &monster);
    BattleDataManager::setHeroNearAttTarget(second, nullptr);
    EXPECT_EQ(monster._willNearAttackIndex, first.index_);
    EXPECT_EQ(second._willNearAttackIndex, 0);
    kill(battle, monster);
    EXPECT_FALSE(BattleDataManager::isHeroHasTarget(first));
}

TEST(Heroes, StepUpToWhomTheyCouldStrikeFromAfar) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}});
    ObjectBase& caster = hero(battle, 300);
    battle.callWave();
    wait(battle, 0.2);
    ObjectBase& monster = firstMonster(battle);
    monster.setPosition(205, 400);
    caster.setState(ObjectState::RELEASE_SKILL);
    wait(battle, 0.1);
    EXPECT_FALSE(caster.get<FireBehavior>()->bList.empty());
    EXPECT_TRUE(monster.get<FireBehavior>()->bList.empty()) << "its arms are shorter";
    caster.setState(ObjectState::IDLE);
    wait(battle, 2);
    EXPECT_FALSE(monster.get<FireBehavior>()->bList.empty());
}

TEST(Heroes, FightWhereTheyAreSeen) {
    BattlePlayer battle = battleOf({{{1, 0, 0, "100202"}}});
    ObjectBase& guard = hero(battle, 10);
    battle.callWave();
    wait(battle, 0.2);
    ObjectBase& monster = firstMonster(battle);
    monster.setPosition(-60, 400);
    while (lost(monster) == 0) ASSERT_TRUE(battle.step() && battle.runtime().time_ < 20);
    EXPECT_TRUE(battle.map().shows(monster)) << "it shoots at nobody from outside";
    EXPECT_TRUE(battle.map().shows(guard)) << "it steps round the monster";
}

TEST(Heroes, TurnTheirBackToNobody) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}});
    ObjectBase& waiting = hero(battle, 300);
    battle.callWave();
    wait(battle, 0.2);
    firstMonster(battle).setPosition(280, 400);
    waiting.get<FireBehavior>()->fireCooldown1_ = 5000;
    wait(battle, 1);
    EXPECT_GT(waiting.x_, 300) << "it has stepped back to the right";
    EXPECT_EQ(waiting.curState, ObjectState::IDLE);
    EXPECT_TRUE(waiting.isFlipSprite()) << "and looks to the left";
}

TEST(Heroes, GoOnWhereTheyWereHeldUp) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}});
    ObjectBase& walker = hero(battle, 300);
    walker.setPosition(500, 400);
    wait(battle, 1);
    EXPECT_EQ(walker.curState, ObjectState::MOVE_TO_PATROL);
    constexpr const char* stun = "200302";
    BuffBase::addTimeBuff(walker, stun, nullptr);
    const double x = walker.x_;
    wait(battle, 1);
    EXPECT_EQ(walker.x_, x);
    wait(battle, 6);
    EXPECT_EQ(walker.position(), (Vec2{300, 400})) << "on to the post";
}

TEST(Heroes, WhoDieLeaveNobodyWaitingForThem) {
    BattlePlayer battle = battleOf({{{1, 0, 0}, {1, 0, 0}}});
    ObjectBase& dying = hero(battle, 900);
    battle.callWave();
    wait(battle, 0.3);
    ObjectBase &first = firstMonster(battle), &second = **std::next(battle.map().simpleMonsters.begin());
    BattleDataManager::setHeroNearAttTarget(dying, &second);
    BattleDataManager::setHeroWillAttackTarget(dying, &first);
    EXPECT_EQ(second._willNearAttackIndex, dying.index_);
    kill(battle, dying);
    EXPECT_EQ(first._willNearAttackIndex, 0);
    EXPECT_EQ(second._willNearAttackIndex, 0);
    EXPECT_FALSE(BattleDataManager::isMonsterInHeroTarget(first));
}

TEST(Monsters, StandWhileTheyAreHeldThenLookAhead) {
    for (const char* id : {"100401", "100102"}) {
        BattlePlayer battle = battleOf({{{1, 0, 0, id}}});
        ObjectBase& behind = hero(battle, 300);
        battle.callWave();
        wait(battle, 0.2);
        ObjectBase& monster = firstMonster(battle);
        monster.setPosition(330, 400);
        monster.get<FireBehavior>()->fireCooldown1_ = 5000;
        behind.setState(ObjectState::ATTACK);  // still busy when it comes
        wait(battle, 0.1);
        behind.setState(ObjectState::IDLE);
        wait(battle, 1);
        EXPECT_NEAR(monster.x_, 330, 10) << id;
        EXPECT_TRUE(monster.isFlipSprite()) << id << " turns to whoever is behind it";
        kill(battle, behind);
        wait(battle, 2);
        EXPECT_GT(monster.x_, 340) << id;
        EXPECT_FALSE(monster.isFlipSprite()) << id;
    }
}

TEST(Monsters, ThatShootTakeTheNearestWhomTheyCanSee) {
    BattlePlayer battle = battleOf({{{1, 0, 0, "100202"}}});
    ObjectBase &far = hero(battle, 900), &near = hero(battle, 800, "110101");
    battle.callWave();
    wait(battle, 0.2);
    ObjectBase& monster = firstMonster(battle);
    auto& fight = *monster.get<FireBehavior>();
    EXPECT_FALSE(fight.find());
    fight.enterVision(far);
    fight.enterVision(near);
    EXPECT_EQ(fight.find(), &near);
    EXPECT_TRUE(near.get<FireBehavior>()->isThreatening(monster) && fight.isThreatening(near));
    near.isHide = true;
    EXPECT_FALSE(fight.find()) << "it looks for another in the next moment";
    EXPECT_EQ(fight.find(), &far);
    kill(battle, far);
    EXPECT_FALSE(fight.isLooking(far)) << "its skills find others than the dead";
    EXPECT_FALSE(fight.find());
    EXPECT_FALSE(fight.find());
}
