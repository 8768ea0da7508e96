#include "battle/runtime/BattleDataManager.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <optional>

#include "battle/map/MapConstants.h"
#include "battle/runtime/Weather.h"
#include "engine/data/Fresh.h"
#include "services/EventNames.h"
#include "services/NotifyCenter.h"
#include "tables/MapConfig.h"
#include "tables/WaveModule.h"

using NotifyCenter::notify;

namespace {
// What a battle begins anew with.
struct Counters {
    std::map<std::string, int> towerNum;
    bool isRoundStarted = false;
    double addedPassedTime = 0;
    int lunChanCount = 0, heroDiamonReliveCount = 0;
};

struct BattleData {
    MapConfigRow mapConfig;
    WaveModule monsterData;
    int heroMaxLevel = 1;
    std::vector<double> heroLevelAndExp;  // needed for level 1, 2, ...
    // Empty until they are set, so that the first setting is always told.
    std::optional<int> hp, goldCount, weather, curRound;
    Counters counters;
    int pengMoWangCast = 0;
};
BattleData data;
const Fresh fresh([] { data = {}; });

// Tells who listens when another value is asked for than there was, even if it comes to the same.
void set(std::optional<int>& place, double asked, int value, const char* event) {
    if (place == asked) return;
    place = value;
    notify(event);
}
void set(std::optional<int>& place, int value, const char* event) { set(place, value, value, event); }

// Rounded up, but a tenth more than 100 is 110, whatever the last digit of a fraction says.
int whole(double gold) {
    constexpr double noise = 1e-6;
    return static_cast<int>(std::ceil(gold - noise));
}

void beginAnew() {
    data.counters = {};
    BattleDataManager::clearPairs();
}
}  // namespace

namespace BattleDataManager {

void setConfig(const MapConfigRow& config) {
    beginAnew();
    data.mapConfig = config;
    setHp(config.maxHp);
    setGoldCount(config.goldCount);
    setWeather(config.weather);
}
const MapConfigRow& getConfig() { return data.mapConfig; }

void onRestart() {
    beginAnew();
    data.hp = data.goldCount = data.weather = data.curRound = std::nullopt;
}

void setMonsterData(WaveModule module) {
    data.monsterData = std::move(module);
    data.heroLevelAndExp = {0};
    for (const double needed : data.monsterData.heroUpLevelLimit)
        if (needed != 0) data.heroLevelAndExp.push_back(needed);
    data.heroMaxLevel = static_cast<int>(data.heroLevelAndExp.size());
}
const WaveModule& getMonsterData() { return data.monsterData; }
const Wave* getRoundMonsterData(int round) {
    return round >= 1 && round <= getTotalRound() ? &data.monsterData.waves[round - 1] : nullptr;
}

bool getCanCallSoldier() { return data.mapConfig.soldierTowLimit.canCallSoldier; }
bool getCanPlunder() { return data.mapConfig.soldierTowLimit.canPlunder; }

void setHp(int hp) { set(data.hp, hp, std::max(0, hp), EventNames::UI_UPDATE_HP); }
int getHp() { return data.hp.value_or(0); }
int getStars() {
    const auto& [one, two, three] = data.mapConfig.hpRating;
    return getHp() >= three ? 3 : getHp() >= two ? 2 : 1;
}

void setGoldCount(double gold) { set(data.goldCount, gold, whole(gold), EventNames::UI_UPDATE_GOLD); }
int getGoldCount() { return data.goldCount.value_or(0); }
void addGold(double amount) {
    data.goldCount = getGoldCount() + whole(amount);
    notify(EventNames::UI_UPDATE_GOLD);
}
void costGold(double amount) { addGold(-whole(amount)); }

void setWeather(int weather) { set(data.weather, weather, EventNames::UI_UPDATE_WEATHER); }
int getWeather() { return data.weather.value_or(0); }

int getTotalRound() { return static_cast<int>(data.monsterData.waves.size()); }
void setCurRound(int round) { set(data.curRound, round, EventNames::UI_UPDATE_CUR_ROUND); }
void resetCurRound() { setCurRound(1); }
int getCurRound() { return data.curRound.value_or(0); }

void setRoundStarted(int round) {
    data.counters.isRoundStarted = true;
    // The wind rises with the first wave.
    if (round == 1 && data.weather == Weather::wind) notify(EventNames::UI_UPDATE_WEATHER);
}
bool getIsRoundStarted() { return data.counters.isRoundStarted; }

void addPasstime(double skipped) { data.counters.addedPassedTime += skipped / MILLISECOND; }
double getAddedPasstime() { return data.counters.addedPassedTime; }

int getMaxHeroLevel() { return data.heroMaxLevel; }
double getHeroAddExp() { return data.monsterData.heroAddExp; }
double getHeroLevelNeedExp(int level) {
    const bool isKnown = level >= 1 && level <= static_cast<int>(data.heroLevelAndExp.size());
    return isKnown ? data.heroLevelAndExp[level - 1] : 0;
}

void addTowerNum(const std::string& tower) { ++data.counters.towerNum[tower]; }
void removeTowerNum(const std::string& tower) {
    if (getTowerNum(tower) > 0) --data.counters.towerNum[tower];
}
int getTowerNum(const std::string& tower) {
    const auto found = data.counters.towerNum.find(tower);
    return found == data.counters.towerNum.end() ? 0 : found->second;
}
void clearTowerNum() { data.counters.towerNum.clear(); }

void castPengMoWang(double gold) {
    data.pengMoWangCast = whole(gold);
    costGold(data.pengMoWangCast);
}
int getPengMoWangCast() { return data.pengMoWangCast; }

void changeLunChanCount(int change) {
    data.counters.lunChanCount = std::clamp(data.counters.lunChanCount + change, 0, 5);
    notify(EventNames::UI_UPDATE_XING_HUA_COUNT);
}
int getLunChanCount() { return data.counters.lunChanCount; }

void addHeroDiamonReliveCount() { ++data.counters.heroDiamonReliveCount; }
int getHeroDiamonReliveCount() { return data.counters.heroDiamonReliveCount; }

}  // namespace BattleDataManager
