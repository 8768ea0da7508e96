// Every killed monster saves the whole profile: what that takes from its frame.

#include <benchmark/benchmark.h>

#include "engine/data/Environment.h"
#include "services/GlobalData.h"
#include "services/LocalStorage.h"
#include "tables/MonsterProperties.h"
#include "tables/RewardProperties.h"

static void SaveAFullProfile(benchmark::State& state) {
    environment().writableDirectory = std::filesystem::temp_directory_path() / "fifteen-flags-bench";
    for (const auto& [id, row] : MonsterProperties.all()) GlobalData::seeOneMonster(id);
    for (const auto& [id, row] : AchievementsProperties.all()) GlobalData::setAchieve(id, 2);
    for (const std::string& hero : GlobalData::getHeroOrder()) {
        GlobalData::setCurActiveHero(hero);
        GlobalData::setHeroStar(hero, 5);
        GlobalData::setTimeHero(hero, 3);
    }
    for (int level = 1; level <= 15; ++level) {
        GlobalData::setNewThroughMode(level, 1);
        GlobalData::setGameLv(level);
        GlobalData::addTotalStar(3);
    }
    for (auto _ : state) GlobalData::addKillMonsterCount(1);
    finishSaving();
    std::filesystem::remove_all(environment().writableDirectory);
}
BENCHMARK(SaveAFullProfile)->Unit(benchmark::kMicrosecond);
