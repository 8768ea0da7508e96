// Plays every level there is in several ways and shows how it went: scripts/battles [LEVEL [MODE [WAY]]].
// For a single level also how many lives were left when each wave came.

#include <unistd.h>

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <map>
#include <string>
#include <vector>

#include "battle/map/MapConstants.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battles/BattlePlayer.h"
#include "battles/Ways.h"
#include "engine/data/Environment.h"
#include "engine/data/Fresh.h"
#include "engine/data/Log.h"

namespace {
// One battle is a matter of luck.
constexpr int battlesEach = 5;

// The mean of all battles of one kind.
struct Means {
    double wins = 0, stars = 0, lives = 0, time = 0, quiet = 0, gold = 0;
    std::map<std::string, double> damage;
    std::vector<double> livesByWave;

    void add(BattlePlayer& battle, const Story& story) {
        constexpr double share = 1.0 / battlesEach;
        wins += battle.won;
        stars += battle.stars() * share;
        lives += BattleDataManager::getHp() * share;
        time += battle.runtime().time_ * share;
        quiet = std::max(quiet, story.longestQuiet);
        gold += BattleDataManager::getGoldCount() * share;
        for (const auto& [by, dealt] : battle.damage) damage[by] += dealt * share;
        livesByWave.resize(std::max(livesByWave.size(), story.lives.size()));
        for (std::size_t i = 0; i < story.lives.size(); ++i) livesByWave[i] += story.lives[i] * share;
    }
};

void show(BattlePlayer::Battle wanted, const char* difficulty, bool withWaves, const std::string& onlyWay) {
    for (const Way& way : ways) {
        if (!onlyWay.empty() && way.name != onlyWay) continue;
        if (way.ignoresGoal && wanted.mode != GAME_MODE_THREE) continue;
        if (way.onlyLine && (!withWaves || wanted.mode != GAME_MODE_ONE)) continue;
        Means means;
        for (wanted.seed = 1; wanted.seed <= battlesEach; ++wanted.seed) {
            BattlePlayer battle(wanted);
            const Story story = play(battle, way);
            means.add(battle, story);
        }
        std::printf("%5d  %-6s %-10s %4.0f %6.1f %6.1f %6.0f %6.0f %6.0f %7.0f %7.0f %7.0f %7.0f\n",
                    wanted.level, difficulty, way.name, means.wins, means.stars, means.lives, means.time,
                    means.quiet, means.gold, means.damage["1601"], means.damage["1602"], means.damage["1603"],
                    means.damage[""]);
        if (!withWaves) continue;
        std::printf("       lives at each wave:");
        for (const double lives : means.livesByWave) std::printf(" %.0f", lives);
        std::puts("");
    }
}
}  // namespace

int main(int count, char** arguments) {
    keepQuiet();
    const int only = count > 1 ? std::atoi(arguments[1]) : 0;
    const int onlyMode = count > 2 ? std::atoi(arguments[2]) : 0;
    const std::string onlyWay = count > 3 ? arguments[3] : "";
    if (!onlyWay.empty() && std::ranges::find(ways, onlyWay, &Way::name) == ways.end())
        return std::puts("Ways of playing stand in tests/battles/Ways.cpp."), 1;
    environment().writableDirectory =
        std::filesystem::temp_directory_path() / ("fifteen-flags-battles-" + std::to_string(getpid()));
    std::printf("Of %d battles each:\n", battlesEach);
    std::puts(
        "level mode   played      won  stars  lives   time  quiet   gold  arrows  shells   magic  heroes");
    for (int level = 1; level <= 15; ++level) {
        if (only && level != only) continue;
        if (onlyMode <= GAME_MODE_ONE && BattlePlayer::canPlay({.level = level})) {
            show({.level = level, .difficulty = DIFFICULTY_MODE_EASY}, "easy", only > 0, onlyWay);
            show({.level = level, .difficulty = DIFFICULTY_MODE_HARD}, "hard", only > 0, onlyWay);
        }
        for (const int mode : {GAME_MODE_TWO, GAME_MODE_THREE})
            if ((!onlyMode || mode == onlyMode) && BattlePlayer::canPlay({.level = level, .mode = mode}))
                show({.level = level, .mode = mode}, mode == GAME_MODE_TWO ? "2" : "3", only > 0, onlyWay);
    }
    std::filesystem::remove_all(environment().writableDirectory);
}
