// The map editor's tools without a window. What is seen is played in tests/play/EditorTest.cpp.

#include <gtest/gtest.h>

#include "battle/TestLevel.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/MapCamera.h"
#include "battle/map/Path.h"
#include "battle/map/Road.h"
#include "editor/EditorView.h"
#include "editor/GeneralTool.h"
#include "editor/PathTool.h"
#include "editor/PlacingTool.h"
#include "editor/RoadTool.h"
#include "editor/Toolbar.h"
#include "engine/widgets/Widget.h"

namespace {
class Editor : public testing::Test {
 protected:
    explicit Editor(const std::string& objects = {}) : map((introduceEditorViews(), objects), true) {
        map.createView(scene);
        toolbar = &scene.add(std::make_shared<Toolbar>(map));
        add<GeneralTool>();
        add<PathTool>();
        add<RoadTool>();
        add<ObjectTool>();
        add<RangeTool>();
        add<TowerLocationTool>();
        toolbar->selectButton("GeneralTool", "DragMap");
    }
    template <class Tool>
    void add() {
        toolbar->addTool(std::make_unique<Tool>(*toolbar, map));
    }

    void touch(std::vector<Vec2> way) {
        toolbar->onTouch({EditorTouch::Began, way.front(), way.front()});
        for (const Vec2 at : way) toolbar->onTouch({EditorTouch::Moved, at, at});
        toolbar->onTouch({EditorTouch::Ended, way.back(), way.back()});
    }
    const ObjectSet& all(const char* classId) const { return map.getObjectsByClassId(classId); }
    bool isEnabled(const char* button) const {
        const auto& widget = static_cast<const Widget&>(*toolbar->find(button));
        EXPECT_EQ(widget.isEnabled(), widget.opacity() == 255) << button << " looks otherwise";
        return widget.isEnabled();
    }

    Node scene;
    TestMap map;
    Toolbar* toolbar;
};
}  // namespace

TEST_F(Editor, PaintsRoadsWithoutGaps) {
    EXPECT_FALSE(isEnabled("CreateRoadtile")) << "there is none to paint";
    toolbar->selectButton("RoadTool", "CreateRoadtile");
    touch({{8, 8}, {100, 8}});
    EXPECT_TRUE(all("road").empty());
    toolbar->selectButton("RoadTool", "AddRoad");
    EXPECT_TRUE(isEnabled("CreateRoadtile"));
    EXPECT_EQ(toolbar->getSelectedButtonName(), "CreateRoadtile");
    touch({{8, 8}, {100, 8}});
    touch({{8, 8}, {100, 8}});
    const auto& road = static_cast<const Road&>(**all("road").begin());
    EXPECT_EQ(road.getPointsCount(), 7);
    EXPECT_EQ(road.getPoint(1), (Vec2{8, 8}));
    toolbar->selectButton("RoadTool", "AddRoad");
    touch({{8, 8}, {8, 24}});
    const auto& other = static_cast<const Road&>(*map.getObject("road:2"));
    EXPECT_EQ(other.getPointsCount(), 1) << "the other tile belongs to the first road";
    toolbar->selectButton("RoadTool", "RemoveRoadtile");
    touch({{8, 24}, {8, 8}});
    EXPECT_EQ(other.getPointsCount(), 0);
    EXPECT_EQ(road.getPointsCount(), 7);
    toolbar->selectButton("RoadTool", "AddRoad");
    EXPECT_EQ(map.dumpToFile(), "");
    const std::string saved = readResource("levels/MapA0099-1Data.lua").value_or("");
    EXPECT_NE(saved.find("isDefault"), std::string::npos) << "the first that has tiles";
    EXPECT_EQ(saved.find("road:2"), std::string::npos);
}

TEST_F(Editor, DrawsPathsPointByPoint) {
    toolbar->selectButton("PathTool", "CreatePath");
    EXPECT_FALSE(isEnabled("AddPathPoint"));
    touch({{100, 100}});
    EXPECT_TRUE(isEnabled("AddPathPoint"));
    touch({{300, 100}});
    touch({{200, 105}, {200, 150}});  // within the line
    const auto& path = static_cast<const Path&>(**all("path").begin());
    EXPECT_EQ(path.points_, (std::vector<Vec2>{{100, 100}, {200, 150}, {300, 100}}));
    toolbar->selectButton("PathTool", "RemovePathPoint");
    touch({{200, 150}});
    touch({{100, 100}});
    EXPECT_EQ(path.getPointsCount(), 1);
    touch({{300, 100}});
    EXPECT_TRUE(all("path").empty());
    EXPECT_FALSE(isEnabled("RemovePathPoint"));
    touch({{300, 100}});
    map.newObject("path", Value::Record{{"points", Value::List{Value::List{100, 300}}}}, "path:5");
    toolbar->selectButton("PathTool", "SelectPathPoint");
    touch({{100, 300}});
    toolbar->selectButton("PathTool", "RemovePath");
    touch({{100, 300}});
    toolbar->selectButton("PathTool", "CreatePath");
    touch({{100, 100}});
    EXPECT_TRUE(map.getObject("path:5")) << "drawn anew, it is the one that waves know";
}

