#include "battle/map/Path.h"

#include <algorithm>
#include <cmath>

#include "battle/map/Map.h"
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

// --- Room for bodies

// Where the lines that run this way cross the height of a point, on average.
double Path::middleOfRoad(Vec2 point, Vec2 way) const {
    constexpr double widest = 60, sameWay = 0.8;
    double sum = 0;
    int lines = 0;
    for (const std::string& id : map_.getPathIds()) {
        const auto& line = static_cast<const Path&>(*map_.getObject(id)).points_;
        for (std::size_t i = 1; i < line.size(); ++i) {
            const Vec2 from = line[i - 1], to = line[i], part = to - from;
            if ((from.y <= point.y) == (to.y <= point.y)) continue;
            const double x = from.x + part.x * (point.y - from.y) / part.y;
            const double alike = (part.x * way.x + part.y * way.y) / (part.length() * way.length());
            if (std::abs(x - point.x) < widest && alike > sameWay) sum += x, ++lines;
        }
    }
    return lines > 0 ? sum / lines : point.x;
}

// Lines are as far apart as feet need it. Where a road climbs, bodies on them hide each other: there they are
// seen farther from its middle, but still on it. For the battle itself they stay on their lines.
void Path::preparePlay() {
    ObjectBase::preparePlay();
    constexpr double halfRoad = 44, wider = 1.5, slope = 0.5, steep = 0.9;
    asides_.assign(points_.size(), 0);
    for (std::size_t i = 1; i + 1 < points_.size(); ++i) {
        const Vec2 way = points_[i + 1] - points_[i - 1];
        const double climb = std::abs(way.y) / way.length();
        if (!(climb > slope)) continue;
        const double fromMiddle = points_[i].x - middleOfRoad(points_[i], way), far = std::abs(fromMiddle);
        const double room = std::clamp(halfRoad - far, 0.0, wider * far);
        asides_[i] = std::copysign(room, fromMiddle) * std::min(1.0, (climb - slope) / (steep - slope));
    }
}

double Path::asideAt(int index, double share) const {
    return asides_.empty() ? 0 : std::lerp(asides_.at(index - 1), asides_.at(index), share);
}

Value Path::vardump() const { return withPoints(ObjectBase::vardump(), points_); }

std::string Path::dump(const std::string& label) const {
    return default_ ? label + " = {\n" + dumpPoints(points_) + "}" : "";
}
