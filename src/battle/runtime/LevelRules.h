#pragma once
// What single levels add to the battle in mode 3: magic circles, essences, treasures. Each such level has a
// class of its own in `levels` that derives from this; everywhere else nothing is added.

#include <memory>
#include <vector>

class MapRuntime;
class ObjectBase;
class TowerLocationBehavior;

// How far the player is with what the level asks for beside its waves.
struct LevelGoal {
    int count = 0, wanted = 0;  // Snowkin slain, essences, kills for the next key; nothing wanted: all done
    double timeLeft = 0;        // share of the time that magic circles stay; 0: there are none
    std::vector<bool> treasures{};  // that were shown so far: whether they were kept
    int tooManyLost = 0;            // of these lose the battle
};

class LevelRules {
 public:
    // Those of the level and mode that are played.
    static std::unique_ptr<LevelRules> make(MapRuntime& runtime);
    virtual ~LevelRules() = default;

    virtual LevelGoal goal() const { return {}; }
    // Who has beaten all waves without it has lost.
    virtual bool isGoalReached() const { return true; }

    // The wave's monsters are counted already.
    virtual void startRound(int /*round*/) {}
    // From the first wave on.
    virtual void tick(double /*dt*/) {}
    virtual void monsterAppeared(ObjectBase& /*monster*/) {}
    virtual void monsterKilled(ObjectBase& /*monster*/) {}
    // 0 sun, 1 night, 2 rain, 3 snow, 4 wind
    virtual void weatherChanged(int /*weather*/) {}
    // The player wants to do something with this slot. Gives whether he may.
    virtual bool chooseSlot(TowerLocationBehavior& slot);
    // The battle begins anew.
    virtual void restart() {}
};
