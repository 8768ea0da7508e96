#include "battle/map/TowerLocation.h"

#include <algorithm>

TowerLocation::TowerLocation(std::string id, Value state, Map& map)
    : Range(std::move(id), std::move(state), map) {
    // Whatever the level says: taps are told apart by this.
    radius_ = DEFAULT_RADIUS;
}

void TowerLocation::setRadius(double radius) {
    Range::setRadius(std::clamp<double>(radius, MIN_RADIUS, MAX_RADIUS));
}

Value TowerLocation::vardump() const {
    Value state = Range::vardump();
    state.set("defineId", defineId_);
    return state;
}
