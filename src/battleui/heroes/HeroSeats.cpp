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

Vec2 HeroSeats::placeOf(int seat) {
    constexpr double apart = 140, fromEdge = 60;
    return {fromEdge, apart * (1 - seat)};
}

double HeroSeats::lowest() {
    constexpr double half = 66;  // of a portrait with its level below it
    return placeOf(shown() - 1).y - half;
}
