#pragma once
// Points, sizes and rectangles as data files write them: [x, y], [width, height], [x, y, width, height]. What
// is missing is 0.

#include "engine/data/Geometry.h"
#include "engine/data/Value.h"

inline Vec2 pointOf(const Value& list) { return {list[0].number(), list[1].number()}; }
inline Size sizeOf(const Value& list) { return {list[0].number(), list[1].number()}; }
inline Rect rectOf(const Value& list) {
    return {list[0].number(), list[1].number(), list[2].number(), list[3].number()};
}
