// A frame of a full battle: 200 monsters, 24 towers that shoot at them, 100 bullets in flight. Nothing is
// drawn.

#include <benchmark/benchmark.h>

#include <filesystem>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/bullets/BulletBase.h"
#include "battle/bullets/BulletFactory.h"
#include "battle/map/Map.h"
#include "battle/map/Path.h"
#include "battle/runtime/MapRuntime.h"
#include "battles/BattlePlayer.h"
#include "engine/Environment.h"

namespace {
// An arrow that is on its way for hours.
void addArrow(BattlePlayer& battle) {
    MapRuntime& runtime = battle.runtime();
    BulletRow arrow = *BulletProperties.get("150101");
    arrow.flyTime = 1e9;
    runtime.addBullet(
        BulletFactory::newBullets(arrow.bulletType, {.runtime = runtime,
                                                     .source = runtime.towers_.front().tower,
                                                     .target = *battle.map().simpleMonsters.begin(),
                                                     .weaponConfig = arrow,
                                                     .trajectory = 2}));
}

void addTower(BattlePlayer& battle, int number) {
    const char* const kinds[] = {"160101", "160201", "160301"};
    ObjectBase* tower =
        battle.runtime().newObject("towerobject", Value::Record{{"defineId", kinds[number % 3]},
                                                                {"x", 60 + number % 12 * 110},
                                                                {"y", 120 + number / 12 * 160}});
    battle.runtime().towers_.push_back({tower, nullptr, tower->centre(), 50});
}

void addMonster(BattlePlayer& battle, int number) {
    ObjectBase& monster = *battle.runtime().newObject(
        "static", Value::Record{{"defineId", "100401"}, {"behaviors", "MonsterBehavior"}});
    monster.get<DestroyedBehavior>()->changeMaxHp(1e9);
    monster.get<MovableBehavior>()->bindPath(static_cast<Path&>(*battle.map().getObject("path:1")),
                                             1 + number % 8);
    monster.attributes.speed = 0.1;
    monster.setState(ObjectState::MOVE);
}

void fullBattle(benchmark::State& state) {
    environment().writableDirectory = std::filesystem::temp_directory_path() / "fifteen-flags-bench";
    BattlePlayer battle({.level = 1});
    for (int i = 0; i < 24; ++i) addTower(battle, i);
    for (int i = 0; i < 200; ++i) addMonster(battle, i);
    for (int i = 0; i < 100; ++i) addArrow(battle);
    for (int i = 0; i < 300; ++i) battle.step();
    for (auto _ : state) battle.step();
}
BENCHMARK(fullBattle)->Unit(benchmark::kMicrosecond);
}  // namespace
