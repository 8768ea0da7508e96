#pragma once
// How heroes join: the first three with the first levels, others for diamonds, some on trial before that.

#include <string>

#include "services/GlobalData.h"

namespace Recruits {
// The player comes to this level for the first time: gives the hero who joins him there, and is his now;
// empty: nobody does. The first waits in the hall, before any level is chosen.
std::string welcomeAt(int level);

// In diamonds; 0: not for sale.
int priceOf(const std::string& hero);
// Gives false, and does nothing, when the hero is owned or the player cannot pay.
bool buy(const std::string& hero);

bool isOnTrial(const std::string& hero);
bool mayFight(const std::string& hero);
// Who goes to the next battle, with the bonds between them.
void seat(const GlobalData::LineUp& heroes);
// A battle with a hero on trial is one trial less, however it ends.
void useTrial(const std::string& hero);

// The first hero who falls comes back at once. Gives how many diamonds the player gets for having learned it.
int finishRevivalLesson();
}  // namespace Recruits
