#pragma once
// What each battle starts with: lives, gold, weather, what may be built and who may fight. What stands on the
// map and who attacks is in the level's own modules.

#include <array>
#include <optional>
#include <string>
#include <vector>

#include "tables/Codes.h"
#include "tables/Table.h"
#include "tables/Words.h"

// A line of towers that may be built, named by its first tower.
struct TowerLimit {
    std::string id;
    int num = 0;    // how many may stand at once
    int level = 5;  // 3: no final form, 4: only the first of the two
    int talentLv = 3;
};

struct AltarLimit {
    bool canCallSoldier = true;
    bool canPlunder = true;
};

struct HeroLimit {
    int count = 3;
    std::vector<std::string> cantUp;  // heroes who may not join
};

// From this wave on heroes may walk this road. Written ["road:2", wave].
struct RoadOpening {
    std::string road;
    int wave = 0;
};

struct ItemAward {
    std::string itemId;
    int num = 0;
};

struct MapConfigRow {
    std::string mainID;
    std::string id;  // the same: "A0001-1"
    std::string name;
    Words text;  // what the battle asks for
    int maxHp = 0;
    int goldCount = 0;
    int weather = 0;                          // 0 sun, 1 night, 2 rain, 3 snow, 4 wind
    double changeWeaTime = 0;                 // ms between changes of the weather; 0: it stays
    std::array<int, 3> hpRating = {0, 0, 0};  // lives left for one, two and three stars
    std::vector<RoadOpening> addRoad;
    std::vector<TowerLimit> towerLimit;
    // That of a tower's line; null where it may not be built.
    const TowerLimit* limitOf(const std::string& tower) const;
    AltarLimit soldierTowLimit;
    HeroLimit heroLimit;

    // Read by nothing yet
    int powerCost = 0;
    int atkCount = 0;
    std::string scriptRating;
    std::vector<ItemAward> award;
};

// Keys are "A0001-1": a map and the way of playing it. 1 is mode 1 easy, 2 mode 1 hard, 4 mode 2, 5 mode 3.
extern constinit const Table<MapConfigRow> MapConfig;
// The number behind the map: its mode, and of mode 1 the difficulty.
constexpr int mapConfigIndex(int mode, int difficulty) {
    return mode == GAME_MODE_ONE ? difficulty : mode + 2;
}
// Tells the log which battle is asked for.
std::optional<MapConfigRow> getMapConfig(const std::string& mapId, int index);
