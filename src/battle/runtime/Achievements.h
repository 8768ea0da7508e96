#pragma once
// Achievements that are reached in battles. Their awards wait in the achievement list.

#include <string>

#include "tables/RewardProperties.h"

namespace Achievements {
// Nothing when it was reached before.
void reach(const char* achievement);

// What counts over all battles.
void killed();
void built();
void summoned();
void plundered();

// The first victory over a level's great boss, in mode 1, is paid at once.
struct BossAward {
    int level;
    const char* achievement;
    const char* boss;
};
inline constexpr BossAward bossAwards[] = {
    {3, "141202", "100502"},  {6, "141209", "100501"},  {9, "141216", "100503"},
    {12, "141219", "100504"}, {15, "141220", "100505"},
};
const AchievementRow& forBoss(const std::string& boss);
}  // namespace Achievements
