// The levels that ship: each map can be played, and is written as the game itself would write it.

#include <gtest/gtest.h>

#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/Path.h"
#include "battle/map/RangeObject.h"
#include "engine/Environment.h"
#include "engine/Files.h"
#include "services/math2d.h"

namespace {
struct Level {
    std::string id;
    int mode;
};

std::vector<Level> shippedLevels() {
    std::vector<Level> levels;
    for (int number = 1; number <= 15; ++number)
        for (int mode = 1; mode <= 3; ++mode) {
            const std::string id = (number < 10 ? "A000" : "A00") + std::to_string(number);
            if (findResource("levels/Map" + id + "-" + std::to_string(mode) + "Data.lua"))
                levels.push_back({id, mode});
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
        EXPECT_EQ(map.dump(), readResource("levels/Map" + id + "-" + std::to_string(mode) + "Data.lua"))
            << id;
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
