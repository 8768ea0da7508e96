#include "battleui/HeroSeats.h"

#include "battle/map/MapConstants.h"
#include "battle/runtime/BattleDataManager.h"
#include "services/GlobalData.h"
#include "tables/MapConfig.h"

int HeroSeats::shown() {
    constexpr int all = 3, endOfBeginning = 6;
    const int level = GlobalData::getGameLv();
    const bool isBeginner = GlobalData::getLvStar(endOfBeginning).value().mode1() == 0;
    return isBeginner && GlobalData::getGameMode() == GAME_MODE_ONE && level < all ? level : all;
}

int HeroSeats::open() { return BattleDataManager::getConfig().heroLimit.count; }
