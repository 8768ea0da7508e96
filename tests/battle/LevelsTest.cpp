// The levels that ship: each map can be played, and is written as the game itself would write it.

#include <gtest/gtest.h>

#include <algorithm>
#include <map>

#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/Path.h"
#include "battle/map/RangeObject.h"
#include "battle/map/Road.h"
#include "battle/runtime/BattleDataManager.h"
#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "services/math2d.h"
#include "tables/LevelModule.h"
#include "tables/MonsterProperties.h"
#include "tables/StaticObjectsProperties.h"
#include "tables/WaveModule.h"

namespace {
struct Level {
    std::string id;
    int mode;
};

std::string dataFile(const std::string& id, int mode) {
    return levelModuleFile(levelModuleName(id, mode, "Data"));
}

std::vector<Level> shippedLevels() {
    std::vector<Level> levels;
    for (int number = 1; number <= 15; ++number)
        for (int mode = 1; mode <= 3; ++mode) {
            const std::string id = mapIdOf(number);
            if (findResource(dataFile(id, mode))) levels.push_back({id, mode});
        }
    return levels;
}

bool isInside(const std::vector<RangeObject*>& ranges, Vec2 point) {
    return std::ranges::any_of(ranges, [point](const RangeObject* range) {
        return math2d::dist(range->position(), point) <= range->radius_;
    });
}
}  // namespace

TEST(Levels, AreWrittenAsTheMapEditorSavesThem) {
    for (const auto& [id, mode] : shippedLevels()) {
        Map map(id, mode, true);
        map.init();
        EXPECT_EQ(map.dump(), readResource(dataFile(id, mode))) << id;
    }
}

TEST(Levels, CanBePlayed) {
    for (const auto& [id, mode] : shippedLevels()) {
        SCOPED_TRACE(id + "-" + std::to_string(mode));
        Map map(id, mode, false);
        map.init();
        EXPECT_FALSE(map.getPathIds().empty());
        for (const std::string& path : map.getPathIds()) {
            const auto& points = static_cast<Path&>(*map.getObject(path)).points_;
            ASSERT_GE(points.size(), 4u);
            EXPECT_TRUE(isInside(map.getRanges(BORN_RANGE), points.front())) << path << " starts nowhere";
            EXPECT_TRUE(isInside(map.getRanges(END_RANGE), points.back())) << path << " leads nowhere";
        }
        const ObjectSet& slots = map.getObjectsByClassId("towerlocation");
        for (const ObjectBase* slot : slots) {
            EXPECT_FALSE(map.isWalkable(slot->x_, slot->y_)) << slot->id_ << " lies on the road";
            EXPECT_GE(slot->y_, 75) << slot->id_ << " has no room for the prices below it";
            for (const ObjectBase* other : slots)
                EXPECT_TRUE(other == slot || math2d::dist(slot->position(), other->position()) >= 100)
                    << slot->id_ << " and " << other->id_ << " are too near for a finger";
        }
        const auto starts = map.getRanges(HERO_BORN_RANGE);
        ASSERT_EQ(starts.size(), 1u);
        for (const Vec2 place : Map::calPos(starts[0]->x_, starts[0]->y_)) {
            EXPECT_TRUE(map.isWalkable(place.x, place.y)) << "a hero starts beside the road";
            for (const RangeObject* exit : map.getRanges(END_RANGE))
                EXPECT_TRUE(map.newAstarPath(place.x, place.y, exit->x_, exit->y_)) << "the road falls apart";
        }
    }
}

// Its modes have a file each, but a level is one place. A mode may have paths that the others lack.
TEST(Levels, HaveTheSameRoadsInAllModes) {
    using Points = std::vector<Vec2>;
    std::map<std::string, Points> knownPaths;
    std::map<std::string, std::vector<Points>> knownRoads;
    for (const auto& [id, mode] : shippedLevels()) {
        SCOPED_TRACE(id + "-" + std::to_string(mode));
        Map map(id, mode, true);
        map.init();
        for (const std::string& path : map.getPathIds()) {
            const Points& points = static_cast<Path&>(*map.getObject(path)).points_;
            EXPECT_TRUE(knownPaths.try_emplace(id + path, points).first->second == points)
                << path << " lies elsewhere than in the modes before";
        }
        std::vector<Points> roads;
        for (const ObjectBase* road : map.getObjectsByClassId("road"))
            roads.push_back(static_cast<const Road*>(road)->getPoints());
        EXPECT_TRUE(std::ranges::is_permutation(knownRoads.try_emplace(id, roads).first->second, roads))
            << "its roads are not those of the modes before";
    }
}

TEST(Levels, HaveWavesThatCanComeAndGo) {
    for (const auto& [id, mode] : shippedLevels()) {
        Map map(id, mode, false);
        map.init();
        const WaveModule& level = BattleDataManager::getMonsterData();
        EXPECT_FALSE(level.waves.empty()) << id;
        const auto& limits = level.heroUpLevelLimit;
        EXPECT_TRUE(std::ranges::is_partitioned(limits, [](double needed) { return needed > 0; })) << id;
        for (std::size_t wave = 0; wave < level.waves.size(); ++wave)
            for (const WaveGroup& group : level.waves[wave].groups) {
                SCOPED_TRACE(id + " wave " + std::to_string(wave + 1) + ": " + group.resourceId);
                const auto* path = dynamic_cast<Path*>(map.getObject("path:" + std::to_string(group.pathId)));
                const StaticObjectRow* body = StaticObjectsProperties.find(group.resourceId);
                ASSERT_TRUE(path && body && MonsterProperties.find(group.resourceId));
                // Who does not touch the exit from the end of his path stands there for ever.
                const Vec2 middle = path->points_.back() + Vec2{body->radiusOffsetX, body->radiusOffsetY};
                EXPECT_TRUE(std::ranges::any_of(map.getRanges(END_RANGE), [&](const RangeObject* exit) {
                    return math2d::pointInEllipse(exit->centre(), middle, exit->radius_, body->radius);
                }));
            }
    }
}
