// Plays every level there is in several ways and shows how it went:
// scripts/battles [LEVEL [MODE [WAY [BATTLES EACH]]]], 0 or "" for all. For a single level also how many
// lives were left when each wave came.

#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <functional>
#include <map>
#include <string>
#include <thread>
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
int battlesEach = 5;

// The mean of all battles of one kind.
struct Means {
    double wins = 0, stars = 0, lives = 0, time = 0, quiet = 0, gold = 0;
    int crowd = 0;  // of all battles
    std::map<std::string, double> damage;
    std::vector<double> livesByWave;

    void add(BattlePlayer& battle, const Story& story) {
        const double share = 1.0 / battlesEach;
        wins += battle.won;
        stars += battle.stars() * share;
        lives += BattleDataManager::getHp() * share;
        time += battle.runtime().time_ * share;
        quiet = std::max(quiet, story.longestQuiet);
        crowd = std::max(crowd, story.crowd);
        gold += BattleDataManager::getGoldCount() * share;
        for (const auto& [by, dealt] : battle.damage) damage[by] += dealt * share;
        livesByWave.resize(std::max(livesByWave.size(), story.lives.size()));
        for (std::size_t i = 0; i < story.lives.size(); ++i) livesByWave[i] += story.lives[i] * share;
    }
};

void show(BattlePlayer::Battle wanted, const char* difficulty, const Way& way, bool withWaves) {
    Means means;
    for (int seed = 1; seed <= battlesEach; ++seed) {
        wanted.seed = static_cast<std::uint64_t>(seed);
        BattlePlayer battle(wanted);
        const Story story = play(battle, way);
        means.add(battle, story);
    }
    std::printf("%5d  %-6s %-10s %4.0f %6.1f %6.1f %6.0f %6.0f %6d %6.0f %7.0f %7.0f %7.0f %7.0f\n",
                wanted.level, difficulty, way.name, means.wins, means.stars, means.lives, means.time,
                means.quiet, means.crowd, means.gold, means.damage["1601"], means.damage["1602"],
                means.damage["1603"], means.damage[""]);
    if (!withWaves) return;
    std::printf("       lives at each wave:");
    for (const double lives : means.livesByWave) std::printf(" %.0f", lives);
    std::puts("");
}

// Each job runs in a process of its own, as many at once as there are cores; what they print comes in their
// order.
void runAll(const std::vector<std::function<void()>>& jobs) {
    struct Run {
        pid_t process;
        std::FILE* printed;
        bool isDone;
    };
    std::vector<Run> runs;
    std::size_t shown = 0, busy = 0;
    const std::size_t cores = std::max(1u, std::thread::hardware_concurrency());
    while (shown < jobs.size()) {
        for (; runs.size() < jobs.size() && busy < cores; ++busy) {
            std::fflush(stdout);
            std::FILE* printed = std::tmpfile();
            const pid_t process = printed ? fork() : -1;
            if (process < 0) std::perror("cannot start a battle"), std::exit(1);
            if (process == 0) {
                dup2(fileno(printed), STDOUT_FILENO);
                environment().writableDirectory = std::filesystem::temp_directory_path() /
                                                  ("fifteen-flags-battles-" + std::to_string(getpid()));
                jobs[runs.size()]();
                std::filesystem::remove_all(environment().writableDirectory);
                std::fflush(stdout);
                _exit(0);
            }
            runs.push_back({process, printed, false});
        }
        int status = 0;
        const pid_t ended = wait(&status);
        if (status != 0) std::puts("A battle ended with a crash."), std::exit(1);
        std::ranges::find(runs, ended, &Run::process)->isDone = true;
        --busy;
        for (; shown < runs.size() && runs[shown].isDone; ++shown) {
            std::FILE* printed = runs[shown].printed;
            std::rewind(printed);
            for (int letter; (letter = std::fgetc(printed)) != EOF;) std::putchar(letter);
            std::fclose(printed);
        }
    }
}
}  // namespace

int main(int count, char** arguments) {
    keepQuiet();
    environment().threads = false;  // nothing is still written when a folder goes
    const int only = count > 1 ? std::atoi(arguments[1]) : 0;
    const int onlyMode = count > 2 ? std::atoi(arguments[2]) : 0;
    const std::string onlyWay = count > 3 ? arguments[3] : "";
    if (!onlyWay.empty() && std::ranges::find(ways, onlyWay, &Way::name) == ways.end())
        return std::puts("Ways of playing stand in tests/battles/Ways.cpp."), 1;
    if (count > 4) battlesEach = std::max(1, std::atoi(arguments[4]));
    std::printf("Of %d battles each:\n", battlesEach);
    std::puts(
        "level mode   played      won  stars  lives   time  quiet  crowd   gold  arrows  shells   magic  "
        "heroes");
    std::vector<std::function<void()>> jobs;
    const auto add = [&](const BattlePlayer::Battle& battle, const char* difficulty) {
        if (!BattlePlayer::canPlay(battle)) return;
        for (const Way& way : ways) {
            if (!onlyWay.empty() && way.name != onlyWay) continue;
            if (way.ignoresGoal && battle.mode != GAME_MODE_THREE) continue;
            if (way.onlyLine && (!only || battle.mode != GAME_MODE_ONE)) continue;
            jobs.push_back([=, &way] { show(battle, difficulty, way, only > 0); });
        }
    };
    for (int level = 1; level <= 15; ++level) {
        if (only && level != only) continue;
        if (onlyMode <= GAME_MODE_ONE) {
            add({.level = level, .difficulty = DIFFICULTY_MODE_EASY}, "easy");
            add({.level = level, .difficulty = DIFFICULTY_MODE_HARD}, "hard");
        }
        for (const int mode : {GAME_MODE_TWO, GAME_MODE_THREE})
            if (!onlyMode || mode == onlyMode)
                add({.level = level, .mode = mode}, mode == GAME_MODE_TWO ? "2" : "3");
    }
    runAll(jobs);
}
