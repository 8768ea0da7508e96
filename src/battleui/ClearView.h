#pragma once
// Buttons and counters lie over the map. When a battle opens they lie beside what the player needs first, and
// whoever walks below them later shines through.

#include <vector>

class Map;
class Node;

namespace ClearView {
// Moves the map from where it is, as little as it takes to have slots, altars and heroes beside the controls.
// The column of items may cover a slot: it can be slid away.
void open(Map& map, const std::vector<Node*>& controls, const Node& column);
// Every frame.
void showWhoIsBelow(const std::vector<Node*>& controls, const Map& map, double seconds);
}  // namespace ClearView
