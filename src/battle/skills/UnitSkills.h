#pragma once
// What one unit or tower can cast by itself, and what it is made of before bonds and passive skills.

#include <memory>
#include <string>
#include <vector>

#include "tables/Attributes.h"

struct SkillRow;

struct Trigger {
    double value;  // hit points: share of the maximum; else chance per ten thousand
    std::shared_ptr<const SkillRow> skill;
    double left;  // s until it is ready again
};

struct UnitSkills {
    Attributes nature;  // by its row, its level and the wave
    std::vector<Trigger> hpTriggerSkill, attackTriggerSkill, timeTriggerSkill;
    std::vector<std::string> manualSkill;
    std::vector<std::string> attackMode;  // round and round: "1" is a normal attack
    int attackCount_ = 0;
    double mp_ = 0;  // energy
};
