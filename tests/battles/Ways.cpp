#include "battles/Ways.h"

#include <algorithm>
#include <optional>
#include <random>

#include "battle/map/Map.h"
#include "battle/map/Path.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/SkillFactory.h"
#include "battles/BattlePlayer.h"
#include "services/math2d.h"
#include "tables/MapConfig.h"
#include "tables/TowerProperties.h"

const std::vector<Way> ways = {
    {.name = "attentive",
     .pause = 0.5,
     .choosesGoodPlaces = true,
     .upgrades = true,
     .callsWaves = false,
     .mostTowers = 99,
     .leadsHeroes = true},
    {.name = "in a hurry",
     .pause = 8,
     .choosesGoodPlaces = true,
     .upgrades = true,
     .callsWaves = true,
     .mostTowers = 99,
     .leadsHeroes = false},
    {.name = "careless",
     .pause = 15,
     .choosesGoodPlaces = false,
     .upgrades = false,
     .callsWaves = false,
     .mostTowers = 4,
     .leadsHeroes = false},
    {.name = "looks on",
     .pause = 0,
     .choosesGoodPlaces = false,
     .upgrades = false,
     .callsWaves = false,
     .mostTowers = 0,
     .leadsHeroes = false},
};

namespace {
// A battle that is still undecided after this long never ends.
constexpr double tooLong = 1800;

// How much of the monsters' ways a tower there would reach.
double reach(const Map& map, const ObjectBase& slot) {
    constexpr double step = 10, range = 160;
    const Vec2 centre = slot.position() + Vec2{0, 20};
    double covered = 0;
    for (const std::string& id : map.getPathIds()) {
        const auto& points = static_cast<const Path&>(*map.getObject(id)).points_;
        for (std::size_t i = 1; i < points.size(); ++i) {
            const double length = math2d::dist(points[i - 1], points[i]);
            for (double at = 0; at < length; at += step)
                covered += math2d::pointInEllipse(
                    centre, points[i - 1] + (points[i] - points[i - 1]) * (at / length), range);
        }
    }
    return covered;
}

std::vector<std::string> slotsInOrder(const Map& map, bool best) {
    std::vector<ObjectBase*> slots;
    for (ObjectBase* slot : map.getObjectsByClassId("towerlocation")) slots.push_back(slot);
    if (best)
        std::ranges::stable_sort(slots, std::ranges::greater(),
                                 [&](const ObjectBase* slot) { return reach(map, *slot); });
    else
        std::ranges::shuffle(slots, std::mt19937(7));
    std::vector<std::string> ids;
    for (const ObjectBase* slot : slots) ids.push_back(slot->id_);
    return ids;
}

// Where the most ways pass the most slots: there a hero meets everybody, and towers help.
Vec2 bestPost(const Map& map) {
    constexpr double step = 20, sight = 60, range = 160;
    std::vector<Vec2> places;
    std::vector<std::vector<Vec2>> roads;
    for (const std::string& id : map.getPathIds()) {
        const auto& points = static_cast<const Path&>(*map.getObject(id)).points_;
        auto& road = roads.emplace_back();
        for (std::size_t i = 1; i < points.size(); ++i) {
            const Vec2 way = points[i] - points[i - 1];
            for (double at = 0; at < way.length(); at += step)
                road.push_back(points[i - 1] + way * (at / way.length()));
        }
        places.insert(places.end(), road.begin(), road.end());
    }
    const auto worth = [&](Vec2 place) -> std::ptrdiff_t {
        if (!map.isWalkable(place.x, place.y)) return 0;
        const auto isNear = [&](Vec2 point) { return math2d::dist(point, place) < sight; };
        const auto slots = std::ranges::count_if(map.getObjectsByClassId("towerlocation"), [&](auto* slot) {
            return math2d::pointInEllipse(slot->position(), place, range);
        });
        return slots * std::ranges::count_if(
                           roads, [&](const auto& road) { return std::ranges::any_of(road, isNear); });
    };
    return *std::ranges::max_element(places, {}, worth);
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

void lead(BattlePlayer& battle, Vec2 post) {
    MapRuntime& runtime = battle.runtime();
    for (ObjectBase* hero : battle.map().getHero())
        if (hero->patrolX_ != post.x) runtime.moveSingleHeroTo(*hero, post);
    for (const ManualSkill& skill : std::vector(battle.map().manualSkills))
        if (const auto place = skill.left <= 0 ? crowd(battle.map()) : std::nullopt)
            SkillFactory::castManual(runtime, skill.id, *place);
}
}  // namespace

void play(BattlePlayer& battle, const Way& way) {
    const std::vector<std::string> slots = slotsInOrder(battle.map(), way.choosesGoodPlaces);
    const auto& lines = BattleDataManager::getConfig().towerLimit;
    const Vec2 post = way.leadsHeroes ? bestPost(battle.map()) : Vec2();
    std::size_t built = 0;
    double nextLook = 0;
    const auto spend = [&] {
        const std::size_t most = std::min<std::size_t>(slots.size(), way.mostTowers);
        // One of each kind in turn. Later the towers grow before new ones come.
        if (way.upgrades && built >= 3)
            for (std::size_t i = 0; i < built; ++i)
                if (battle.upgrade(slots[i])) return true;
        if (built >= most || lines.empty()) return false;
        for (std::size_t i = 0; i < lines.size(); ++i)
            if (battle.build(slots[built], lines[(built + i) % lines.size()].id)) return ++built, true;
        return false;
    };
    do {
        const double now = battle.runtime().time_;
        if (now >= nextLook && way.pause > 0) {
            nextLook = now + way.pause;
            while (spend()) {
            }
            if (way.leadsHeroes) lead(battle, post);
        }
        const bool isQuiet = battle.map().simpleMonsters.empty() && battle.map().bossMonsters.empty();
        if (BattleDataManager::getCurRound() == 0 || (way.callsWaves && isQuiet)) battle.callWave();
    } while (battle.step() && battle.runtime().time_ < tooLong);
}
