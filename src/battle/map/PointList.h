#pragma once
// Points on the map, as paths and roads hold them: read from a level, edited, written back in rows.

#include <string>
#include <vector>

#include "engine/data/Geometry.h"

class Value;

std::vector<Vec2> readPoints(const Value& written);
// What a level remembers of such an object: the points, in whole map pixels, in the place of its position.
Value withPoints(Value state, const std::vector<Vec2>& points);
// The lines of a level module that hold the points, six to a row.
std::string dumpPoints(const std::vector<Vec2>& points);
