#pragma once
// What single levels add to the battle in mode 3: magic circles, essences, treasures. Each such level gets a
// class of its own that derives from this; everywhere else nothing is added.

class ObjectBase;

class LevelRules {
 public:
    virtual ~LevelRules() = default;
    virtual void startRound(int /*round*/) {}
    // From the first wave on.
    virtual void tick(double /*dt*/) {}
    virtual void monsterAppeared(ObjectBase& /*monster*/) {}
    virtual void monsterKilled(ObjectBase& /*monster*/) {}
    // 0 sun, 1 night, 2 rain, 3 snow, 4 wind
    virtual void weatherChanged(int /*weather*/) {}
    // The battle begins anew.
    virtual void restart() {}
};
