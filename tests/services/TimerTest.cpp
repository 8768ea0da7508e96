/*
 * Drives timers through ten ticks each and compares how often they fired and whether they ended.
 */
#include "services/Timer.h"

#include <gtest/gtest.h>

TEST(Timer, FiresOnceATickAsOftenAsItWasTold) {
    const struct {
        Timer::Params params;
        double tick;
        int firings;  // within ten ticks
        bool over;
    } cases[] = {{{.delay = 3}, 1, 1, true},
                 {{.delay = 3, .time = 2}, 1, 2, true},
                 {{.delay = 3, .time = 0}, 1, 1, true},
                 {{.delay = 3, .loop = true}, 1, 3, false},
                 {{.delay = 3, .loop = true}, 100, 10, false},
                 {{.delay = 0, .time = 3}, 0, 3, true},
                 {{.delay = 30}, 1, 0, false}};
    // Copied out of the constant table, so that the callback can be set. A loop of 3 ticked by 1
    // has come round at 3, 6 and 9; ticked by 100 it fires once a tick and does not catch up.
    for (auto [params, tick, expected, over] : cases) {
        int firings = 0;
        params.callback = [&] { ++firings; };
        Timer timer(params);
        for (int i = 0; i < 10; ++i) timer.tick(tick);
        EXPECT_EQ(firings, expected) << "delay " << params.delay << ", time " << params.time;
        EXPECT_EQ(timer.isOver(), over);
    }
}
