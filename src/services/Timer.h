#pragma once
// A countdown that calls back after a delay: once, a number of times, or for ever. Whoever owns it ticks it
// and so decides its clock: the battle's timers stand still while the battle is paused.

#include <functional>
#include <utility>

class Timer {
 public:
    struct Params {
        double delay = 60;  // seconds to the first firing, and from each to the next
        bool loop = false;
        int time = 1;  // how often it fires when it does not loop
        std::function<void()> callback;
    };
    explicit Timer(Params params) : params_(std::move(params)), timerSecond_(params_.delay) {}

    // Fires at most once, however long the tick was.
    void tick(double dt);
    bool isOver() const { return over_; }

 private:
    Params params_;
    double timerSecond_;
    bool over_ = false;
};
