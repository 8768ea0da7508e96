// What lies on the maps beside towers and monsters, where a player first meets it: he taps it, and gets what
// it promises.

#include <gtest/gtest.h>

#include <algorithm>

#include "battle/map/JungleItem.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "play/MouseOrders.h"
#include "play/PlayedBattle.h"
#include "support/Progress.h"
#include "tables/MonsterProperties.h"

using BattleDataManager::getCurRound;
using BattleDataManager::getGoldCount;

namespace {
struct FirstMeeting : testing::Test, BattleOnScreen {
    // Nobody is hurt before the wave in which it happens.
    void begin(int level, int wave, int mode = 1) {
        seatHeroes(level);
        // Item guides and monsters count as known already, so that their introductions do not
        // interrupt the meeting that is tested.
        for (const int item : {1, 2, 3}) GlobalData::setItemSkillHasGuide(item);
        for (const auto& [id, row] : MonsterProperties.all()) GlobalData::seeOneMonster(id);
        enterBattle(level, mode);
        player.waitFor("roundStart");
        skipPages(player);
        player.wait(0.3);
        player.click("roundStart");
        // Few of these tests build a defence, so the hit points must last until the wanted wave.
        BattleDataManager::setHp(1000);
        while (getCurRound() < wave) goOn();
    }
    // Time goes in small steps with a look for lessons after each, as a lesson would hold the
    // battle up for good.
    void goOn(double seconds = 0.2) {
        player.skip(seconds);
        takeLessons(player);
    }
    // Gives up after 600 steps of 0.2, which is two minutes of game time, and then fails if the
    // condition still does not hold.
    template <class Happened>
    void goOnUntil(Happened happened) {
        for (int i = 0; i < 600 && !happened(); ++i) goOn();
        ASSERT_TRUE(happened());
    }
    MouseOrders hand() { return MouseOrders(player); }
};
}  // namespace

TEST_F(FirstMeeting, AMoleHoldsUpWhatItHasFound) {
    begin(1, 2);
    auto& mole = static_cast<JungleItem&>(**battle().map_.dayeItems_.begin());
    goOnUntil([&] { return mole._dayeCurState == DAYE_STATE_CAN_CLICK; });
    player.wait(1.5);
    player.picture("molehill");
    // Read right before the tap, because the check is for exactly 15 more and a monster felled
    // earlier might have paid as well.
    const int gold = getGoldCount();
    EXPECT_TRUE(hand().tap(mole));
    EXPECT_EQ(getGoldCount(), gold + 15);
}

TEST_F(FirstMeeting, ABushHidesWhoIsInIt) {
    begin(2, 1, 2);
    // True as soon as one monster is hidden, and false when there are none at all.
    const auto isHidden = [&] {
        const auto& all = battle().map_.simpleMonsters;
        return std::ranges::any_of(all, &ObjectBase::isHide);
    };
    goOnUntil(isHidden);
    goOn(2);
    player.wait(0.1);
    player.picture("bush");
    goOnUntil([&] { return !isHidden(); });
    // Without monsters `isHidden` is false too, so this makes sure that somebody came out of the
    // bush rather than that everybody had gone.
    EXPECT_FALSE(battle().map_.simpleMonsters.empty());
}

TEST_F(FirstMeeting, ABridgeComesWithMonstersAndCarriesHeroesToo) {
    constexpr Vec2 beyond{1100, 577};
    begin(3, 3);
    goOn(35);
    player.picture("call from beyond the brook");
    // The far side must be out of reach first, or the hero's arrival later would prove nothing
    // about the bridge.
    EXPECT_FALSE(battle().map_.isWalkable(beyond.x, beyond.y));
    goOnUntil([] { return getCurRound() == 4; });
    player.wait(0.9);
    player.picture("bridge comes");
    ObjectBase& hero = *battle().map_.getHero().front();
    hand().send(hero, beyond);
    // Within 30 of the goal counts as arrived. A fallen hero ends the waiting as well, and the
    // last check then reports him.
    goOnUntil([&] { return (hero.position() - beyond).length() < 30 || hero.isDestroyed(); });
    goOn(4);
    player.wait(0.1);
    player.picture("bridge is crossed");
    EXPECT_FALSE(hero.isDestroyed());
}

TEST_F(FirstMeeting, AnErrandTakesTheHeroesAwayAndBringsGold) {
    begin(5, 3);
    goOnUntil([&] { return !battle().canTouchRanges.empty(); });
    player.wait(1.4);
    player.picture("errand");
    RangeObject& errand = *battle().canTouchRanges.front();
    hand().sendOnErrand(errand);
    EXPECT_EQ(battle().nowHeroTask, &errand);
    player.wait(0.6);
    player.picture("errand is run");
    // Read while the errand is still running. Other gold may come in before it ends, so the reward
    // is only a lower bound.
    const int gold = getGoldCount();
    goOnUntil([&] { return !battle().nowHeroTask; });
    player.wait(0.2);
    player.picture("errand is done");
    EXPECT_GE(getGoldCount(), gold + errand.area.awardCount);
}

TEST_F(FirstMeeting, DelversGoBelowTheDial) {
    begin(5, 5);
    // Searched anew at each call, since the set of monsters changes as time passes. It gives null
    // while none of this kind is there, which `isAt` takes as not yet arrived.
    const auto delver = [&]() -> const ObjectBase* {
        const auto& all = battle().map_.simpleMonsters;
        const auto found = std::ranges::find(all, "100102", &ObjectBase::mainID_);
        return found == all.end() ? nullptr : *found;
    };
    const auto isAt = [&](double x) { return delver() && delver()->x_ > x; };
    // The delver walks to the right and is checked three times: in sight past 300, hidden past
    // 640, and in sight again past 1000.
    goOnUntil([&] { return isAt(300); });
    player.wait(0.1);
    player.picture("tunnel");
    EXPECT_FALSE(delver()->isHide);
    goOnUntil([&] { return isAt(640); });
    player.wait(0.1);
    player.picture("below the dial");
    EXPECT_TRUE(delver()->isHide);
    goOnUntil([&] { return isAt(1000); });
    player.wait(0.1);
    player.picture("and out");
    EXPECT_FALSE(delver()->isHide);
}

TEST_F(FirstMeeting, AMushroomBellSlowsEverybodyWhoWalks) {
    begin(14, 2);
    const RangeObject& bell = *battle().map_.getRanges(SKILL_RANGE).front();
    const auto walkers = [&] { return battle().getRangeEnemies(TOWER_CAMP, bell.position(), 600); };
    // The bell must be ready and at least six walkers within 600 of it, so that the ring has
    // somebody to slow.
    goOnUntil([&] { return bell._canTouch && walkers().size() > 5; });
    player.wait(0.7);
    player.picture("mushroom bell");
    const ObjectBase& walker = *walkers().front();
    // The number is copied, while `walker` stays a reference, so the last line compares the old
    // speed with the new. From 40 it would have to fall below 20.
    const double speed = walker.attributes.speed;
    player.click(seen(bell.position()));
    player.wait(0.4);
    player.picture("mushroom bell to ring");
    // The click on the bell only brings up its button; this one rings it.
    player.click("mechanism1");
    player.wait(0.5);
    player.picture("mushroom bell rings");
    EXPECT_LT(walker.attributes.speed, speed / 2);
}
