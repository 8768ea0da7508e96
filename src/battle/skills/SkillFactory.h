#pragma once
// Skills that units cast by themselves. None of them is known yet; here stands where the battle asks for
// them.

#include <string>
#include <vector>

class MapRuntime;
class ObjectBase;
struct SkillTrigger;

namespace SkillFactory {
// Takes the unit's present attributes as the base on which states build, and learns its skills.
void initSkillAndBuff(ObjectBase& unit, MapRuntime& runtime);
// A talent's skills take the place of all that the tower had.
inline void setAISkill(ObjectBase& /*tower*/, const std::vector<SkillTrigger>& /*skills*/) {}
inline void reduceSkilCD(ObjectBase& /*unit*/, double /*seconds*/) {}

// Each gives whether a skill was cast.
inline bool checkTimeTriggerSkill(ObjectBase& /*unit*/) { return false; }
inline bool checkAttackTriggerSkill(ObjectBase& /*unit*/, ObjectBase* /*target*/) { return false; }
// A skill that stands in the unit's routine in place of an attack.
inline void castInTurn(ObjectBase& /*unit*/, const std::string& /*skill*/, ObjectBase* /*target*/) {}
// `share` of the hit points is what a blow leaves.
inline bool checkHpTriggerSkill(ObjectBase& /*unit*/, double /*share*/) { return false; }
}  // namespace SkillFactory
