#include "battle/runtime/Weather.h"

#include <algorithm>
#include <utility>

#include "battle/map/MapConstants.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/LevelRules.h"
#include "engine/data/Environment.h"
#include "services/GlobalData.h"
#include "tables/MapConfig.h"
#include "tables/StableGameProperties.h"

using namespace BattleDataManager;

namespace {
double changeInterval() {
    const bool hasMachines = GlobalData::getGameLv() == 8 && GlobalData::getGameMode() == GAME_MODE_THREE;
    return (hasMachines ? StableGameProperties().CHANGE_WEATHER_AUTO_TIME : getConfig().changeWeaTime) /
           MILLISECOND;
}
}  // namespace

Weather::Weather(LevelRules& rules) : rules_(rules), interval_(changeInterval()), told_(getWeather()) {}

void Weather::tick(double dt) {
    if (getIsRoundStarted()) turnByItself(dt);
    returnHome(dt);
    if (std::exchange(told_, getWeather()) != getWeather()) rules_.weatherChanged(getWeather());
}

// The time goes on while a machine holds the weather, so that a change may follow at once.
void Weather::turnByItself(double dt) {
    sinceChange_ += dt;
    machineRetainTime = std::max(0.0, machineRetainTime - dt);
    if (interval_ <= 0 || machineRetainTime > 0 || sinceChange_ < interval_) return;
    sinceChange_ = 0;
    setWeather(environment().random.between(0, count - 1));
}

void Weather::returnHome(double dt) {
    if (retunOriginalWeatherTime <= 0) return;
    retunOriginalWeatherTime -= dt;
    if (retunOriginalWeatherTime <= 0) setWeather(getConfig().weather);
}

void Weather::changeWeatherByMachine(int weather) {
    setWeather(weather);
    machineRetainTime = StableGameProperties().MACHINE_RETAIN_TIME / MILLISECOND;
}

void Weather::changeForAWhile(int weather) {
    setWeather(weather);
    retunOriginalWeatherTime = StableGameProperties().RETURN_ORIGINAL_WEATHER_TIME / MILLISECOND;
}
