#pragma once
// What the pause menu does with the battle behind it. The menu pauses it when it opens. When it closes, the
// battle goes on, unless something else, such as a tip page, had halted it before.

class PausedBattle {
 public:
    virtual bool isPaused() const = 0;
    virtual void pausePlay() = 0;
    virtual void resumePlay() = 0;
    virtual void restart() = 0;

 protected:
    ~PausedBattle() = default;
};
