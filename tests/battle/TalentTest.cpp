// Every talent of every final tower, level by level, as it works in a battle.

#include <gtest/gtest.h>

#include <array>

#include "battle/StraightRoad.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/Path.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/UnitSkills.h"
#include "tables/MapConfig.h"
#include "tables/TowerProperties.h"

namespace {
constexpr const char* slotId = "towerlocation:3";

void allowEverything() {
    MapConfigRow config = BattleDataManager::getConfig();
    config.towerLimit = {{"160101", 9}, {"160201", 9}, {"160301", 9}};
    BattleDataManager::setConfig(config);
    BattleDataManager::setGoldCount(100000);
}

// A final tower that has learned so much, and nobody else who fights.
struct Stand {
    BattlePlayer battle = battleOf({{{1, 1e6, 0}}});
    std::vector<ObjectBase*> monsters;

    Stand(const std::string& tower, int talent, int level) {
        allowEverything();
        for (ObjectBase* hero : battle.map().getHero()) hero->setPosition(-5000, 0);
        EXPECT_TRUE(battle.build(slotId, tower.substr(0, 5) + "1"));
        for (const int form : {1, 1, tower.back() - '3'}) {
            EXPECT_TRUE(battle.upgrade(slotId, form));
            wait(battle, 0.3);
        }
        EXPECT_EQ(this->tower().mainID_, tower);
        for (int i = 0; i < level; ++i) EXPECT_TRUE(battle.learn(slotId, talent));
        for (Attributes* worth : {&this->tower().attributes, &this->tower().originalPro_})
            worth->critical = 0;
        BattleDataManager::setRoundStarted(1);
    }
    TowerObject& tower() const {
        return static_cast<TowerObject&>(
            *battle.map().getObject(slotId)->get<TowerLocationBehavior>()->tower);
    }
    // They stand on the road in front of it, side by side.
    void add(int count, double apart = 20) {
        for (int i = 0; i < count; ++i) {
            ObjectBase& made = *battle.runtime().newObject(
                "static", Value::Record{{"defineId", "100401"}, {"behaviors", "MonsterBehavior"}});
            made.get<MovableBehavior>()->bindPath(static_cast<Path&>(*battle.map().getObject("path:1")), 2);
            made.x_ += apart * i;
            for (Attributes* worth : {&made.attributes, &made.originalPro_})
                worth->dodge = worth->reduceDamage = worth->speed = 0;
            made.get<DestroyedBehavior>()->changeMaxHp(1e6);
            monsters.push_back(&made);
        }
    }
    double lostByAll() const {
        double sum = 0;
        for (const ObjectBase* monster : monsters) sum += lost(*monster);
        return sum;
    }
    int struck() const {
        return std::ranges::count_if(monsters, [](const ObjectBase* monster) { return lost(*monster) > 0; });
    }
    // Of the first one.
    std::vector<std::string> states() const {
        std::vector<std::string> carried;
        if (monsters[0]->buffs_)
            for (const auto& [slot, buff] : monsters[0]->buffs_->timeBuff_)
                carried.push_back(buff->row.mainID);
        return carried;
    }
    template <class Until>
    double until(double atMost, Until reached) {
        double time = 0;
        for (; time < atMost && !reached(); time += 1 / 60.0) battle.step();
        return time;
    }
    // What the next blow takes, from whomever.
    double nextBlow() {
        const double before = lostByAll();
        until(5, [&] { return lostByAll() > before; });
        return lostByAll() - before;
    }
    // Two stand together. What each of them loses when both are struck in the same moment, as only a burst or
    // a beam can do.
    double lostTogether(double atMost) {
        add(2);
        double least = 0;
        until(atMost, [&, before = std::array{0.0, 0.0}]() mutable {
            const std::array now{lost(*monsters[0]), lost(*monsters[1])};
            least = std::min(now[0] - before[0], now[1] - before[1]);
            before = now;
            return least > 0;
        });
        return least;
    }
};

struct Case {
    const char* tower;
    int talent;
    const char* what;
    double (*measure)(Stand&);
    std::array<double, 4> expected;  // without it, then level by level
    double tolerance = 0.01;
};
const Case cases[] = {
    {"160104",
     1,
     "range",
     [](Stand& s) { return s.tower().attributes.fireRange - s.tower().row().fireRange; },
     {0, 15, 30, 50}},
    {"160104",
     2,
     "poison a second",
     [](Stand& s) {
         s.add(1);
         s.until(3, [&] { return s.struck() == 1; });
         for (const std::string& state : s.states())
             if (state.starts_with("20070")) return 15.0 * (state.back() - '0');
         return 0.0;
     },
     {0, 15, 30, 45}},
    {"160105",
     1,
     "arrows that burst",
     [](Stand& s) { return s.lostTogether(40) > 0 ? 1.0 : 0.0; },
     {0, 1, 1, 1}},
    {"160105",
     2,
     "more with each hit",
     [](Stand& s) {
         s.add(1);
         const double first = s.nextBlow();
         return s.nextBlow() - first;
     },
     {0, 20, 35, 50}},
    {"160204",
     1,
     "victims of a burst",
     [](Stand& s) {
         s.add(14, 0);
         s.nextBlow();
         return static_cast<double>(s.struck());
     },
     {8, 9, 10, 12}},
    {"160204",
     2,
     "health of the stove",
     [](Stand& s) {
         const auto& stoves = s.battle.map().fireTotem_;
         s.until(25, [&] { return !stoves.empty(); });
         wait(s.battle, 12);
         EXPECT_LE(stoves.size(), 1u) << "one at a time";
         return stoves.empty() ? 0 : stoves[0]->attributes.maxHp;
     },
     {0, 300, 400, 500}},
    {"160205",
     1,
     "victims of its lightning",
     [](Stand& s) {
         s.add(9);
         wait(s.battle, 4);
         return static_cast<double>(s.struck());
     },
     {4, 5, 6, 7}},
    {"160205",
     2,
     "what a leap leaves",
     [](Stand& s) {
         s.add(5);
         const double first = s.nextBlow();
         return s.nextBlow() / first;
     },
     {0.73, 0.82, 0.91, 1}},
    {"160304",
     1,
     "souls that melt armour",
     [](Stand& s) {
         s.add(1);
         const auto isSoft = [&] { return std::ranges::count(s.states(), "200905") > 0; };
         s.until(60, isSoft);
         return isSoft() ? 1.0 : 0.0;
     },
     {0, 1, 1, 1}},
    {"160304",
     2,
     "seconds until the first soul, after ten deaths",
     [](Stand& s) {
         s.add(11);
         for (int i = 1; i <= 10; ++i) kill(s.battle, *s.monsters[i]);
         return s.until(20,
                        [&] { return s.monsters[0]->get<MonsterBehavior>()->_soulAttackCount.amount > 0; });
     },
     {13, 6.9, 1.9, 0.7},
     0.6},
    {"160305",
     1,
     "the beam, in shots",
     [](Stand& s) { return s.lostTogether(30) / s.tower().attributes.attack; },
     {0, 3.25, 3.25, 3.25}},
    {"160305",
     2,
     "attack",
     [](Stand& s) { return s.tower().attributes.attack / s.tower().row().attack; },
     {1, 1.15, 1.3, 1.45}},
};
}  // namespace

