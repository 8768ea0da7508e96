#pragma once
// States that units carry for a while. No skill lays any yet; here stands where the battle asks for them.

#include <string>

class ObjectBase;

namespace BuffBase {
// Lets the states of a unit go on for a frame and works out its attributes anew.
inline void tickBuffBase(ObjectBase& /*unit*/, double /*seconds*/) {}
// What shields leave of a blow.
inline double absorbDamage(ObjectBase& /*unit*/, double amount) { return amount; }
// Lays a state on a unit.
inline void addTimeBuff(ObjectBase& /*unit*/, const std::string& /*buff*/, ObjectBase* /*source*/) {}
// Whether a state sits in this place of the unit.
inline bool hasTimeBuff(const ObjectBase& /*unit*/, int /*occupied*/) { return false; }
}  // namespace BuffBase
