#include "services/Achievements.h"

#include "engine/data/Environment.h"
#include "services/Settings.h"

const Table<AchievementRow>& achievements() {
    const bool desktop = GLOBAL_SHOW_WIN_TYPE && environment().platform == Platform::Windows;
    return desktop ? AchievementsProperties_PC : AchievementsProperties;
}
