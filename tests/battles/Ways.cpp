#include "battles/Ways.h"

#include <algorithm>
#include <map>
#include <optional>
#include <random>

#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/Path.h"
#include "battle/runtime/Answers.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battles/BattlePlayer.h"
#include "battles/Goals.h"
#include "battles/Orders.h"
#include "battles/Powers.h"
#include "engine/data/Log.h"
#include "services/math2d.h"
#include "tables/MapConfig.h"
#include "tables/MonsterProperties.h"
#include "tables/TowerProperties.h"
#include "tables/WaveModule.h"

const std::vector<Way> ways = {
    {.name = "attentive", .answersMonsters = true},
    {.name = "as always", .ignoresGoal = true},
    {.name = "arrows", .onlyLine = "160101"},
    {.name = "cannons", .onlyLine = "160201"},
    {.name = "magic", .onlyLine = "160301"},
    {.name = "6 arrows", .mostTowers = 6, .onlyLine = "160101"},
    {.name = "6 cannons", .mostTowers = 6, .onlyLine = "160201"},
    {.name = "6 magic", .mostTowers = 6, .onlyLine = "160301"},
    {.name = "ordinary", .pause = 3, .answersMonsters = true},
    {.name = "no heroes", .leadsHeroes = false, .usesPowers = false},
    {.name = "in a hurry", .pause = 8, .leadsHeroes = false, .usesPowers = false, .callsWaves = true},
    {.name = "careless",
     .pause = 15,
     .choosesGoodPlaces = false,
     .upgrades = false,
     .leadsHeroes = false,
     .usesPowers = false,
     .mostTowers = 4},
    {.name = "looks on", .pause = 0, .leadsHeroes = false, .usesPowers = false, .mostTowers = 0},
};

namespace {
// A battle that is still undecided after this long never ends.
constexpr double tooLong = 1800;

// Where somebody expects monsters who does not know better: on the roads.
std::vector<std::string> pathsOnRoads(const Map& map) {
    std::vector<std::string> ids = map.getPathIds();
    std::erase_if(ids, [&](const std::string& id) {
        const auto& points = static_cast<const Path&>(*map.getObject(id)).points_;
        const Vec2 middle = points[points.size() / 2];
        return !map.isWalkable(middle.x, middle.y);
    });
    return ids;
}

std::vector<std::string> slotsInOrder(const Map& map, const std::vector<std::string>& paths, bool best,
                                      double farthest) {
    std::vector<ObjectBase*> slots;
    for (ObjectBase* slot : map.getObjectsByClassId("towerlocation")) slots.push_back(slot);
    if (best)
        std::ranges::stable_sort(slots, std::ranges::greater(), [&](const ObjectBase* slot) {
            return map.reachedFrom(slot->position() + Vec2{0, 20}, paths, farthest);
        });
    else
        std::ranges::shuffle(slots, std::mt19937(7));
    std::vector<std::string> ids;
    for (const ObjectBase* slot : slots) ids.push_back(slot->id_);
    return ids;
}

// The first tower of each line that the level allows.
std::vector<std::string> allowedLines() {
    std::vector<std::string> ids;
    for (const TowerLimit& limit : BattleDataManager::getConfig().towerLimit) ids.push_back(limit.id);
    return ids;
}

std::vector<ObjectBase*> monstersOf(const Map& map) {
    std::vector<ObjectBase*> all(map.simpleMonsters.begin(), map.simpleMonsters.end());
    all.insert(all.end(), map.bossMonsters.begin(), map.bossMonsters.end());
    return all;
}

// The most monsters whose feet stand in a box of two large bodies by two.
int thickestCrowd(const Map& map) {
    constexpr double width = 160, height = 100;
    const std::vector<ObjectBase*> all = monstersOf(map);
    int most = 0;
    for (const ObjectBase* one : all)
        most = std::max<int>(most, std::ranges::count_if(all, [&](const ObjectBase* other) {
                                 return std::abs(one->x_ - other->x_) < width / 2 &&
                                        std::abs(one->y_ - other->y_) < height / 2;
                             }));
    return most;
}

// Where a skill would reach the most monsters, if it is worth it.
std::optional<Vec2> crowd(const Map& map) {
    constexpr double reach = 90;
    constexpr int worthIt = 4;
    std::vector<Vec2> places;
    for (const ObjectBase* monster : map.simpleMonsters) places.push_back(monster->centre());
    for (const ObjectBase* boss : map.bossMonsters) places.insert(places.end(), worthIt, boss->centre());
    const auto company = [&](Vec2 place) {
        return std::ranges::count_if(places,
                                     [&](Vec2 other) { return math2d::pointInEllipse(place, other, reach); });
    };
    const auto best = std::ranges::max_element(places, {}, company);
    return best != places.end() && company(*best) >= worthIt ? std::optional(*best) : std::nullopt;
}

// Spends gold on towers: the best slots first, and later the towers grow before new ones come.
class Builder {
 public:
    Builder(BattlePlayer& battle, const Way& way, const Goal& goal, const std::vector<std::string>& paths)
        : battle_(battle),
          way_(way),
          firstTowers_(goal.firstTowers),
          buildsFirst_(goal.buildsFirst),
          answers_(way.answersMonsters && goal.towers.empty()),
          lines_(way.onlyLine          ? std::vector<std::string>{way.onlyLine}
                 : goal.towers.empty() ? allowedLines()
                                       : goal.towers),
          slots_(slotsInOrder(battle.map(), paths, way.choosesGoodPlaces, goal.guardedRoad)) {
        slots_.resize(std::min<std::size_t>(slots_.size(), way.mostTowers));
    }

