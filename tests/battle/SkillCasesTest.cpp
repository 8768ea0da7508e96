// Every skill that units cast by themselves, cast by those who know it, does what its row says.

#include "battle/SkillCases.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>
#include <functional>
#include <set>

#include "battle/runtime/BattleDataManager.h"
#include "battles/BattlePlayer.h"
#include "services/GlobalData.h"
#include "tables/SkillProperties.h"

using namespace skills;

namespace {
struct Field {
    BattlePlayer battle{{.level = 1}};
    Field() {
        constexpr int rain = 2;
        BattleDataManager::setRoundStarted(1);
        BattleDataManager::setWeather(rain);
        BattleDataManager::setGoldCount(1000);
    }

    ObjectBase& unit(const std::string& id, double x) { return fighter(battle.runtime(), id, {x, 300}); }
    bool wait(double seconds, const std::function<bool()>& until) {
        for (double time = 0; time < seconds; time += 1 / 60.0) {
            if (until()) return true;
            battle.step();
        }
        return until();
    }
    void wait(double seconds) {
        wait(seconds, [] { return false; });
    }
};
double hp(const ObjectBase& unit) {
    const auto* life = unit.get<DestroyedBehavior>();
    return life ? life->getHp() : 0;
}
std::vector<std::string> statesOf(const ObjectBase& unit) {
    std::vector<std::string> carried;
    if (unit.buffs_)
        for (const auto& [slot, buff] : unit.buffs_->timeBuff_) carried.push_back(buff->row.mainID);
    return carried;
}

struct Trial : Field, Scene {
    ObjectBase* const target;
    explicit Trial(const Case& each, int level = 0, int targets = 1)
        : Scene(battle.runtime(), each, level, targets, {400, 300}),
          target(line.empty() ? nullptr : line.front()) {}
    double lost() const { return target ? 800 - hp(*target) : 0; }
};
}  // namespace

TEST(SkillCases, DoWhatTheirRowsSay) {
    for (const Case& each : cases)
        for (int level = 0; level < each.levels; ++level) {
            Trial trial(each, level);
            SCOPED_TRACE(trial.skill);
            EXPECT_TRUE(trial.casts);
            const double loses = each.loses.empty() ? 0 : each.loses.at(level);
            const auto states = Case::up(each.states, level), ownStates = Case::up(each.ownStates, level);
            EXPECT_TRUE(trial.wait(6, [&] {
                return (loses == 0 || trial.lost() != 0) &&
                       (states.empty() || statesOf(*trial.target) == states) &&
                       (ownStates.empty() || statesOf(trial.caster) == ownStates) &&
                       (each.brings.empty() || trial.hasBrought());
            }));
            if (!each.brings.empty()) continue;
            trial.wait(0.2);
            const double off = each.rains ? std::remainder(trial.lost(), loses) : trial.lost() - loses;
            EXPECT_NEAR(off, 0, 0.01) << "lost " << trial.lost();
            EXPECT_EQ(trial.target ? statesOf(*trial.target) : states, states);
            EXPECT_EQ(statesOf(trial.caster), ownStates);
        }
}

// A line of five stands before the caster, and each skill reaches as far as its row says.
TEST(SkillCases, ReachAsManyAsTheirRowsSay) {
    for (const Case& each : cases) {
        if (!each.target || !each.brings.empty()) continue;
        SCOPED_TRACE(each.skill);
        Trial trial(each, 0, 5);
        std::set<const ObjectBase*> reached;
        trial.wait(6, [&] {
            for (const ObjectBase* unit : trial.line)
                if (hp(*unit) != 800 || !statesOf(*unit).empty()) reached.insert(unit);
            return false;
        });
        EXPECT_EQ(reached.size(), each.reaches);
    }
}

