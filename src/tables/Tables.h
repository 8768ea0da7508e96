#pragma once
// All data tables together.

#include <vector>

struct AnyTable {
    const char* name;
    void (*load)();
};
extern const std::vector<AnyTable> allTables;

// Reads every table, so that a wrong file stops the game at its start and not in the middle of a battle.
void loadTables();
