/*
 * Finds what a tower has learned and lays a talent's states on a target.
 */
#include "battle/bullets/Talents.h"

#include "battle/map/TowerObject.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillBase.h"
#include "tables/TowerTalentProperties.h"

const TowerTalentRow* talentOf(const ObjectBase* shooter, int index) {
    // The cast gives null for a null shooter as well as for one who is no tower.
    const auto* tower = dynamic_cast<const TowerObject*>(shooter);
    return tower ? tower->talent(index) : nullptr;
}

void layTalentStates(const TowerTalentRow& talent, ObjectBase& tower, ObjectBase& target) {
    for (const StateChance& state : talent.hitState)
        if (SkillBase::isLucky(state.chance)) BuffBase::addTimeBuff(target, state.buff, &tower);
}