// What heroes are and do without casting: from star to star, what becomes of them and of a tower beside them.
TEST(PassiveSkills, DoWhatTheirRowsSay) {
    struct Gift {
        const char *skill, *hero;
        double Attributes::*attribute;
        std::vector<double> gives;    // at each level
        const char* tower = nullptr;  // to this one
    };
    const Gift gifts[] = {{"130311", "110202", &Attributes::attack, {2, 4, 6, 8}, "160101"},
                          {"130321", "110101", &Attributes::cooldown, {-50, -100, -150, -200}, "160201"},
                          {"130331", "110201", &Attributes::dodge, {400, 800, 1200}},
                          {"130341", "110203", &Attributes::speed, {10, 15, 20}},
                          {"130361", "110301", &Attributes::treatmentEffect, {2000, 3500, 5000}}};
    std::set<std::string> tried;
    for (const Gift& gift : gifts)
        for (std::size_t level = 0; level < gift.gives.size(); ++level) {
            const std::string skill = Case::up(gift.skill, static_cast<int>(level));
            SCOPED_TRACE(skill);
            tried.insert(skill);
            GlobalData::setCurActiveHero(gift.hero);
            GlobalData::setHeroStar(gift.hero, 1);
            Field field;
            ObjectBase& hero = field.unit(gift.hero, 400);
            ObjectBase& gifted = gift.tower ? field.unit(gift.tower, 440) : hero;
            gifted.attributes.cooldown = gifted.originalPro_.cooldown = 1000;
            field.wait(0.1);
            const double before = gifted.attributes.*gift.attribute;
            const int place = gift.gives.size() == 4 ? 1 : 2;  // among the hero's skills
            GlobalData::setHeroStar(gift.hero, 1 + place + static_cast<int>(level));
            SkillFactory::initSkillAndBuff(hero, field.battle.runtime());
            field.wait(0.1);
            EXPECT_NEAR(gifted.attributes.*gift.attribute - before, gift.gives[level], 0.01);
            constexpr int turnedUmbrella = 24;  // throws blows back
            EXPECT_EQ(BuffBase::hasTimeBuff(hero, turnedUmbrella), hero.mainID_ == "110201");
        }
    for (const auto& [id, row] : PassiveSkillProperties.all()) EXPECT_TRUE(tried.contains(id)) << id;
}

// Her gesture takes the time of a shot, and the haste that follows has to be worth it.
TEST(SkillCases, QuickShotMakesHerQuicker) {
    const auto untilTenthShot = [](const std::string& skill) {
        Field field;
        ObjectBase &pia = field.unit("110204", 400), &target = field.unit(monster, 600);
        field.battle.map().heros = {&pia};
        pia.patrolX_ = pia.x_, pia.patrolY_ = pia.y_;
        pia.get<FireBehavior>()->fireCooldown2_ = 0;
        if (!skill.empty())
            SkillFactory::playSkillAni({.runtime = field.battle.runtime(),
                                        .skill = SkillFactory::autoSkill(skill),
                                        .skillType = SKILL_TYPE_AUTO,
                                        .source = &pia});
        target.get<DestroyedBehavior>()->changeMaxHp(1e6);
        const double all = hp(target), shot = 80;
        EXPECT_TRUE(field.wait(30, [&] { return all - hp(target) > 9.5 * shot; }));
        return field.battle.runtime().time_;
    };
    const double usual = untilTenthShot("");
    for (const char* skill : {"130231", "130232", "130233", "130234"})
        EXPECT_LT(untilTenthShot(skill), usual) << skill;
}

TEST(SkillCases, AreAllOfThem) {
    // With tests of their own: revival, cleansing, the flight of the Frost Wyrm and the Demara's sleep.
    // Nobody casts the last three.
    std::set<std::string> tried = {"130201", "130202", "130203", "130251", "130252", "130253", "130417",
                                   "130428", "231001", "231002", "231003", "710101", "710201", "710301"};
    for (const Case& each : cases)
        for (int level = 0; level < each.levels; ++level) tried.insert(Case::up(each.skill, level));
    for (const auto* table : {&AutoSkillProperties, &ManualSkillProperties, &RMBSkillProperties})
        for (const auto& [id, row] : table->all()) EXPECT_TRUE(tried.contains(id)) << id;
}

TEST(SkillCases, DoNothingToTheDead) {
    for (const Case& each : cases) {
        if (!each.target) continue;
        SCOPED_TRACE(each.skill);
        Trial trial(each);
        if (!statesOf(*trial.target).empty()) continue;  // it was quicker
        trial.kill(*trial.target);
        trial.wait(3);
        EXPECT_EQ(trial.lost(), 800);
        EXPECT_TRUE(statesOf(*trial.target).empty());
    }
}

TEST(SkillCases, DoNothingToWhoeverHasLeft) {
    for (const Case& each : cases) {
        if (!each.target || !std::string_view(each.target).starts_with("10")) continue;
        SCOPED_TRACE(each.skill);
        Trial trial(each);
        if (!statesOf(*trial.target).empty()) continue;  // it was quicker
        trial.target->get<DestroyedBehavior>()->setHp(0);
        trial.runtime.removeObject(*trial.target, true);
        trial.wait(3);
        EXPECT_EQ(trial.lost(), 800);
        EXPECT_TRUE(statesOf(*trial.target).empty());
    }
}

