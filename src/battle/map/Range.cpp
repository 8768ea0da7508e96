#include "battle/map/Range.h"

#include <algorithm>
#include <cmath>

Range::Range(std::string id, Value state, Map& map) : ObjectBase(std::move(id), std::move(state), map) {
    radius_ = std::round(state_["radius"].number());
    if (radius_ <= 0) radius_ = DEFAULT_RADIUS;
    valid_ = true;
}

void Range::setRadius(double radius) { radius_ = std::round(std::max<double>(radius, MIN_RADIUS)); }

Value Range::vardump() const {
    Value state = ObjectBase::vardump();
    state.set("radius", radius_);
    return state;
}

bool Range::change(const std::string& key, const Value& value) {
    if (key != "radius") return ObjectBase::change(key, value);
    setRadius(value.number());
    return true;
}
