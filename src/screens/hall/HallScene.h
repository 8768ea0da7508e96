#pragma once
// The hall: the world map, and above it every popup between two battles. Made anew for each visit.

#include "engine/nodes/Node.h"

class HallScene : public Node {
 public:
    // With a level, its level choice opens by itself.
    explicit HallScene(int showNextLv = 0);

 protected:
    void onEnter() override;
};
