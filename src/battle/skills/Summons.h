#pragma once
// Soldiers, monsters and areas that skills bring. None come yet; here stands where skills ask for them.

#include <string>

class ObjectBase;
class MapRuntime;
struct Cast;

inline void callUnits(const Cast& /*cast*/) {}
// An aura that follows its owner.
inline void addAura(ObjectBase& /*owner*/, const std::string& /*area*/, MapRuntime& /*runtime*/) {}
