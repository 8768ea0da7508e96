#include "battle/map/Map.h"

#include <gtest/gtest.h>

#include "battle/TestLevel.h"
#include "battle/map/MapCamera.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/Path.h"
#include "battle/map/RangeObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "engine/data/Log.h"
#include "engine/nodes/Node.h"
#include "engine/nodes/Stage.h"
#include "services/GlobalData.h"
#include "support/Expected.h"
#include "tables/WaveModule.h"

namespace {
std::vector<std::string> ids(const ObjectSet& objects) {
    std::vector<std::string> result;
    for (const ObjectBase* object : objects) result.push_back(object->id_);
    return result;
}
using Ids = std::vector<std::string>;
}  // namespace

// Each costs one line in the log and, at most, the object that is wrong.
TEST(MapLevel, SaysWhatIsWrongAndGoesOn) {
    const char* const good = "objects[\"path:1\"] = {points = {{0, 0}, {9, 9}}}\n";
    const std::tuple<std::string, std::size_t, std::string> cases[] = {
        {"objects[\"path:1\"] = {points = {{0, 0}, {9 9}}}", 0,
         "maps.MapA0099-1Data: line 3: \",\" or \"}\" expected"},
        {good + std::string("objects[\"house:2\"] = {x = 1}"), 1,
         "maps.MapA0099-1Data: house:2: Map:newObject() - invalid classId house"},
        {good + std::string("objects[\"static:1\"] = {defineId = \"100401\"}"), 1,
         "maps.MapA0099-1Data: static:1: its number is taken by path:1"},
        {good + std::string("objects[\"path:2\"] = 5"), 1,
         "maps.MapA0099-1Data: path:2: ObjectBase:ctor() - invalid state"},
        {good + std::string("objects[\"road:-2\"] = {points = {{8, 8}}}"), 1,
         "maps.MapA0099-1Data: road:-2: an id is class:number"},
        {good + std::string("objects[\"road:102\"] = {points = {{8, 8}}}"), 1,
         "maps.MapA0099-1Data: road:102: its number belongs to a hero"},
        {good + std::string("objects[\"static:2\"] = {defineId = \"100401\", behaviors = \"WalkBehavior\"}"),
         1,
         "maps.MapA0099-1Data: static:2: BehaviorFactory.createBehavior() - Invalid behavior name "
         "\"WalkBehavior\""},
        {good + std::string("objects[\"road:2\"] = {points = {}}"), 1,
         "maps.MapA0099-1Data: Map:init() - invalid object road:2"},
        {good +
             std::string("objects[\"static:2\"] = {defineId = \"100401\", behaviors = \"MovableBehavior\", "
                         "bindingPathId = \"path:9\", bindingPointIndex = 1}"),
         2, "static:2 has no path:9 to walk on"},
    };
    for (const auto& [objects, left, line] : cases) {
        const int before = errorCount();
        TestMap map(objects);
        EXPECT_EQ(map.getAllObjects().size(), left) << objects;
        EXPECT_EQ(lastError(), line);
        EXPECT_EQ(errorCount(), before + 1) << objects;
        ++expectedErrors;
    }
    expectedErrors += 2;
    writeLevel("local map = {objects = {}} return map");
    EXPECT_EQ(Map("A0099", 1, false).getSize(), Size()) << "before init";
    EXPECT_EQ(lastError(), "maps.MapA0099-1Data: size needs a width and a height of 1 to 10000");
    writeLevel("return 5");
    Map("A0099", 1, false).init();
}

// A slip of the hand may put a road's tile far away.
TEST(MapLevel, RoadsEndWhereTheMapEnds) {
    TestMap map("objects[\"road:1\"] = {points = {{8, 8}, {24, 8}, {24e9, -8e9}, {-8, 8}, {1416, 8}}}");
    const Path* way = map.newAstarPath(8, 8, 24e9, -8e9);
    ASSERT_TRUE(way);
    EXPECT_EQ(way->getPoint(2), (Vec2{24, 8}));
    EXPECT_TRUE(map.isWalkable(24, 8)) << "nobody has said so, but it is the only road";
}

