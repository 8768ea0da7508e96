#include "editor/PathTool.h"

#include "battle/map/Map.h"
#include "battle/map/Path.h"
#include "editor/EditorView.h"
#include "editor/Toolbar.h"
#include "engine/nodes/Label.h"
#include "services/math2d.h"
#include "tables/EditorConstants.h"

namespace {
double reach() { return EditorConstants().CHECK_POINT_DIST; }
}  // namespace

PathPoint pathPointAt(const Map& map, Vec2 at) {
    PathPoint nearest;
    double distance = reach();
    for (ObjectBase* object : map.getObjectsByClassId("path")) {
        auto& path = static_cast<Path&>(*object);
        const auto point = path.checkPointAtPoint(at.x, at.y, distance);
        if (!point) continue;
        nearest = {&path, *point};
        distance = math2d::dist(at, path.getPoint(*point));
    }
    return nearest;
}

PathTool::PathTool(Toolbar& toolbar, Map& map)
    : ToolBase("PathTool", toolbar, map,
               {"CreatePath", "SelectPathPoint", "AddPathPoint", "RemovePathPoint", "RemovePath"}),
      pointLabel_(std::make_shared<Label>("", TextStyle{.size = EditorConstants().LABEL_FONT_SIZE + 10,
                                                        .colour = {255, 0, 0},
                                                        .outline = 2,
                                                        .outlineColour = white})) {}

void PathTool::selected(const std::string& buttonName) {
    ToolBase::selected(buttonName);
    if (buttonName == "CreatePath") setCurrentPath(nullptr);
}

void PathTool::unselected() { setCurrentPath(nullptr); }

void PathTool::setCurrentPath(Path* path) {
    letGo();
    if (path_ && path_ != path) EditorView::of(*path_)->setSelected(false);
    path_ = path;
    if (path_) EditorView::of(*path_)->setSelected(true);
    enableButtonsFrom(2, path_);  // what changes a path needs one
}

void PathTool::hold(int point) {
    point_ = point;
    pointLabel_->setText(std::to_string(point));
    map_.getDebugLayer()->add(pointLabel_, EditorConstants().LABEL_ZORDER);
    pointLabel_->setPosition(path_->getPoint(point) + Vec2{10, 20});
    path_->updateView();
}

void PathTool::letGo() {
    point_.reset();
    pointLabel_->remove();
}

void PathTool::movePoint(Vec2 to) {
    path_->movePoint(*point_, to.x, to.y);
    path_->updateView();
    pointLabel_->setPosition(to + Vec2{10, 20});
}

bool PathTool::onTouch(const EditorTouch& touch) {
    if (touch.isOver()) letGo();
    if (touch.phase == EditorTouch::Moved && point_) movePoint(touch.at);
    if (touch.phase != EditorTouch::Began) return true;
    if (isSelected("SelectPathPoint")) return selectPoint(touch.at);
    if (isSelected("RemovePathPoint")) return removePoint(touch.at, false);
    if (isSelected("RemovePath")) return removePoint(touch.at, true);
    if (isSelected("CreatePath")) createPath(touch.at);
    if (isSelected("AddPathPoint") && path_ && !point_) addPoint(touch.at);
    return true;
}

void PathTool::createPath(Vec2 at) {
    const Value points = Value::List{Value::List{at.x, at.y}};
    const std::string id = map_.freeId("path", removed_.empty() ? 1 : removed_.back());
    if (!removed_.empty()) removed_.pop_back();
    setCurrentPath(static_cast<Path*>(map_.newObject("path", Value::Record{{"points", points}}, id)));
    toolbar_.selectButton(getName(), "AddPathPoint");
    hold(1);
}

// A point that lies there is taken; else there is a new one, within the line or at its end.
void PathTool::addPoint(Vec2 at) {
    if (const auto point = path_->checkPointAtPoint(at.x, at.y, reach())) return hold(*point);
    const int before = path_->checkPointAtSegment(at.x, at.y, reach()).value_or(path_->getPointsCount());
    path_->insertPointAfterIndex(before, at.x, at.y);
    hold(before + 1);
}

bool PathTool::selectPoint(Vec2 at) {
    const auto [path, point] = pathPointAt(map_, at);
    if (!path) return false;
    setCurrentPath(path);
    hold(point);
    return true;
}

// With its last point the path goes, too.
bool PathTool::removePoint(Vec2 at, bool all) {
    if (!path_) return !all;  // once a whole path is gone, the next touch pulls the map
    const auto point = path_->checkPointAtPoint(at.x, at.y, reach());
    if (!point) return false;
    if (all || path_->getPointsCount() == 1) {
        Path& removed = *path_;
        setCurrentPath(nullptr);
        removed_.push_back(removed.index_);
        map_.removeObject(removed);
    } else {
        path_->removePoint(*point);
        path_->updateView();
    }
    return true;
}
