#include "battle/runtime/Answers.h"

#include <algorithm>

#include "battle/map/MapConstants.h"
#include "battle/runtime/BattleDataManager.h"
#include "tables/MonsterProperties.h"
#include "tables/WaveModule.h"

namespace {
// When so many of them come in a wave.
std::string answerTo(const MonsterRow& monster, int many) {
    constexpr int crowd = 8, armoured = 25;
    const int layer = static_cast<int>(monster.walkLayer);
    if (monster.armor >= armoured || layer == MONSTER_WALK_LAYER_UNDER) return "160301";
    return many >= crowd && layer == MONSTER_WALK_LAYER_EARTH ? "160201" : "160101";
}

// Hit points by the line that answers them.
std::map<std::string, double> seenMonsters() {
    std::map<std::string, double> seen;
    for (int round = 1; round <= BattleDataManager::getCurRound() + 1; ++round) {
        std::map<std::string, int> many;
        if (const Wave* wave = BattleDataManager::getRoundMonsterData(round))
            for (const WaveGroup& group : wave->groups) many[group.resourceId] += group.num;
        for (const auto& [id, count] : many) {
            const MonsterRow& monster = *MonsterProperties.find(id);
            seen[answerTo(monster, count)] += count * monster.maxHp;
        }
    }
    return seen;
}
}  // namespace

std::vector<std::string> Answers::mostNeeded(std::vector<std::string> lines,
                                             std::map<std::string, double> gold, double least) {
    std::map<std::string, double> seen = seenMonsters();
    std::ranges::stable_sort(lines, std::ranges::greater(),
                             [&](const std::string& line) { return seen[line] / (gold[line] + least); });
    return lines;
}