    // Whether there was something to buy.
    bool spend() {
        if (buildsFirst_ && build(answers_ ? mostWanted() : inTurn())) return true;
        if (!answers_ || built_.size() < firstTowers_) return grow({}) || build(inTurn());
        for (const std::string& line : mostWanted())
            if (grow(line) || build({line})) return true;
        return false;
    }

 private:
    // Towers of this line, or of all.
    bool grow(const std::string& line) {
        if (!way_.upgrades || built_.size() < firstTowers_) return false;
        for (std::size_t i = 0; i < built_.size(); ++i) {
            if (!line.empty() && built_[i] != line) continue;
            const int form = 1 + i / lines_.size() % 2;
            const auto act = [&] {
                return battle_.upgrade(slots_[i], form) ||
                       (way_.usesPowers && (battle_.learn(slots_[i], 1) || battle_.learn(slots_[i], 2)));
            };
            if (pays(built_[i], act)) return true;
        }
        return false;
    }

    // The first of these that the level still allows.
    bool build(const std::vector<std::string>& wanted) {
        const auto line = std::ranges::find_if(wanted, BattlePlayer::isAllowed);
        if (line == wanted.end() || built_.size() == slots_.size() ||
            !pays(*line, [&] { return battle_.build(slots_[built_.size()], *line); }))
            return false;
        built_.push_back(*line);
        return true;
    }

    bool pays(const std::string& line, const auto& act) {
        const int before = BattleDataManager::getGoldCount();
        if (!act()) return false;
        spent_[line] += before - BattleDataManager::getGoldCount();
        return true;
    }

    std::vector<std::string> inTurn() const {
        std::vector<std::string> lines = lines_;
        std::ranges::rotate(lines, lines.begin() + built_.size() % lines.size());
        return lines;
    }

    std::vector<std::string> mostWanted() const {
        constexpr double aTower = 130;
        return Answers::mostNeeded(lines_, spent_, aTower);
    }

    BattlePlayer& battle_;
    const Way& way_;
    const std::size_t firstTowers_;
    const bool buildsFirst_;
    const bool answers_;
    const std::vector<std::string> lines_;
    std::vector<std::string> slots_;
    // By slot, best first.
    std::vector<std::string> built_;
    std::map<std::string, double> spent_;
};

// Whoever of the heroes is free meets the first monster that he can still reach, as a rule where a tower
// helps him. Their skills are cast into crowds.
class Leader {
 public:
    Leader(BattlePlayer& battle, bool needsHelp)
        : map_(battle.map()), runtime_(battle.runtime()), orders_(battle.orders()), needsHelp_(needsHelp) {}

