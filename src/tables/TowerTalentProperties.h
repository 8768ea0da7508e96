#pragma once
// The talents of the towers' final forms, level by level; each level states its whole effect.

#include <string>
#include <vector>

#include "engine/data/Value.h"
#include "tables/Forms.h"
#include "tables/Table.h"
#include "tables/Words.h"

struct TowerTalentRow {
    std::string mainID;
    int level = 0;
    int levelGold = 0;
    std::string nextLvID;  // empty at the top
    std::string clickIcon;
    Words name;
    Words text;        // what the talent does
    Words effectText;  // what this level gives

    Value changeBullets;                // for changeBullet()
    std::vector<StateChance> hitState;  // on what the tower's shots hit
    std::vector<StateChance> selfState;
    std::vector<SkillTrigger> AIskill;  // in place of all that the tower has
    // Soul arrows: each adds so much to the damage of every hit on its target, up to a cap.
    double addDamage = 0;
    double maxDamage = 0;
    double sputterDamage = 0;  // splash of fire arrows that are shells
    double killRestore = 0;    // souls for each monster that dies near
};

extern constinit const Table<TowerTalentRow> TowerTalentProperties;
