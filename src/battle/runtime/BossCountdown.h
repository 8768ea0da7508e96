#pragma once
// The time that a boss needs for a great spell, during which the player can tap him out of it. There is one:
// whoever begins the next takes it from the one before.

class ObjectBase;

class BossCountdown {
 public:
    // The Knarama's lava breaks at this many taps. The Demara wakes up sooner or later, at the fourth at the
    // latest. Whoever stopped casting meanwhile is not counted.
    void show(ObjectBase& boss, double seconds, int taps);
    // Whose time it was goes on without it; a sleeper is woken first.
    void letGo();
    void tick(double dt);
    void onClick();
    void clear() { boss_ = nullptr; }

    bool isRunning() const { return boss_ != nullptr; }
    // Null when nobody is counted.
    const ObjectBase* boss() const { return boss_; }
    // 0 to 1.
    double passed() const { return passedTime / retainTime; }

 private:
    void breakCast();

    ObjectBase* boss_ = nullptr;
    double retainTime = 0, passedTime = 0;
    int needClickCount = 0, clickCount = 0;
};
