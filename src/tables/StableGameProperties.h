#pragma once
// The game's named constants. Unless said otherwise shares, chances and factors count per ten thousand, times
// in ms, speeds in pixels a second.

#include <array>
#include <string>
#include <vector>

#include "tables/Words.h"

// Written [time, gold].
struct TaskBonus {
    double time = 0;
    double gold = 0;
};

struct StableGame {
    // Bullets and towers
    std::string NEAR_ATTACK_BULLET;        // every blow of heroes, soldiers and monsters
    std::string FOUR_LV_TOWER_BULLET_ID;   // the arrow that carries poison
    std::string FIVE_LV_TOWER_BULLET_ID;   // the arrow that carries the soul-arrow talent
    double SOUL_ATTACK_CLEAR_CD = 0;       // without a soul arrow, a monster loses its stacked damage
    std::string FOUR_LV_TURRET_BULLET_ID;  // the shell that carries the big burst
    std::string FIVE_LV_TURRET_BULLET_ID;  // the lightning that carries both talents
    std::string FIRE_ARROW_BULLET_ID;
    std::string FIRE_TOTEM_BULLET_ID;          // costs its shooter the damage it deals
    std::string FOUR_LV_MAGIC_SOUL_BULLET_ID;  // the soul bullet of tower 160304
    double FOUR_LV_MAGIC_TIME_RESTORE = 0;     // souls a second
    double FOUR_LV_MAGIC_NEED_SOULS = 0;       // for two soul bullets
    double FOUR_LV_MAGIC_FIRE_INTERVAL = 0;    // between the two
    double FOUR_LV_MAGIC_ADD_ATTACK = 0;       // factor of a soul strike's damage
    double FOUR_LV_MAGIC_ADD_PERCENT_ATT = 0;  // once more for each earlier strike of the series
    double FOUR_LV_MAGIC_CLEAR_TIME = 0;       // without a strike, the series ends
    int FIVE_LV_TOWER_POISON_BUFF_OCCP = 0;    // slot of the poison of tower 160104
    double TIE_SHAN_ADD_CRI = 0;               // critical chance that Ghost Cut adds to its own strike
    double TOWER_CD_SKILL_FIRST_CD = 0;        // share of its cooldown that a talent's skill waits at first
    std::array<int, 3> TOWER_SOLDIER_NUMS{};   // soldiers of each of an altar's summons
    double MONSTER_DIE_ADD_PLUNDER_POWER = 0;  // energy for every altar

    // Auras: sizes of their pictures under heroes and soldiers, and under all others
    double QI_AUREOLE_SCALE_HERO = 0;
    double QI_AUREOLE_SCALE_TOWER = 0;
    double AI_AUREOLE_SCALE_HERO = 0;
    double AI_AUREOLE_SCALE_TOWER = 0;

    // Heroes
    double RESTORE_HP_TIME = 0;                 // beat of restoreHP
    double IDLE_RESTORE_HP_TIME = 0;            // beat of idleRestoreHP
    double HERO_DEAD_ADD_TIME = 0;              // s, added to the wait for each earlier death
    double HERO_DEAD_MAX_TIME = 0;              // s
    std::vector<int> HERO_RELIVE_NEED_DIAMOND;  // for the first, second, ... paid revival of a battle
    int HERO_RESET_COST_DIAMOND = 0;
    int WATER_ELENTAL_ATT_COUNT = 0;              // the water elemental dies at this attack
    double KAI_ER_MANUL_SKILL_COST_GOLD = 0;      // share of the gold held
    std::array<TaskBonus, 3> PENG_MO_WANG_QUEST;  // while hero 110203 is on the map, at stars 3 to 5
    double LOVE_RIVAL_CD = 0;
    std::string LOVE_RIVAL_BUFF_ID;
    double GROUP_21_RANDOM = 0;  // chance of a weather button and a charge of healing dew

    // Bosses, and taps that break their spells
    double YAN_MO_ADD_HP_RANDOM = 0;   // chance to heal when boss 100504 lies down to rest
    double YAN_MO_RELEASE_RANDOM = 0;  // chance of its lava when it rises
    int YAN_MO_TOWER_CLICK_COUNT = 0;
    double BING_LONG_FLY_SPEED = 0;
    int BING_LONG_TOWER_CLICK_COUNT = 0;
    int WEATHER_TOWER_CLICK_COUNT = 0;
    std::array<double, 3> DA_E_MO_CLICK_RETURN_RANDOM{};  // chance of the first, second and third tap
    double XUE_QIU_SEVEN_SPEED = 0;                       // the snowball on levels 7 and 8
    double XUE_QIU_NINE_SPEED = 0;                        // and on level 9
    int XUE_QIU_CLICK_COUNT = 0;

    // Weather
    double CHANGE_WEATHER_AUTO_TIME = 0;
    double MACHINE_RETAIN_TIME = 0;  // a weather set at a machine holds
    double MACHINE_CHANGE_TIME = 0;  // a machine's button shows each weather
    double MACHINE_COOLDOWN_TIME = 0;
    double WINDY_EFF_SHOW_TIME = 0;          // between two gusts
    double CHANGE_WEATHER_BTN_INTERVAL = 0;  // a falling weather button shows each weather
    double RETURN_ORIGINAL_WEATHER_TIME = 0;
    double FLY_BTN_SPEED = 0;

    // Rules of mode 3
    int WUSHA_ELVES_COUNT = 0;  // Snowkin killed that lose level 7
    double ROUND_CHECK_CD = 0;  // level 9: from a wave's start to its magic circles
    double FA_ZHEN_RETAIN_TIME = 0;
    double Essence_CHECK_CD = 0;
    double Essence_RETAIN_TIME = 0;
    int Essence_NEED_COUNT = 0;
    double ADD_HP_PERCENT = 0;  // level 11: for each kill
    double ADD_ATTACK_PERCENT = 0;
    double MAX_HP_PERCENT = 0;
    double MAX_ATTACK_PERCENT = 0;
    std::vector<int> KILL_MONSTER_COUNT;  // level 12: kills that bring the first, second, ... key
    double TREASURE_CHECK_CD = 0;         // level 14: from a wave's start to its treasure
    double TREASURE_RETAIN_TIME = 0;
    int TREASURE_NEED_COUNT = 0;

    // Guides
    double RMB_GUIDE_BEFORE_TIME = 0;
    std::array<std::string, 3> FIRST_GUIDE_WORD;
    std::array<Words, 5> PINGTU_GUIDE_WORD;  // for levels 2 to 6
    std::array<Words, 1> PROP_GUIDE_WORD;
    std::array<Words, 3> DAILY_GUIDE_WORD;
};

// StableGameProperties().NEAR_ATTACK_BULLET
const StableGame& StableGameProperties();
