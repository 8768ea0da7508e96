#pragma once
// Places for heroes in a battle's interface. A level may open only some of them, and the first two levels
// hide those for whom the player has no heroes yet.

#include "engine/data/Geometry.h"

namespace HeroSeats {
// Places that are seen, and how many of them may be filled.
int shown();
int open();
// The middle of a place, counted from 0, from the middle of the screen's left edge.
Vec2 placeOf(int seat);
// From there to the lower end of the places that are seen.
double lowest();
}  // namespace HeroSeats
