#pragma once
// Names for the numbers of a battle: depths, camps and what the interface is told, beside the codes of the
// data tables.

#include "tables/Codes.h"

// Depths within the layer that holds the units. What is ordered by height stands at MAX_OBJECT_ZORDER - y, so
// that lower things cover higher ones.
enum Depth {
    TOWER_LOCATION_ZORDER = -1,
    AUREOLE_IMAGE_ZORDER = -1,  // under a unit
    OBJECT_BUFF_ZORDER = 1,     // on a unit
    AREA_IMAGE_ZORDER = 1,
    DEFAULT_OBJECT_ZORDER = 100,
    MAX_OBJECT_ZORDER = 20000,
    BULLET_ZORDER = 21000,
    HP_BAR_ZORDER = 30000
};

inline constexpr int HP_BAR_OFFSET_Y = 10;
inline constexpr int LEVEL_LABEL_OFFSET_Y = 26;
inline constexpr int LEVEL_LABEL_FONT_SIZE = 16;
// Roads are drawn with tiles of this size; heroes may stand within half a tile of a road's point.
inline constexpr int MAP_TILE_SIZE = 16;

// A camp is one bit; a mask holds the camps that its owner may hit.
enum Camp {
    NO_CAMP = 0,
    TOWER_CAMP = 1,
    HERO_CAMP = 2,  // summoned soldiers too
    NPC_CAMP = 3,   // what areas carry when nothing else is said
    SOLDIER_CAMP = 4,
    MONSTER_CAMP = 8,  // bosses too
    BOSS_CAMP = 16,
    KING_CAMP = 32
};
inline constexpr int TOWER_CAMP_MASK = MONSTER_CAMP | BOSS_CAMP;
inline constexpr int HERO_CAMP_MASK = MONSTER_CAMP | BOSS_CAMP;
inline constexpr int SOLDIER_CAMP_MASK = MONSTER_CAMP | BOSS_CAMP;
inline constexpr int MONSTER_CAMP_MASK = HERO_CAMP;
inline constexpr int BOSS_CAMP_MASK = HERO_CAMP | SOLDIER_CAMP;
inline constexpr int KING_CAMP_MASK = 0;

enum DayeState { DAYE_STATE_IDLE = 1, DAYE_STATE_CAN_CLICK, DAYE_STATE_AFTER_CLICK };

enum MapType { MAP_TYPE_NORMAL = 1, MAP_TYPE_PVP };

// How full an altar is drawn when it is made.
inline constexpr int PLUNDER_EFF_STATE_ZERO = 0;

enum FlyBtnType { FLY_BTN_TYPE_RETURN_GOLD = 1, FLY_BTN_TYPE_ADD_HERO_MAX_HP, FLY_BTN_TYPE_CHANGE_WEATHER };
enum TipsType {
    TipsType_RoundStart = 1,
    TipsType_HeroMove,
    TipsType_JiTanPlunder,
    TipsType_NewEnemy,
    TipsType_JiTanSummon,
    TipsType_ModeThree
};
