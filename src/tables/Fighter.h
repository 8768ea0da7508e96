#pragma once
// What the rows of heroes, soldiers, monsters and towers have in common: how they strike and shoot, and which
// skills they carry. Their bodies and pictures stand in the tables of map objects.

#include <array>
#include <string>
#include <vector>

#include "tables/Attributes.h"
#include "tables/Forms.h"
#include "tables/Words.h"

struct Fighter : Attributes {
    std::string mainID;
    Words name;

    // Its shots. Blows use the bullet NEAR_ATTACK_BULLET.
    std::string bulletType;
    int trajectory = 1;          // 1 straight, 2 parabola, 3 rises and circles first
    std::vector<int> enemyType;  // walk layers it may shoot at, most wanted first
    int atkNumber = 1;           // targets at once
    // From the middle of the body, for a unit that faces right; mirrored when it faces left, unless the
    // second pair says otherwise.
    double fireOffsetX = 0, fireOffsetY = 0;
    double fireOffsetX_L = 0, fireOffsetY_L = 0;
    std::string sound_attack;
    std::string sound_farAttack;

    std::vector<SkillTrigger> AIskill;
    std::vector<std::string> passiveSkill;
    // One entry for each attack, round and round: "1" is a normal attack, else a skill in its place.
    std::vector<std::string> attackMode;

    double maxMP = 0;  // 0: no energy
    // So much energy flows in over so many ms: [ms, amount].
    std::array<double, 2> restoreMP = {1000, 0};
    double restoreHP = 0;  // every RESTORE_HP_TIME
};
