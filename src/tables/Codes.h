#pragma once
// Names for the codes in data tables, level modules and the save file: their values stay as they are.

// Data durations are milliseconds, shares and chances count per ten thousand.
inline constexpr double MILLISECOND = 1000;
inline constexpr int FOUDATION_PERCENT = 10000;

enum GameMode { GAME_MODE_ONE = 1, GAME_MODE_TWO, GAME_MODE_THREE };
enum Difficulty { DIFFICULTY_MODE_EASY = 1, DIFFICULTY_MODE_HARD };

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
