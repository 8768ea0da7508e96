#pragma once
// States that units carry for a while. No skill lays any yet; here stands where the battle asks for them.

#include <memory>
#include <string>
#include <vector>

#include "tables/BuffProperties.h"

class ObjectBase;
struct SkillRow;

namespace BuffBase {
// Lets the states of a unit go on for a frame and works out its attributes anew.
inline void tickBuffBase(ObjectBase& /*unit*/, double /*seconds*/) {}
// What shields leave of a blow.
inline double absorbDamage(ObjectBase& /*unit*/, double amount) { return amount; }
// Lays a state on a unit.
inline void addTimeBuff(ObjectBase& /*unit*/, const std::string& /*buff*/, ObjectBase* /*giver*/,
                        std::shared_ptr<const SkillRow> /*skill*/ = {}) {}
// Takes off all states of this type, BUFF_TYPE_...
inline void clearAllTimeBuff(ObjectBase& /*unit*/, int /*buffType*/) {}
// Whether a state sits in this place of the unit.
inline bool hasTimeBuff(const ObjectBase& /*unit*/, int /*occupied*/) { return false; }
// What hurts whoever strikes the unit.
inline std::vector<PowerChance> reboundAttacks(const ObjectBase& /*unit*/) { return {}; }
}  // namespace BuffBase
