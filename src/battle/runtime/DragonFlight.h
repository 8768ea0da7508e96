#pragma once
// The Frost Wyrm crosses the map from right to left and sneezes on every tower it passes. Meanwhile the unit
// itself waits off the map; at the end of the flight it is back where it took off, if it still lives.

#include <memory>
#include <vector>

#include "engine/data/Geometry.h"

class AniPlayer;
class ObjectBase;

class DragonFlight {
 public:
    explicit DragonFlight(ObjectBase& dragon);
    ~DragonFlight();

    void tick(double dt);
    bool isOver() const { return isOver_; }
    // What is seen stands still with the battle.
    void setPaused(bool paused) const;

 private:
    void freezeTowers();
    void land();

    ObjectBase& dragon_;
    Vec2 place_;
    std::shared_ptr<AniPlayer> view_;
    std::vector<int> frozen_;  // towers, by index: each once a flight
    bool isOver_ = false;
};
