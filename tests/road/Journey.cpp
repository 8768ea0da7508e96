#include "road/Journey.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "battle/map/MapConstants.h"
#include "battle/runtime/Achievements.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/FirstPlays.h"
#include "battle/runtime/MapRuntime.h"
#include "battles/Ways.h"
#include "engine/data/Environment.h"
#include "services/Achievements.h"
#include "services/Campaign.h"
#include "services/DailyGift.h"
#include "services/HeroStars.h"
#include "services/Items.h"
#include "services/Recruits.h"
#include "tables/HeroProperties.h"
#include "tables/LevelModule.h"
#include "tables/MapConfig.h"
#include "tables/MonsterProperties.h"
#include "tables/SkillProperties.h"
#include "tables/TowerProperties.h"

using GlobalData::getHeroStar;
using std::string;

namespace {
constexpr double betweenBattles = 1, playedEachDay = 45;  // minutes
constexpr int items[] = {1, 2, 3};
constexpr int mostTries = 6;  // before he gives up

// Takes the lessons of the first levels as they come.
class Pupil : public BattlePlayer {
 public:
    using BattlePlayer::BattlePlayer;

 private:
    void startRound(int) override {
        if (FirstPlays::awaitsSecondItem()) Items::finishLesson(2);
    }
    void guideItemSkill(int item) override { Items::finishLesson(item); }
    void heroDestroyed(const string&) override {
        if (!GlobalData::getHasShowReliveGuide()) Recruits::finishRevivalLesson();
    }
    void showBossKillLayer(const string& boss) override { claimAward(Achievements::forBoss(boss)); }
};

const string& nameOf(const string& hero) { return HeroProperties.find(hero)->name; }

std::tuple<int, int, int> keyOf(const BattlePlayer::Battle& battle) {
    return {battle.level, battle.mode, battle.difficulty};
}

int starsOf(const BattlePlayer::Battle& battle) {
    const GlobalData::LvStar stars = *GlobalData::getLvStar(battle.level);
    return battle.mode == GAME_MODE_ONE   ? stars.mode1()
           : battle.mode == GAME_MODE_TWO ? stars.mode2
                                          : stars.mode3;
}
}  // namespace

Journey::Journey(int difficulty, const Way& way)
    : difficulty_(difficulty), way_(way), clock_(environment().clock) {
    environment().clock = [this, firstDay = clock_()] {
        return firstDay + 86400 * std::floor(minutes_ / playedEachDay);
    };
}
Journey::~Journey() { environment().clock = clock_; }

std::optional<Leg> Journey::next() {
    const GlobalData::SavedTogether onlyAtTheEnd;
    visitHall();
    const auto battle = choose();
    if (!battle) return {};
    Leg leg{.battle = *battle};
    const string joined = Recruits::welcomeAt(battle->level);
    if (!joined.empty()) raiseHeroes();
    while (leg.stars == 0 && leg.tries < mostTries) {
        if (leg.tries > 0) visitHall(), buyItems();
        fight(leg);
    }
    if (leg.stars == 0) givenUp_.insert(keyOf(*battle));
    visitHall();
    lookAround(leg);
    leg.diamonds = GlobalData::getDiamondCount();
    return leg;
}

// After each new level a few of the battles that older ones still hold. A level that is too hard is tried on
// easy, since nothing else leads to the next flag.
std::optional<BattlePlayer::Battle> Journey::choose() {
    constexpr int othersBetween = 3;
    const auto isLeft = [this](const BattlePlayer::Battle& battle) {
        return starsOf(battle) == 0 && !givenUp_.contains(keyOf(battle));
    };
    std::vector<BattlePlayer::Battle> others;
    for (int level = 1; level <= Campaign::levels && Campaign::hasAllModes(level); ++level)
        for (const int mode : {GAME_MODE_TWO, GAME_MODE_THREE})
            if (const BattlePlayer::Battle battle{.level = level, .mode = mode}; isLeft(battle))
                others.push_back(battle);
    BattlePlayer::Battle newest{.level = Campaign::newestOpen(), .difficulty = difficulty_};
    if (!isLeft(newest)) newest.difficulty = DIFFICULTY_MODE_EASY;
    if (isLeft(newest) && (others.empty() || othersPlayed_ >= othersBetween)) {
        othersPlayed_ = 0;
        return newest;
    }
    if (others.empty()) return {};
    ++othersPlayed_;
    return others.front();
}

// --- In the hall

void Journey::visitHall() {
    Recruits::welcomeAt(1);
    if (GlobalData::isWon(4)) DailyGift::take();
    for (const auto& [id, achievement] : achievements().all())
        if (GlobalData::getAchieve(id) == 1) claimAward(achievement);
    buyHeroes();
    raiseHeroes();
}

// He saves for whoever costs least. When all are his, diamonds are for items.
void Journey::buyHeroes() {
    std::vector<string> wanted;
    for (const string& hero : GlobalData::getHeroOrder())
        if (!GlobalData::getHeroActive(hero) && Recruits::priceOf(hero) > 0) wanted.push_back(hero);
    std::ranges::sort(wanted, {}, Recruits::priceOf);
    savesForHero_ = !std::ranges::all_of(wanted, Recruits::buy);
    if (!savesForHero_) buyItems();
}

