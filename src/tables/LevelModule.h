#pragma once
// Level modules are data in a small notation: who stands on a map, who attacks it. It looks like a program
// and is none: only the forms below are read, and nothing is ever run.
//
//     -- comment
//     local map = {}
//     map.size = {width = 1400, height = 800}
//     map["name"] = "Meadow \"1\""
//     return map
//
// Values are numbers, quoted texts, true, false, tables (of `k = v` and `["k"] = v`, or of plain values) and
// names given before.

#include <string>
#include <string_view>

#include "engine/data/Value.h"

struct LevelModuleResult {
    Value value;
    std::string error;  // "line 12: ..."; empty when all went well
};
LevelModuleResult readLevelModule(std::string_view text);

// Of level 1: "A0001".
std::string mapIdOf(int level);
// "maps.MapA0001-1Data" says who stands on that map in mode 1, "maps.MapA0001-1Monster" who attacks it.
std::string levelModuleName(const std::string& mapId, int mode, const char* part);
// It lies in "levels/MapA0001-1Data.lua".
std::string levelModuleFile(std::string_view moduleName);

// Records take one line for each key, in alphabetical order; lists and what is inside a record stay on one.
std::string writeLevelValue(const Value& value);
