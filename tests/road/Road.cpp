#include "road/Road.h"

#include <algorithm>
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

int starsOf(const BattlePlayer::Battle& battle) {
    const GlobalData::LvStar stars = *GlobalData::getLvStar(battle.level);
    return battle.mode == GAME_MODE_ONE   ? stars.mode1()
           : battle.mode == GAME_MODE_TWO ? stars.mode2
                                          : stars.mode3;
}
}  // namespace

Road::Road(int difficulty, const Way& way)
    : difficulty_(difficulty), way_(way), firstDay_(environment().clock()) {
    environment().clock = [this] { return firstDay_ + 86400 * std::floor(minutes_ / playedEachDay); };
}

std::optional<Stage> Road::next() {
    const GlobalData::SavedTogether onlyAtTheEnd;
    visitHall();
    const auto battle = choose();
    if (!battle) return {};
    Stage stage{.battle = *battle};
    if (const string hero = Recruits::joiningAt(battle->level); !hero.empty()) raiseHeroes();
    while (stage.stars == 0 && stage.tries < mostTries) {
        if (stage.tries > 0) visitHall(), buyItems();
        fight(stage);
    }
    // What is too hard is left alone; on the way to the next flag one tries the easier battle.
    if (stage.stars == 0)
        given_.insert({battle->level, battle->mode == GAME_MODE_ONE ? -battle->difficulty : battle->mode});
    visitHall();
    lookAround(stage);
    stage.diamonds = GlobalData::getDiamondCount();
    return stage;
}

// New levels first, and after each a few of the battles that older levels still hold.
std::optional<BattlePlayer::Battle> Road::choose() {
    constexpr int othersBetween = 3;
    std::vector<BattlePlayer::Battle> others;
    for (int level = 1; level <= Campaign::levels && Campaign::hasAllModes(level); ++level)
        for (const int mode : {GAME_MODE_TWO, GAME_MODE_THREE})
            if (const BattlePlayer::Battle battle{.level = level, .mode = mode};
                starsOf(battle) == 0 && !given_.contains({level, mode}))
                others.push_back(battle);
    BattlePlayer::Battle newest{.level = Campaign::newestOpen(), .difficulty = difficulty_};
    if (given_.contains({newest.level, -newest.difficulty})) newest.difficulty = DIFFICULTY_MODE_EASY;
    const bool isNewLevel = starsOf(newest) == 0 && !given_.contains({newest.level, -newest.difficulty});
    if (isNewLevel && (others.empty() || sinceLevel_ >= othersBetween)) return sinceLevel_ = 0, newest;
    if (others.empty()) return {};
    ++sinceLevel_;
    return others.front();
}

// --- In the hall

void Road::visitHall() {
    Recruits::joiningAt(1);
    if (GlobalData::isWon(4)) DailyGift::take();
    for (const auto& [id, achievement] : achievements().all())
        if (GlobalData::getAchieve(id) == 1) claimAward(achievement);
    buyHeroes();
    raiseHeroes();
}

// He saves for whoever costs least.
void Road::buyHeroes() {
    std::vector<string> wanted;
    for (const string& hero : GlobalData::getHeroOrder())
        if (!GlobalData::getHeroActive(hero) && Recruits::priceOf(hero) > 0) wanted.push_back(hero);
    std::ranges::sort(wanted, {}, Recruits::priceOf);
    for (const string& hero : wanted)
        if (!Recruits::buy(hero)) return;
}

// Those who fight come first, and among them who is behind.
void Road::raiseHeroes() {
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

// After a defeat, one of each that he lacks.
void Road::buyItems() {
    for (const int item : items)
        if (GlobalData::getItemSkillHasGuide(item) && GlobalData::getSkillItemsCount(item) == 0)
            Items::buy(item);
}

// --- In battle

// New heroes are tried out, then come those whom he has raised most.
GlobalData::LineUp Road::lineUp(const BattlePlayer::Battle& battle) const {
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

void Road::fight(Stage& stage) {
    const GlobalData::LineUp heroes = lineUp(stage.battle);
    Recruits::seat(heroes);
    GlobalData::setChangesData({});
    stage.heroes.clear();
    for (const string& hero : heroes) {
        if (hero.empty()) continue;
        stage.heroes.push_back(nameOf(hero));
        Recruits::useTrial(hero);
        ++fought_[hero];
    }
    stage.battle.isPrepared = false;
    stage.battle.seed = static_cast<std::uint64_t>(++stage.tries);
    Pupil battle(stage.battle);
    play(battle, way_);
    stage.stars = battle.stars();
    stage.damage = battle.damage;
    stage.minutes += battle.runtime().time_ / 60;
    minutes_ += battle.runtime().time_ / 60 + betweenBattles;
    if (battle.won) BattleDataManager::recordVictory(stage.stars);
    if (!battle.runtime().soldierTowers_.empty() && known_.insert("altar").second)
        stage.news.push_back("altar");
}

// --- What was new

void Road::lookAround(Stage& stage) {
    const auto note = [this](std::vector<string>& list, const string& what) {
        if (known_.insert(what).second) list.push_back(what);
    };
    for (const string& hero : GlobalData::getHeroOrder()) {
        if (GlobalData::getHeroActive(hero)) note(stage.news, nameOf(hero));
        if (Recruits::isOnTrial(hero)) note(stage.news, nameOf(hero) + " on trial");
        if (getHeroStar(hero) > 1)
            note(stage.rewards, nameOf(hero) + " " + std::to_string(getHeroStar(hero)));
    }
    for (const TowerLimit& limit : BattleDataManager::getConfig().towerLimit)
        for (int level = 1; level <= limit.level; ++level) {
            const TowerRow& tower = *TowerProperties.find(limit.id.substr(0, 5) + std::to_string(level));
            note(stage.news, tower.name);
            if (level > 3 && limit.talentLv > 0)
                note(stage.news, string(tower.name) + "'s talents " + std::to_string(limit.talentLv));
        }
    for (const auto& [id, monster] : MonsterProperties.all())
        if (GlobalData::getOneMonsterHasBeSee(id)) note(stage.news, monster.name);
    for (const int item : items)
        if (GlobalData::getSkillItemsCount(item) > 0)
            note(stage.news, RMBSkillProperties.find(Items::idOf(item))->name);
    for (const auto& [id, achievement] : achievements().all())
        if (GlobalData::getAchieve(id) > 0) note(stage.rewards, achievement.name);
}