TEST(MapLevel, OnlyMonstersWithAPathCome) {
    writeLevel(
        "local map = {size = {width = 1400, height = 800}, objects = {"
        "[\"path:1\"] = {points = {{0, 0}, {9, 9}}}, [\"path:7\"] = {points = {{0, 0}}}}}\n"
        "return map",
        R"(local waves = {objects = {total = 1, heroUpLevelLimit = {}, heroAddExp = 0, addMonsterHp = {100, 100},
    ["round:1"] = {delayTime = 1, award = 0, total = 3,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 100, resourceId = "100401", pathId = 7, deadGold = 1},
        ["sub_round:2"] = {num = 1, delayTime = 0, intervalTime = 100, resourceId = "100402", pathId = 1, deadGold = 1},
        ["sub_round:3"] = {num = 1, delayTime = 0, intervalTime = 100, resourceId = "110202", pathId = 1, deadGold = 1}
    }}}
return waves)");
    Map map("A0099", 1, false);
    map.init();
    expectedErrors = 1;
    EXPECT_EQ(lastError(), "maps.MapA0099-1Monster: 100401 has no path:7 to walk on");
    ASSERT_EQ(BattleDataManager::getMonsterData().waves.at(0).groups.size(), 1u);
}

TEST(MapLevel, IsSavedOnlyOverWhatItCouldRead) {
    TestMap map("objects[\"path:1\"] = {points = {{0, 0}, {9, 9}}}");
    map.newRoad();
    Node scene;
    map.createView(scene);
    EXPECT_EQ(map.dumpToFile(), "");
    EXPECT_EQ(readResource("levels/MapA0099-1Data.lua"), map.dump());
    EXPECT_NE(map.dump().find("{  -1,   -1},"), std::string::npos);

    const std::string sound = map.dump();
    const auto with = [&](const char* old, const char* now) {
        std::string text = sound;
        return text.replace(text.find(old), std::string_view(old).size(), now);
    };
    for (const std::string& text :
         {std::string("half a lev"), with("width = 1400", "width = 14000"), with("path:1", "path:x"),
          with("map.objects",
               "objects[\"rangeobject:9\"] = {defineId = \"molehill\", addGold = \"much\"}\n"
               "map.objects"),
          with("map.objects",
               "objects[\"static:9\"] = {defineId = \"100401\", behaviors = "
               "\"MovableBehavior\", bindingPathId = \"path:7\"}\nmap.objects")}) {
        writeLevel(text);
        Map broken("A0099", 1, true);
        broken.init();
        EXPECT_EQ(broken.dumpToFile(), "the file holds what could not be read, and is left alone");
        EXPECT_EQ(readResource("levels/MapA0099-1Data.lua"), text);
        expectedErrors += 2;
    }
}

// Levels are also edited as text, by hand and by scripts.
TEST(MapLevel, IsNotSavedOverSomebodyElsesWorkUnasked) {
    TestMap map("objects[\"path:1\"] = {points = {{0, 0}, {9, 9}}}");
    writeLevel("return {}");
    EXPECT_EQ(map.dumpToFile(), "somebody else has changed the file; save again to write over it");
    EXPECT_EQ(readResource("levels/MapA0099-1Data.lua"), "return {}");
    EXPECT_EQ(map.dumpToFile(), "");
    EXPECT_EQ(map.dumpToFile(), "");
    EXPECT_EQ(readResource("levels/MapA0099-1Data.lua"), map.dump());
    expectedErrors = 1;
}

TEST(MapLevel, KeepsWhatItSaysInPlaceOfTheTables) {
    const char* const objects = R"(
objects["static:1"] = {defineId = "100401", x = 90, y = 80, scale = 0.5, zorder = 7, viewZOrdered = false}
objects["rangeobject:2"] = {defineId = "molehill", x = 300, y = 200, addGold = 0, addBuff = "220951", scale = 2})";
    TestMap map(objects);
    EXPECT_EQ(map.dumpToFile(), "");
    Map again("A0099", 1, true);
    again.init();
    const ObjectBase &prop = *again.getObject("static:1"), &hill = *again.getObject("rangeobject:2");
    EXPECT_EQ(prop.state_["scale"], 0.5);
    EXPECT_EQ(prop.depth(), 7);
    const RangeObjectRow& area = static_cast<const RangeObject&>(hill).area;
    EXPECT_EQ(area.addGold, 0) << "not the usual 15";
    EXPECT_EQ(area.addBuff, "220951");
    EXPECT_EQ(area.scale, 2);
}

