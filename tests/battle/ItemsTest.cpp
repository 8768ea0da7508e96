// Every item of the player does what its row says, also when there is nobody for it.

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>

#include "battle/StraightRoad.h"
#include "battle/behaviors/FireBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/Path.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/Weather.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/ItemSkills.h"
#include "battle/skills/SkillFactory.h"
#include "battle/skills/UnitSkills.h"
#include "battles/BattlePlayer.h"
#include "services/GlobalData.h"
#include "tables/SkillProperties.h"
#include "tables/StableGameProperties.h"

namespace {
constexpr int hourglass = 1, blessing = 2, thunder = 3;

// Monsters that stand on the road, each a point further than the one before it, and towers that do not shoot.
struct Field {
    BattlePlayer battle;
    MapRuntime& runtime = battle.runtime();
    const Path& road = static_cast<const Path&>(*battle.map().getObject(battle.map().getPathIds().front()));
    std::vector<ObjectBase*> line, towers;

    Field(int monsters, int built, const char* kind = "100401", const BattlePlayer::Battle& which = {})
        : battle(which) {
        BattleDataManager::setRoundStarted(1);
        BattleDataManager::addGold(10000);
        for (ObjectBase* hero : battle.map().getHero()) hero->setPosition(-5000, 0);
        for (int i = 0; i < monsters; ++i) {
            ObjectBase& made = *runtime.newObject(
                "static", Value::Record{{"defineId", kind}, {"behaviors", "MonsterBehavior"}});
            SkillFactory::initSkillAndBuff(made, runtime);
            for (Attributes* worth : {&made.skills_->nature, &made.originalPro_, &made.attributes})
                worth->speed = 0, worth->maxHp = 10000, worth->dodge = 0;
            made.get<DestroyedBehavior>()->setHp(10000);
            made.get<MovableBehavior>()->bindPath(const_cast<Path&>(road), firstPoint + i);
            line.push_back(&made);
        }
        for (ObjectBase* slot : battle.map().getObjectsByClassId("towerlocation")) {
            if (static_cast<int>(towers.size()) >= built || !battle.build(slot->id_, "160101")) continue;
            towers.push_back(runtime.towers_.back().tower);
            towers.back()->get<FireBehavior>()->fireCooldown_ = 1e9;
        }
    }
    static constexpr int firstPoint = 2;
    int pointOf(int i) const { return line[i]->get<MovableBehavior>()->getCurrentPointIndex(); }
    void use(int item) {
        runtime.useItem(item, true);
        wait(battle, 4);
    }
    int blessed() const {
        return std::ranges::count_if(towers, [](const ObjectBase* tower) {
            return tower->attributes.attack == 2 * tower->originalPro_.attack;
        });
    }
};
}  // namespace

TEST(Items, TheHourglassSendsBackWhoIsNearestToTheExit) {
    const SkillRow& row = *RMBSkillProperties.find("710101");
    const auto [least, most] = row.monsterCount;
    for (const int monsters : {0, 1, least - 1, most + 1}) {
        SCOPED_TRACE(monsters);
        Field field(monsters, 1);
        field.use(hourglass);
        int sentBack = 0;
        for (int i = monsters - 1; i >= 0; --i) {
            const int stoodAt = Field::firstPoint + i;
            if (field.pointOf(i) == stoodAt) continue;
            EXPECT_EQ(sentBack, monsters - 1 - i) << "nobody is left out";
            EXPECT_EQ(field.pointOf(i), std::max(1, stoodAt - row.returnCount));
            EXPECT_EQ(field.line[i]->position(), field.road.getPoint(field.pointOf(i)));
            ++sentBack;
        }
        EXPECT_GE(sentBack, std::min(monsters, least));
        EXPECT_LE(sentBack, std::min(monsters, most));
    }
}

TEST(Items, TheHourglassSparesBossesAndLeavesTheDeadAlone) {
    Field bosses(1, 0, "100501");
    bosses.use(hourglass);
    EXPECT_EQ(bosses.pointOf(0), Field::firstPoint);

    Field field(8, 0);
    field.runtime.useItem(hourglass, true);
    kill(field.battle, *field.line.back());
    const Vec2 fellAt = field.line.back()->position();
    wait(field.battle, 1);
    EXPECT_EQ(field.line.back()->position(), fellAt);
}

// Pia shoots, Wim goes up to them.
TEST(Items, WhoeverIsSentBackIsFoughtWhereHeIsThen) {
    GlobalData::setHeroInFight({"110204", "110202"});
    Field field(3, 0, "100401", {.isPrepared = false});
    const auto& heroes = field.battle.map().getHero();
    const auto post = [](ObjectBase& hero, Vec2 place) {
        hero.setPosition(place.x, place.y);
        hero.patrolX_ = place.x, hero.patrolY_ = place.y;
    };
    post(*heroes[0], {950, 40});
    post(*heroes[1], field.road.getPoint(4));
    wait(field.battle, 3);
    EXPECT_TRUE(BattleDataManager::getOpponent(*heroes[1]));
    field.runtime.useItem(hourglass, true);
    EXPECT_FALSE(BattleDataManager::getOpponent(*heroes[1])) << "nobody strikes at who is about to go";
    wait(field.battle, 1);
    double shot = 0, farthest = 0;
    field.runtime.handler_->onHit = [&](const ObjectBase* attacker, const ObjectBase&, double damage) {
        if (attacker == heroes[0]) shot += damage;
    };
    for (int i = 0; i < 200; ++i) {
        wait(field.battle, 0.1);
        const ObjectBase& wim = *heroes[1];
        farthest = std::max(farthest, (wim.position() - Vec2{wim.patrolX_, wim.patrolY_}).length());
    }
    EXPECT_GT(shot, 100);
    EXPECT_LT(farthest, heroes[1]->attributes.patrolRange);
}

