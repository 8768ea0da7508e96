#pragma once
// A battle on a straight road with a few monsters, and how to wait, kill and count wounds in any battle.

#include <string>
#include <vector>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "battles/BattlePlayer.h"
#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "tables/LevelModule.h"

// `groups` of each wave: {num, delayTime, intervalTime, monster}.
struct Group {
    int num;
    double delayTime, intervalTime;
    const char* monster = "100401";
};

// Puts these waves in the place of a level's.
inline void writeWaves(const std::vector<std::vector<Group>>& waves, int level, int mode) {
    std::string text = "local m = {}\nm.objects = {total = " + std::to_string(waves.size()) +
                       ", heroUpLevelLimit = {}, heroAddExp = 0, addMonsterHp = {100, 150}";
    for (std::size_t wave = 0; wave < waves.size(); ++wave) {
        text += ",\n[\"round:" + std::to_string(wave + 1) +
                "\"] = {delayTime = 30000, award = 40, total = " + std::to_string(waves[wave].size());
        for (std::size_t i = 0; i < waves[wave].size(); ++i) {
            const Group& group = waves[wave][i];
            text += ",\n[\"sub_round:" + std::to_string(i + 1) + "\"] = {num = " + std::to_string(group.num) +
                    ", delayTime = " + std::to_string(group.delayTime) +
                    ", intervalTime = " + std::to_string(group.intervalTime) + ", resourceId = \"" +
                    group.monster + "\", pathId = 1, deadGold = 8}";
        }
        text += "}";
    }
    const auto folder = environment().writableDirectory;
    environment().resourceFolders.insert(environment().resourceFolders.begin(), folder);
    writeFile(folder / levelModuleFile(levelModuleName(mapIdOf(level), mode, "Monster")),
              text + "}\nreturn m\n");
}

// And a road of 1000 pixels in the place of its map, with areas on it.
inline void writeRoad(const std::vector<std::vector<Group>>& waves, const std::string& areas, int level,
                      int mode) {
    writeWaves(waves, level, mode);
    writeFile(
        environment().writableDirectory / levelModuleFile(levelModuleName(mapIdOf(level), mode, "Data")),
        R"(
local map = {}
map.size = {width = 1400, height = 800}
map.imageName = "mapBg/Map)" +
            mapIdOf(level) +
            R"(Bg.jpg"
local objects = {}
objects["path:1"] = {points = {{0, 400}, {500, 400}, {1000, 400}}}
objects["rangeobject:2"] = {defineId = "exit", x = 1000, y = 400, radius = 30}
objects["towerlocation:3"] = {defineId = "TowerLocation01", x = 500, y = 480}
)" + areas + "map.objects = objects\nreturn map\n");
}
inline BattlePlayer battleOf(const std::vector<std::vector<Group>>& waves, const std::string& areas = "",
                             const BattlePlayer::Battle& battle = {}) {
    writeRoad(waves, areas, battle.level, battle.mode);
    return BattlePlayer(battle);
}

inline void wait(BattlePlayer& battle, double seconds) {
    const double until = battle.runtime().time_ + seconds;
    while (battle.step() && battle.runtime().time_ < until) {
    }
}
inline int monsters(BattlePlayer& battle) { return static_cast<int>(battle.map().simpleMonsters.size()); }
inline ObjectBase& firstMonster(BattlePlayer& battle) { return **battle.map().simpleMonsters.begin(); }
inline double hp(const ObjectBase& unit) { return unit.get<DestroyedBehavior>()->getHp(); }
inline double lost(const ObjectBase& unit) { return unit.attributes.maxHp - hp(unit); }
inline void kill(BattlePlayer& battle, ObjectBase& unit) {
    battle.runtime().handler_->hit(nullptr, unit, unit.get<DestroyedBehavior>()->getHp());
}
