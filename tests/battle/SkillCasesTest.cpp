// Every skill that units cast by themselves, cast by those who know it, does what its row says.

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>
#include <functional>
#include <set>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/FireBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/Path.h"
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

// The caster's attack is 100; its target has 1000 hit points, 800 of them left, and armour against 20 %. It
// rains, and there are 1000 gold.
struct Case {
    const char* skill;  // at its first level
    const char* caster;
    const char* target = nullptr;
    std::vector<double> loses = {};  // at each level; less than nothing: is healed
    // At the first level; later ones count on.
    std::vector<std::string> states = {}, ownStates = {};
    std::string brings = {};  // a monster, a soldier or an area
    int levels = 1;
    bool rains = false;     // strikes again and again
    bool isLegacy = false;  // comes with the caster's death

    static std::string up(const std::string& id, int levels) {
        return std::to_string(std::stoi(id) + levels);
    }
    static std::vector<std::string> up(std::vector<std::string> ids, int levels) {
        for (std::string& id : ids) id = up(id, levels);
        return ids;
    }
};
// A new skill gets a line here, or a test of its own below.
const Case cases[] = {
    // Heroes, by themselves
    {.skill = "130211", .caster = "110101", .ownStates = {"210101"}, .levels = 3},
    {.skill = "130221",
     .caster = "110201",
     .target = monster,
     .loses = {138 * 0.8, 162 * 0.8, 186 * 0.8, 210 * 0.8},
     .levels = 4},
    {.skill = "130231", .caster = "110204", .ownStates = {"210201"}, .levels = 4},
    {.skill = "130241",
     .caster = "110204",
     .target = monster,
     .loses = {70 * 0.8, 100 * 0.8, 130 * 0.8},
     .levels = 3,
     .rains = true},
    {.skill = "130261", .caster = "110102", .target = monster, .states = {"200201"}, .levels = 4},
    {.skill = "130271",
     .caster = "110203",
     .target = monster,
     .loses = {220 * 0.8, 240 * 0.8, 260 * 0.8, 280 * 0.8},
     .levels = 4},
    {.skill = "130281", .caster = "110301", .brings = "120151", .levels = 4},
    {.skill = "130291", .caster = "110205", .target = monster, .loses = {80, 80, 80, 80}, .levels = 4},
    {.skill = "130701",
     .caster = "110205",
     .target = hero,
     .states = {"210401"},
     .ownStates = {"210401"},
     .levels = 3},
    {.skill = "130901", .caster = "110101", .target = monster, .loses = {120 * 0.8}},
    {.skill = "130902", .caster = "110202", .target = monster, .loses = {120 * 0.8}},
    // Heroes, where the player wants it
    {.skill = "130101", .caster = "110202", .target = monster, .brings = "120101", .levels = 5},
    {.skill = "130111",
     .caster = "110101",
     .target = monster,
     .loses = {90 * 0.8, 125 * 0.8, 160 * 0.8, 200 * 0.8, 250 * 0.8},
     .levels = 5},
    {.skill = "130121",
     .caster = "110201",
     .target = monster,
     .loses = {45 * 0.8, 60 * 0.8, 76 * 0.8, 93 * 0.8, 112 * 0.8},
     .levels = 5,
     .rains = true},
    {.skill = "130131", .caster = "110204", .target = monster, .states = {"200801"}, .levels = 5},
    {.skill = "130141",
     .caster = "110102",
     .target = hero,
     .states = {"211401"},
     .ownStates = {"211401"},
     .levels = 5},
    {.skill = "130151",
     .caster = "110203",
     .target = monster,
     .loses = {100 * 0.8, 118 * 0.8, 136 * 0.8, 154 * 0.8, 172 * 0.8},
     .levels = 5,
     .rains = true},
    {.skill = "130161", .caster = "110301", .target = hero, .brings = "120141", .levels = 5},
    {.skill = "130171",
     .caster = "110205",
     .target = monster,
     .loses = {140 * 0.8, 170 * 0.8, 200 * 0.8, 230 * 0.8, 260 * 0.8},
     .levels = 5,
     .rains = true},
    // Monsters
    {.skill = "130352", .caster = "100412", .ownStates = {"210701"}},
    {.skill = "130401", .caster = "100403", .ownStates = {"210301"}},
    {.skill = "130402", .caster = "100408", .target = monster, .loses = {-80}},
    {.skill = "130403", .caster = "100408", .target = hero, .states = {"200301"}},
    {.skill = "130404", .caster = "100410", .ownStates = {"210305"}},
    {.skill = "130405", .caster = "100411", .target = bat, .loses = {1000 * 0.8}},
    {.skill = "130406", .caster = "100204", .brings = "100413"},
    {.skill = "130407", .caster = "100303", .ownStates = {"210302"}},
    {.skill = "130408", .caster = "100304", .brings = "100105"},
    {.skill = "130409", .caster = "100205", .ownStates = {"210303"}},
    {.skill = "130410", .caster = "100201", .target = hero, .loses = {200}},
    {.skill = "130418", .caster = "100413", .target = hero, .states = {"200304"}},
    {.skill = "130419", .caster = "100415", .target = monster, .loses = {-100}},
    {.skill = "130420", .caster = "100203", .brings = "100302", .isLegacy = true},
    {.skill = "130421", .caster = "100411", .brings = "100206", .isLegacy = true},
    {.skill = "130422", .caster = "100407", .ownStates = {"210306"}},
    {.skill = "130423", .caster = "100105", .brings = "100106", .isLegacy = true},
    {.skill = "130424", .caster = "100303", .target = hero, .states = {"200305"}},
    {.skill = "130427", .caster = "100414", .target = bat, .loses = {1000 * 0.8}},
    {.skill = "130438", .caster = "100210", .target = tower, .states = {"220912"}},
    {.skill = "130439", .caster = "100211", .target = monster, .states = {"220913"}},
    // Bosses
    {.skill = "130411", .caster = "100501", .target = hero, .states = {"200302"}},
    {.skill = "130412", .caster = "100502", .target = hero, .loses = {200 * 0.8}},
    {.skill = "130413", .caster = "100502", .brings = monster},
    {.skill = "130414", .caster = "100504", .target = tower, .states = {"220908"}},
    {.skill = "130415", .caster = "100501", .target = hero, .loses = {2 * 200 * 0.8}, .states = {"200303"}},
    {.skill = "130416", .caster = "100505", .target = hero, .loses = {2 * 50}, .states = {"200306"}},
    {.skill = "130425", .caster = "100503", .target = monster, .brings = "120162"},
    {.skill = "130426", .caster = "100505", .brings = "100414"},
    // Summoned ones and towers
    {.skill = "130605", .caster = "170301", .target = monster, .states = {"200906"}},
    {.skill = "130606", .caster = "170204", .brings = "170205", .isLegacy = true},
    {.skill = "130607", .caster = "170106", .target = monster, .loses = {2 * 10}, .states = {"200907"}},
    {.skill = "130802", .caster = "170401", .target = monster, .loses = {70, 75, 80}, .levels = 3},
    {.skill = "130501", .caster = "160305", .target = monster, .loses = {150}},
    {.skill = "230301", .caster = "160105", .target = monster, .loses = {100 * 0.8}},
    {.skill = "230601", .caster = "160204", .brings = "170401", .levels = 3},
    {.skill = "231201", .caster = "160305", .target = monster, .loses = {260, 260, 260}, .levels = 3},
};

