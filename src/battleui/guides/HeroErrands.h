#pragma once
// Where a hero would do more good than where he stands.

#include <cstddef>
#include <optional>

#include "engine/data/Geometry.h"

class MapRuntime;
class ObjectBase;
class SignRoom;

class HeroErrands {
 public:
    HeroErrands(const MapRuntime& rt, const SignRoom& room) : rt_(rt), room_(room) {}

    // Nothing if the way is not worth it.
    std::optional<Vec2> errandFor(const ObjectBase& hero) const;
    // Where most towers help him, if at least so many do, and no hero stands yet.
    std::optional<Vec2> post(std::ptrdiff_t towersNeeded) const;

 private:
    std::optional<Vec2> meeting(const ObjectBase& hero) const;
    std::ptrdiff_t towersAt(Vec2 place) const;

    const MapRuntime& rt_;
    const SignRoom& room_;
};
