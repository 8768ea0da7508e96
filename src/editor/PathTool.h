#pragma once
// Draws the ways of the monsters, point by point.

#include <memory>
#include <optional>
#include <vector>

#include "editor/ToolBase.h"

class Label;
class Path;

struct PathPoint {
    Path* path = nullptr;  // none lies there
    int index = 0;
};
// Of all paths the point that is nearest to this place, when a finger there reaches it.
PathPoint pathPointAt(const Map& map, Vec2 at);

class PathTool : public ToolBase {
 public:
    PathTool(Toolbar& toolbar, Map& map);

    void selected(const std::string& buttonName) override;
    void unselected() override;
    bool onTouch(const EditorTouch& touch) override;

 private:
    void setCurrentPath(Path* path);
    // Moves of this touch move the point; its number is seen beside it.
    void hold(int point);
    void letGo();
    void movePoint(Vec2 to);

    void createPath(Vec2 at);
    void addPoint(Vec2 at);
    bool selectPoint(Vec2 at);
    bool removePoint(Vec2 at, bool all);

    Path* path_ = nullptr;
    std::vector<int> removed_;  // their numbers, by which waves know them: the next ones get them back
    std::optional<int> point_;
    std::shared_ptr<Label> pointLabel_;
};
