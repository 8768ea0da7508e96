#pragma once
// Why a battle was won or lost: the lives that are left, of those that three stars would have taken, and what
// a level of mode 3 asked for besides. What lost the battle is red.

#include <memory>

class MapRuntime;
class Node;

std::shared_ptr<Node> makeVerdict(const MapRuntime& rt, bool isWon);
