#pragma once
// Every tower at every level, and the altars. Levels 4 and 5 are the two final forms of a line; their talents
// stand in TowerTalentProperties.

#include <optional>

#include "tables/Fighter.h"
#include "tables/Table.h"

// A summon of the altar: [soldier id, gold].
struct SoldierPrice {
    std::string soldier;
    int gold = 0;
};

struct TowerRow : Fighter {
    int level = 0;
    int towerType = 0;  // TOWER_TYPE_...
    Words text;
    Words speedText;  // the attack rate in a word
    int levelGold = 0;
    int sellGold = 0;
    std::vector<int> atkPriority;  // AI modes, most wanted first; others are never shot
    bool fireEnabled = true;
    double addGoldCD = 1000;               // ms; addGold is earned each time
    std::vector<std::string> towerTalent;  // first levels of the two talents

    // Placement. Towers that a map places may have one value for each place.
    OneForEach<std::string> imageName;  // only of those; others have it in TowerObjectsProperties
    OneForEach<double> radius;
    OneForEach<double> radiusOffsetX, radiusOffsetY;  // from the slot to the middle of the tower
    OneForEach<double> offsetX, offsetY;              // from the slot to the picture
    // Where shots start when the tower shows its back; absent: as in front.
    std::optional<double> fireOffsetX2, fireOffsetY2;

    double collectRange = 0;  // monsters dying this near give souls

    // Altars
    double hitOffsetX = 0, hitOffsetY = 0;  // where the plundered coins land
    std::vector<SoldierPrice> soldiers;
    std::array<double, 2> restorePower = {0, 0};  // energy: [a second, full]
    double plunderRange = 0;
    std::array<double, 2> plunderFactor = {0, 0};  // gold: [for each monster, once]
};

extern constinit const Table<TowerRow> TowerProperties;
// Towers that belong to one map from its start. None yet.
extern constinit const Table<TowerRow> SpecialTowerProperties;
