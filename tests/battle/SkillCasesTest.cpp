// Every skill that units cast by themselves, cast by those who know it, does what its row says.

#include <gtest/gtest.h>

#include <algorithm>
#include <functional>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/FireBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillFactory.h"
#include "battle/skills/UnitSkills.h"
#include "battles/BattlePlayer.h"
#include "tables/SkillProperties.h"

namespace {
constexpr const char *hero = "110202", *monster = "100401", *bat = "100301", *tower = "160101";

// The caster's attack is 100; its target has 1000 hit points, 800 of them left, and armour against 20 %.
struct Case {
    const char* skill;
    const char* caster;
    const char* target = nullptr;
    double loses = 0;  // less than nothing: is healed
    std::vector<std::string> states = {}, ownStates = {};
    const char* brings = nullptr;
};
// A new skill gets a line here. Missing are those that bring soldiers or areas.
const Case cases[] = {
    // Heroes
    {.skill = "130211", .caster = "110101", .ownStates = {"210101"}},
    {.skill = "130221", .caster = "110201", .target = monster, .loses = 138 * 0.8},
    {.skill = "130231", .caster = "110204", .ownStates = {"210201"}},
    {.skill = "130241", .caster = "110204", .target = monster, .loses = 70 * 0.8},
    {.skill = "130261", .caster = "110102", .target = monster, .states = {"200201"}},
    {.skill = "130271", .caster = "110203", .target = monster, .loses = 220 * 0.8},
    {.skill = "130291", .caster = "110205", .target = monster, .loses = 100 * 0.8},
    {.skill = "130701", .caster = "110205", .target = hero, .states = {"210401"}, .ownStates = {"210401"}},
    {.skill = "130901", .caster = "110101", .target = monster, .loses = 120 * 0.8},
    {.skill = "130902", .caster = "110202", .target = monster, .loses = 120 * 0.8},
    // Monsters
    {.skill = "130352", .caster = "100412", .ownStates = {"210701"}},
    {.skill = "130401", .caster = "100403", .ownStates = {"210301"}},
    {.skill = "130402", .caster = "100408", .target = monster, .loses = -80},
    {.skill = "130403", .caster = "100408", .target = hero, .states = {"200301"}},
    {.skill = "130404", .caster = "100410", .ownStates = {"210305"}},
    {.skill = "130405", .caster = "100411", .target = bat, .loses = 1000 * 0.8},
    {.skill = "130407", .caster = "100303", .ownStates = {"210302"}},
    {.skill = "130409", .caster = "100205", .ownStates = {"210303"}},
    {.skill = "130410", .caster = "100201", .target = hero, .loses = 200},
    {.skill = "130411", .caster = "100501", .target = hero, .states = {"200302"}},
    {.skill = "130412", .caster = "100502", .target = hero, .loses = 200 * 0.8},
    {.skill = "130413", .caster = "100502", .brings = monster},
    {.skill = "130415", .caster = "100501", .target = hero, .loses = 2 * 200 * 0.8, .states = {"200303"}},
    {.skill = "130416", .caster = "100505", .target = hero, .loses = 2 * 50, .states = {"200306"}},
    {.skill = "130418", .caster = "100413", .target = hero, .states = {"200304"}},
    {.skill = "130419", .caster = "100415", .target = monster, .loses = -100},
    {.skill = "130422", .caster = "100407", .ownStates = {"210306"}},
    {.skill = "130424", .caster = "100303", .target = hero, .states = {"200305"}},
    {.skill = "130427", .caster = "100414", .target = bat, .loses = 1000 * 0.8},
    {.skill = "130438", .caster = "100210", .target = tower, .states = {"220912"}},
    {.skill = "130439", .caster = "100211", .target = monster, .states = {"220913"}},
    // Summoned ones and towers
    {.skill = "130605", .caster = "170301", .target = monster, .states = {"200906"}},
    {.skill = "130607", .caster = "170106", .target = monster, .loses = 2 * 10, .states = {"200907"}},
    {.skill = "130802", .caster = "170401", .target = monster, .loses = 70},
    {.skill = "130501", .caster = "160305", .target = monster, .loses = 150},
    {.skill = "230301", .caster = "160105", .target = monster, .loses = 100 * 0.8},
    {.skill = "231201", .caster = "160305", .target = monster, .loses = 325 * 0.8},
};

struct Field {
    BattlePlayer battle{{.level = 1}};
    MapRuntime& runtime = battle.runtime();
    Field() { BattleDataManager::setRoundStarted(1); }

