#include "battle/runtime/FirstPlays.h"

#include "battle/map/MapConstants.h"
#include "battle/runtime/BattleDataManager.h"
#include "services/GlobalData.h"

namespace {
bool isUnwon(int level) {
    const auto stars = GlobalData::getLvStar(level);
    return stars && stars->mode1() == 0;
}
bool isPlayed(int level) {
    return GlobalData::getGameLv() == level && GlobalData::getGameMode() == GAME_MODE_ONE;
}
}  // namespace

bool FirstPlays::isFirstPlayOf(int level) { return isPlayed(level) && isUnwon(level); }

bool FirstPlays::isBeforeFirstVictoryOn(int level) {
    return GlobalData::getGameLv() == level && isUnwon(level);
}

bool FirstPlays::isBeginnersBattle() {
    constexpr int endOfBeginning = 6;
    return (isPlayed(1) || isPlayed(2)) && isUnwon(endOfBeginning);
}

bool FirstPlays::awaitsSecondItem() {
    constexpr int second = 2, level = 3, wave = 5;
    return isFirstPlayOf(level) && BattleDataManager::getCurRound() >= wave &&
           !GlobalData::getItemSkillHasGuide(second);
}
