#pragma once
// The card of a monster that the player meets for the first time: its photograph, what is special about it,
// and its values.

#include <functional>
#include <string>

#include "engine/nodes/Node.h"

class NewMonsterUI : public Node {
 public:
    NewMonsterUI(const std::string& monster, std::function<void()> closed);
};
