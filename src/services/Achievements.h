#pragma once
// The achievements that can be reached on this device. GlobalData knows which of them are.

#include "tables/RewardProperties.h"

const Table<AchievementRow>& achievements();
