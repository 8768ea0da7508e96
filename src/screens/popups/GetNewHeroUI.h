#pragma once
// Celebrates a hero that the player has just got. It only shows: whoever grants the hero has done so already.

#include <functional>
#include <string>

#include "engine/nodes/Node.h"

class GetNewHeroUI : public Node {
 public:
    // `closed` is called when a tap has closed it; may be empty.
    GetNewHeroUI(const std::string& hero, std::function<void()> closed);
};
