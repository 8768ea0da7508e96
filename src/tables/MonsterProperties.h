#pragma once
// The monsters and bosses of all levels. Ids beginning "1005" are bosses, "1006" borrows another's look.

#include <optional>

#include "tables/Fighter.h"
#include "tables/Table.h"

struct MonsterRow : Fighter {
    Words text;     // in the encyclopedia
    Words feature;  // on the card that announces a new monster

    int passValue = 0;  // lives that it costs
    double addExp = 0;  // for each living hero when it dies
    int AImode = 0;     // MONSTER_AI_MODE_...
    // It walks and fights for the first time, rests for the second, and so on: [ms, ms].
    std::optional<std::array<double, 2>> restCD;
    std::array<double, 2> bornPos = {0, 0};  // from the monster that bears it
    std::string sound_dead;
};

extern constinit const Table<MonsterRow> MonsterProperties;
