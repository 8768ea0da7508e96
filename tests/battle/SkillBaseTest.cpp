#include "battle/skills/SkillBase.h"

#include <gtest/gtest.h>

#include "battle/TestLevel.h"
#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "services/GlobalData.h"
#include "tables/SkillProperties.h"

namespace {
ObjectBase& unit(Map& map, const char* id, const char* behavior) {
    return *map.newObject("static", Value::Record{{"defineId", id}, {"behaviors", behavior}});
}
}  // namespace

TEST(SkillBase, TakesItsShareOfWhatThePowerNames) {
    TestMap map;
    ObjectBase &source = unit(map, "110202", "HeroBehavior"),
               &target = unit(map, "100401", "MonsterBehavior");
    Attributes& worth = source.attributes;
    worth.attack = 100, worth.armor = 20, worth.maxHp = 500;
    worth.dodge = 300, worth.critical = 700, worth.criticalPower = 15000;
    source.get<DestroyedBehavior>()->setHp(400);
    target.attributes.maxHp = 80;
    target.get<DestroyedBehavior>()->setHp(30);
    BattleDataManager::setGoldCount(250);
    const double values[] = {0, 100, 20, 500, 400, 300, 700, 15000, 250, 80, 30};
    for (int code = ATTACK_SRC_NIL; code <= ATTACK_SRC_TARGET_HP; ++code)
        EXPECT_NEAR(SkillBase::calcAttack(&source, {13000, code, 8}, &target, nullptr),
                    1.3 * values[code] + 8, 1e-9)
            << code;
    EXPECT_EQ(SkillBase::calcAttack(nullptr, {13000, ATTACK_SRC_ATTACK, 8}, nullptr, nullptr), 8);
    EXPECT_EQ(SkillBase::calcAttack(&source, {13000, ATTACK_SRC_TARGET_HP, 8}, nullptr, nullptr), 8);

    SkillRow skill;
    skill.weatherValue = {10000, 10000, 5000, 10000, 10000};
    EXPECT_NEAR(SkillBase::calcAttack(&source, {13000, ATTACK_SRC_ATTACK, 8}, nullptr, &skill), 138, 1e-9);
    BattleDataManager::setWeather(2);
    EXPECT_NEAR(SkillBase::calcAttack(&source, {13000, ATTACK_SRC_ATTACK, 8}, nullptr, &skill), 69, 1e-9);
}

TEST(SkillBase, ReachesWhomItsFlagsName) {
    TestMap map;
    ObjectBase &hero = unit(map, "110202", "HeroBehavior"), &soldier = unit(map, "170106", "HeroBehavior"),
               &monster = unit(map, "100401", "MonsterBehavior"),
               &boss = unit(map, "100502", "MonsterBehavior"),
               &digger = unit(map, "100401", "MonsterBehavior"),
               &flyer = unit(map, "100401", "MonsterBehavior");
    const auto tower = [&](const char* id) -> ObjectBase& {
        return *map.newObject("towerobject", Value::Record{{"defineId", id}});
    };
    soldier._isSoldier = true;
    monster.attributes.walkLayer = boss.attributes.walkLayer = MONSTER_WALK_LAYER_EARTH;
    digger.attributes.walkLayer = MONSTER_WALK_LAYER_UNDER;
    flyer.attributes.walkLayer = MONSTER_WALK_LAYER_SKY;
    const std::pair<ObjectBase*, int> places[] = {{&hero, 1},
                                                  {&soldier, 2},
                                                  {&tower("160101"), 3},
                                                  {&tower("160201"), 4},
                                                  {&tower("160301"), 5},
                                                  {&tower("160401"), 6},
                                                  {&monster, 7},
                                                  {&boss, 7},
                                                  {&digger, 8},
                                                  {&flyer, 9}};
    for (const auto& [found, place] : places)
        for (int flag = 0; flag < 10; ++flag) {
            TargetFlags flags{};
            flags[flag] = 1;
            EXPECT_EQ(SkillBase::checkSkillTarget(*found, flags, nullptr), flag == place)
                << found->id_ << flag;
            EXPECT_EQ(SkillBase::checkSkillTarget(*found, flags, found), flag == 0) << "itself";
            flags[flag] = 2;
            EXPECT_FALSE(SkillBase::checkSkillTarget(*found, flags, nullptr));
        }
    monster.get<DestroyedBehavior>()->setHp(0);
    EXPECT_FALSE(SkillBase::checkSkillTarget(monster, {1, 1, 1, 1, 1, 1, 1, 1, 1, 1}, nullptr));
}

TEST(SkillBase, BondsChangeCopiesAndNeverTheTable) {
    const auto& [id, original] = *AutoSkillProperties.all().begin();
    GlobalData::setChangesData({{id, Value::Record{{"skillCD", original.skillCD + 5}}}});
    SkillRow copy = *AutoSkillProperties.get(id);
    SkillBase::dealChangeData(copy);
    EXPECT_EQ(copy.skillCD, original.skillCD + 5);
    EXPECT_EQ(AutoSkillProperties.get(id)->skillCD, original.skillCD);
}
