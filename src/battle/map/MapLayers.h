#pragma once
// The nodes of a map's view in which objects put their own.

class Node;

struct MapLayers {
    Node* batch = nullptr;  // units, towers, bullets: ordered by depth
    Node* marks = nullptr;  // above them: treetops, arches, what flies over the map
    Node* debug = nullptr;  // the editor's drawings; only there on a debug map
};