    // To the post, or else to the monsters.
    void lead(std::optional<Vec2> post) {
        castSkills();
        for (ObjectBase* hero : std::vector(map_.getHero())) {
            using enum ObjectState;
            const bool isFree = hero->curState == IDLE || hero->curState == DANCE;
            const std::optional<Vec2> place = !isFree ? std::nullopt : post ? post : meeting(*hero);
            if (place && math2d::dist(hero->position(), *place) > hero->attributes.patrolRange)
                orders_.send(*hero, *place);
        }
    }

 private:
    std::optional<Vec2> meeting(const ObjectBase& hero) const {
        constexpr double early = 1;
        const auto isGood = [this](Vec2 place) {
            return (!needsHelp_ && runtime_.towers_.empty()) || isHelped(place);
        };
        std::optional<Vec2> best;
        double least = 1e9;
        for (const ObjectBase* monster : monstersOf(map_)) {
            const auto& feet = *monster->get<MovableBehavior>();
            const double left = feet.distanceToEnd();
            if (monster->walkLayer() != MONSTER_WALK_LAYER_EARTH || left >= least) continue;
            const auto place = hero.get<MovableBehavior>()->meetingWith(*monster, early, isGood);
            if (place) best = place, least = left;
        }
        return best;
    }

    bool isHelped(Vec2 place) const {
        return std::ranges::any_of(runtime_.towers_, [&](const MapRuntime::BuiltTower& built) {
            return math2d::pointInEllipse(built.tower->centre(), place, built.tower->attributes.fireRange);
        });
    }

    void castSkills() {
        for (const ManualSkill& skill : std::vector(map_.manualSkills))
            if (const auto place = skill.left <= 0 ? crowd(map_) : std::nullopt)
                orders_.cast(skill.id, *place);
    }

    const Map& map_;
    const MapRuntime& runtime_;
    Orders& orders_;
    const bool needsHelp_;  // by a tower
};
}  // namespace

Story play(BattlePlayer& battle, const Way& way) {
    const bool knowsGoal = battle.runtime().gameMode == GAME_MODE_THREE && way.usesPowers && !way.ignoresGoal;
    const Goal goal = knowsGoal ? goalOf(battle.runtime().gameLv) : Goal{};
    for (const std::string& path : goal.paths)
        if (!battle.map().getObject(path))
            broken("The map has no " + path + ", which tests/battles/*Goals.cpp names for this level.");
    const bool hasSurprise = battle.runtime().gameMode == GAME_MODE_THREE && !knowsGoal;
    const std::vector<std::string> paths = hasSurprise          ? pathsOnRoads(battle.map())
                                           : goal.paths.empty() ? battle.map().getPathIds()
                                                                : goal.paths;
    Builder builder(battle, way, goal, paths);
    constexpr std::size_t towersBeforeSoldiers = 7;
    Leader leader(battle, !goal.fightsWithoutTowers);
    Powers powers(battle, goal.fightsWithoutTowers ? 0 : towersBeforeSoldiers);
    double nextLook = 0, nextCount = 0, lastBusy = 0;
    Story story;
    do {
        const double now = battle.runtime().time_;
        if (now >= nextLook && way.pause > 0) {
            nextLook = now + way.pause;
            while (builder.spend()) {
            }
            if (way.leadsHeroes && !goal.needsHeroes)
                leader.lead(goal.post ? goal.post(battle) : std::nullopt);
            if (way.usesPowers) powers.use(!goal.savesItems);
            if (goal.act) goal.act(battle);
        }
        if (now >= nextCount) {
            nextCount = now + 0.25;
            story.crowd = std::max(story.crowd, thickestCrowd(battle.map()));
        }
        const bool isQuiet = battle.map().simpleMonsters.empty() && battle.map().bossMonsters.empty();
        if (!isQuiet) lastBusy = now;
        story.longestQuiet = std::max(story.longestQuiet, now - lastBusy);
        while (static_cast<int>(story.lives.size()) < BattleDataManager::getCurRound())
            story.lives.push_back(BattleDataManager::getHp());
        if (BattleDataManager::getCurRound() == 0 || (way.callsWaves && isQuiet)) battle.callWave();
    } while (battle.step() && battle.runtime().time_ < tooLong);
    return story;
}
