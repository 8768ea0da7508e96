#pragma once
// All roads of a map in a row, to choose one of them or to add one: "road:4*" is the road that is open from
// the start. The road tool does without it and goes from road to road.

#include <functional>
#include <string>
#include <vector>

#include "engine/nodes/Node.h"

class Button;
class Map;
class Road;

class RoadListPanel : public Node {
 public:
    RoadListPanel();

    // Lists the roads of this map and chooses the first.
    void setInfo(Map& map);
    // Null while the map has none.
    Road* getSelectedRoad() const;
    void addRoad();
    // Another road was chosen.
    std::function<void()> onChange;

 private:
    void addEntry(const std::string& label, Colour colour, std::function<void()> click);
    void select(const std::string& roadId);

    Map* map_ = nullptr;
    std::string selected_;
};
