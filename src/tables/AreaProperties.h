#pragma once
// Circles on the map that act on whoever is inside: clouds, burning ground, and auras that follow their
// owner.

#include <optional>
#include <string>
#include <vector>

#include "tables/Attributes.h"
#include "tables/Forms.h"
#include "tables/Table.h"
#include "tables/Words.h"

// Damage or healing at a steady beat. Written [chance, x, source, y, ticks, damage kind, most targets].
struct AreaPower {
    double chance = 0;
    Power power;
    int ticks = 1;  // over the area's whole life
    int attackType = 0;
    int limit = 0;  // not applied: all inside are struck
};

// A state laid by chance at a steady beat: first one draw for the area, then one for each unit inside.
// Written [chance, buff id, ms].
struct AreaState {
    double chance = 0;
    std::string buff;
    double interval = 0;
};

struct AreaRow {
    std::string mainID;
    std::string name;
    std::string areaText;
    int level = 0;
    int areaType = 0;  // 1 stays where it was made, AREA_TYPE_AUREOLE follows its owner
    double areaRadius = 0;
    double areaTime = 0;   // ms; -1: no end
    int areaMaxCount = 0;  // not applied: it acts on all inside
    TargetFlags actionObject{};
    std::optional<AreaPower> areaAttackValue;
    std::optional<AreaState> addState;
    std::vector<AttributeChange> changeState;
    WeatherFactors weatherValue = sameInAllWeathers;  // the skill's own count

    std::string effect;     // plays once before the picture appears
    std::string areaImage;  // picture, or effect that plays on
    std::string hitImage;   // effect on each unit inside
    std::string sound;
    std::string featureSkill;  // read by nothing
};

extern constinit const Table<AreaRow> AreaProperties;
// Replaces fields by name, as bonds do.
void replaceFields(AreaRow& area, const Value& fields);
