#pragma once
// Names for the numbers of a battle: depths, camps, kinds of areas and items, modes, traits. Some of them
// stand in level modules and data tables, so their values stay as they are.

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

// Data durations are milliseconds, shares and chances count per ten thousand.
inline constexpr double MILLISECOND = 1000;
inline constexpr int FOUDATION_PERCENT = 10000;

// The roles of areas. Those without a word are kept for the map editor, and nothing happens there.
enum RangeType {
    BORN_RANGE = 1,  // monsters come
    END_RANGE = 2,   // and leave
    TYPE_BUILDING_RANGE = 3,
    SLOW_DOWN_RANGE = 4,
    SKILL_RANGE = 5,  // a mechanism: casts when it is tapped
    TASK_RANGE = 6,   // an errand for the heroes
    TYPE_PACKAGE_RANGE = 7,
    TYPE_THROW_ENEMY_RANGE = 8,
    JUMP_RANGE = 9,        // monsters vanish, and go on one point further
    HERO_BORN_RANGE = 10,  // heroes start
    HIDE_RANGE = 11,       // a bush
    ENTER_RANGE = 12,      // into a tunnel
    DAYE_RANGE = 13,       // a jungle item
    OUT_RANGE = 14,        // out of a tunnel
    AREA_RANGE = 15        // skill areas; never in level data
};

// Kinds of jungle items, which level data call "daye".
enum DayeType {
    DAYE_TYPE_ONE = 1,         // scenery
    DAYE_TYPE_THREE = 3,       // turns up by chance, then can be tapped
    DAYE_TYPE_FOUR = 4,        // always there, at its time it can be tapped
    DAYE_TYPE_FIVE = 5,        // always there, wakes up, then can be tapped
    DAYE_TYPE_SIX = 6,         // magic circle
    DAYE_TYPE_SEVEN = 7,       // essence
    DAYE_TYPE_SEVEN_TWO = 71,  // the home of essences
    DAYE_TYPE_EIGHT = 8        // treasure
};
enum DayeState { DAYE_STATE_IDLE = 1, DAYE_STATE_CAN_CLICK, DAYE_STATE_AFTER_CLICK };

enum GameMode { GAME_MODE_ONE = 1, GAME_MODE_TWO, GAME_MODE_THREE };
enum Difficulty { DIFFICULTY_MODE_EASY = 1, DIFFICULTY_MODE_HARD };
enum MapType { MAP_TYPE_NORMAL = 1, MAP_TYPE_PVP };

// Units with this sight fight in melee only and look at nobody.
inline constexpr double MELEE_VISION = 80;

enum WalkLayer { MONSTER_WALK_LAYER_EARTH = 1, MONSTER_WALK_LAYER_SKY, MONSTER_WALK_LAYER_UNDER };

enum MonsterAiMode {
    MONSTER_AI_MODE_ONE = 1,  // flees: heroes never pair with it and shoot it first
    MONSTER_AI_MODE_TWO,      // ranged, stands to shoot
    MONSTER_AI_MODE_THREE,    // ranged, walks on
    MONSTER_AI_MODE_FOUR,     // melee
    MONSTER_AI_MODE_Five      // an elf that heroes leave alone
};

enum TowerType {
    TOWER_TYPE_TOWER = 1,  // arrows
    TOWER_TYPE_TURRET,     // cannon
    TOWER_TYPE_MAGIC,
    TOWER_TYPE_ALTAR,
    TOWER_TYPE_SPECIAL  // placed by a map
};

// How full an altar is drawn when it is made.
inline constexpr int PLUNDER_EFF_STATE_ZERO = 0;

enum SkillType { SKILL_TYPE_AUTO = 1, SKILL_TYPE_MANUAL, SKILL_TYPE_PASSIVE, SKILL_TYPE_RMB };
enum SkillCost { SKILL_COST_NIL = 0, SKILL_COST_GOLD, SKILL_COST_MP };
enum SkillTarget { SKILL_FIND_FIRE_TARGET = 1, SKILL_FIND_RANGE_TARGET };

// damage = x / 10000 * source + y
enum AttackSource {
    ATTACK_SRC_NIL = 0,
    ATTACK_SRC_ATTACK,
    ATTACK_SRC_ARMOR,
    ATTACK_SRC_SRC_MAXHP,
    ATTACK_SRC_SRC_HP,
    ATTACK_SRC_DODGE,
    ATTACK_SRC_CRITICAL,
    ATTACK_SRC_CRITICALPOWER,
    ATTACK_SRC_GOLD,
    ATTACK_SRC_TARGET_MAXHP,
    ATTACK_SRC_TARGET_HP
};
enum AttackType { ATTACK_TYPE_DIRECT = 1, ATTACK_TYPE_REDUCE, ATTACK_TYPE_ADDHP };

enum BuffType { BUFF_TYPE_BAD = 1, BUFF_TYPE_GOOD };
inline constexpr int AREA_TYPE_AUREOLE = 2;  // follows its caster

enum FlyBtnType { FLY_BTN_TYPE_RETURN_GOLD = 1, FLY_BTN_TYPE_ADD_HERO_MAX_HP, FLY_BTN_TYPE_CHANGE_WEATHER };
enum TipsType {
    TipsType_RoundStart = 1,
    TipsType_HeroMove,
    TipsType_JiTanPlunder,
    TipsType_NewEnemy,
    TipsType_JiTanSummon,
    TipsType_ModeThree
};
