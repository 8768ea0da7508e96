#pragma once
// What an errand for the heroes brings, and what is written at it.

#include <string>

#include "tables/StableGameProperties.h"

class Map;
class RangeObject;

namespace Errands {
// More gold, and sooner, with somebody who knows his business.
TaskBonus bonus(const Map& map);
void offer(RangeObject& errand);
// One thing at a time.
void write(RangeObject& errand, const std::string& words, double height);
}  // namespace Errands
