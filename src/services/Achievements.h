#pragma once
// The achievements that can be reached on this device. GlobalData knows which of them are.

#include "tables/RewardProperties.h"

const Table<AchievementRow>& achievements();

// Marks it as claimed and hands over what it brings, in one step, and only once. A hero whom the player has
// is not given again.
void claimAward(const AchievementRow& achievement);
