#include "services/Timer.h"

void Timer::tick(double dt) {
    if (over_) return;
    timerSecond_ -= dt;
    if (timerSecond_ > 0) return;
    timerSecond_ = params_.delay;
    if (!params_.loop && --params_.time <= 0) over_ = true;
    // A copy, since the callback may well end the battle that owns this timer.
    if (const auto callback = params_.callback) callback();
}
