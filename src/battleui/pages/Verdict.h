#pragma once
// Why a battle of mode 3 was won or lost: the lives that are left, and what the level asked for besides. What
// lost the battle is red.

#include <memory>

class MapRuntime;
class Node;

std::shared_ptr<Node> makeVerdict(const MapRuntime& rt);
// For who has won fewer in another mode: the lives that are left, of those that it takes.
std::shared_ptr<Node> makeWayToThreeStars();
