#pragma once
// What the running battle counts: lives, gold, weather, waves, towers that stand, how heroes grow; and which
// hero fights which monster. One battle runs at a time, so there is one such state; changes that players see
// are told by named events, and the battle interface reads the new values here.

#include <string>

class ObjectBase;
struct MapConfigRow;
struct Wave;
struct WaveModule;

namespace BattleDataManager {
// --- The beginning. setConfig starts a battle afresh with the level's lives, gold and weather; onRestart
// forgets them, so that the next setConfig tells them all again.
void setConfig(const MapConfigRow& config);
const MapConfigRow& getConfig();
void onRestart();
// The map hands over its waves.
void setMonsterData(WaveModule module);
const WaveModule& getMonsterData();
// Null when there is no such wave; the first is 1.
const Wave* getRoundMonsterData(int round);

// What altars of this level may do.
bool getCanCallSoldier();
bool getCanPlunder();

// --- Lives, gold (always whole: amounts are rounded up), weather. Never below 0 lives.
void setHp(int hp);
int getHp();
// What a victory with these lives is worth, 1 to 3.
int getStars();
void setGoldCount(double gold);
int getGoldCount();
void addGold(double amount);
// Whoever spends looks first whether there is enough.
void costGold(double amount);
// Weather::sun to Weather::wind.
void setWeather(int weather);
int getWeather();

// --- Waves. 0 until the player calls the first.
int getTotalRound();
void setCurRound(int round);
void resetCurRound();
int getCurRound();
void setRoundStarted(int round);
bool getIsRoundStarted();
// Time skipped by calling waves early: added in ms, read in seconds.
void addPasstime(double skipped);
double getAddedPasstime();

// --- How heroes grow in this battle.
int getMaxHeroLevel();
double getHeroAddExp();
// From the level below; 0 for level 1 and above the highest.
double getHeroLevelNeedExp(int level);

// --- Towers that stand, by the id they were built with.
void addTowerNum(const std::string& tower);
void removeTowerNum(const std::string& tower);
int getTowerNum(const std::string& tower);
void clearTowerNum();

// --- Marks of single skills and level rules.
// Gold that the last "protection money" took.
void castPengMoWang(double gold);
int getPengMoWangCast();
// Charge of the healing dew, 0 to 5.
void changeLunChanCount(int change);
int getLunChanCount();
void addHeroDiamonReliveCount();
int getHeroDiamonReliveCount();

// What a victory leaves in the profile: marks, stars, achievements.
void recordVictory(int stars);
// Every achievement that this level, mode and result reach. Only type 1 exists.
void calcAchievements(int type, int stars);

// --- Who fights whom (Pairing.cpp). A hero (or soldier) is paired with at most one monster, which stops and
// waits for it; a monster that others hold already may still be its near target. Both partners carry the
// other's index, by which the collision engine knows whom to test.
void setHeroWillAttackTarget(ObjectBase& hero, ObjectBase* monster);
ObjectBase* getHeroWillAttackTarget(const ObjectBase& hero);
bool isHeroHasTarget(const ObjectBase& hero);
// The hero that holds it, or null.
ObjectBase* isMonsterInHeroTarget(const ObjectBase& monster);
void clearHeroTargetThroughMonster(const ObjectBase& monster);

void setHeroNearAttTarget(ObjectBase& hero, ObjectBase* monster);
ObjectBase* getHeroNearAttTarget(const ObjectBase& hero);
bool isHeroHasNearAttTarget(const ObjectBase& hero);
bool isMonsterInHeroNearAttTarget(const ObjectBase& monster);
void clearHeroNearAttTargetThroughMonster(const ObjectBase& monster);

// Whom a hero is to fight: its own monster, else its near target; null for none.
ObjectBase* getOpponent(const ObjectBase& hero);
// Both kinds of pairs end: those of a hero, those of a monster.
void forgetOpponents(ObjectBase& hero);
void clearHeroesOfMonster(const ObjectBase& monster);
void clearPairs();
}  // namespace BattleDataManager
