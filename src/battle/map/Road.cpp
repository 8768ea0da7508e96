#include "battle/map/Road.h"

#include <algorithm>
#include <cmath>

#include "battle/map/PointList.h"
#include "engine/data/Fresh.h"
#include "engine/data/Log.h"

namespace {
int roadsMade = 0;
const Fresh clear([] { roadsMade = 0; });

Colour nextColour() {
    constexpr Colour colours[] = {{0, 0, 255},   {0, 255, 0},   {255, 0, 0},   {0, 255, 255},
                                  {255, 0, 255}, {255, 255, 0}, {0, 100, 255}, {255, 100, 0}};
    return colours[roadsMade++ % std::size(colours)];
}
}  // namespace

Road::Road(std::string id, Value state, Map& map)
    : ObjectBase(std::move(id), std::move(state), map),
      color(nextColour()),
      points_(readPoints(state_["points"])),
      isDefault_(state_["isDefault"].flag()),
      _isWalkable(isDefault_) {
    const Vec2 start = points_.empty() ? Vec2() : points_.front();
    setPosition(std::round(start.x), std::round(start.y));
    valid_ = !points_.empty();
}

void Road::appendPoint(double x, double y) {
    points_.push_back({x, y});
    valid_ = true;
}

void Road::removePoint(int index) {
    if (index < 1 || index > getPointsCount())
        broken("Road:removePoint() - invalid point index " + std::to_string(index));
    points_.erase(points_.begin() + index - 1);
    valid_ = !points_.empty();
}

std::optional<int> Road::checkPointAtPoint(double x, double y) const {
    const auto found = std::ranges::find(points_, Vec2{x, y});
    if (found == points_.end()) return std::nullopt;
    return static_cast<int>(found - points_.begin()) + 1;
}

Value Road::vardump() const {
    Value state = withPoints(ObjectBase::vardump(), points_);
    state.set("isDefault", isDefault_);
    return state;
}

// Without a tile it would not be read again.
std::string Road::dump(const std::string& label) const {
    if (points_.empty()) return "";
    return label + " = {\n" + (isDefault_ ? "    isDefault = true,\n" : "") + dumpPoints(points_) + "}";
}
