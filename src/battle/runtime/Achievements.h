#pragma once
// Achievements that are reached in battles. Their awards wait in the achievement list.

namespace Achievements {
// Nothing when it was reached before.
void reach(const char* achievement);

// What counts over all battles.
void killed();
void built();
void summoned();
void plundered();
}  // namespace Achievements
