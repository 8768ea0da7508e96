#pragma once
// Soldiers, monsters and areas that skills bring.

#include <memory>
#include <string>

#include "engine/data/Geometry.h"

class ObjectBase;
class MapRuntime;
class Path;
struct Cast;
struct SkillRow;

void callUnits(const Cast& cast);
// A tower's only summon: a stove on the road. It waits until the last one has burned down.
bool putsUpTotem(const SkillRow& skill);
// A monster steps out there and goes on to this point of the path and the rest of it. It pays nothing.
void callMonster(MapRuntime& runtime, const std::string& id, Vec2 place, const Path& path, int next,
                 bool isMirrored);
// It lies there for as long as its row says, and hurts as hard as its caster can.
void callArea(MapRuntime& runtime, const std::string& id, std::shared_ptr<const SkillRow> skill,
              ObjectBase* caster, Vec2 place);
// An aura that follows its owner. One that he has already stays as it is.
void addAura(ObjectBase& owner, const std::string& area, std::shared_ptr<const SkillRow> skill,
             MapRuntime& runtime);
