#pragma once
// Plays the whole game as one player does: from an empty save, battle after battle as they open, with the
// heroes he owns. Between battles he fetches what is to be had and spends what he has.
//
//     Road road(DIFFICULTY_MODE_EASY, way);
//     while (const auto stage = road.next()) std::printf("%d stars\n", stage->stars);

#include <map>
#include <optional>
#include <set>
#include <string>
#include <vector>

#include "battles/BattlePlayer.h"
#include "services/GlobalData.h"

struct Way;

// One battle, fought until it was won or given up.
struct Stage {
    BattlePlayer::Battle battle;
    int tries = 0, stars = 0;
    double minutes = 0;               // in battle, all tries together
    int diamonds = 0;                 // in the purse before he goes on
    std::vector<std::string> heroes;  // who fought last
    std::map<std::string, double> damage;
    // What he met or got for the first time, and what he was given for his deeds.
    std::vector<std::string> news, rewards;
};

class Road {
 public:
    Road(int difficulty, const Way& way);
    // Nothing when all is played, or when a level stays closed.
    std::optional<Stage> next();

    // So often he tries before he gives up.
    static constexpr int mostTries = 6;

 private:
    std::optional<BattlePlayer::Battle> choose();
    void visitHall();
    void buyHeroes();
    void raiseHeroes();
    void buyItems();
    GlobalData::LineUp lineUp(const BattlePlayer::Battle& battle) const;
    void fight(Stage& stage);
    void lookAround(Stage& stage);

    const int difficulty_;
    const Way& way_;
    std::set<std::string> known_;
    std::map<std::string, int> fought_;    // battles by hero
    std::set<std::pair<int, int>> given_;  // up: level and mode
    int sinceLevel_ = 0;                   // battles of modes 2 and 3 since the last new level
    double minutes_ = 0;
    double firstDay_;
};
