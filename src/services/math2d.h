#pragma once
// Plane geometry of the battle: distances, the range test, places around a point, directions. Points are
// those of the map, whose y axis points up. The radians here run clockwise, so that, turned into degrees,
// they are the rotation that points a picture drawn towards the right in that direction.

#include <cmath>
#include <numbers>
#include <vector>

#include "engine/data/Geometry.h"

namespace math2d {
inline double dist(Vec2 a, Vec2 b) {
    return std::sqrt((b.x - a.x) * (b.x - a.x) + (b.y - a.y) * (b.y - a.y));
}

// Ranges are ellipses: 0.8 times as high as they are wide.
inline constexpr double rangeHeight = 0.8;
// Whether a target of some size reaches into the range around a point.
bool pointInEllipse(Vec2 centre, Vec2 target, double radius, double target_radius = 0);

// Where `count` summoned units stand around a point: two side by side, three in a triangle, four in a square.
// Five have no places yet.
std::vector<Vec2> calcPos(Vec2 centre, int count, double diff = 30);
// Different whole numbers from `low` to `high`, in random order; all of them when there are fewer than
// `count`.
std::vector<int> getNRandom(int low, int high, int count);

// The direction from a to b.
inline double radians4point(Vec2 a, Vec2 b) { return std::atan2(a.y - b.y, b.x - a.x); }
// The point so far from p in that direction.
inline Vec2 pointAtCircle(Vec2 p, double radians, double radius) {
    return {p.x + std::cos(radians) * radius, p.y - std::sin(radians) * radius};
}
// The point nearest to p on the way from a to b.
Vec2 pointAtLineToPoint(Vec2 p, Vec2 a, Vec2 b);

constexpr double degrees2radians(double degrees) { return degrees * std::numbers::pi / 180; }
constexpr double radians2degrees(double radians) { return radians * 180 / std::numbers::pi; }
}  // namespace math2d
