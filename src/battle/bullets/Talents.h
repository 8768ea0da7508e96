#pragma once
// What towers have learned about their shots.

class ObjectBase;
struct TowerTalentRow;

// Talent 1 or 2 of a tower; null for everybody else, and until it is learned.
const TowerTalentRow* talentOf(const ObjectBase* shooter, int index);
// Each of the talent's states by its own chance.
void layTalentStates(const TowerTalentRow& talent, ObjectBase& tower, ObjectBase& target);
