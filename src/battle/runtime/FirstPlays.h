#pragma once
// What a player has not won yet decides what a battle teaches, and what it keeps back for later. Only
// victories in mode 1 count.

namespace FirstPlays {
// This level is played now, in mode 1, and was never won.
bool isFirstPlayOf(int level);
// The same in any mode.
bool isBeforeFirstVictoryOn(int level);
// Levels 1 and 2 until the first two regions are won: no altars yet, and no seats for heroes to come.
bool isBeginnersBattle();
// The second item helps most when the towers stand: from the fifth wave of level 3.
bool awaitsSecondItem();
}  // namespace FirstPlays
