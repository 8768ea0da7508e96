#include "battleui/heroes/HeroSeats.h"

#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/FirstPlays.h"
#include "services/GlobalData.h"
#include "tables/MapConfig.h"

int HeroSeats::shown() {
    constexpr int all = 3;
    return FirstPlays::isBeginnersBattle() ? GlobalData::getGameLv() : all;
}

int HeroSeats::open() { return BattleDataManager::getConfig().heroLimit.count; }
