#pragma once
// Which battles are open: the flags of the map one after the other, modes 2 and 3 together.

#include "tables/Words.h"

namespace Campaign {
inline constexpr int levels = 15;
// Three levels each: 1 is the meadow, 5 the swamp.
constexpr int landOf(int level) { return (level + 2) / 3; }

// The first level, and each whose neighbour before it has a star.
bool isOpen(int level);
int newestOpen();
// Modes 2 and 3 of a level open when it is won, once the sixth is.
bool hasAllModes(int level);
// Said to whoever taps what opens only with the victory on a level.
Words opensAfter(int level);
}  // namespace Campaign
