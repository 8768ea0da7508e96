#include "services/DailyGift.h"

#include <gtest/gtest.h>

#include "engine/data/Environment.h"
#include "services/GlobalData.h"
#include "services/LocalStorage.h"

using namespace GlobalData;

namespace {
constexpr double day = 86400, someDay = 20000 * day;
void itIs(double time) {
    environment().clock = [time] { return time; };
}
}  // namespace

TEST(DailyGift, IsOneADayByTheCalendar) {
    struct Case {
        double taken, now;
        bool isReady;
    };
    for (const auto& [taken, now, isReady] : {Case{day - 1, day, true},
                                              {1, day - 1, false},
                                              {1, day, true},
                                              {0, 30 * day, true},
                                              {0, -day, false}}) {
        SCOPED_TRACE(now - taken);
        itIs(someDay + taken);
        UserLocalStorage().data.set("SignTime", 0);
        DailyGift::take();
        itIs(someDay + now);
        EXPECT_EQ(DailyGift::isReady(), isReady);
    }
}

TEST(DailyGift, AWeekBringsDiamondsAndHeroesAndLaterDaysSomeDiamonds) {
    setCurActiveHero("110205");
    struct Case {
        int diamonds, trialsOfSelri;
        bool hasOnno, hasSelri;
    };
    int taken = 0;
    for (const auto& [diamonds, trials, hasOnno, hasSelri] : {Case{0, 5, false, false},
                                                              {15, 5, false, false},
                                                              {20, 5, false, false},
                                                              {45, 5, false, false},
                                                              {55, 5, true, false},
                                                              {95, 5, true, false},
                                                              {115, 5, true, true},
                                                              {125, 5, true, true},
                                                              {135, 5, true, true}}) {
        SCOPED_TRACE(taken);
        if (taken == 0) setTimeHero("110301", 2);
        itIs(someDay + 3 * day * taken++);
        DailyGift::take();
        DailyGift::take();  // nobody gets it twice
        EXPECT_EQ(getDiamondCount(), diamonds);
        EXPECT_EQ(getTimeHeroNum("110301"), trials) << "added to those that were left";
        EXPECT_EQ(getHeroActive("110102"), hasOnno);
        EXPECT_EQ(getHeroActive("110301"), hasSelri);
        EXPECT_EQ(getSignNum(), taken);
    }
    EXPECT_EQ(getTimeHeroNum("110205"), 0) << "she was there already";
    EXPECT_EQ(LocalStorage("mine").data, UserLocalStorage().data);
}
