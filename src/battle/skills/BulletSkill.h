#pragma once
// Skills that bullets carry to their targets, and those that lay states on everybody round a place.

struct Cast;

namespace BulletSkill {
void cast(const Cast& cast);
// States that the caster lays on himself.
void dealSelfStateSkill(const Cast& cast);
}  // namespace BulletSkill
