// States that units carry: what they change, how they end, and that nothing of them stays behind.

#include <gtest/gtest.h>

#include <algorithm>

#include "battle/StraightRoad.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/BulletSkill.h"
#include "services/GlobalData.h"
#include "tables/SkillProperties.h"
#include "tables/TowerProperties.h"

namespace {
struct Carrier {
    BattlePlayer battle{{.level = 1}};
    ObjectBase& unit = *battle.runtime().newObject(
        "static",
        Value::Record{{"defineId", "100401"}, {"behaviors", "MonsterBehavior"}, {"x", 400}, {"y", 300}});
    DestroyedBehavior& life = *unit.get<DestroyedBehavior>();

    explicit Carrier(int layer = MONSTER_WALK_LAYER_EARTH) {
        unit.attributes.maxHp = life.hp_ = 1000;
        unit.attributes.attack = unit.attributes.speed = 100;
        unit.attributes.walkLayer = layer;
        unit.originalPro_ = unit.attributes;
    }
    void wait(double seconds) {
        for (double time = 0; time < seconds; time += 0.02) BuffBase::tickBuffBase(unit, 0.02);
    }
    // A state as some bond would have it, in place of one from the table.
    void carry(const char* id, Value::Record fields) {
        GlobalData::setChangesData({{id, std::move(fields)}});
        BuffBase::addTimeBuff(unit, id, &unit);
    }
};
}  // namespace

TEST(Buff, ChangesCountFromTheBaseAndLeaveNothing) {
    Carrier c;
    c.carry("200304", {{"buffData", Value::Record{{"speed", Value::List{1, 12000}}}}});
    c.carry("210302", {{"buffData", Value::Record{{"speed", Value::List{1, 12000}}}}});
    EXPECT_NEAR(c.unit.attributes.speed, 140, 1e-9) << "and not 144";
    BuffBase::setRangeBuff(c.unit, "120111", {{{0, 30}, *attributeNamed("attack")}});
    EXPECT_EQ(c.unit.attributes.attack, 130);
    BuffBase::setRangeBuff(c.unit, "120111", {{{0, -150}, *attributeNamed("attack")}});
    EXPECT_EQ(c.unit.attributes.attack, 0);
    BuffBase::clearRangeBuff(c.unit, "120111");
    c.wait(11);
    EXPECT_EQ(c.unit.attributes.attack, 100);
    EXPECT_EQ(c.unit.attributes.speed, 100);
}

TEST(Buff, BeatsSpreadOverItsTime) {
    Carrier c;
    BuffBase::addTimeBuff(c.unit, "200303", nullptr);  // 12 points in each of five seconds
    const double after[] = {1000, 988, 976, 964, 952, 940};
    for (const double hp : after) {
        EXPECT_EQ(c.life.getHp(), hp);
        c.wait(1.02);
    }
    EXPECT_FALSE(BuffBase::hasTimeBuff(c.unit, 3));
}

TEST(Buff, PoisonLosesLittleWhenArrowsRenewIt) {
    Carrier c;
    constexpr double betweenArrows = 1.35, aSecond = 15;
    constexpr int arrows = 20;
    for (int i = 0; i < arrows; ++i) {
        BuffBase::addTimeBuff(c.unit, "200701", nullptr);
        c.wait(betweenArrows);
    }
    EXPECT_GT(1000 - c.life.getHp(), 0.9 * aSecond * betweenArrows * arrows);
}

TEST(Buff, AWeakerOneIsDroppedAndAnEqualOneBeginsAnew) {
    Carrier c;
    c.carry("200304", {{"level", 2}});
    c.wait(3);
    c.carry("200401", {{"level", 1}});
    EXPECT_EQ(c.unit.attributes.speed, 60);
    c.carry("200304", {{"level", 2}});
    c.wait(3);
    EXPECT_EQ(c.unit.attributes.speed, 60);
    c.wait(1.2);
    EXPECT_EQ(c.unit.attributes.speed, 100);
}

TEST(Buff, AShieldTakesItsShareAndIsGone) {
    Carrier c;
    for (int i = 0; i < 2; ++i) {                          // a new one begins afresh
        BuffBase::addTimeBuff(c.unit, "210101", nullptr);  // 250 points
        c.life.decreaseHp(200);
        EXPECT_EQ(c.life.getHp(), 1000);
    }
    c.life.decreaseHp(200);
    EXPECT_EQ(c.life.getHp(), 850);
    EXPECT_TRUE(c.unit.buffs_->timeBuff_.empty());
}

