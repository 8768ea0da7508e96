#pragma once
// All data tables together.

// Reads every table, so that a wrong file stops the game at its start and not in the middle of a battle.
void loadTables();
