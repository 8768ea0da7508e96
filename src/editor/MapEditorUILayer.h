#pragma once
// The map editor over a battle map: toolbar, inspector, a grid on the ground and the name of what is edited.
// It takes every touch until the battle starts.

#include <optional>

#include "engine/nodes/Node.h"

class Map;
class ObjectInspector;
class Toolbar;

class MapEditorUILayer : public Node {
 public:
    // The map must be one that can be edited, and be seen already.
    explicit MapEditorUILayer(Map& map);

    Map& map_;

 private:
    void addTools();
    void addInspector();
    void addNames();
    void addGrid();
    void takeTouches();

    Toolbar* toolbar_;
    ObjectInspector* inspector_;
    std::optional<int> finger_;
};
