#include "services/GlobalData.h"

#include <algorithm>
#include <cmath>
#include <limits>

#include "engine/data/Environment.h"
#include "engine/data/Fresh.h"
#include "engine/data/Log.h"
#include "services/Achievements.h"
#include "services/Campaign.h"
#include "services/EventNames.h"
#include "services/LocalStorage.h"
#include "services/NotifyCenter.h"
#include "services/Settings.h"
#include "tables/Codes.h"
#include "tables/RewardProperties.h"

namespace {
using Campaign::levels;
constexpr int items = 3;

struct Run {
    int gameLv = 1, gameMode = GAME_MODE_ONE, hardMode = DIFFICULTY_MODE_EASY;
    std::vector<std::string> activeGroup;
    GlobalData::ChangesData changesData;
    std::string musicFileName;
    bool bHasAddEffectCashe = false;
} run;
const Fresh fresh([] { run = {}; });

Value& profile() { return UserLocalStorage().data; }

struct Saving {
    int held = 0;
    bool due = false;
} saving;
const Fresh freshSaving([] { saving = {}; });
void save() {
    saving.due = saving.held > 0;
    if (!saving.due) UserLocalStorage().save();
}
void put(std::string_view key, Value value) {
    profile().set(key, std::move(value));
    save();
}

// What stands under a key. Where nothing stands, or something of another kind, the usual value is put first.
enum class IfNew { Save, Keep };
Value& stored(Value& record, std::string_view key, const Value& usual, IfNew ifNew = IfNew::Save) {
    Value& value = record.at(key);
    if (value.isLike(usual)) return value;
    value = usual;
    if (ifNew == IfNew::Save) save();
    return value;
}
Value& stored(std::string_view key, const Value& usual, IfNew ifNew = IfNew::Save) {
    return stored(profile(), key, usual, ifNew);
}

bool flag(std::string_view key, bool usual = false) { return stored(key, usual).flag(); }
int number(std::string_view key, IfNew ifNew = IfNew::Save) { return stored(key, 0, ifNew).integer(); }

void add(Value& to, int n) {
    constexpr double least = std::numeric_limits<int>::min(), most = std::numeric_limits<int>::max();
    to = std::clamp<double>(to.integer() + static_cast<double>(n), least, most);
}
void add(std::string_view key, int n) {
    add(profile().at(key), n);
    save();
}

// Numbers from outside are looked at before they point to anything.
bool isOneOf(int number, int count, const char* what) {
    if (number >= 1 && number <= count) return true;
    logError("GlobalData: there is no " + std::string(what) + " " + std::to_string(number));
    return false;
}
}  // namespace

