#pragma once
// The notice that the levels can now be played in two more ways.

#include "engine/nodes/Node.h"

class OpenModeStudioUI : public Node {
 public:
    OpenModeStudioUI();
};