TEST(Buff, RageAndAShelterLeaveEachOtherAlone) {
    constexpr const char *rage = "210103", *shelter = "211405";
    for (const bool ragesFirst : {true, false}) {
        Carrier c;
        for (const char* id : {ragesFirst ? rage : shelter, ragesFirst ? shelter : rage})
            BuffBase::addTimeBuff(c.unit, id, nullptr);
        EXPECT_EQ(c.unit.buffs_->timeBuff_.size(), 2u);
    }
}

TEST(Buff, WhatTakesItsPlaceEndsAStun) {
    Carrier c;
    BuffBase::addTimeBuff(c.unit, "200302", nullptr);
    EXPECT_TRUE(c.unit.isStunned());
    c.carry("200301", {{"addData", Value::Record{{"coma", false}}}});
    EXPECT_FALSE(c.unit.isStunned());
}

TEST(Buff, SkillsTakeOffWhatHarmsOrWhatHelps) {
    constexpr int bleeding = 3, rage = 11;
    for (const bool cleanses : {true, false}) {
        Carrier c;
        for (const char* id : {"200303", "210302"}) BuffBase::addTimeBuff(c.unit, id, nullptr);
        auto skill = std::make_shared<SkillRow>();
        (cleanses ? skill->cleansing : skill->dispel) = 10000;
        BulletSkill::dealSkillHitState(c.unit, nullptr, skill);
        EXPECT_EQ(BuffBase::hasTimeBuff(c.unit, bleeding), !cleanses);
        EXPECT_EQ(BuffBase::hasTimeBuff(c.unit, rage), cleanses);
    }
}

TEST(Buff, MoreHealthComesAndGoes) {
    Carrier c;
    c.life.setHp(500);
    for (const double hp : {800, 1100, 1300}) {  // three tenths more each time
        BuffBase::addTimeBuff(c.unit, "212001", nullptr);
        EXPECT_EQ(c.life.getHp(), hp);
        EXPECT_EQ(c.life.getMaxHp(), 1300);
    }
    BuffBase::clearAllTimeBuff(c.unit, BUFF_TYPE_BAD);
    EXPECT_EQ(c.life.getMaxHp(), 1300);
    BuffBase::clearAllTimeBuff(c.unit, BUFF_TYPE_GOOD);
    EXPECT_EQ(c.life.getMaxHp(), 1000);
    EXPECT_EQ(c.life.getHp(), 1000);
}

TEST(Buff, AFlyerInANetComesDownAndOnlyAFlyerGoesUpAgain) {
    for (const int layer : {MONSTER_WALK_LAYER_SKY, MONSTER_WALK_LAYER_EARTH, MONSTER_WALK_LAYER_UNDER}) {
        Carrier c(layer);
        BuffBase::addTimeBuff(c.unit, "200801", nullptr);
        c.wait(1);
        EXPECT_TRUE(c.unit._isComa);
        EXPECT_EQ(c.unit.walkLayer(), MONSTER_WALK_LAYER_EARTH);
        ObjectBase& helper = *c.battle.runtime().newSoldier("170301", {390, 300});
        BattleDataManager::setHeroWillAttackTarget(*c.battle.map().getHero().front(), &c.unit);
        BattleDataManager::setHeroNearAttTarget(helper, &c.unit);
        c.wait(3);
        EXPECT_FALSE(c.unit._isComa);
        const bool isFlyer = layer == MONSTER_WALK_LAYER_SKY;
        EXPECT_EQ(c.unit.walkLayer() == MONSTER_WALK_LAYER_SKY, isFlyer);
        EXPECT_EQ(BattleDataManager::isMonsterInHeroTarget(c.unit) == nullptr, isFlyer)
            << "nobody on the ground reaches it up there";
        EXPECT_EQ(BattleDataManager::getOpponent(helper) == nullptr, isFlyer);
        BuffBase::addTimeBuff(c.unit, "200801", nullptr);
        BattleDataManager::clearHeroesOfMonster(c.unit);
        EXPECT_EQ(c.unit.curState, ObjectState::STOP) << "it cannot dig itself in";
        c.wait(4);
        EXPECT_EQ(c.unit.walkLayer(), layer) << "nobody holds it any more";
    }
}

