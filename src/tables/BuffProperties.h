#pragma once
// States that units and towers carry for a while or for good: changed attributes, damage or healing in beats,
// shields, stuns.

#include <optional>
#include <string>
#include <vector>

#include "tables/Attributes.h"
#include "tables/Forms.h"
#include "tables/Table.h"

// By chance, per ten thousand, at each hit. Written [chance, x, source, y].
struct PowerChance {
    double chance = 0;
    Power power;
};

// Damage or healing in so many beats over the state's time. Written [x, source, y, beats].
struct BeatingPower {
    Power power;
    int beats = 1;
};

// A charge into the enemy. Written [most victims, x, source, y, damage kind].
struct Impact {
    int victims = 0;
    Power power;
    int attackType = 0;
};

// Strikes of these units hurt by so much more, per ten thousand.
struct Weakness {
    std::vector<std::string> to;
    double more = 0;
};

struct BuffFlags {
    bool coma = false;           // stunned
    bool forbidFly = false;      // flyers come down
    bool disappear = false;      // away from the map
    bool isHide = false;         // nobody can aim at it
    bool forbidStealth = false;  // comes up from underground
};

struct BuffRow {
    std::string mainID;
    int occupied = 0;       // a unit carries one buff in each of its slots
    int level = 0;          // a new buff pushes out an old one of its level or below
    double retainTime = 0;  // ms; 0: until it is cleared
    int buffType = 0;       // BUFF_TYPE_...
    // Of a passive skill {1, v} means v per cent more.
    std::vector<AttributeChange> buffData;

    BuffFlags addData;

    std::optional<BeatingPower> stateAttack;
    int attackType = 0;  // of stateAttack: ATTACK_TYPE_...
    std::optional<PowerChance> absorbShield;
    std::optional<PowerChance> reboundAttack;
    std::optional<Impact> impact;
    Weakness weakness;
    std::string effect;  // picture or effect on the unit
};

extern constinit const Table<BuffRow> BuffProperties;
// Replaces fields by name, as bonds do.
void replaceFields(BuffRow& buff, const Value& fields);
