#pragma once
// Units that fight beside the heroes for a while: the altar's soldiers, the cannon tower's fire totems, and
// what skills summon.

#include "tables/Fighter.h"
#include "tables/Table.h"

struct SoldierRow : Fighter {
    double liveTime = 0;  // ms
};

extern constinit const Table<SoldierRow> SoldierProperties;
