#pragma once
// States that units carry for a while. No skill lays any yet; here stands where the battle asks for them.

class ObjectBase;

namespace BuffBase {
// Lets the states of a unit go on for a frame and works out its attributes anew.
inline void tickBuffBase(ObjectBase& /*unit*/, double /*seconds*/) {}
// What shields leave of a blow.
inline double absorbDamage(ObjectBase& /*unit*/, double amount) { return amount; }
}  // namespace BuffBase
