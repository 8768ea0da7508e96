#pragma once
// Places for heroes in a battle's interface. A level may open only some of them, and the first two levels
// hide those for whom the player has no heroes yet.

namespace HeroSeats {
// Places that are seen, and how many of them may be filled.
int shown();
int open();
}  // namespace HeroSeats
