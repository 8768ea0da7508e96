#pragma once
// What the player's three items do. They find their targets by themselves, so nobody chooses a place.

struct Cast;

namespace ItemSkills {
void release(const Cast& cast);
}
