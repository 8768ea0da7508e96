#pragma once
// How a tower would look on its slot, before it is built.

#include <string>

#include "engine/data/Geometry.h"

struct TowerPreview {
    std::string picture;
    Vec2 offset;  // of the picture's middle from the slot
};
// `tower` names a line and a level: "160103".
TowerPreview previewOf(const std::string& tower);
