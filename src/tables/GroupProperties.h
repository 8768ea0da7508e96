#pragma once
// Bonds: what two heroes give each other when both sit in the line-up.

#include <array>
#include <map>
#include <string>
#include <vector>

#include "engine/data/Value.h"
#include "tables/Attributes.h"
#include "tables/Forms.h"
#include "tables/Table.h"
#include "tables/Words.h"

// What a bond gives one of its heroes.
struct BondGift {
    std::string icon;
    Words name;  // what the player reads about it
    std::vector<AttributeChange> attributes;
    std::map<std::string, Value> changes;  // by the id of a skill, buff or area: fields for replaceFields()
    // Further skills
    std::vector<std::string> passiveSkill;
    std::vector<SkillTrigger> AIskill;
    std::string addBuffId;  // of the hit-point button
};

struct GroupRow {
    std::string mainID;
    std::array<std::string, 2> activateHero;
    Words groupName;
    std::map<std::string, BondGift> gifts;  // by hero
};

extern constinit const Table<GroupRow> GroupProperties;
// Those whose two heroes are both in the line-up.
std::vector<const GroupRow*> bondsOf(const std::array<std::string, 3>& lineUp);