namespace GlobalData {
void load() { ::setLanguage(profile()["language"].text() == "EN" ? Language::EN : Language::CN); }

SavedTogether::SavedTogether() { ++saving.held; }
SavedTogether::~SavedTogether() {
    if (--saving.held == 0 && saving.due) save();
}

// --- Settings and the values of this run

void setLanguage(Language lang) {
    ::setLanguage(lang);
    put("language", lang == Language::EN ? "EN" : "CN");
}
Language getLanguage() { return language(); }
void setMusicOn(bool on) { put("isMusicOn", on); }
bool getMusicOn() { return flag("isMusicOn", true); }
void setSoundEffectOn(bool on) { put("isSoundEffectOn", on); }
bool getSoundEffectOn() { return flag("isSoundEffectOn", true); }
void setVibrationOn(bool on) { put("isVibrationOn", on); }
bool getVibrationOn() { return profile()["isVibrationOn"].flag(); }
void setMusicVolume(int v) { put("bgVolume", v); }
int getMusicVolume() { return std::clamp(profile()["bgVolume"].integer(100), 0, 100); }
void setEffVolume(int v) { put("EffVolume", v); }
int getEffVolume() { return std::clamp(profile()["EffVolume"].integer(100), 0, 100); }

void setGameLv(int lv) { run.gameLv = lv; }
int getGameLv() { return run.gameLv; }
void setGameMode(int m) { run.gameMode = m; }
int getGameMode() { return run.gameMode; }
void setHardMode(int h) { run.hardMode = h; }
int getHardMode() { return run.hardMode; }
void setActiveGroup(std::vector<std::string> list) { run.activeGroup = std::move(list); }
const std::vector<std::string>& getActiveGroup() { return run.activeGroup; }
void setChangesData(ChangesData map) { run.changesData = std::move(map); }
ChangesData& getChangesData() { return run.changesData; }
void setMusicName(const std::string& path) { run.musicFileName = path; }
const std::string& getMusicName() { return run.musicFileName; }
void setHasAddEffectCashe() { run.bHasAddEffectCashe = true; }
bool getHasAddEffectCashe() { return run.bHasAddEffectCashe; }

// --- Stars

static LvStar readLvStar(const Value& record) {
    const auto stars = [](const Value& count) { return std::clamp(count.integer(), 0, 3); };
    return {stars(record[0][0]), stars(record[0][1]), stars(record[1]), stars(record[2])};
}
static Value writeLvStar(const LvStar& stars) {
    return Value::List{Value::List{stars.easy, stars.hard}, stars.mode2, stars.mode3};
}
static Value& lvStar(int lv) {
    Value& record = stored("lvStar", Value::List(levels, writeLvStar({})));
    if (record.size() < levels) record.editList().resize(levels, writeLvStar({}));
    return record.editList()[lv - 1];
}

std::optional<LvStar> getLvStar(int lv) {
    if (lv < 1 || lv > levels) return {};
    return readLvStar(lvStar(lv));
}

bool isWon(int lv) { return getLvStar(lv).value_or(LvStar()).mode1() > 0; }

void addTotalStar(int num) {
    if (!isOneOf(run.gameLv, levels, "level") || !isOneOf(run.gameMode, GAME_MODE_THREE, "mode") ||
        !isOneOf(run.hardMode, DIFFICULTY_MODE_HARD, "difficulty"))
        return;
    Value& record = lvStar(run.gameLv);
    LvStar stars = readLvStar(record);
    int& best = run.gameMode == GAME_MODE_THREE        ? stars.mode3
                : run.gameMode == GAME_MODE_TWO        ? stars.mode2
                : run.hardMode == DIFFICULTY_MODE_HARD ? stars.hard
                                                       : stars.easy;
    const int gain = std::min(num, 3) - best;
    if (gain <= 0) return;
    best += gain;
    record = writeLvStar(stars);
    add(profile().at("totalStar"), gain);
    add("hasGetStars", gain);
}

int getTotalStar() { return number("totalStar", IfNew::Keep); }
int getHasGetStar() { return number("hasGetStars", IfNew::Keep); }
void reduceTotalStar(int n) { put("totalStar", std::max(0, getTotalStar() - n)); }
void resetHeroAddTotalStar(int n) { add("totalStar", n); }

void setNewThroughLv(int lv) { put("newThroughLv", lv); }
int getNewThroughLv() { return number("newThroughLv"); }

void setNewThroughMode(int lv, int mode) {
    if (!isOneOf(lv, levels, "level")) return;
    stored("newThroughMode", Value::Record()).set(std::to_string(lv), mode);
    save();
    log("UserLocalStorage.data.newThroughMode[gameLv] = " + std::to_string(mode));
}
int getNewThroughMode(int lv) {
    if (!isOneOf(lv, levels, "level")) return 0;
    return stored(stored("newThroughMode", Value::Record()), std::to_string(lv), 0, IfNew::Keep).integer();
}

// --- Heroes

const std::vector<std::string>& getHeroOrder() {
    static const std::vector<std::string> order = {"110202", "110101", "110201", "110204",
                                                   "110102", "110203", "110301", "110205"};
    return order;
}

// Written as a text or as a number; 0, and whoever this game does not know, is nobody.
static std::string heroId(const Value& saved) {
    const int number = saved.integer();
    const std::string id = number ? std::to_string(number) : saved.text();
    return std::ranges::count(getHeroOrder(), id) > 0 ? id : "";
}

std::vector<std::string> getCurActiveHero() {
    std::vector<std::string> heroes;
    for (const Value& saved : profile()["activeHero"].list())
        if (const std::string id = heroId(saved); !id.empty()) heroes.push_back(id);
    return heroes;
}
bool getHeroActive(const std::string& id) { return std::ranges::count(getCurActiveHero(), id) > 0; }

static void reach(const std::string& achievement) {
    if (getAchieve(achievement) == 0) setAchieve(achievement, 1);
}

void setCurActiveHero(const std::string& id) {
    Value& heroes = stored("activeHero", Value::List());
    heroes.append(id);
    if (heroes.size() >= 5) reach("141217");
    static const std::map<std::string, std::string, std::less<>> achievements = {
        {"110203", "141242"}, {"110301", "141243"}, {"110205", "141244"}};
    if (const auto own = achievements.find(id); own != achievements.end()) reach(own->second);
    const auto& order = getHeroOrder();
    if (std::find(order.begin(), order.begin() + 3, id) == order.begin() + 3) {
        setNewGetHero(true);
        NotifyCenter::notify(EventNames::REFRUSH_NEWGETHERO);
    }
    save();
}

static Value& heroStar(const std::string& id) {
    Value& hero = stored(stored("heros", Value::Record()), id, Value::Record{{"star", 1}});
    return stored(hero, "star", 1);
}
int getHeroStar(const std::string& heroId, bool isInFight) {
    const int star = std::clamp(heroStar(heroId).integer(), 1, 5);
    return isInFight && !getHeroActive(heroId) ? 3 : star;
}
void setHeroStar(const std::string& id, int star) {
    heroStar(id) = star;
    if (star >= 5) reach("141213");
    save();
}

static LineUp savedSeats(const char* key) {
    LineUp seats;
    const Value saved = stored(key, Value::List(), IfNew::Keep);
    for (std::size_t i = 0; i < seats.size(); ++i) seats[i] = heroId(saved[i]);
    return seats;
}
static void saveSeats(const char* key, const LineUp& list) {
    Value::List seats;
    for (const std::string& id : list) seats.push_back(id.empty() ? Value(0) : Value(id));
    put(key, std::move(seats));
}
LineUp getHeroInFight() { return savedSeats("heroInFight"); }
bool hasHeroInFight() { return profile()["heroInFight"].size() > 0; }
void setHeroInFight(const LineUp& list) { saveSeats("heroInFight", list); }
LineUp getHeroSentHome() { return savedSeats("heroSentHome"); }
void setHeroSentHome(const LineUp& list) {
    if (list != getHeroSentHome()) saveSeats("heroSentHome", list);
}

int getTimeHeroNum(const std::string& id) {
    if (!profile().has("timeHero")) log("please init about heroId in table timeHero");
    return profile()["timeHero"][id].integer();
}
std::map<std::string, int> getTimeHeroTable() {
    std::map<std::string, int> left;
    for (const auto& [id, count] : profile()["timeHero"].record()) left[id] = count.integer();
    return left;
}
void setTimeHero(const std::string& heroId, int count, bool addToRest) {
    Value& left = profile().at("timeHero").at(heroId);
    if (!addToRest) left = 0;
    add(left, count);
    save();
}

void setNewGetHero(bool flag) { put("setNewGetHero", flag); }
bool getNewGetHero() { return flag("setNewGetHero"); }

// --- Achievements

void setAchieve(const std::string& id, int state) {
    const auto* row = achievements().find(id);
    if (row && row->award.isEmpty()) state = 2;  // nothing to claim
    Value& known = stored("achievement", Value::Record()).at(id);
    if (known == Value(state)) return;
    known = state;
    save();
}
int getAchieve(const std::string& id) {
    return std::clamp(stored(stored("achievement", Value::Record()), id, 0).integer(), 0, 2);
}

// --- Buying, and counters

static bool pay(std::string_view purse, int price, const std::function<void()>& receive) {
    if (price < 1 || number(purse) < price) return false;
    const SavedTogether both;
    const Value before = profile();
    add(purse, -price);
    try {
        receive();
    } catch (...) {
        profile() = before;
        throw;
    }
    return true;
}
bool payDiamonds(int price, const std::function<void()>& receive) {
    return pay("diamondCount", price, receive);
}
bool payStars(int price, const std::function<void()>& receive) { return pay("totalStar", price, receive); }

void addDiamondCount(int n) { add("diamondCount", n); }
int getDiamondCount() { return number("diamondCount"); }
void addBuiltTowerCount(int n) { add("guiltTowerCount", n); }
int getBuiltTowerCount() { return number("guiltTowerCount"); }
void addPlunderCount(int n) { add("plunderCount", n); }
int getPlunderCount() { return number("plunderCount"); }
void addTowerCallSoldierCount(int n) { add("towerCallSoldierCount", n); }
int getTowerCallSoldierCount() { return number("towerCallSoldierCount"); }
void addKillMonsterCount(int n) { add("killMonsterCount", n); }
int getKillMonsterCount() { return number("killMonsterCount"); }

void seeOneMonster(const std::string& id) {
    Value& seen = stored("seeMonsters", Value::Record());
    if (seen.has(id)) return;
    seen.set(id, 1);
    unlockOneMonster(id);
}
bool getOneMonsterHasBeSee(const std::string& id) { return profile()["seeMonsters"].has(id); }
void unlockOneMonster(const std::string& id) { put("unLockNewMonster", id); }
std::string getUnlockOneMonster() { return profile()["unLockNewMonster"].text(); }

// --- Items, sign-in, guides

static Value& item(std::string_view key, int i, const Value& usual) {
    Value& list = stored(key, Value::List(items, usual));
    if (list.size() < items) list.editList().resize(items, usual);
    return list.editList()[i - 1];
}
void changeSkillItemsCount(int i, int n) {
    if (!isOneOf(i, items, "battle item")) return;
    add(item("skillItemsCount", i, 0), n);
    save();
}
int getSkillItemsCount(int i) {
    return isOneOf(i, items, "battle item") ? item("skillItemsCount", i, 0).integer() : 0;
}
void setItemSkillHasGuide(int i) {
    if (!isOneOf(i, items, "battle item")) return;
    item("itemSkillHasGuide", i, false) = true;
    save();
}
bool getItemSkillHasGuide(int i) {
    return isOneOf(i, items, "battle item") && item("itemSkillHasGuide", i, false).flag();
}

void setSignTime() { put("SignTime", std::floor(environment().clock())); }
double getSignTime() { return stored("SignTime", 0).number(); }
void setSignNum() { add("SignNum", 1); }
int getSignNum() { return number("SignNum"); }

void setPainterHasShow() { put("painterHasShow", true); }
bool getPainterHasShow() { return flag("painterHasShow"); }
void setHasShowReliveGuide() { put("hasShowReliveGuide", true); }
bool getHasShowReliveGuide() { return flag("hasShowReliveGuide"); }
void setStoryGuideHasShow() { put("storyGuideHasShow", true); }
bool getStoryGuideHasShow() { return flag("storyGuideHasShow"); }
void setOpenLv2GuideHasShow() { put("openLv2GuideHasShow", true); }
bool getOpenLv2GuideHasShow() { return flag("openLv2GuideHasShow"); }
void setFinishLv4GuideHasShow() { put("finishLv4GuideHasShow", true); }
bool getFinishLv4GuideHasShow() { return flag("finishLv4GuideHasShow"); }
void setGrlState(bool flag) { put("Geruoer", flag); }
bool getGrlState() { return flag("Geruoer"); }
}  // namespace GlobalData
