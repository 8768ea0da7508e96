#include "battle/map/Path.h"

#include <cmath>

#include "battle/map/PointList.h"
#include "engine/data/Log.h"
#include "services/math2d.h"

namespace {
// The lowest of `count` places whose distance is smallest and within reach.
template <class Distance>
std::optional<int> nearest(int count, double reach, Distance distance) {
    std::optional<int> best;
    for (int i = 1; i <= count; ++i) {
        const double found = distance(i);
        if (found > reach || (best && found == reach)) continue;
        best = i, reach = found;
    }
    return best;
}
}  // namespace

Path::Path(std::string id, Value state, Map& map)
    : ObjectBase(std::move(id), std::move(state), map),
      points_(readPoints(state_["points"])),
      default_(classId_ == "path") {
    const Vec2 start = points_.empty() ? Vec2() : points_.front();
    setPosition(std::round(start.x), std::round(start.y));
    valid_ = true;
}

void Path::check(const char* operation, int index, int lowest) const {
    if (index < lowest || index > getPointsCount())
        broken("Path:" + std::string(operation) + "() - invalid point index " + std::to_string(index));
}

void Path::appendPoint(double x, double y) {
    points_.push_back({x, y});
    valid_ = true;
}

void Path::insertPointAfterIndex(int index, double x, double y) {
    check("insertPointAfterIndex", index, 0);
    points_.insert(points_.begin() + index, {x, y});
    valid_ = true;
}

void Path::movePoint(int index, double x, double y) {
    check("movePoint", index, 1);
    points_[index - 1] = {std::round(x), std::round(y)};
}

void Path::removePoint(int index) {
    check("removePoint", index, 1);
    points_.erase(points_.begin() + index - 1);
    valid_ = !points_.empty();
}

std::optional<int> Path::checkPointAtPoint(double x, double y, double checkDist) const {
    return nearest(getPointsCount(), checkDist, [&](int i) { return math2d::dist({x, y}, getPoint(i)); });
}

std::optional<int> Path::checkPointAtSegment(double x, double y, double checkDist) const {
    return nearest(getPointsCount() - 1, checkDist, [&](int i) {
        return math2d::dist({x, y}, math2d::pointAtLineToPoint({x, y}, getPoint(i), getPoint(i + 1)));
    });
}

Value Path::vardump() const { return withPoints(ObjectBase::vardump(), points_); }

std::string Path::dump(const std::string& label) const {
    return default_ ? label + " = {\n" + dumpPoints(points_) + "}" : "";
}
