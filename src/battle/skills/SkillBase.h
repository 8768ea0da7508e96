#pragma once
// What bullets, skills, states and areas all ask: how strong something is, whom it may reach, and what the
// bonds of the line-up change in it.

#include <string_view>
#include <vector>

#include "engine/data/Geometry.h"
#include "tables/Forms.h"

class MapRuntime;
class ObjectBase;
class Value;
struct SkillRow;

namespace SkillBase {
// A whole number from 1 to 10000, to hold against a chance.
int draw();
inline bool isLucky(double chance) { return draw() <= chance; }

// Never rounded. `target` counts for powers that feed on its hit points, `skill` for the weather; either may
// be nobody, and so may the source.
double calcAttack(const ObjectBase* source, const Power& power, const ObjectBase* target,
                  const SkillRow* skill);

// What a unit's armour leaves of a skill's damage; true damage it does not lessen. Never below 0.
double lessen(double damage, int attackType, const ObjectBase& target);

// By how much more whoever is healed by this one gains: some heroes have a gift for it.
double healingGift(const ObjectBase* healer);

// The living units around a point that these flags name, `maxCount` at most. The caster himself needs the
// flag "self", whatever he is.
std::vector<ObjectBase*> dealTarget(const MapRuntime& runtime, Vec2 centre, double distance, int maxCount,
                                    const TargetFlags& actionObject, const ObjectBase* caster);
bool checkSkillTarget(const ObjectBase& unit, const TargetFlags& actionObject, const ObjectBase* caster);

// Null when no bond of this battle changes the row with this id.
const Value* changesOf(std::string_view mainID);
// Lays them over a copy of a skill, state or area that has just been taken from its table.
template <class Row>
void dealChangeData(Row& row) {
    if (const Value* changes = changesOf(row.mainID)) replaceFields(row, *changes);
}
}  // namespace SkillBase
