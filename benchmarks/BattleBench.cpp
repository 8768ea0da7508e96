// A frame of a full battle: 200 monsters, 24 towers that shoot at them, 300 bullets of all kinds in flight.
// Nothing is drawn.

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
#include "engine/data/Environment.h"

namespace {
// One of each kind that flies, again and again. Their ways are long, so that none is over soon; lightning has
// to be renewed.
constexpr int lightning = 2, leaps = 30;
constexpr const char* kinds[] = {"150101", "150201", "150301", "150402",
                                 "150604", "150801", "150901", "151001"};

void addBullet(BattlePlayer& battle, int number) {
    MapRuntime& runtime = battle.runtime();
    BulletRow bullet = *BulletProperties.get(kinds[number % std::size(kinds)]);
    constexpr double hours = 1e9;
    bullet.flyTime = bullet.moveTime = hours;
    bullet.flySpeed = bullet.moveSpeed = bullet.dropSpeed = 0.1;
    bullet.dropHeight = hours;
    bullet.jumpNumber = leaps;
    bullet.jumpDistance = 1000;
    runtime.addBullet(BulletFactory::newBullets(
        bullet.bulletType, {.runtime = runtime,
                            .source = runtime.towers_.at(number % runtime.towers_.size()).tower,
                            .target = *std::next(battle.map().simpleMonsters.begin(),
                                                 number % battle.map().simpleMonsters.size()),
                            .weaponConfig = bullet,
                            .trajectory = 2}));
}

void addTower(BattlePlayer& battle, int number) {
    const char* const lines[] = {"160101", "160201", "160301"};
    ObjectBase* tower =
        battle.runtime().newObject("towerobject", Value::Record{{"defineId", lines[number % 3]},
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
    for (int i = 0; i < 300; ++i) addBullet(battle, i);
    for (int i = 0; i < 300; ++i) battle.step();
    constexpr int framesOfLightning = 18 * leaps;
    for (int frame = 1; auto _ : state) {
        battle.step();
        if (frame++ % framesOfLightning != 0) continue;
        state.PauseTiming();
        for (int i = lightning; i < 300; i += std::size(kinds)) addBullet(battle, i);
        state.ResumeTiming();
    }
}
BENCHMARK(fullBattle)->Unit(benchmark::kMicrosecond);
}  // namespace