struct Field {
    BattlePlayer battle{{.level = 1}};
    MapRuntime& runtime = battle.runtime();
    Field() {
        constexpr int rain = 2;
        BattleDataManager::setRoundStarted(1);
        BattleDataManager::setWeather(rain);
        BattleDataManager::setGoldCount(1000);
    }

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
    int count(const std::string& id) const {
        const auto isIt = [&](const ObjectBase* object) {
            return object->mainID_ == id && !object->isDestroyed();
        };
        return static_cast<int>(std::ranges::count_if(battle.map().getAllObjects(), isIt));
    }
    // Whoever brings others on their way needs one himself.
    void putOnItsWay(ObjectBase& unit) const {
        auto* feet = unit.get<MovableBehavior>();
        if (!feet || !unit.has(BehaviorKind::Monster)) return;
        const Vec2 place = unit.position();
        feet->bindPath(static_cast<Path&>(*battle.map().getObject(battle.map().getPathIds().front())));
        unit.setPosition(place.x, place.y);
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

// The caster in front of its target, in the moment in which its skill has come.
struct Scene : Field {
    const std::string skill;
    ObjectBase& caster;
    ObjectBase* target;
    const int before;
    bool casts = true;
    explicit Scene(const Case& each, int level = 0, bool isAlone = false)
        : skill(Case::up(each.skill, level)),
          caster(unit(each.caster, 400)),
          target(each.target && !isAlone ? &unit(each.target, 440) : nullptr),
          before(count(Case::up(each.brings.empty() ? "0" : each.brings, level))) {
        if (target) caster.get<FireBehavior>()->lookList = {target};
        // Some skills reach across the whole map.
        for (ObjectBase* other : battle.map().getHero())
            if (other != &caster && other != target) other->setPosition(-5000, 0);
        if (!each.brings.empty()) putOnItsWay(caster);
        if (const auto dropped = SkillFactory::manualSkill(skill)) {
            SkillFactory::releaseSkill({.runtime = runtime,
                                        .skill = dropped,
                                        .skillType = SKILL_TYPE_MANUAL,
                                        .source = &caster,
                                        .point = Vec2{440, 300}});
        } else if (each.isLegacy) {
            caster.skills_->hpTriggerSkill = {{0, SkillFactory::autoSkill(skill), 0}};
            kill(*this, caster);
        } else {
            caster.skills_->timeTriggerSkill = {{10000, SkillFactory::autoSkill(skill), 0}};
            casts = SkillFactory::checkTimeTriggerSkill(caster, 1 / 60.0);
            caster.skills_->timeTriggerSkill.clear();
        }
    }
    double lost() const { return target ? 800 - hp(*target) : 0; }
    bool hasBrought(const Case& each, int level) const {
        return count(Case::up(each.brings, level)) > before;
    }
};
}  // namespace

TEST(SkillCases, DoWhatTheirRowsSay) {
    for (const Case& each : cases)
        for (int level = 0; level < each.levels; ++level) {
            Scene scene(each, level);
            SCOPED_TRACE(scene.skill);
            EXPECT_TRUE(scene.casts);
            const double loses = each.loses.empty() ? 0 : each.loses.at(level);
            const auto states = Case::up(each.states, level), ownStates = Case::up(each.ownStates, level);
            EXPECT_TRUE(scene.wait(6, [&] {
                return (loses == 0 || scene.lost() != 0) &&
                       (states.empty() || statesOf(*scene.target) == states) &&
                       (ownStates.empty() || statesOf(scene.caster) == ownStates) &&
                       (each.brings.empty() || scene.hasBrought(each, level));
            }));
            if (!each.brings.empty()) continue;
            scene.wait(0.2, [] { return false; });
            const double off = each.rains ? std::remainder(scene.lost(), loses) : scene.lost() - loses;
            EXPECT_NEAR(off, 0, 0.01) << "lost " << scene.lost();
            EXPECT_EQ(scene.target ? statesOf(*scene.target) : states, states);
            EXPECT_EQ(statesOf(scene.caster), ownStates);
        }
}

// Those of towers' talents and of things on the map are tried elsewhere.
TEST(SkillCases, AreAllOfThem) {
    // With tests of their own: revival, cleansing, the flight of the Frost Wyrm and the Demara's sleep.
    std::set<std::string> tried = {"130201", "130202", "130203", "130251",
                                   "130252", "130253", "130417", "130428"};
    for (const Case& each : cases)
        for (int level = 0; level < each.levels; ++level) tried.insert(Case::up(each.skill, level));
    for (const auto* table : {&AutoSkillProperties, &ManualSkillProperties})
        for (const auto& [id, row] : table->all())
            EXPECT_TRUE(tried.contains(id) || id.starts_with("23") || id == "130601") << id;
}

TEST(SkillCases, DoNothingToTheDead) {
    for (const Case& each : cases) {
        if (!each.target) continue;
        SCOPED_TRACE(each.skill);
        Scene scene(each);
        if (!statesOf(*scene.target).empty()) continue;  // it was quicker
        kill(scene, *scene.target);
        scene.wait(3, [] { return false; });
        EXPECT_EQ(scene.lost(), 800);
        EXPECT_TRUE(statesOf(*scene.target).empty());
    }
}

TEST(SkillCases, DoNothingToWhoeverHasLeft) {
    for (const Case& each : cases) {
        if (!each.target || !std::string_view(each.target).starts_with("10")) continue;
        SCOPED_TRACE(each.skill);
        Scene scene(each);
        if (!statesOf(*scene.target).empty()) continue;  // it was quicker
        scene.target->get<DestroyedBehavior>()->setHp(0);
        scene.runtime.removeObject(*scene.target, true);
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
        kill(scene, scene.caster);
        scene.wait(3, [] { return false; });
        EXPECT_EQ(scene.lost(), 0);
        EXPECT_TRUE(!scene.target || statesOf(*scene.target).empty());
        EXPECT_TRUE(each.brings.empty() || !scene.hasBrought(each, 0));
    }
}

TEST(SkillCases, WaitForSomebodyToStrike) {
    for (const Case& each : cases) {
        const SkillRow* skill = AutoSkillProperties.find(each.skill);
        if (!skill) continue;
        SCOPED_TRACE(each.skill);
        Scene scene(each, 0, true);
        EXPECT_EQ(scene.casts, skill->target == 0);
        scene.wait(2, [] { return false; });
    }
}

TEST(SkillCases, TauntedMonstersSufferMoreFromTheOtherSummons) {
    Field field;
    ObjectBase& taunted = field.unit(monster, 440);
    const auto loses = [&](const char* soldier) {
        ObjectBase& attacker = field.unit(soldier, 400);
        taunted.get<DestroyedBehavior>()->setHp(800);
        SkillFactory::releaseSkill({.runtime = field.runtime,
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
        kill(field, fallen);
        EXPECT_TRUE(field.wait(5, [&] { return !field.battle.map().getHero().front()->isDestroyed(); }));
    }
}
