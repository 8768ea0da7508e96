#include "battle/map/Map.h"

#include <gtest/gtest.h>

#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/Path.h"
#include "engine/Environment.h"
#include "engine/Files.h"

namespace {
// A level that only this test knows.
void writeLevel(const std::string& text) {
    const auto folder = environment().writableDirectory;
    environment().resourceFolders.insert(environment().resourceFolders.begin(), folder);
    writeFile(folder / "levels/MapA0099-1Data.lua", text);
}

const char* const smallLevel = R"(
local map = {}
map.size = {width = 1400, height = 800}
local objects = {}
objects["path:1"] = {points = {{100, 100}, {500, 100}}}
objects["road:2"] = {isDefault = true, points = {{104, 104}, {120, 104}, {136, 104}, {136, 120}}}
objects["towerlocation:5"] = {x = 300, y = 200, defineId = "TowerLocation01", radius = 50}
map.objects = objects
return map
)";
}  // namespace

TEST(Map, PutsUpALevel) {
    writeLevel(smallLevel);
    Map map("A0099", 1, false);
    map.init();
    EXPECT_EQ(map.getAllObjects().size(), 3u);
    EXPECT_EQ(map.getPathIds(), std::vector<std::string>{"path:1"});
    ObjectBase* slot = map.getObject("towerlocation:5");
    ASSERT_TRUE(slot && slot->get<TowerLocationBehavior>());
    EXPECT_EQ(slot->radius_, 35);
    EXPECT_TRUE(map.isWalkable(112, 96));
    EXPECT_FALSE(map.isWalkable(145, 104));
    Path* way = map.newAstarPath(104, 104, 138, 118);
    ASSERT_TRUE(way);
    EXPECT_EQ(way->points_, (std::vector<Vec2>{{104, 104}, {136, 104}, {138, 118}}));
}
