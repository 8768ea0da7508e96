#pragma once
// Ways in which people play, from the attentive to the one who only looks on. They know the level as a player
// sees it: slots, roads, prices.

#include <string>
#include <vector>

class BattlePlayer;

struct Way {
    const char* name;
    // How often they look at their gold, in seconds of battle time; 0: never.
    double pause = 0.5;
    bool choosesGoodPlaces = true;
    bool upgrades = true;
    // Sends heroes to meet monsters where towers help, and drops their skills on crowds.
    bool leadsHeroes = true;
    // Talents, altars, items, whatever on the map can be tapped.
    bool usesPowers = true;
    // Calls the next wave when nobody is left on the road.
    bool callsWaves = false;
    int mostTowers = 99;
    // Builds against who came and who is announced; others build one of each kind in turn.
    bool answersMonsters = false;
    // Fights battles of mode 3 like any other; in these alone he is shown.
    bool ignoresGoal = false;
    // Builds nothing but this, which should never be enough; shown for single levels of mode 1.
    const char* onlyLine = nullptr;
};
extern const std::vector<Way> ways;

// How a battle went.
struct Story {
    double longestQuiet = 0;  // s in which nobody was on the road
    int crowd = 0;            // the most monsters in one place: above ten nobody can count them
    std::vector<int> lives;   // when each wave came
};
// Plays until the battle is decided.
Story play(BattlePlayer& battle, const Way& way);
