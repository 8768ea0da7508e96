#pragma once
// A level that only the running test knows: map "A0099", mode 1.

#include "battle/map/Map.h"
#include "engine/data/Environment.h"
#include "engine/data/Files.h"

inline void writeLevel(const std::string& map, const std::string& waves = {}) {
    const auto folder = environment().writableDirectory;
    auto& folders = environment().resourceFolders;
    if (folders.front() != folder) folders.insert(folders.begin(), folder);
    writeFile(folder / "levels/MapA0099-1Data.lua", map);
    writeFile(folder / "levels/MapA0099-1Monster.lua",
              waves.empty() ? "local waves = {objects = {total = 0, heroUpLevelLimit = {}, heroAddExp = 0, "
                              "addMonsterHp = {100, 100}}} return waves"
                            : waves);
}

// `objects` are lines like: objects["static:1"] = {defineId = "100401", x = 5, y = 6}
inline void writeObjects(const std::string& objects) {
    writeLevel(
        "local map = {size = {width = 1400, height = 800}, imageName = \"mapBg/MapA0001Bg.jpg\"}\nlocal "
        "objects = {}\n" +
        objects + "\nmap.objects = objects\nreturn map\n");
}

struct TestMap : Map {
    explicit TestMap(const std::string& objects = {}, bool debug = false)
        : Map((writeObjects(objects), "A0099"), 1, debug) {
        init();
    }
};
