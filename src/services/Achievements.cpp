/*
 * Picks the achievement table for the platform and pays out an award. The state 2 in GlobalData
 * marks an award as claimed and makes a second claim return at once.
 */
#include "services/Achievements.h"

#include "engine/data/Environment.h"
#include "services/GlobalData.h"
#include "services/Settings.h"

const Table<AchievementRow>& achievements() {
    const bool desktop = GLOBAL_SHOW_WIN_TYPE && environment().platform == Platform::Windows;
    return desktop ? AchievementsProperties_PC : AchievementsProperties;
}

void claimAward(const AchievementRow& achievement) {
    constexpr int claimed = 2;
    if (GlobalData::getAchieve(achievement.mainID) == claimed) return;
    const auto& [diamonds, hero] = achievement.award;
    // Has to live until the function ends, so that the mark and the gifts all fall within its
    // lifetime.
    const GlobalData::SavedTogether giftAndMark;
    GlobalData::setAchieve(achievement.mainID, claimed);
    if (diamonds > 0) GlobalData::addDiamondCount(diamonds);
    if (!hero.empty() && !GlobalData::getHeroActive(hero)) GlobalData::setCurActiveHero(hero);
}