TEST(Buff, ANetHoldsWhoeverIsCharging) {
    Carrier c;
    BuffBase::addTimeBuff(c.unit, "210305", nullptr);
    EXPECT_EQ(c.unit.curState, ObjectState::MOVE);
    BuffBase::addTimeBuff(c.unit, "200801", nullptr);
    c.wait(2.7);
    EXPECT_FALSE(c.unit._isImpact);
    EXPECT_EQ(c.unit.curState, ObjectState::STOP) << "the charge is over before the net is";
}

TEST(Buff, AStunnedHeroLetsGoOfHisMonster) {
    Carrier c;
    ObjectBase& hero = *c.battle.map().getHero().front();
    BattleDataManager::setHeroWillAttackTarget(hero, &c.unit);
    BuffBase::addTimeBuff(hero, "200302", &c.unit);
    EXPECT_FALSE(BattleDataManager::isMonsterInHeroTarget(c.unit)) << "it would wait for him";
}

TEST(Buff, AChargeStrikesSoManyOnceAndEnds) {
    Carrier c;
    c.unit.originalPro_.fireRange = 60;
    std::vector<ObjectBase*> soldiers;
    for (const double x : {390, 400, 410})
        soldiers.push_back(c.battle.runtime().newSoldier("170301", {x, 300}));
    const auto struck = [&] {
        return std::ranges::count_if(soldiers, [](const ObjectBase* soldier) { return lost(*soldier) > 0; });
    };
    auto charge = std::make_shared<SkillRow>();
    charge->actionObject = {0, 0, 1, 0, 0, 0, 0, 0, 0, 0};
    GlobalData::setChangesData({{"210305", Value::Record{{"impact", Value::List{2, 0, 0, 10, 1}}}}});
    BuffBase::addTimeBuff(c.unit, "210305", &c.unit, charge);
    EXPECT_TRUE(c.unit._isImpact);
    c.wait(0.02);
    EXPECT_EQ(struck(), 2);
    EXPECT_FALSE(c.unit._isImpact);
    EXPECT_EQ(c.unit.curState, ObjectState::MOVE);
    c.wait(0.1);
    EXPECT_EQ(struck(), 2);
}

TEST(Buff, WhoDisappearsComesBackWhereItWas) {
    Carrier c;
    c.carry("200301", {{"addData", Value::Record{{"disappear", true}, {"isHide", true}}}});
    EXPECT_GT(c.unit.x_, 5000);
    EXPECT_TRUE(c.unit.isHide);
    c.wait(3.1);
    EXPECT_EQ(c.unit.position(), (Vec2{400, 300}));
    EXPECT_FALSE(c.unit.isHide || c.unit._isComa);
}

// A beat may kill the unit that carries it, while its states are being gone through.
TEST(Buff, MayKillItsCarrier) {
    Carrier c;
    for (const char* id : {"200303", "200501", "200701", "200304"})
        BuffBase::addTimeBuff(c.unit, id, nullptr);
    c.life.setHp(1);
    c.wait(6);
    EXPECT_TRUE(c.unit.isDestroyed());
    BuffBase::addTimeBuff(c.unit, "200301", nullptr);
    EXPECT_FALSE(c.unit._isComa) << "the dead take none";
}

TEST(Buff, LavaPaysForATowerOnce) {
    BattlePlayer battle({.level = 1});
    ASSERT_TRUE(battle.build("towerlocation:10", "160101"));
    auto& slot = *battle.map().getObject("towerlocation:10")->get<TowerLocationBehavior>();
    ObjectBase& tower = *slot.tower;
    const int gold = BattleDataManager::getGoldCount();
    BuffBase::addTimeBuff(tower, "220908", nullptr);
    EXPECT_TRUE(slot.tower);
    for (int i = 0; i < 3; ++i) BuffBase::addTimeBuff(tower, "220908", nullptr);
    for (int i = 0; i < 200; ++i) battle.step();
    EXPECT_FALSE(slot.tower);
    EXPECT_EQ(BattleDataManager::getGoldCount(), gold + TowerProperties.find("160101")->sellGold);
    EXPECT_EQ(BattleDataManager::getTowerNum("160101"), 0);
}
