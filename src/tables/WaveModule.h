#pragma once
// Who attacks in a level, and when: its waves with their groups of monsters, and how fast the heroes grow in
// this battle.

#include <array>
#include <string>
#include <vector>

class Value;

// Monsters of one kind that leave the spawn one after another.
struct WaveGroup {
    int num = 0;
    double delayTime = 0;     // ms from the wave's start to the first
    double intervalTime = 0;  // ms between two
    std::string resourceId;   // of MonsterProperties
    int pathId = 0;           // 4 stands for "path:4"
    int deadGold = 0;         // for each one killed
};

struct Wave {
    double delayTime = 0;  // ms from its start until the next wave comes by itself
    int award = 0;         // gold for calling it as early as possible
    std::vector<WaveGroup> groups;
};

struct WaveModule {
    std::vector<Wave> waves;               // wave 1 first
    std::vector<double> heroUpLevelLimit;  // experience from level i to i + 1; zeros at the end: no more
    double heroAddExp = 0;                 // for each attack of a hero
    std::array<double, 2> addMonsterHp{100, 100};  // percent in mode 1: easy, hard
};

// Problems are added as "round:2 sub_round:1 num: missing"; what has one is left out or keeps its default.
WaveModule readWaveModule(const Value& module, std::vector<std::string>& problems);
// The module of this name, such as "maps.MapA0001-1Monster"; its problems become error lines.
WaveModule loadWaveModule(const std::string& name);
