#pragma once
// Skills. One row type serves all four tables, because bullets and states treat them alike: those that units
// and towers cast by themselves, those that the player drops on the map, those that are never cast but always
// there, and the items bought for diamonds.

#include <array>
#include <optional>
#include <string>
#include <vector>

#include "tables/Forms.h"
#include "tables/Table.h"
#include "tables/Words.h"

// Gold for each unit struck. Written [chance, gold].
struct GoldChance {
    double chance = 0;
    int gold = 0;
};

// Soldiers, a monster or an area that the skill brings. Written [chance, id, count] or [chance, id, count,
// ms].
struct Summon {
    double chance = 0;
    std::string id;
    int count = 0;
    double lifetime = 0;  // read by nothing: soldiers and areas have their own
};

struct SkillRow {
    std::string mainID;
    int level = 0;
    Words name;
    Words typeText;
    Words skillText;  // "$" begins and ends what is highlighted
    Words weatherAddition;
    std::string icon;

    double skillCD = 0;                        // ms
    int CDplace = 0;                           // skills of one place share their cooldown
    std::array<double, 2> powerCost = {0, 0};  // [SKILL_COST_..., amount]; items: diamonds
    std::string sound;
    std::string roleAction;  // the caster's animation
    double bootTime = 0;     // ms that a boss needs to finish a great spell

    // Whom it may take as its target and whom it reaches.
    TargetFlags actionObject{};
    int target = 0;  // SKILL_FIND_...; 0: it takes no target
    double skillRange = 0;
    double manualRange = 0;  // of the ring under the player's finger

    std::string bulletType;
    int trajectory = 1;
    std::optional<Power> skillAttack;
    int attackType = 0;  // ATTACK_TYPE_...
    WeatherFactors weatherValue = sameInAllWeathers;
    std::vector<StateChance> hitState;
    std::vector<StateChance> selfState;
    double cleansing = 0;  // chance to take off harmful states
    double dispel = 0;     // chance to take off helpful states
    std::optional<GoldChance> skillAddGold;
    std::optional<Summon> callUnit;

    // Read by no rule
    std::string featureSkill;
    std::string effect;
    double castTime = 0;

    // Passive skills
    std::vector<std::string> buffs;
    std::vector<std::string> area;

    // Items
    std::array<int, 2> monsterCount = {0, 0};  // [least, most]
    int returnCount = 0;                       // path points back
    int towerCount = 0;
    std::string addBuffID;
};

extern constinit const Table<SkillRow> AutoSkillProperties;
extern constinit const Table<SkillRow> ManualSkillProperties;
extern constinit const Table<SkillRow> PassiveSkillProperties;
extern constinit const Table<SkillRow> RMBSkillProperties;
// Whichever of the first three tables it stands in; null when there is none.
const SkillRow* findHeroSkill(const std::string& id);

// Replaces fields by name, as bonds do.
void replaceFields(SkillRow& skill, const Value& fields);
