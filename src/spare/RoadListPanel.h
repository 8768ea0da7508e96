#pragma once
// For the map editor: all roads of a map in a row, to choose one of them or to add one. "road:4*" is the road
// that is open from the start.

#include <functional>
#include <string>
#include <vector>

#include "engine/nodes/Node.h"
#include "spare/LayoutParser.h"

class Map;
class Road;

namespace spare {
class RoadListPanel : public Node {
 public:
    RoadListPanel() { setSize({250, 24}); }

    // Lists the roads of this map and chooses the first.
    void setInfo(Map& map);
    // Null while the map has none.
    Road* getSelectedRoad() const;
    void addRoad();
    // Another road was chosen.
    std::function<void()> onChange;

 private:
    struct Entry {
        std::string roadId;  // empty for the one that adds a road
        LayoutParser::SkinButton* button;
    };
    void addEntry(const std::string& roadId, const std::string& label, Colour colour);
    void select(const std::string& roadId);

    Map* map_ = nullptr;
    std::vector<Entry> entries_;
    std::string selected_;
};
}  // namespace spare
