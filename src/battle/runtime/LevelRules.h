#pragma once
// What single levels add to the battle in mode 3: magic circles, essences, treasures. Each such level has a
// class of its own in `levels` that derives from this; everywhere else nothing is added.

#include <memory>
#include <vector>

class MapRuntime;
class ObjectBase;
class TowerLocationBehavior;

// What the level asks for beside its waves, how far the player is, and how the interface shows it.
struct LevelGoal {
    enum class Board { None, Lives, Count, Keys, Circles, FirstHero, Treasures };
    Board board = Board::None;
    int count = 0, wanted = 0;  // nothing wanted: all done
    // When the count decides the battle. The result page then shows it.
    enum class Loses { Never, WhenReached, UnlessReached };
    Loses loses = Loses::Never;
    const char* word = "";          // of `WordLanguage`: what is counted
    const char* sign = "";          // a picture in its place on the result page
    const char* alarm = "";         // a word that is called out with each one more
    double timeLeft = 0;            // share of the time that magic circles stay; 0: there are none
    std::vector<bool> treasures{};  // that were shown so far: whether they were kept
    int places = 0;                 // for treasures

    bool isLost() const {
        return (loses == Loses::WhenReached && count >= wanted) ||
               (loses == Loses::UnlessReached && count < wanted);
    }
};

class LevelRules {
 public:
    // Those of the level and mode that are played.
    static std::unique_ptr<LevelRules> make(MapRuntime& runtime);
    virtual ~LevelRules() = default;

    virtual LevelGoal goal() const { return {}; }
    // Who has beaten all waves without it has lost.
    virtual bool isGoalReached() const { return true; }
    // Somebody is about to reach it: when all waves are beaten, the end waits for him a while.
    virtual bool isGoalNear() const { return false; }

    // The wave's monsters are counted already.
    virtual void startRound(int /*round*/) {}
    // From the first wave on.
    virtual void tick(double /*dt*/) {}
    virtual void monsterAppeared(ObjectBase& /*monster*/) {}
    virtual void monsterKilled(ObjectBase& /*monster*/) {}
    // To one of Weather::sun to Weather::wind.
    virtual void weatherChanged(int /*weather*/) {}
    // The player wants to do something with this slot. Gives whether he may.
    virtual bool chooseSlot(TowerLocationBehavior& slot);
    // The battle begins anew.
    virtual void restart() {}
};
