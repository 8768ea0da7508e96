#pragma once
// The gifts of the daily sign-in, one a day in their order; the last one comes every day from then on. Days
// without a visit cost nothing.

namespace DailyGift {
// The number of the gift that comes next, from 1.
int next();
// Whether it can be taken now: none was taken today. Nobody gets more by turning back the clock.
bool isReady();
// The gift and its day are saved in one step. Heroes that the player has are not given again.
void take();
}  // namespace DailyGift
