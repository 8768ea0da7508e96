#pragma once
// What somebody does who has understood the picture before a battle of mode 3. Each land has a file of its
// own; where nothing is said, he plays as always.

#include <functional>
#include <string>
#include <vector>

class BattlePlayer;

struct Goal {
    // Built in this order, again and again; empty: one of each kind in turn.
    std::vector<std::string> towers{};
    // Each time he looks at the battle, beside all that an attentive player does.
    std::function<void(BattlePlayer& battle)> act{};
    // The heroes have other things to do than to meet monsters.
    bool needsHeroes = false;
};
Goal goalOf(int level);

Goal desertGoal(int level);  // 4 to 6
