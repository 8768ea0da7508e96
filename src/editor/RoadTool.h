#pragma once
// Paints the tiles on which heroes can walk. What is painted belongs to one road, whose name is lit.

#include "editor/ToolBase.h"

class Road;

class RoadTool : public ToolBase {
 public:
    RoadTool(Toolbar& toolbar, Map& map);

    void setRoad(Road* road);
    Road* getRoad() const { return road_; }

    void selected(const std::string& buttonName) override;
    void unselected() override;
    bool onTouch(const EditorTouch& touch) override;

 private:
    Road* nextRoad() const;
    void paint(Vec2 tile);
    bool erase(Vec2 tile);

    Road* road_ = nullptr;
    Vec2 last_;
};
