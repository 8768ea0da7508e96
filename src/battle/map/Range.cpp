#include "battle/map/Range.h"

#include <cmath>

Range::Range(std::string id, Value state, Map& map) : ObjectBase(std::move(id), std::move(state), map) {
    radius_ = std::round(state_["radius"].number());
    if (radius_ <= 0) radius_ = DEFAULT_RADIUS;
    valid_ = true;
}

void Range::setRadius(double radius) { radius_ = std::round(radius); }

Value Range::vardump() const {
    Value state = ObjectBase::vardump();
    state.set("radius", radius_);
    return state;
}
