#pragma once
// Skills of heroes, monsters and towers, from what a unit learns to the moment at which one takes effect.
//
// SkillSetup.cpp: what a unit can do. SkillTriggers.cpp: when it casts by itself. SkillCasting.cpp: whether
// it can pay, its gesture, the effect. BulletSkill.cpp: skills that are carried by bullets.

#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "engine/data/Geometry.h"

class Map;
class MapRuntime;
class ObjectBase;
struct Attributes;
struct SkillRow;
struct SkillTrigger;
struct Trigger;

// One cast: who, what, at whom or where.
struct Cast {
    MapRuntime& runtime;
    std::shared_ptr<const SkillRow> skill;
    int skillType;                 // SKILL_TYPE_...
    ObjectBase* source = nullptr;  // nobody for items
    ObjectBase* target = nullptr;
    std::optional<Vec2> point{};  // on the map; else it goes by its source and target
};

namespace SkillFactory {
// Learns its skills and works out its attributes. May be repeated at any time: everything is replaced, while
// running cooldowns and states go on. The first time the unit's present attributes are taken for its nature.
void initSkillAndBuff(ObjectBase& unit, MapRuntime& runtime);
// The same for a unit that has reached a new level, with the values of that level.
void grow(ObjectBase& unit, const Attributes& level, MapRuntime& runtime);
// In place of all that a tower or monster casts by itself.
void setAISkill(ObjectBase& unit, const std::vector<SkillTrigger>& skills);

// Cooldowns and energy, each frame.
void reduceSkilCD(ObjectBase& unit, double seconds);
// Each gives whether a skill was cast. Chances of timed skills count for a sixtieth of a second, so that they
// come as often in long frames as in short ones.
bool checkTimeTriggerSkill(ObjectBase& unit, double seconds);
bool checkAttackTriggerSkill(ObjectBase& unit);
// `share` of the hit points is what a blow leaves.
bool checkHpTriggerSkill(ObjectBase& unit, double share);
// The one that calls a hero back at once; null for none.
Trigger* reviveSkill(ObjectBase& hero);
// Takes the unit's next turn. True: it is to strike or shoot now; else it has cast, or let the turn pass.
bool takeTurn(ObjectBase& unit);

// Finds the target that the skill asks for and pays; nothing is given back. False when either fails.
bool checkIsSkillPowerEnough(ObjectBase& caster, const SkillRow& skill, ObjectBase*& target);
// The caster's gesture, and the skill when it strikes. In turn of an attack, pauses begin anew.
void playSkillAni(const Cast& cast, bool isInTurn = false);
// The skill itself, at once: how the player's skills and those of things on the map are cast.
void releaseSkill(const Cast& cast, bool isInTurn = false);
// A hero's skill that the player drops on the map, as it would strike now; null for an id that does not
// exist.
std::shared_ptr<const SkillRow> manualSkill(const std::string& id);
// He drops it, and pays what it costs.
void castManual(MapRuntime& runtime, const std::string& id, Vec2 point);
// Those that the player can drop, all ready: once the heroes have learned theirs.
void listManualSkills(Map& map);
// As the bonds of this battle have it; null for an id that does not exist.
std::shared_ptr<const SkillRow> autoSkill(const std::string& id);
}  // namespace SkillFactory