    // Somebody of even strength who does nothing by himself.
    ObjectBase& unit(const std::string& id, double x) {
        const bool isTower = id.starts_with("16");
        const char* behavior = id.starts_with("10") ? "MonsterBehavior" : "HeroBehavior";
        // Towers go by their lines, and have grown.
        Value::Record state{{"defineId", isTower ? id.substr(0, 5) + "1" : id}, {"x", x}, {"y", 300}};
        if (isTower) state.emplace_back("towerId", id);
        if (!isTower) state.emplace_back("behaviors", behavior);
        ObjectBase& made = *runtime.newObject(isTower ? "towerobject" : "static", std::move(state));
        SkillFactory::initSkillAndBuff(made, runtime);
        if (made.buffs_) BuffBase::clearEveryTimeBuff(made);
        for (Attributes* worth : {&made.skills_->nature, &made.originalPro_, &made.attributes}) {
            worth->attack = 100, worth->maxHp = 1000, worth->reduceDamage = 2000;
            worth->dodge = worth->critical = 0, worth->criticalPower = 10000;
        }
        *made.skills_ = {.nature = made.originalPro_, .mp_ = 100};
        if (auto* life = made.get<DestroyedBehavior>()) life->setHp(800);
        if (auto* fight = made.get<FireBehavior>()) fight->fireCooldown1_ = fight->fireCooldown2_ = 1e9;
        return made;
    }
    bool wait(double seconds, const std::function<bool()>& until) {
        for (double time = 0; time < seconds; time += 1 / 60.0) {
            if (until()) return true;
            battle.step();
        }
        return until();
    }
    int count(const std::string& id) {
        return std::ranges::count(battle.map().simpleMonsters, id, &ObjectBase::mainID_);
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
void kill(Field& field, ObjectBase& unit) { field.runtime.handler_->hit(nullptr, unit, 1e6); }

// The caster in front of its target, in the moment in which its timed skill has come.
struct Scene : Field {
    ObjectBase& caster;
    ObjectBase* target;
    bool casts;
    explicit Scene(const Case& each, bool isAlone = false)
        : caster(unit(each.caster, 400)),
          target(each.target && !isAlone ? &unit(each.target, 440) : nullptr) {
        if (target) caster.get<FireBehavior>()->lookList = {target};
        // Some skills reach across the whole map.
        for (ObjectBase* other : battle.map().getHero())
            if (other != &caster && other != target) other->setPosition(-5000, 0);
        caster.skills_->timeTriggerSkill = {{10000, SkillFactory::autoSkill(each.skill), 0}};
        casts = SkillFactory::checkTimeTriggerSkill(caster, 1 / 60.0);
        caster.skills_->timeTriggerSkill.clear();
    }
    double lost() const { return target ? 800 - hp(*target) : 0; }
};
}  // namespace

TEST(SkillCases, DoWhatTheirRowsSay) {
    for (const Case& each : cases) {
        SCOPED_TRACE(each.skill);
        Scene scene(each);
        EXPECT_TRUE(scene.casts);
        const int before = each.brings ? scene.count(each.brings) : 0;
        EXPECT_TRUE(scene.wait(5, [&] {
            return (each.loses == 0 || scene.lost() != 0) &&
                   (each.states.empty() || statesOf(*scene.target) == each.states) &&
                   (each.ownStates.empty() || statesOf(scene.caster) == each.ownStates) &&
                   (!each.brings || scene.count(each.brings) > before);
        }));
        scene.wait(0.2, [] { return false; });
        EXPECT_NEAR(scene.lost(), each.loses, 0.01);
        EXPECT_EQ(scene.target ? statesOf(*scene.target) : each.states, each.states);
        EXPECT_EQ(statesOf(scene.caster), each.ownStates);
    }
}

TEST(SkillCases, DoNothingToTheDead) {
    for (const Case& each : cases) {
        if (!each.target) continue;
        SCOPED_TRACE(each.skill);
        Scene scene(each);
        kill(scene, *scene.target);
        scene.wait(3, [] { return false; });
        EXPECT_EQ(scene.lost(), 800);
        EXPECT_TRUE(statesOf(*scene.target).empty());
    }
}

TEST(SkillCases, DieWithTheirCasterBeforeHeStrikes) {
    for (const Case& each : cases) {
        SCOPED_TRACE(each.skill);
        Scene scene(each);
        // Some are released without a gesture.
        if (scene.caster.curState != ObjectState::RELEASE_SKILL || !scene.caster.has(BehaviorKind::Destroyed))
            continue;
        const int before = each.brings ? scene.count(each.brings) : 0;
        kill(scene, scene.caster);
        scene.wait(3, [] { return false; });
        EXPECT_EQ(scene.lost(), 0);
        EXPECT_TRUE(!scene.target || statesOf(*scene.target).empty());
        EXPECT_TRUE(!each.brings || scene.count(each.brings) <= before);
    }
}

TEST(SkillCases, WaitForSomebodyToStrike) {
    for (const Case& each : cases) {
        SCOPED_TRACE(each.skill);
        const Scene scene(each, true);
        const bool seeks = SkillFactory::autoSkill(each.skill)->target != 0;
        EXPECT_EQ(scene.casts, !seeks);
    }
}

TEST(SkillCases, CleansingHelpsTheLineUp) {
    Field field;
    ObjectBase& asleep = *field.battle.map().getHero().front();
    ObjectBase& caster = field.unit("110102", asleep.x_ + 30);
    caster.y_ = asleep.y_;
    const auto skill = SkillFactory::autoSkill("130251");
    const auto cast = [&] {
        caster.skills_->timeTriggerSkill = {{10000, skill, 0}};
        return SkillFactory::checkTimeTriggerSkill(caster, 1 / 60.0);
    };
    EXPECT_FALSE(cast()) << "nobody needs it";
    BuffBase::addTimeBuff(asleep, "200301", nullptr);
    EXPECT_TRUE(asleep.isStunned());
    EXPECT_TRUE(cast());
    EXPECT_TRUE(field.wait(2, [&] { return !asleep.isStunned(); }));
}
