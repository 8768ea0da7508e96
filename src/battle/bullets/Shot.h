#pragma once
// Who strikes whom, and with what: everything that a bullet is made from.

#include <memory>

#include "engine/data/Geometry.h"
#include "tables/BulletProperties.h"

class MapRuntime;
class ObjectBase;
class Path;
struct SkillRow;

enum Trajectory { STRAIGHT = 1, PARABOLA, CIRCLE };  // CIRCLE rises and turns first

struct Shot {
    MapRuntime& runtime;
    ObjectBase* source = nullptr;  // nobody, when the player's own items strike
    ObjectBase* target = nullptr;  // nobody, when a skill goes to a place on the map
    Vec2 point{};                  // that place
    BulletRow weaponConfig{};      // a copy: talents change it
    int trajectory = 0;

    // The skill that strikes; nothing for ordinary attacks.
    std::shared_ptr<const SkillRow> skillConfig{};
    int skillType = 0;
    // Where a monster that the skill brings walks on.
    const Path* path = nullptr;
    int pointIndex = 0;
};
