// Whole battles of the first level, from the first wave to the result.

#include <gtest/gtest.h>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battles/BattlePlayer.h"

namespace {
struct Order {
    const char* slot;
    const char* tower;
};
// As soon as the gold is there, one after the other.
const Order orders[] = {
    {"towerlocation:10", "160101"}, {"towerlocation:9", "160301"},  {"towerlocation:13", "160101"},
    {"towerlocation:6", "160301"},  {"towerlocation:7", "160101"},  {"towerlocation:11", "160101"},
    {"towerlocation:8", "160301"},  {"towerlocation:12", "160301"},
};

void play(BattlePlayer& battle) {
    std::size_t next = 0;
    battle.callWave();
    while (battle.step() && battle.runtime().time_ < 600)
        if (next < std::size(orders) && battle.build(orders[next].slot, orders[next].tower)) ++next;
}

// What a battle comes to, down to the last hit point.
std::vector<double> sum(std::uint64_t seed) {
    BattlePlayer battle({.seed = seed});
    play(battle);
    std::vector<double> found{battle.runtime().time_, double(BattleDataManager::getHp()),
                              double(BattleDataManager::getGoldCount())};
    for (const auto& [by, dealt] : battle.damage) found.push_back(dealt);
    for (const ObjectBase* object : battle.map().checkobjects_)
        if (const auto* life = object->get<DestroyedBehavior>()) found.push_back(life->getHp());
    return found;
}
}  // namespace

TEST(Battle, AFewOrdersWinTheFirstLevelWithThreeStars) {
    BattlePlayer battle({.level = 1});
    play(battle);
    EXPECT_TRUE(battle.won);
    EXPECT_EQ(battle.stars(), 3) << BattleDataManager::getHp() << " lives";
}

TEST(Battle, WithoutATowerTheFirstLevelIsLost) {
    BattlePlayer battle({.level = 1});
    battle.callWave();
    while (battle.step() && battle.runtime().time_ < 600) {
    }
    EXPECT_TRUE(battle.lost);
    EXPECT_EQ(BattleDataManager::getHp(), 0);
}

TEST(Battle, SeededAlikeEndsAlike) { EXPECT_EQ(sum(5), sum(5)); }

// Whatever moment the player chooses for it.
TEST(Battle, CanBeginAnewAtAnyMoment) {
    BattlePlayer battle({.level = 1});
    for (int round = 0; round < 40; ++round) {
        std::size_t next = 0;
        for (int frames = (round * 7919) % 9000; frames > 0 && battle.step(1.0 / 30); --frames) {
            battle.callWave();
            if (next < std::size(orders) && battle.build(orders[next].slot, orders[next].tower)) ++next;
        }
        battle.runtime().restart();
        battle.won = battle.lost = false;
        ASSERT_EQ(BattleDataManager::getHp(), 20);
        ASSERT_EQ(BattleDataManager::getGoldCount(), 150);
        ASSERT_EQ(battle.map().simpleMonsters.size(), 0u);
    }
}

TEST(Battle, DoesNotGrowWithTheOrdersOfThePlayer) {
    BattlePlayer battle({.level = 1});
    const std::size_t before = battle.map().getAllObjects().size();
    ObjectBase& hero = *battle.map().getHero().front();
    const Vec2 here = hero.position(), there = here + Vec2{100, 0};
    for (int order = 0; order < 100; ++order) {
        battle.runtime().moveSingleHeroTo(hero, order % 2 ? here : there);
        for (int frames = 0; frames < 20 + order; ++frames) battle.step();
    }
    battle.runtime().moveSingleHeroTo(hero, here);
    EXPECT_LE(battle.map().getAllObjects().size(), before + 1) << "the way on which the hero is";
}
