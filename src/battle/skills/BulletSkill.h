#pragma once
// Skills that bullets carry to their targets, and those that lay states on everybody round a place.

#include <memory>

class ObjectBase;
struct Cast;
struct SkillRow;

namespace BulletSkill {
void cast(const Cast& cast);
// Everything that a skill does to the states of one whom it has reached: lays its own, takes others off.
void dealSkillHitState(ObjectBase& target, ObjectBase* caster, const std::shared_ptr<const SkillRow>& skill);
// States that the caster lays on himself.
void dealSelfStateSkill(const Cast& cast);
}  // namespace BulletSkill
