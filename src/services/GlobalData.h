#pragma once
// The player: stars, heroes, line-up, diamonds, achievements, items, guides that were shown, settings.
// Whatever a setter here changes is in the save file a moment later: that is written beside the game.
//
// Beside it, what only this run knows: the battle that is being started, and what the bonds of the line-up
// change in it.

#include <array>
#include <functional>
#include <map>
#include <optional>
#include <string>
#include <vector>

#include "engine/data/Value.h"
#include "tables/Words.h"

namespace GlobalData {
// Once, before the title page: reads the save file, so that texts are in the player's language.
void load();
// What is changed while one of these lives reaches the save file together, when the outermost ends: a gift
// with the mark that it was fetched, so that nobody gets it twice or never.
struct SavedTogether {
    SavedTogether();
    ~SavedTogether();
    SavedTogether(const SavedTogether&) = delete;
    SavedTogether& operator=(const SavedTogether&) = delete;
};

// --- Settings. Volumes run from 0 to 100.
void setLanguage(Language lang);
Language getLanguage();
void setMusicOn(bool on);
bool getMusicOn();
void setSoundEffectOn(bool on);
bool getSoundEffectOn();
void setVibrationOn(bool on);
bool getVibrationOn();
void setMusicVolume(int v);
int getMusicVolume();
void setEffVolume(int v);
int getEffVolume();

// --- The battle being started or played: level 1 to 15; mode 1, 2 or 3; mode 1 is easy (1) or hard (2).
void setGameLv(int lv);
int getGameLv();
void setGameMode(int m);
int getGameMode();
void setHardMode(int h);
int getHardMode();

// The bonds of the line-up.
void setActiveGroup(std::vector<std::string> list);
const std::vector<std::string>& getActiveGroup();
// What they change: by the id of a skill, buff or area, a record of new values by field name.
using ChangesData = std::map<std::string, Value, std::less<>>;
void setChangesData(ChangesData map);
ChangesData& getChangesData();

// The music of the present scene, whether or not it is heard; empty at first.
void setMusicName(const std::string& path);
const std::string& getMusicName();
// Whether the battles' effects are in the cache for the rest of the run.
void setHasAddEffectCashe();
bool getHasAddEffectCashe();

// --- Stars. The four ways of playing a level keep their best result, 0 to 3 each.
struct LvStar {
    int easy = 0, hard = 0, mode2 = 0, mode3 = 0;

    int mode1() const { return easy + hard; }
    int total() const { return easy + hard + mode2 + mode3; }
    bool operator==(const LvStar&) const = default;
};
// Nothing for a level outside 1 to 15.
std::optional<LvStar> getLvStar(int lv);
// In mode 1, easy or hard.
bool isWon(int lv);
// A victory in the battle that was chosen: what beats the record is won.
void addTotalStar(int num);
// The stars to spend, and all that were ever won.
int getTotalStar();
int getHasGetStar();
void reduceTotalStar(int n);
void resetHeroAddTotalStar(int n);

// The level that was just cleared for the first time, until its greeting is over; 0 for none.
void setNewThroughLv(int lv);
int getNewThroughLv();
// The mode of a level that was just cleared for the first time, until the level choice has opened the next.
void setNewThroughMode(int lv, int mode);
int getNewThroughMode(int lv);

// --- Heroes, by id.
// All eight, in the order in which they are shown. One starts with the first three.
const std::vector<std::string>& getHeroOrder();
// The owned ones, in the order in which they came.
std::vector<std::string> getCurActiveHero();
bool getHeroActive(const std::string& id);
// Adds a hero to them, with the achievements and the badge that this brings.
void setCurActiveHero(const std::string& id);
// 1 to 5. In a battle, a hero on trial has 3.
int getHeroStar(const std::string& heroId, bool isInFight = false);
void setHeroStar(const std::string& id, int star);
// Three seats; an empty text is an empty seat.
using LineUp = std::array<std::string, 3>;
LineUp getHeroInFight();
// Whether seats were ever given, be it to nobody.
bool hasHeroInFight();
void setHeroInFight(const LineUp& list);
// Whom battles for fewer heroes have sent home, by seat.
LineUp getHeroSentHome();
void setHeroSentHome(const LineUp& list);
// How many battles are left to try a hero that is not owned.
int getTimeHeroNum(const std::string& id);
std::map<std::string, int> getTimeHeroTable();
void setTimeHero(const std::string& heroId, int count, bool addToRest = false);
// The hall's badge for a new hero.
void setNewGetHero(bool flag);
bool getNewGetHero();

// --- Achievements: 0 open, 1 reached, 2 its award is claimed.
void setAchieve(const std::string& id, int state);
int getAchieve(const std::string& id);

// --- Buying. The price is taken and `receive` hands over what it buys, and both are saved in one step:
// nobody pays for nothing or gets something for nothing, whenever the program ends. Gives false, and does
// nothing, when the player has too little or the price is below 1: that is not for sale.
bool payDiamonds(int price, const std::function<void()>& receive);
bool payStars(int price, const std::function<void()>& receive);

// --- Counters over all battles, and diamonds.
void addDiamondCount(int n);
int getDiamondCount();
void addBuiltTowerCount(int n);
int getBuiltTowerCount();
void addPlunderCount(int n);
int getPlunderCount();
void addTowerCallSoldierCount(int n);
int getTowerCallSoldierCount();
void addKillMonsterCount(int n);
int getKillMonsterCount();

// --- Monsters that were met.
void seeOneMonster(const std::string& id);
bool getOneMonsterHasBeSee(const std::string& id);
// The newest of them, "0" once the encyclopedia was opened; empty when there was none yet.
void unlockOneMonster(const std::string& id);
std::string getUnlockOneMonster();

// --- Battle items 1 to 3.
// `n` more, or fewer.
void changeSkillItemsCount(int i, int n);
int getSkillItemsCount(int i);
void setItemSkillHasGuide(int i);
bool getItemSkillHasGuide(int i);

// --- The daily sign-in: when the last one was, in seconds since 1970, 0 for never; and how many there were.
// A sign-in calls both: one notes the present time, the other counts one more.
void setSignTime();
void setSignNum();
double getSignTime();
int getSignNum();

// --- What was shown and need not be shown again.
void setPainterHasShow();
bool getPainterHasShow();
void setHasShowReliveGuide();
bool getHasShowReliveGuide();
void setStoryGuideHasShow();
bool getStoryGuideHasShow();
void setOpenLv2GuideHasShow();
bool getOpenLv2GuideHasShow();
void setFinishLv4GuideHasShow();
bool getFinishLv4GuideHasShow();
// Whether Geruoer was obtained; nothing asks for it yet.
void setGrlState(bool flag);
bool getGrlState();
}  // namespace GlobalData