TEST_F(Editor, TakesTheNearestOfPathsThatRunSideBySide) {
    const auto draw = [&](double y) {
        const Value points = Value::List{Value::List{100, y}, Value::List{400, y}};
        return static_cast<Path*>(map.newObject("path", Value::Record{{"points", points}}));
    };
    const Path &lower = *draw(100), &upper = *draw(116);
    toolbar->selectButton("PathTool", "SelectPathPoint");
    touch({{400, 115}, {400, 130}});
    EXPECT_EQ(upper.getPoint(2), (Vec2{400, 130}));
    touch({{100, 103}, {100, 90}});
    EXPECT_EQ(lower.getPoint(1), (Vec2{100, 90}));
}

TEST_F(Editor, PullsTheMapWhereAToolHasNothingToDo) {
    toolbar->selectButton("PathTool", "SelectPathPoint");
    const Vec2 before = map.getCamera().offset();
    touch({{300, 300}, {260, 320}});
    EXPECT_NE(map.getCamera().offset(), before);
}

TEST_F(Editor, EnlargesTheMapUntilItCanGoNoFurther) {
    const auto click = [&](const char* button, int times) {
        for (int i = 0; i < times; ++i) static_cast<Widget*>(toolbar->find(button))->click();
        return map.getCamera().getScale();
    };
    EXPECT_EQ(click("zoomIn", 9), 3);
    EXPECT_FALSE(isEnabled("zoomIn"));
    EXPECT_EQ(click("zoomOut", 9), 0.5);
    EXPECT_FALSE(isEnabled("zoomOut"));
    EXPECT_TRUE(isEnabled("zoomIn"));
}

TEST_F(Editor, PlacesCirclesAndSlotsWithOneTouch) {
    toolbar->selectButton("RangeTool", "CreateRange");
    touch({{400, 300}});
    ObjectBase& range = **all("range").begin();
    EXPECT_TRUE(EditorView::of(range)->isSelected());
    touch({{480, 300}, {520, 300}});
    EXPECT_EQ(range.radius_, 120);
    touch({{520, 300}, {520.4, 300}, {520.8, 300}, {521.2, 300}, {521.6, 300}, {522, 300}});
    EXPECT_EQ(range.radius_, 122) << "on an enlarged map a finger moves by parts of a unit";
    touch({{522, 300}, {0, 300}});
    EXPECT_EQ(range.radius_, 16);
    toolbar->selectButton("TowerLocationTool", "CreateStandRange");
    EXPECT_FALSE(EditorView::of(range)->isSelected());
    touch({{600, 300}});
    std::vector<double> told;
    toolbar->addEventListener("UPDATE_STANDRANGE", [&](ObjectBase* its) { told.push_back(its->radius_); });
    touch({{635, 300}, {700, 300}, {0, 300}});
    EXPECT_EQ(told, (std::vector<double>{35, 100, 16, 16})) << "while it is pulled, too";
    toolbar->selectButton("TowerLocationTool", "RemoveStandRange");
    touch({{600, 300}});
    EXPECT_TRUE(all("towerlocation").empty());
}

TEST_F(Editor, FindsAnAreaWhereItIsDrawnAndWhereItStands) {
    const ObjectBase& exit = *map.newObject(
        "rangeobject",
        Value::Record{{"defineId", "exit"}, {"x", 300}, {"y", 200}, {"radius", 50}, {"radiusOffsetY", 40}});
    const EditorView& view = *EditorView::of(exit);
    EXPECT_TRUE(view.checkPointIn({300, 285}));
    EXPECT_TRUE(view.checkPointIn({300, 155}));
    EXPECT_TRUE(view.checkPointInHandler({350, 240}));
    EXPECT_TRUE(view.checkPointInHandler({350, 200}));
    EXPECT_FALSE(view.checkPointInHandler({300, 240}));
}

TEST_F(Editor, BindsToAPathWhoCanWalk) {
    map.newObject(
        "path",
        Value::Record{{"points", Value::List{Value::List{0, 0}, Value::List{100, 0}, Value::List{300, 0}}}});
    const ObjectBase& walker = *map.newObject(
        "static",
        Value::Record{{"defineId", "100401"}, {"x", 300}, {"y", 300}, {"behaviors", "MovableBehavior"}});
    const std::string& bound = walker.get<MovableBehavior>()->bindingPathId_;
    toolbar->selectButton("ObjectTool", "SelectObject");
    EXPECT_FALSE(isEnabled("BindObjectToPath"));
    touch({walker.centre()});
    EXPECT_TRUE(isEnabled("BindObjectToPath"));
    toolbar->selectButton("ObjectTool", "BindObjectToPath");
    touch({{105, 5}});
    EXPECT_EQ(bound, "path:1");
    EXPECT_EQ(walker.position(), (Vec2{100, 0}));
    touch({walker.centre(), walker.centre() - Vec2{90, 0}});
    EXPECT_EQ(walker.position(), (Vec2{0, 0})) << "from point to point";
    touch({walker.centre(), walker.centre() + Vec2{50, 90}});
    EXPECT_FALSE(walker.vardump().has("bindingPathId"));
    EXPECT_EQ(walker.position(), (Vec2{50, 90}));
}

TEST_F(Editor, PlacesWhatIsPickedFromTheToolboxWhereItWasOpened) {
    toolbar->selectButton("ObjectTool", "CreateObject");
    touch({{400, 300}});
    touch({{455, 300}});  // beside it
    EXPECT_TRUE(all("towerlocation").empty());
    touch({{440, 300}});
    ASSERT_EQ(all("towerlocation").size(), 1u);
    const ObjectBase& slot = **all("towerlocation").begin();
    EXPECT_EQ(slot.position(), (Vec2{400, 300}));
    EXPECT_TRUE(EditorView::of(slot)->isSelected());
}
