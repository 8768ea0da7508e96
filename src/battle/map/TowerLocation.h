#pragma once
// A place where the player may build a tower. How it looks, and building itself, is TowerLocationBehavior's
// work.

#include "battle/map/Range.h"

class TowerLocation : public Range {
 public:
    static constexpr int DEFAULT_RADIUS = 35;
    TowerLocation(std::string id, Value state, Map& map);

    const std::string& getDefineId() const { return defineId_; }
    void setRadius(double radius) override;
    Value vardump() const override;
};
