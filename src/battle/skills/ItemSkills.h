#pragma once
// What the player's three items do. They find their targets by themselves, so nobody chooses a place.

class MapRuntime;
struct Cast;
struct SkillRow;

namespace ItemSkills {
void release(const Cast& cast);
// Who is missing, as a word of `WordLanguage`; nothing when somebody would feel the item now.
const char* whoIsMissing(const MapRuntime& runtime, const SkillRow& item);
}  // namespace ItemSkills
