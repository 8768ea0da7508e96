#pragma once
// Ways in which people play, from the attentive to the one who only looks on. They know the level as a player
// sees it: slots, roads, prices.

#include <string>
#include <vector>

class BattlePlayer;

struct Way {
    const char* name;
    // How often they look at their gold, in seconds of battle time; 0: never.
    double pause;
    bool choosesGoodPlaces;
    bool upgrades;
    // Calls the next wave when nobody is left on the road.
    bool callsWaves;
    int mostTowers;
    // Sends the heroes to the best place of the road and drops their skills on crowds.
    bool leadsHeroes;
};
extern const std::vector<Way> ways;

// Plays until the battle is decided.
void play(BattlePlayer& battle, const Way& way);
