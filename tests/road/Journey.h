#pragma once
// Plays the whole game as one player does: from an empty save, battle after battle as they open, with the
// heroes he owns. Between battles he fetches what is to be had and spends what he has.
//
//     Journey journey(DIFFICULTY_MODE_EASY, way);
//     while (const auto leg = journey.next()) std::printf("%d stars\n", leg->stars);

#include <functional>
#include <map>
#include <optional>
#include <set>
#include <string>
#include <tuple>
#include <vector>

#include "battles/BattlePlayer.h"
#include "services/GlobalData.h"

struct Way;

// One battle, fought until it was won or given up.
struct Leg {
    BattlePlayer::Battle battle;
    int tries = 0, stars = 0;
    double minutes = 0;               // in battle, all tries together
    int diamonds = 0;                 // in the purse before he goes on
    std::vector<std::string> heroes;  // who fought last
    std::map<std::string, double> damage;
    // What he met or got for the first time, and what he was given for his deeds.
    std::vector<std::string> news, rewards;
};

class Journey {
 public:
    Journey(int difficulty, const Way& way);
    ~Journey();
    Journey(const Journey&) = delete;
    Journey& operator=(const Journey&) = delete;
    // Nothing when all is played, or when a level stays closed.
    std::optional<Leg> next();

 private:
    std::optional<BattlePlayer::Battle> choose();
    void visitHall();
    void buyHeroes();
    void raiseHeroes();
    void buyItems();
    GlobalData::LineUp lineUp(const BattlePlayer::Battle& battle) const;
    void fight(Leg& leg);
    void lookAround(Leg& leg);

    const int difficulty_;
    const Way& way_;
    std::set<std::string> known_;
    std::map<std::string, int> fought_;            // battles by hero
    std::set<std::tuple<int, int, int>> givenUp_;  // level, mode, difficulty
    bool savesForHero_ = false;
    int othersPlayed_ = 0;                 // since the last new level
    double minutes_ = 0;                   // with those between battles
    const std::function<double()> clock_;  // that of the machine; his days pass as he plays
};
