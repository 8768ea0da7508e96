#pragma once
// Points on the map, as paths and roads hold them: read from a level, edited, written back in rows.

#include <string>
#include <vector>

#include "engine/Geometry.h"

class Value;

std::vector<Vec2> readPoints(const Value& written);
// Rounded to whole map pixels.
Value pointsValue(const std::vector<Vec2>& points);
// The lines of a level module that hold the points, six to a row.
std::string dumpPoints(const std::vector<Vec2>& points);
