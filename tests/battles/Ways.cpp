#include "battles/Ways.h"

#include <algorithm>
#include <random>

#include "battle/map/Map.h"
#include "battle/map/Path.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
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
     .mostTowers = 99},
    {.name = "in a hurry",
     .pause = 8,
     .choosesGoodPlaces = true,
     .upgrades = true,
     .callsWaves = true,
     .mostTowers = 99},
    {.name = "careless",
     .pause = 15,
     .choosesGoodPlaces = false,
     .upgrades = false,
     .callsWaves = false,
     .mostTowers = 4},
    {.name = "looks on",
     .pause = 0,
     .choosesGoodPlaces = false,
     .upgrades = false,
     .callsWaves = false,
     .mostTowers = 0},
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
}  // namespace

void play(BattlePlayer& battle, const Way& way) {
    const std::vector<std::string> slots = slotsInOrder(battle.map(), way.choosesGoodPlaces);
    const auto& lines = BattleDataManager::getConfig().towerLimit;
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
        }
        const bool isQuiet = battle.map().simpleMonsters.empty() && battle.map().bossMonsters.empty();
        if (BattleDataManager::getCurRound() == 0 || (way.callsWaves && isQuiet)) battle.callWave();
    } while (battle.step() && battle.runtime().time_ < tooLong);
}
