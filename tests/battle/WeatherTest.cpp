/*
 * Checks the weather in two ways: by ticking a lone Weather with a Listener in place of the
 * level's rules, and by playing a whole battle in hand-stepped time. Level, mode, map row and
 * round flag are static state, so beginLevel has to write them before a Weather is made and
 * ticked. Both ways read the result back through BattleDataManager.
 */
#include "battle/runtime/Weather.h"

#include <gtest/gtest.h>

#include <set>
#include <vector>

#include "battle/map/MapConstants.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/LevelRules.h"
#include "battles/BattlePlayer.h"
#include "services/GlobalData.h"
#include "tables/MapConfig.h"
#include "tables/StableGameProperties.h"

namespace {
struct Listener : LevelRules {
    std::vector<int> heard;
    void weatherChanged(int weather) override { heard.push_back(weather); }
};

void beginLevel(int level, int mode, double changeWeaTime) {
    GlobalData::setGameLv(level);
    GlobalData::setGameMode(mode);
    MapConfigRow config;
    config.changeWeaTime = changeWeaTime;
    BattleDataManager::setConfig(config);
    BattleDataManager::setRoundStarted(1);
}

// The weather at the end of each wave's time, without a window.
std::vector<int> weathersOfABattle() {
    BattlePlayer battle({.level = 1, .seed = 5});
    BattleDataManager::setHp(10000);
    std::vector<int> weathers;
    battle.callWave();
    for (int minute = 0; minute < 5; ++minute) {
        // Each reading comes after 61 steps of one second, so the five fall at 61, 122, 183, 244
        // and 305 seconds of battle time.
        for (int second = 0; second < 61; ++second) battle.step(1);
        weathers.push_back(BattleDataManager::getWeather());
    }
    return weathers;
}
}  // namespace

TEST(Weather, TurnsWhereTheLevelAsksForIt) {
    for (const double changeWeaTime : {0.0, 60000.0}) {
        beginLevel(1, GAME_MODE_ONE, changeWeaTime);
        Listener rules;
        Weather weather(rules);
        std::set<int> seen;
        for (int minute = 0; minute < 60; ++minute) {
            for (int second = 0; second < 60; ++second) weather.tick(1);
            seen.insert(BattleDataManager::getWeather());
        }
        // With a change time of 0 one single weather may be seen in the hour; with 60000 each of
        // them has to turn up.
        EXPECT_EQ(seen.size(), changeWeaTime > 0 ? Weather::count : 1);
        EXPECT_EQ(rules.heard.empty(), changeWeaTime == 0);
    }
}

TEST(Weather, HoldsWhatAMachineHasSet) {
    beginLevel(8, GAME_MODE_THREE, 60000);
    Listener rules;
    Weather weather(rules);
    const double hold = StableGameProperties().MACHINE_RETAIN_TIME / MILLISECOND;
    for (int round = 0; round < 20; ++round) {
        rules.heard.clear();
        weather.changeWeatherByMachine(round % Weather::count);
        // Stops short of the hold: if it were 10, time would run from 1 to 9 and give nine ticks,
        // so the machine's weather must still stand.
        for (double time = 1; time < hold; ++time) weather.tick(1);
        EXPECT_EQ(BattleDataManager::getWeather(), round % Weather::count);
        EXPECT_LE(rules.heard.size(), 1);
    }
    rules.heard.clear();
    for (int minute = 0; minute < 10; ++minute) weather.tick(60);
    EXPECT_GT(rules.heard.size(), 2) << "it turns by itself again";
}

TEST(Weather, IsTheSameEachTimeAndNeedsNoWindow) {
    const std::vector<int> first = weathersOfABattle();
    // Without at least two different weathers, the comparison below would also hold for a weather
    // that never turns.
    EXPECT_GT(std::set(first.begin(), first.end()).size(), 1);
    EXPECT_EQ(weathersOfABattle(), first);
}
