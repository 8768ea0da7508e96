#pragma once
// Buttons and counters lie over the map. When a battle opens they lie beside what the player needs first, and
// whoever is about to leave the map below them shines through, as bosses and heroes do anywhere.

#include <vector>

#include "engine/data/Geometry.h"

class Map;
class Node;

namespace ClearView {
// Moves the map from where it is, as little as it takes to have slots, altars and heroes beside the controls,
// and the first monsters in sight. The column of items may cover a slot: then it begins folded. For a slot
// beyond the left or right edge the map goes a short way.
void open(Map& map, const std::vector<Node*>& controls, const Node& column);
// Whether it lies over a slot, an altar, an exit or a jungle item.
bool liesOverPlaces(const Node& control, const Map& map);
// Whether one of them lies over a part of the screen.
bool hides(const std::vector<Node*>& controls, const Rect& place);
// Every frame.
void showWhoMatters(const std::vector<Node*>& controls, const Map& map, double seconds);
}  // namespace ClearView
