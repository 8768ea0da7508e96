#pragma once
// What somebody does who has understood the picture before a battle of mode 3. Each land has a file of its
// own; where nothing is said, he plays as always.

#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "engine/data/Geometry.h"

class BattlePlayer;

struct Goal {
    // Built in this order, again and again; empty: one of each kind in turn.
    std::vector<std::string> towers{};
    // Where monsters come; empty: on every path.
    std::vector<std::string> paths{};
    // Each time he looks at the battle, beside all that an attentive player does.
    std::function<void(BattlePlayer& battle)> act{};
    // So many towers stand before the first grows, along so much of the road from its beginning.
    std::size_t firstTowers = 3;
    double guardedRoad = 1e9;
    // The heroes have other things to do than to meet monsters.
    bool needsHeroes = false;
    // Where they stand now and then instead of meeting monsters.
    std::function<std::optional<Vec2>(BattlePlayer& battle)> post{};
    // Towers come late or never: until the first one stands, heroes meet monsters wherever they can, and the
    // altar gets the gold.
    bool fightsWithoutTowers = false;
    // Each new slot is used before towers grow.
    bool buildsFirst = false;
    // What lies on the map is tapped by `act` alone.
    bool savesItems = false;
};
Goal goalOf(int level);

Goal meadowGoal(int level);  // 1 to 3
Goal desertGoal(int level);  // 4 to 6
Goal snowGoal(int level);    // 7 to 9
Goal lavaGoal(int level);    // 10 to 12
Goal swampGoal(int level);   // 13 to 15
