#pragma once
// Tells where stars come from and what they are for. A tap beside the board closes it.

#include "engine/nodes/Node.h"

class ShowStarUI : public Node {
 public:
    ShowStarUI();
};
