#include "battle/runtime/Achievements.h"

#include <algorithm>
#include <span>

#include "battle/map/MapConstants.h"
#include "battle/runtime/BattleDataManager.h"
#include "services/GlobalData.h"

namespace {
struct Goal {
    int count;
    const char* achievement;
};
void reachAll(int count, std::span<const Goal> goals) {
    for (const Goal& goal : goals)
        if (count >= goal.count) Achievements::reach(goal.achievement);
}

constexpr Goal kills[] = {{3000, "141227"}, {5000, "141228"}, {10000, "141229"}};
constexpr Goal towers[] = {{50, "141221"}, {100, "141222"}};
constexpr Goal summons[] = {{50, "141225"}, {100, "141226"}};
constexpr Goal plunders[] = {{50, "141223"}, {100, "141224"}};
constexpr Goal collectedStars[] = {
    {18, "141235"}, {36, "141236"}, {54, "141237"}, {72, "141238"}, {90, "141239"}};

// What a victory in a level brings; `any`: no matter which.
constexpr int any = 0, allStars = 3;
struct Victory {
    const char* achievement;
    int mode, difficulty, level, stars;
};
constexpr Victory victories[] = {
    {"141203", GAME_MODE_ONE, DIFFICULTY_MODE_EASY, 3, allStars},
    {"141206", GAME_MODE_ONE, DIFFICULTY_MODE_EASY, 4, allStars},
    {"141210", GAME_MODE_ONE, DIFFICULTY_MODE_EASY, 5, allStars},
    {"141211", GAME_MODE_ONE, DIFFICULTY_MODE_EASY, 6, allStars},
    {"141212", GAME_MODE_ONE, DIFFICULTY_MODE_EASY, 7, allStars},
    {"141214", GAME_MODE_ONE, DIFFICULTY_MODE_EASY, 8, allStars},
    {"141218", GAME_MODE_ONE, DIFFICULTY_MODE_EASY, 9, allStars},
    {"141230", GAME_MODE_ONE, DIFFICULTY_MODE_HARD, 3, allStars},
    {"141231", GAME_MODE_ONE, DIFFICULTY_MODE_HARD, 6, allStars},
    {"141232", GAME_MODE_ONE, DIFFICULTY_MODE_HARD, 9, allStars},
    {"141233", GAME_MODE_ONE, DIFFICULTY_MODE_HARD, 12, allStars},
    {"141234", GAME_MODE_ONE, DIFFICULTY_MODE_HARD, 15, allStars},
    {"141240", GAME_MODE_TWO, any, any, any},
    {"141241", GAME_MODE_THREE, any, any, any},
    // The talents of the three lines of towers
    {"141201", GAME_MODE_ONE, any, 3, any},
    {"141205", GAME_MODE_ONE, any, 4, any},
    {"141208", GAME_MODE_ONE, any, 5, any},
    // The five bosses
    {"141202", GAME_MODE_ONE, any, 3, any},
    {"141209", GAME_MODE_ONE, any, 6, any},
    {"141216", GAME_MODE_ONE, any, 9, any},
    {"141219", GAME_MODE_ONE, any, 12, any},
    {"141220", GAME_MODE_ONE, any, 15, any},
};
bool fits(int wanted, int given) { return wanted == any || wanted == given; }
}  // namespace

void Achievements::reach(const char* achievement) {
    if (GlobalData::getAchieve(achievement) == 0) GlobalData::setAchieve(achievement, 1);
}

const AchievementRow& Achievements::forBoss(const std::string& boss) {
    return *AchievementsProperties.find(std::ranges::find(bossAwards, boss, &BossAward::boss)->achievement);
}

void Achievements::killed() {
    GlobalData::addKillMonsterCount(1);
    reachAll(GlobalData::getKillMonsterCount(), kills);
}

void Achievements::built() {
    GlobalData::addBuiltTowerCount(1);
    reachAll(GlobalData::getBuiltTowerCount(), towers);
}

void Achievements::summoned() {
    GlobalData::addTowerCallSoldierCount(1);
    reachAll(GlobalData::getTowerCallSoldierCount(), summons);
}

void Achievements::plundered() {
    GlobalData::addPlunderCount(1);
    reachAll(GlobalData::getPlunderCount(), plunders);
}

void BattleDataManager::calcAchievements(int type, int stars) {
    if (type != 1) return;
    for (const Victory& row : victories)
        if (fits(row.mode, GlobalData::getGameMode()) && fits(row.difficulty, GlobalData::getHardMode()) &&
            fits(row.level, GlobalData::getGameLv()) && fits(row.stars, stars))
            Achievements::reach(row.achievement);
    reachAll(GlobalData::getHasGetStar(), collectedStars);
}

// The marks and stars are compared with what was reached before.
void BattleDataManager::recordVictory(int stars) {
    const int level = GlobalData::getGameLv(), mode = GlobalData::getGameMode();
    const GlobalData::LvStar before = GlobalData::getLvStar(level).value_or(GlobalData::LvStar{});
    if (mode == GAME_MODE_ONE && before.mode1() == 0) {
        GlobalData::setNewThroughMode(level, mode);
        GlobalData::setNewThroughLv(level);
    } else if (mode == GAME_MODE_TWO && before.mode2 == 0) {
        GlobalData::setNewThroughMode(level, mode);
    }
    GlobalData::addTotalStar(stars);
    calcAchievements(1, stars);
}
