#include "editor/RoadTool.h"

#include <algorithm>
#include <cmath>

#include "battle/map/Map.h"
#include "battle/map/Road.h"
#include "editor/EditorView.h"
#include "editor/Toolbar.h"
#include "tables/EditorConstants.h"

namespace {
Vec2 middleOfTile(Vec2 at) {
    const double side = EditorConstants().MAP_ROADTILE_WIDTH;
    return {(std::floor(at.x / side) + 0.5) * side, (std::floor(at.y / side) + 0.5) * side};
}
constexpr int needsRoad = 1;  // this button and those after it
}  // namespace

RoadTool::RoadTool(Toolbar& toolbar, Map& map)
    : ToolBase("RoadTool", toolbar, map, {"AddRoad", "ChangeRoad", "CreateRoadtile", "RemoveRoadtile"}) {
    road_ = nextRoad();
}

void RoadTool::setRoad(Road* road) {
    if (road_) EditorView::of(*road_)->setSelected(false);
    road_ = road;
    if (road_) EditorView::of(*road_)->setSelected(true);
    enableButtonsFrom(needsRoad, road_);
}

// In the order of their numbers, and after the last the first.
Road* RoadTool::nextRoad() const {
    const ObjectSet& roads = map_.getObjectsByClassId("road");
    if (roads.empty()) return nullptr;
    auto next = std::ranges::find(roads, road_);
    if (next == roads.end() || ++next == roads.end()) next = roads.begin();
    return static_cast<Road*>(*next);
}

void RoadTool::selected(const std::string& buttonName) {
    ToolBase::selected(buttonName);
    setRoad(buttonName == "AddRoad" ? map_.newRoad() : buttonName == "ChangeRoad" ? nextRoad() : road_);
    if (buttonName == "AddRoad" || buttonName == "ChangeRoad")
        toolbar_.selectButton(getName(), "CreateRoadtile");
}

void RoadTool::unselected() {
    if (road_) EditorView::of(*road_)->setSelected(false);
    enableButtonsFrom(needsRoad, road_);
}

// While somebody paints, the map stands still.
bool RoadTool::onTouch(const EditorTouch& touch) {
    map_.enableIgnoredMove(true);
    if (touch.isOver() || !road_) return true;
    if (touch.phase == EditorTouch::Began) last_ = touch.at;
    // A quick finger leaves out no tile.
    const Vec2 way = touch.at - last_;
    const int steps = 1 + static_cast<int>(way.length() / (EditorConstants().MAP_ROADTILE_WIDTH / 2));
    bool isOurs = !isSelected("RemoveRoadtile");
    for (int i = 1; i <= steps; ++i) {
        const Vec2 tile = middleOfTile(last_ + way * (static_cast<double>(i) / steps));
        if (isSelected("RemoveRoadtile"))
            isOurs = erase(tile) || isOurs;
        else
            paint(tile);
    }
    last_ = touch.at;
    road_->updateView();
    return isOurs;  // an eraser that comes down beside the road erases nothing until it is lifted
}

// A tile that any road has is not painted again.
void RoadTool::paint(Vec2 tile) {
    for (const ObjectBase* road : map_.getObjectsByClassId("road"))
        if (static_cast<const Road*>(road)->checkPointAtPoint(tile.x, tile.y)) return;
    road_->appendPoint(tile.x, tile.y);
    if (const auto placeholder = road_->checkPointAtPoint(-1, -1)) road_->removePoint(*placeholder);
}

bool RoadTool::erase(Vec2 tile) {
    const auto found = road_->checkPointAtPoint(tile.x, tile.y);
    if (!found) return false;
    road_->removePoint(*found);
    return true;
}