TEST(MapLevel, GoesBackToASnapshot) {
    GlobalData::setHeroInFight({"110202", "", ""});
    TestMap map(R"(
objects["path:1"] = {points = {{0, 0}, {9, 9}}}
objects["road:2"] = {points = {{8, 8}}}
objects["rangeobject:3"] = {defineId = "heroes", x = 300, y = 200})");
    Node scene;
    map.createView(scene);
    const Value snapshot = map.vardump();
    const std::string text = map.dump();
    EXPECT_NE(text.find("isDefault"), std::string::npos) << "the only road is the one that is open";
    map.removeObject(*map.getObject("path:1"));
    map.newObject("static", Value::Record{{"defineId", "100401"}});
    map.reset(snapshot);
    EXPECT_FALSE(map.isViewCreated());
    EXPECT_EQ(map.dump(), text);
    EXPECT_EQ(map.getHero().size(), 1u);
}

TEST(Map, KeepsItsListsWhileObjectsComeAndGo) {
    GlobalData::setHeroInFight({"110202", "", "110101"});
    TestMap map(R"(
objects["path:1"] = {points = {{0, 0}, {9, 9}}}
objects["rangeobject:40"] = {defineId = "heroes", x = 300, y = 200}
objects["rangeobject:5"] = {defineId = "exit", x = 300, y = 200}
objects["rangeobject:6"] = {defineId = "molehill", x = 300, y = 200}
objects["towerlocation:7"] = {defineId = "TowerLocation01", x = 300, y = 200})");
    // The heroes have their own numbers, and each the place of his seat.
    ASSERT_EQ(map.getHero().size(), 2u);
    EXPECT_EQ(map.getHero()[1]->id_, "static:102");
    EXPECT_EQ(map.getHero()[1]->position(), (Vec2{385, 200}));
    EXPECT_EQ(ids(map.checkobjects_), (Ids{"rangeobject:5", "static:101", "static:102"}));
    EXPECT_EQ(ids(map.dayeItems_), Ids{"rangeobject:6"});

    const Value monster = Value::Record{{"defineId", "100401"}, {"behaviors", "MonsterBehavior"}};
    ObjectBase* thumpling = map.newObject("static", monster);
    ObjectBase* boss =
        map.newObject("static", Value::Record{{"defineId", "100502"}, {"behaviors", "MonsterBehavior"}});
    EXPECT_GT(thumpling->index_, 103);
    EXPECT_EQ(ids(map.simpleMonsters), Ids{thumpling->id_});
    EXPECT_EQ(ids(map.bossMonsters), Ids{boss->id_});

    map.removeObject(*thumpling);
    map.removeObject(*thumpling);
    EXPECT_TRUE(map.simpleMonsters.empty());
    EXPECT_TRUE(map.removeCheckObjs_.has(*thumpling));
    EXPECT_FALSE(map.isObjectExists(thumpling->id_));

    // A hero who comes back takes his own place in the line-up.
    EXPECT_EQ(map.newHero(Value::Record{{"defineId", "110204"}}, nullptr, true), nullptr);
    ObjectBase* back =
        map.newHero(Value::Record{{"defineId", "110101"}, {"behaviors", "HeroBehavior"}}, nullptr, true);
    EXPECT_EQ(map.getHero()[1], back);
}

TEST(Map, ListsAnewWhatHasBecomeSomethingElse) {
    TestMap map("objects[\"rangeobject:5\"] = {defineId = \"spawn\", x = 300, y = 200}");
    Node scene;
    map.createView(scene);
    ObjectBase& area = *map.getObject("rangeobject:5");
    EXPECT_TRUE(map.checkobjects_.empty());
    map.change(area, [&] { area.change("rangeType", END_RANGE); });
    EXPECT_TRUE(map.checkobjects_.has(area)) << "monsters would pass";
    EXPECT_TRUE(area.isViewCreated());
    map.change(area, [&] { area.change("rangeType", BORN_RANGE); });
    EXPECT_TRUE(map.checkobjects_.empty());
    EXPECT_TRUE(map.removeCheckObjs_.has(area));
}