// Those who fight come first, and among them who is behind.
void Journey::raiseHeroes() {
    std::vector<string> heroes = GlobalData::getCurActiveHero();
    const GlobalData::LineUp fighting = GlobalData::getHeroInFight();
    const auto urgency = [&](const string& hero) {
        return std::pair(std::ranges::count(fighting, hero) == 0, getHeroStar(hero));
    };
    while (true) {
        std::erase_if(heroes, [](const string& hero) { return getHeroStar(hero) == HeroStars::most; });
        const auto next = std::ranges::min_element(heroes, {}, urgency);
        if (next == heroes.end() || !HeroStars::raise(*next)) return;
    }
}

// One of each that he lacks; after a defeat even before he has all heroes.
void Journey::buyItems() {
    for (const int item : items)
        if (GlobalData::getItemSkillHasGuide(item) && GlobalData::getSkillItemsCount(item) == 0)
            Items::buy(item);
}

// --- In battle

// New heroes are tried out, then come those whom he has raised most.
GlobalData::LineUp Journey::lineUp(const BattlePlayer::Battle& battle) const {
    constexpr int triedOut = 2, firstChoice = 3;
    const bool isForAll = battle.mode != GAME_MODE_ONE || GlobalData::isWon(6);
    const HeroLimit limit =
        getMapConfig(mapIdOf(battle.level), mapConfigIndex(battle.mode, battle.difficulty))->heroLimit;
    std::vector<string> heroes;
    for (const string& hero : GlobalData::getHeroOrder())
        if ((isForAll ? Recruits::mayFight(hero) : GlobalData::getHeroActive(hero)) &&
            std::ranges::count(limit.cantUp, hero) == 0)
            heroes.push_back(hero);
    const auto fought = [this](const string& hero) {
        const auto count = fought_.find(hero);
        return count == fought_.end() ? 0 : count->second;
    };
    std::ranges::stable_sort(heroes, std::ranges::greater(), [&](const string& hero) {
        return std::pair(fought(hero) < triedOut, getHeroStar(hero, true));
    });
    int seats = limit.count;
    if (battle.mode == GAME_MODE_ONE && battle.level < firstChoice) seats = std::min(seats, battle.level);
    heroes.resize(std::min(heroes.size(), static_cast<std::size_t>(seats)));
    GlobalData::LineUp lineUp;
    std::ranges::copy(heroes, lineUp.begin());
    return lineUp;
}

void Journey::fight(Leg& leg) {
    const GlobalData::LineUp heroes = lineUp(leg.battle);
    Recruits::seat(heroes);
    GlobalData::setChangesData({});
    leg.heroes.clear();
    for (const string& hero : heroes) {
        if (hero.empty()) continue;
        leg.heroes.push_back(nameOf(hero));
        Recruits::useTrial(hero);
        ++fought_[hero];
    }
    leg.battle.isPrepared = false;
    leg.battle.seed = static_cast<std::uint64_t>(++leg.tries);
    Pupil battle(leg.battle);
    // What he saves for the next hero stays at home.
    const int saved = savesForHero_ ? GlobalData::getDiamondCount() : 0;
    GlobalData::addDiamondCount(-saved);
    play(battle, way_);
    GlobalData::addDiamondCount(saved);
    leg.stars = battle.stars();
    leg.damage = battle.damage;
    leg.minutes += battle.runtime().time_ / 60;
    minutes_ += battle.runtime().time_ / 60 + betweenBattles;
    if (battle.won) BattleDataManager::recordVictory(leg.stars);
    if (!battle.runtime().soldierTowers_.empty() && known_.insert("altar").second)
        leg.news.push_back("altar");
}

// --- What was new

void Journey::lookAround(Leg& leg) {
    const auto note = [this](std::vector<string>& list, const string& what) {
        if (known_.insert(what).second) list.push_back(what);
    };
    for (const string& hero : GlobalData::getHeroOrder()) {
        if (GlobalData::getHeroActive(hero)) note(leg.news, nameOf(hero));
        if (Recruits::isOnTrial(hero)) note(leg.news, nameOf(hero) + " on trial");
        if (getHeroStar(hero) > 1) note(leg.rewards, nameOf(hero) + " " + std::to_string(getHeroStar(hero)));
    }
    for (const TowerLimit& limit : BattleDataManager::getConfig().towerLimit)
        for (int level = 1; level <= limit.level; ++level) {
            const TowerRow& tower = *TowerProperties.find(limit.id.substr(0, 5) + std::to_string(level));
            note(leg.news, tower.name);
            if (level > 3 && limit.talentLv > 0)
                note(leg.news, string(tower.name) + "'s talents " + std::to_string(limit.talentLv));
        }
    for (const auto& [id, monster] : MonsterProperties.all())
        if (GlobalData::getOneMonsterHasBeSee(id)) note(leg.news, monster.name);
    for (const int item : items)
        if (GlobalData::getItemSkillHasGuide(item))
            note(leg.news, RMBSkillProperties.find(Items::idOf(item))->name);
    for (const auto& [id, achievement] : achievements().all())
        if (GlobalData::getAchieve(id) > 0) note(leg.rewards, achievement.name);
}
