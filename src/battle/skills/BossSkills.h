#pragma once
// Great spells of three bosses, which are more than a gesture and what follows from it. The Frost Wyrm leaves
// the map and flies over the towers. The Knarama brews lava, and the player can tap it out of his hands. The
// Demara yawns, vanishes, and calls an army in his sleep until he is tapped awake.
//
// Whoever is away from his place cannot be stunned: he would never come back.

class ObjectBase;
struct Cast;
struct SkillRow;

namespace BossSkills {
inline constexpr const char *flight = "130428", *lava = "130414", *teleport = "130417", *army = "130426";

// Not with heroes or soldiers around: then the flight counts as done.
bool canTakeOff(ObjectBase& boss, const SkillRow& skill);
// False for all other skills, and where the gesture is still to be made.
bool dealSpecialSkill(const Cast& cast);
// The Demara goes back to where he fell asleep, and fights on.
void wakeUp(ObjectBase& boss);
}  // namespace BossSkills