TEST(Items, TheBlessingDoublesTheAttackOfSomeTowersForAWhile) {
    const SkillRow& row = *RMBSkillProperties.find("710201");
    for (const int towers : {0, 2, 6}) {
        SCOPED_TRACE(towers);
        Field field(1, towers);
        EXPECT_EQ(field.towers.size(), towers);
        field.use(blessing);
        EXPECT_EQ(field.blessed(), std::min(towers, row.towerCount));
        wait(field.battle, 20);
        EXPECT_EQ(field.blessed(), 0);
    }
}

TEST(Items, ThunderFindsEverybodyOnTheRoad) {
    const double damage = RMBSkillProperties.find("710301")->skillAttack->y;
    for (const int monsters : {0, 1, 5}) {
        SCOPED_TRACE(monsters);
        Field field(monsters, 0);
        field.use(thunder);
        for (const ObjectBase* monster : field.line) {
            EXPECT_GE(lost(*monster), damage);
            EXPECT_DOUBLE_EQ(std::fmod(lost(*monster), damage), 0);
        }
    }
}

TEST(Items, AreForSomebodyWhoIsThere) {
    struct {
        const char* item;
        int monsters, towers;
        std::string missing;
        const char* kind = "100401";
    } const cases[] = {{"710101", 0, 1, "NobodyInReach"},
                       {"710101", 1, 0, ""},
                       {"710201", 1, 0, "NoTowers"},
                       {"710201", 0, 1, ""},
                       {"710301", 1, 0, ""},
                       {"710301", 0, 1, "NobodyInReach"},
                       {"710301", 1, 0, "NobodyInReach", "100502"}};
    for (const auto& [item, monsters, towers, missing, kind] : cases) {
        Field field(monsters, towers, kind);
        EXPECT_EQ(ItemSkills::whoIsMissing(field.runtime, *RMBSkillProperties.find(item)), missing) << item;
    }
}

TEST(Items, ComeFromTheStockUnlessTheyAreAGift) {
    Field field(0, 0);
    GlobalData::changeSkillItemsCount(blessing, 2);
    field.runtime.useItem(blessing, false);
    field.runtime.useItem(blessing, true);
    EXPECT_EQ(GlobalData::getSkillItemsCount(blessing), 1);
}

// --- What bonds bring

TEST(PickUps, BringGoldAHeartAndWeather) {
    BattlePlayer battle({.level = 3});
    BattleDataManager::setRoundStarted(1);
    MapRuntime& runtime = battle.runtime();

    BattleDataManager::castPengMoWang(1000);
    const int before = BattleDataManager::getGoldCount();
    runtime.pickUp(FLY_BTN_TYPE_RETURN_GOLD);
    EXPECT_GE(BattleDataManager::getGoldCount(), before + 50);
    EXPECT_LE(BattleDataManager::getGoldCount(), before + 150);

    const auto strengthened = [&] {
        return std::ranges::count_if(battle.map().getHero(), [](const ObjectBase* hero) {
            return hero->buffs_ && std::ranges::any_of(hero->buffs_->timeBuff_, [](const auto& each) {
                       return each.second->row.mainID == "212001";
                   });
        });
    };
    const std::vector<ObjectBase*> heroes = battle.map().getHero();
    kill(battle, *heroes[0]);
    kill(battle, *heroes[1]);
    runtime.pickUp(FLY_BTN_TYPE_ADD_HERO_MAX_HP);
    EXPECT_EQ(strengthened(), 1) << "the dead take none";
    kill(battle, *heroes[2]);
    runtime.pickUp(FLY_BTN_TYPE_ADD_HERO_MAX_HP);

    const int home = BattleDataManager::getWeather(), other = (home + 1) % Weather::count;
    const double stay = StableGameProperties().RETURN_ORIGINAL_WEATHER_TIME / MILLISECOND;
    runtime.pickUp(FLY_BTN_TYPE_CHANGE_WEATHER, other);
    wait(battle, stay - 1);
    runtime.pickUp(FLY_BTN_TYPE_CHANGE_WEATHER, other);
    wait(battle, stay - 1);
    EXPECT_EQ(BattleDataManager::getWeather(), other);
    wait(battle, 2);
    EXPECT_EQ(BattleDataManager::getWeather(), home);
}

TEST(LoveRivals, AreSmiledAtOneAtATime) {
    BattlePlayer battle({.level = 1});
    GlobalData::setActiveGroup({"11"});
    std::vector<ObjectBase*>& heroes = battle.map().heros;
    heroes.clear();
    for (const char* id : {"110201", "110203"}) {
        heroes.push_back(battle.runtime().newObject(
            "static", Value::Record{{"defineId", id}, {"behaviors", "HeroBehavior"}}));
        SkillFactory::initSkillAndBuff(*heroes.back(), battle.runtime());
    }
    const int period = static_cast<int>(StableGameProperties().LOVE_RIVAL_CD / MILLISECOND);
    std::array<int, 2> smiles{};
    for (int round = 0; round < 20; ++round) {
        for (int second = 0; second < period; ++second) battle.step(1);
        const auto isHappy = [](const ObjectBase* hero) {
            return hero->attributes.attack == 1.5 * hero->originalPro_.attack;
        };
        EXPECT_NE(isHappy(heroes[0]), isHappy(heroes[1]));
        ++smiles[isHappy(heroes[1])];
    }
    EXPECT_GT(smiles[0], 0);
    EXPECT_GT(smiles[1], 0);
}