TEST(SkillCases, DieWithTheirCasterBeforeHeStrikes) {
    for (const Case& each : cases) {
        SCOPED_TRACE(each.skill);
        Trial trial(each);
        // Some are released without a gesture.
        if (trial.caster.curState != ObjectState::RELEASE_SKILL || !trial.caster.has(BehaviorKind::Destroyed))
            continue;
        trial.kill(trial.caster);
        trial.wait(3);
        EXPECT_EQ(trial.lost(), 0);
        EXPECT_TRUE(!trial.target || statesOf(*trial.target).empty());
        EXPECT_TRUE(each.brings.empty() || !trial.hasBrought());
    }
}

TEST(SkillCases, WaitForSomebodyToStrike) {
    for (const Case& each : cases) {
        const SkillRow* skill = AutoSkillProperties.find(each.skill);
        if (!skill) continue;
        SCOPED_TRACE(each.skill);
        Trial trial(each, 0, 0);
        EXPECT_EQ(trial.casts, skill->target == 0);
        trial.wait(2);
    }
}

TEST(SkillCases, SpareWhomTheyAreNotMeantFor) {
    constexpr const char *burrower = "100102", *smallSummon = "170205", *totem = "170401";
    struct Meeting {
        const char *skill, *caster, *target;
        bool casts;
    };
    for (const auto& [skill, caster, target, casts] : {Meeting{"130221", "110201", monster, true},
                                                       {"130221", "110201", bat, false},
                                                       {"130241", "110204", bat, true},
                                                       {"130241", "110204", burrower, false},
                                                       {"130405", "100411", totem, true},
                                                       {"130405", "100411", smallSummon, false},
                                                       {"130427", "100414", totem, true},
                                                       {"130427", "100414", smallSummon, false},
                                                       {"130427", "100414", hero, false}}) {
        Field field;
        const Case meeting{.skill = skill, .caster = caster, .target = target};
        const Scene scene(field.battle.runtime(), meeting, 0, 1, {400, 300});
        EXPECT_EQ(scene.casts, casts) << skill << " at " << target;
    }
}

TEST(SkillCases, TauntedMonstersSufferMoreFromTheOtherSummons) {
    Field field;
    ObjectBase& taunted = field.unit(monster, 440);
    const auto loses = [&](const char* soldier) {
        ObjectBase& attacker = field.unit(soldier, 400);
        taunted.get<DestroyedBehavior>()->setHp(800);
        SkillFactory::releaseSkill({.runtime = field.battle.runtime(),
                                    .skill = SkillFactory::autoSkill("130901"),
                                    .skillType = SKILL_TYPE_AUTO,
                                    .source = &attacker,
                                    .target = &taunted});
        field.battle.step();
        return 800 - hp(taunted);
    };
    EXPECT_NEAR(loses("170106"), 96, 0.01);
    BuffBase::addTimeBuff(taunted, "200906", nullptr);
    EXPECT_NEAR(loses("170106"), 96 * 1.25, 0.01);
    EXPECT_NEAR(loses("170204"), 96 * 1.25, 0.01);
    EXPECT_NEAR(loses("170301"), 96, 0.01);
}

TEST(SkillCases, CleansingHelpsTheLineUp) {
    Field field;
    ObjectBase& asleep = *field.battle.map().getHero().front();
    ObjectBase& caster = field.unit("110102", asleep.x_ + 30);
    caster.y_ = asleep.y_;
    for (const char* skill : {"130251", "130252", "130253"}) {
        SCOPED_TRACE(skill);
        const auto cast = [&] {
            caster.skills_->timeTriggerSkill = {{10000, SkillFactory::autoSkill(skill), 0}};
            const bool casts = SkillFactory::checkTimeTriggerSkill(caster, 1 / 60.0);
            caster.skills_->timeTriggerSkill.clear();
            return casts;
        };
        EXPECT_FALSE(cast()) << "nobody needs it";
        BuffBase::addTimeBuff(asleep, "200301", nullptr);
        EXPECT_TRUE(asleep.isStunned());
        EXPECT_TRUE(cast());
        EXPECT_TRUE(field.wait(2, [&] { return !asleep.isStunned(); }));
        field.wait(2, [&] { return caster.curState == ObjectState::IDLE; });
    }
}

TEST(SkillCases, RevivalSparesAHeroTheWait) {
    for (const char* skill : {"130201", "130202", "130203"}) {
        SCOPED_TRACE(skill);
        Field field;
        const std::string id = field.battle.map().getHero().front()->mainID_;
        ObjectBase& fallen = *field.battle.map().getHero().front();
        fallen.skills_->hpTriggerSkill = {{0, SkillFactory::autoSkill(skill), 0}};
        field.battle.runtime().handler_->hit(nullptr, fallen, 1e6);
        EXPECT_TRUE(field.wait(5, [&] { return !field.battle.map().getHero().front()->isDestroyed(); }));
    }
}
