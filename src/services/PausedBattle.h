#pragma once
// What the pause menu can do with the battle behind it.

class PausedBattle {
 public:
    virtual void resumePlay() = 0;
    virtual void restart() = 0;

 protected:
    ~PausedBattle() = default;
};
