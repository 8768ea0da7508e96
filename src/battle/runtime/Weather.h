#pragma once
// The weather of a battle: it turns by itself where the level asks for that, unless the player has just set
// it at a weather machine. The rules of the level hear of every change, whoever made it.

class LevelRules;

class Weather {
 public:
    static constexpr int sun = 0, night = 1, rain = 2, snow = 3, wind = 4, count = 5;

    // Of the level that is played now.
    explicit Weather(LevelRules& rules);
    void tick(double dt);
    // For a while it does not change by itself.
    void changeWeatherByMachine(int weather);
    // Afterwards the level's own comes back.
    void changeForAWhile(int weather);

 private:
    void turnByItself(double dt);
    void returnHome(double dt);

    LevelRules& rules_;
    const double interval_;               // s between changes by itself; 0: none
    int told_;                            // what the rules know
    double sinceChange_ = 0;              // s since the last change by itself
    double machineRetainTime = 0;         // s that a machine still holds it
    double retunOriginalWeatherTime = 0;  // s that a borrowed one still stays
};
