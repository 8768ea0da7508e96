#pragma once
// The eight heroes that players collect. Hit points, armour, attack and critical chance grow with the battle
// level and stand in HeroGrowth; stars raise skills only.

#include "tables/Fighter.h"
#include "tables/Table.h"

struct HeroRow : Fighter {
    Words text;  // description and strong point, joined by "$"
    std::string sound_battle;
    std::string sound_advance;

    // First levels of the manual, second and third skill; the star picks the level.
    std::array<std::string, 3> activeOrder;
    std::vector<std::string> manualSkill;
    std::vector<std::string> automaticSkill;

    double idleRestoreHP = 0;                      // per ten thousand of the maximum
    std::array<double, 2> questSpeed = {1000, 1};  // [a, b]: a x b ms of a task's work in each second
};

extern constinit const Table<HeroRow> HeroProperties;

// What a hero has at a level of the battle.
struct HeroGrowthRow : Attributes {
    std::string mainID;
    int level = 0;
};
// Ids are the hero's with the level behind it.
extern constinit const Table<HeroGrowthRow> HeroGrowth;
// Null when the hero does not grow to this level.
const HeroGrowthRow* heroGrowth(const std::string& hero, int level);
