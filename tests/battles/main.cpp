// Plays every level there is in several ways and shows how it went: scripts/battles [LEVEL].

#include <unistd.h>
#include <cstdio>
#include <cstdlib>

#include "battle/map/MapConstants.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battles/BattlePlayer.h"
#include "battles/Ways.h"
#include "engine/Environment.h"
#include "engine/Fresh.h"

namespace {
void show(const BattlePlayer::Battle& wanted, const char* difficulty) {
    for (const Way& way : ways) {
        BattlePlayer battle(wanted);
        play(battle, way);
        const auto dealt = [&](const char* by) { return battle.damage[by]; };
        std::printf("%5d  %-6s  %-10s  %-6s  %-5s  %5d  %5.0f  %5d  %6.0f  %6.0f  %6.0f  %6.0f\n",
                    wanted.level, difficulty, way.name,
                    battle.won    ? "won"
                    : battle.lost ? "lost"
                                  : "stuck",
                    std::string(battle.stars(), '*').c_str(), BattleDataManager::getHp(),
                    battle.runtime().time_, BattleDataManager::getGoldCount(), dealt("1601"), dealt("1602"),
                    dealt("1603"), dealt(""));
    }
}
}  // namespace

int main(int count, char** arguments) {
    const int only = count > 1 ? std::atoi(arguments[1]) : 0;
    environment().writableDirectory =
        std::filesystem::temp_directory_path() / ("fifteen-flags-battles-" + std::to_string(getpid()));
    std::puts(
        "level  mode    played      result  stars  lives   time   gold  arrows  shells   magic  heroes");
    for (int level = 1; level <= 15; ++level) {
        if (only && level != only) continue;
        if (BattlePlayer::canPlay({.level = level})) {
            show({.level = level, .difficulty = DIFFICULTY_MODE_EASY}, "easy");
            show({.level = level, .difficulty = DIFFICULTY_MODE_HARD}, "hard");
        }
        for (const int mode : {GAME_MODE_TWO, GAME_MODE_THREE})
            if (BattlePlayer::canPlay({.level = level, .mode = mode}))
                show({.level = level, .mode = mode}, mode == GAME_MODE_TWO ? "2" : "3");
    }
    std::filesystem::remove_all(environment().writableDirectory);
}