TEST(Map, BeginsAnewWithTheSameObjects) {
    GlobalData::setHeroInFight({"110202", "", ""});
    TestMap map(R"(
objects["path:1"] = {points = {{0, 0}, {9, 9}}}
objects["rangeobject:2"] = {defineId = "heroes", x = 300, y = 200})");
    Node scene;
    map.createView(scene);
    const Ids first = ids(map.getAllObjects());
    const ObjectBase* hero = map.getHero()[0];
    map.newObject("static", Value::Record{{"defineId", "100401"}});
    map.removeAllObjects();
    map.init();
    EXPECT_EQ(ids(map.getAllObjects()), first);
    EXPECT_EQ(map.getPathIds(), Ids{"path:1"});
    EXPECT_TRUE(map.getHero()[0]->isViewCreated());
    // Bullets in the air may still look at those of the battle before.
    EXPECT_EQ(hero->id_, "static:101");
    EXPECT_TRUE(hero->_hasBeRemoved);
    map.forgetFormerObjects();
    EXPECT_EQ(hero->id_, "static:101");
    map.forgetFormerObjects();
}

TEST(Map, LeadsHeroesAlongTheRoad) {
    // An L: along y 8 to the right, then up; and an island.
    std::string tiles;
    for (int i = 0; i < 20; ++i)
        tiles += "{" + std::to_string(8 + 16 * i) + ", 8}, {312, " + std::to_string(8 + 16 * i) + "}, ";
    TestMap map("objects[\"road:1\"] = {isDefault = true, points = {" + tiles + "{600, 600}}}\n" +
                "objects[\"road:2\"] = {points = {{328, 200}, {344, 200}}}");
    EXPECT_TRUE(map.isWalkable(0, 16));
    EXPECT_FALSE(map.isWalkable(0, 16.5));
    // From beside the road to beside the road, and straight in between.
    const Path* way = map.newAstarPath(50, 40, 330, 150);
    ASSERT_TRUE(way);
    EXPECT_EQ(way->points_, (std::vector<Vec2>{{50, 40}, {56, 8}, {312, 8}, {312, 152}, {330, 150}}));
    const std::size_t objects = map.getAllObjects().size();
    EXPECT_FALSE(map.newAstarPath(50, 8, 600, 600));
    EXPECT_EQ(map.getAllObjects().size(), objects);
    EXPECT_TRUE(map.checkUnbindPath(way->id_));
    EXPECT_EQ(map.getAllObjects().size(), objects - 1) << "a way serves one walk";
}

TEST(MapCamera, KeepsTheScreenCovered) {
    struct Case {
        Size screen;
        int level;
        Vec2 start;
        double scale;
    };
    const Case cases[] = {{{1024, 768}, 1, {-376, 0}, 1},     {{1024, 768}, 5, {0, -16}, 1},
                          {{1024, 768}, 10, {0, -32}, 1},     {{2048, 1536}, 5, {0, 0}, 1.92},
                          {{2048, 1536}, 6, {-640, 0}, 1.92}, {{1024, 768}, 0, {0, 0}, 1}};
    for (const auto& [screen, level, start, scale] : cases) {
        stage().setSize(screen);
        GlobalData::setGameLv(level);
        TestMap map;
        MapCamera& camera = map.getCamera();
        camera.setScale(1);
        EXPECT_EQ(camera.offset(), start) << level;
        EXPECT_DOUBLE_EQ(camera.actualScale(), scale);
        EXPECT_EQ(camera.getScale(), 1);
        camera.moveOffset(5000, -5000);
        EXPECT_EQ(camera.convertToMapPosition(0, screen.height), (Vec2{0, 800}));
        const Vec2 there = camera.convertToWorldPosition(700, 300);
        EXPECT_EQ(camera.convertToMapPosition(there.x, there.y), (Vec2{700, 300}));
        camera.enableIgnoredMove(true);
        camera.moveOffset(-50, 0);
        EXPECT_EQ(camera.offset().x, 0);
    }
    stage().setSize({1280, 720});
}