TEST(Talent, WorksLevelByLevel) {
    for (const Case& each : cases)
        for (int level = 0; level <= 3; ++level) {
            Stand stand(each.tower, each.talent, level);
            EXPECT_NEAR(each.measure(stand), each.expected[level], each.tolerance)
                << each.tower << ": " << each.what << " at level " << level;
        }
}

// Its shots may come too late: for somebody who has fallen or left, or from a tower that was sold.
TEST(Talent, EndsWithWhomItConcerns) {
    enum class Gone { Fallen, Left, Sold };
    for (const Case& each : cases)
        for (const Gone gone : {Gone::Fallen, Gone::Left, Gone::Sold}) {
            SCOPED_TRACE(std::string(each.tower) + ": " + each.what + ", " +
                         std::to_string(static_cast<int>(gone)));
            Stand stand(each.tower, each.talent, 3);
            const auto wait = [&](double seconds) { stand.until(seconds, [] { return false; }); };
            wait(2);  // with nobody in reach
            stand.add(1);
            ObjectBase& target = *stand.monsters[0];
            const double healthy = hp(target);
            stand.until(10, [&] { return hp(target) < healthy; });
            EXPECT_LT(hp(target), healthy);
            stand.until(5, [&] { return stand.tower().curState != ObjectState::IDLE; });
            if (gone == Gone::Fallen)
                kill(stand.battle, target);
            else if (gone == Gone::Left) {
                target.get<DestroyedBehavior>()->setHp(0);
                stand.battle.runtime().removeObject(target, true);
            } else
                stand.battle.runtime().sellTower(
                    *stand.battle.map().getObject(slotId)->get<TowerLocationBehavior>());
            if (gone == Gone::Sold) wait(12);  // what burns goes out
            const double before = hp(target);
            wait(3);
            EXPECT_EQ(hp(target), before);
        }
}

TEST(Talent, IsTriedOnEveryTower) {
    for (const auto& [id, row] : TowerProperties.all())
        for (int talent = 1; talent <= static_cast<int>(row.towerTalent.size()); ++talent)
            EXPECT_TRUE(std::ranges::any_of(
                cases, [&](const Case& each) { return each.tower == id && each.talent == talent; }))
                << id << " " << talent;
}

// Who sells a tower gets a part of its talents back, who loses it does not.
TEST(Talent, IsPaidBackInPart) {
    for (const bool sold : {true, false}) {
        Stand stand("160105", 1, 1);
        auto& slot = *stand.battle.map().getObject(slotId)->get<TowerLocationBehavior>();
        const TowerRow& row = stand.tower().row();
        const int before = BattleDataManager::getGoldCount();
        if (sold)
            stand.battle.runtime().sellTower(slot);
        else
            stand.battle.runtime().loseTower(slot);
        EXPECT_EQ(BattleDataManager::getGoldCount() - before, row.sellGold + (sold ? 140 * 0.6 : 0));
    }
}
