#pragma once
// All skills that units cast by themselves or where the player wants it: who casts each at whom, and what
// comes of it. Tests try them, and take their pictures.

#include <algorithm>
#include <string>
#include <vector>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/FireBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/Path.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillFactory.h"
#include "battle/skills/UnitSkills.h"

namespace skills {
inline constexpr const char *hero = "110202", *monster = "100401", *bat = "100301", *tower = "160101";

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
    std::size_t reaches = 1;  // of five in a line; at the first level
    double seen = 0.8;        // s after the cast it looks its best
    bool rains = false;       // strikes again and again
    bool isLegacy = false;    // comes with the caster's death

    static std::string up(const std::string& id, int levels) {
        return std::to_string(std::stoi(id) + levels);
    }
    static std::vector<std::string> up(std::vector<std::string> ids, int levels) {
        for (std::string& id : ids) id = up(id, levels);
        return ids;
    }
};
// A new skill gets a line here, or a test of its own. Darts fly over some of those who stand close.
inline const Case cases[] = {
    // Heroes, by themselves
    {.skill = "130211", .caster = "110101", .ownStates = {"210101"}, .levels = 3},
    {.skill = "130221",
     .caster = "110201",
     .target = monster,
     .loses = {138 * 0.8, 162 * 0.8, 186 * 0.8, 210 * 0.8},
     .levels = 4,
     .seen = 1},
    {.skill = "130231", .caster = "110204", .ownStates = {"210201"}, .levels = 4},
    {.skill = "130241",
     .caster = "110204",
     .target = monster,
     .loses = {70 * 0.8, 100 * 0.8, 130 * 0.8},
     .levels = 3,
     .reaches = 5,
     .seen = 1.38,
     .rains = true},
    {.skill = "130261",
     .caster = "110102",
     .target = monster,
     .states = {"200201"},
     .levels = 4,
     .reaches = 5},
    {.skill = "130271",
     .caster = "110203",
     .target = monster,
     .loses = {220 * 0.8, 240 * 0.8, 260 * 0.8, 280 * 0.8},
     .levels = 4,
     .reaches = 5,
     .seen = 0.6},
    {.skill = "130281", .caster = "110301", .brings = "120151", .levels = 4, .seen = 1.6},
    {.skill = "130291",
     .caster = "110205",
     .target = monster,
     .loses = {80, 80, 80, 80},
     .levels = 4,
     .reaches = 3,
     .seen = 1.2},
    {.skill = "130701",
     .caster = "110205",
     .target = hero,
     .states = {"210401"},
     .ownStates = {"210401"},
     .levels = 3,
     .reaches = 2},
    {.skill = "130901", .caster = "110101", .target = monster, .loses = {120 * 0.8}, .seen = 0.68},
    {.skill = "130902", .caster = "110202", .target = monster, .loses = {120 * 0.8}, .seen = 0.68},
    // Heroes, where the player wants it
    {.skill = "130101", .caster = "110202", .target = monster, .brings = "120101", .levels = 5, .seen = 1.2},
    {.skill = "130111",
     .caster = "110101",
     .target = monster,
     .loses = {70 * 0.8, 90 * 0.8, 110 * 0.8, 132 * 0.8, 155 * 0.8},
     .levels = 5,
     .reaches = 5,
     .seen = 0.6},
    {.skill = "130121",
     .caster = "110201",
     .target = monster,
     .loses = {35 * 0.8, 45 * 0.8, 55 * 0.8, 66 * 0.8, 78 * 0.8},
     .levels = 5,
     .reaches = 3,
     .seen = 1.75,
     .rains = true},
    {.skill = "130131",
     .caster = "110204",
     .target = monster,
     .states = {"200801"},
     .levels = 5,
     .reaches = 5},
    {.skill = "130141",
     .caster = "110102",
     .target = hero,
     .states = {"211401"},
     .ownStates = {"211401"},
     .levels = 5,
     .reaches = 5},
    {.skill = "130151",
     .caster = "110203",
     .target = monster,
     .loses = {74 * 0.8, 80 * 0.8, 96 * 0.8, 102 * 0.8, 118 * 0.8},
     .levels = 5,
     .reaches = 4,
     .rains = true},
    {.skill = "130161", .caster = "110301", .target = hero, .brings = "120141", .levels = 5, .seen = 1.5},
    {.skill = "130171",
     .caster = "110205",
     .target = monster,
     .loses = {260 * 0.8, 300 * 0.8, 340 * 0.8, 380 * 0.8, 420 * 0.8},
     .levels = 5,
     .reaches = 5,
     .rains = true},
    // Monsters
    {.skill = "130352", .caster = "100412", .ownStates = {"210701"}, .seen = 1.2},
    {.skill = "130401", .caster = "100403", .ownStates = {"210301"}},
    {.skill = "130402", .caster = "100408", .target = monster, .loses = {-80}},
    {.skill = "130403", .caster = "100408", .target = hero, .states = {"200301"}, .reaches = 5},
    {.skill = "130404", .caster = "100410", .ownStates = {"210305"}},
    {.skill = "130405", .caster = "100411", .target = bat, .loses = {1000 * 0.8}},
    {.skill = "130406", .caster = "100204", .brings = "100413"},
    {.skill = "130407", .caster = "100303", .ownStates = {"210302"}},
    {.skill = "130408", .caster = "100304", .brings = "100105"},
    {.skill = "130409", .caster = "100205", .ownStates = {"210303"}},
    {.skill = "130410", .caster = "100201", .target = hero, .loses = {200}, .seen = 1.6},
    {.skill = "130418", .caster = "100413", .target = hero, .states = {"200304"}, .seen = 0.4},
    {.skill = "130419", .caster = "100415", .target = monster, .loses = {-100}, .reaches = 5, .seen = 0.2},
    {.skill = "130420", .caster = "100203", .brings = "100302", .isLegacy = true},
    {.skill = "130421", .caster = "100411", .brings = "100206", .isLegacy = true},
    {.skill = "130422", .caster = "100407", .ownStates = {"210306"}, .seen = 0.4},
    {.skill = "130423", .caster = "100105", .brings = "100106", .isLegacy = true},
    {.skill = "130424", .caster = "100303", .target = hero, .states = {"200305"}, .seen = 0.6},
    {.skill = "130427", .caster = "100414", .target = bat, .loses = {1000 * 0.8}},
    {.skill = "130438", .caster = "100210", .target = tower, .states = {"220912"}},
    {.skill = "130439", .caster = "100211", .target = monster, .states = {"220913"}, .reaches = 5},
    // Bosses
    {.skill = "130411", .caster = "100501", .target = hero, .states = {"200302"}, .reaches = 5, .seen = 1.2},
    {.skill = "130412", .caster = "100502", .target = hero, .loses = {200 * 0.8}, .seen = 1.4},
    {.skill = "130413", .caster = "100502", .brings = monster, .seen = 2.6},
    {.skill = "130414", .caster = "100504", .target = tower, .states = {"220908"}, .reaches = 2, .seen = 3.4},
    {.skill = "130415",
     .caster = "100501",
     .target = hero,
     .loses = {2 * 200 * 0.8},
     .states = {"200303"},
     .seen = 1.2},
    {.skill = "130416",
     .caster = "100505",
     .target = hero,
     .loses = {2 * 50},
     .states = {"200306"},
     .reaches = 5,
     .seen = 1},
    {.skill = "130425", .caster = "100503", .target = monster, .brings = "120162", .seen = 3.6},
    {.skill = "130426", .caster = "100505", .brings = "100414"},
    // Summoned ones and towers
    {.skill = "130605", .caster = "170301", .target = monster, .states = {"200906"}},
    {.skill = "130606", .caster = "170204", .brings = "170205", .isLegacy = true},
    {.skill = "130607",
     .caster = "170106",
     .target = monster,
     .loses = {2 * 10},
     .states = {"200907"},
     .reaches = 5,
     .seen = 1},
    // Spores, thin and thick: whoever is on the player's side can stand for the mushroom
    {.skill = "130601", .caster = "170106", .target = monster, .states = {"200401"}, .reaches = 5},
    {.skill = "130602",
     .caster = "170106",
     .target = monster,
     .loses = {300},
     .states = {"200401"},
     .reaches = 5},
    {.skill = "130604", .caster = "170106", .target = monster, .states = {"200402"}, .reaches = 5},
    // Thorns take a share of whoever comes, however big
    {.skill = "130603", .caster = "170106", .target = monster, .loses = {250}, .reaches = 3},
    {.skill = "130802",
     .caster = "170401",
     .target = monster,
     .loses = {70, 75, 80},
     .levels = 3,
     .reaches = 3},
    {.skill = "130501", .caster = "160305", .target = monster, .loses = {150}, .seen = 0.2},
    {.skill = "230301",
     .caster = "160105",
     .target = monster,
     .loses = {100 * 0.8, 100 * 0.8, 100 * 0.8},
     .levels = 3,
     .reaches = 5,
     .seen = 0.4},
    {.skill = "230601", .caster = "160204", .brings = "170401", .levels = 3},
    {.skill = "231201",
     .caster = "160305",
     .target = monster,
     .loses = {260, 260, 260},
     .levels = 3,
     .reaches = 4,
     .seen = 0.25},
};

// Somebody of even strength who does nothing by himself.
inline ObjectBase& fighter(MapRuntime& runtime, const std::string& id, Vec2 at) {
    const bool isTower = id.starts_with("16");
    const char* behavior = id.starts_with("10") ? "MonsterBehavior" : "HeroBehavior";
    // Towers go by their lines, and have grown.
    Value::Record state{{"defineId", isTower ? id.substr(0, 5) + "1" : id}, {"x", at.x}, {"y", at.y}};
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

// The caster in front of a line of targets, in the moment in which its skill has come.
struct Scene {
    MapRuntime& runtime;
    const std::string skill;
    const std::string brings;
    ObjectBase& caster;
    std::vector<ObjectBase*> line;
    bool casts = true;

    Scene(MapRuntime& field, const Case& each, int level, int targets, Vec2 place, double ahead = 40,
          double apart = 20)
        : runtime(field),
          skill(Case::up(each.skill, level)),
          brings(each.brings.empty() ? "" : Case::up(each.brings, level)),
          caster(fighter(field, each.caster, place)) {
        const Vec2 front = place + Vec2{ahead, 0};
        for (int i = 0; each.target && i < targets; ++i)
            line.push_back(&fighter(field, each.target, front + Vec2{apart * i, 0}));
        if (!line.empty()) caster.get<FireBehavior>()->lookList = line;
        // Some skills reach across the whole map.
        for (ObjectBase* other : field.map_.getHero())
            if (other != &caster && !std::ranges::count(line, other)) other->setPosition(-5000, 0);
        if (!brings.empty()) putOnItsWay();
        before_ = countBrought();
        if (const auto dropped = SkillFactory::manualSkill(skill)) {
            SkillFactory::releaseSkill({.runtime = runtime,
                                        .skill = dropped,
                                        .skillType = SKILL_TYPE_MANUAL,
                                        .source = &caster,
                                        .point = front});
        } else if (each.isLegacy) {
            caster.skills_->hpTriggerSkill = {{0, SkillFactory::autoSkill(skill), 0}};
            kill(caster);
        } else {
            caster.skills_->timeTriggerSkill = {{10000, SkillFactory::autoSkill(skill), 0}};
            casts = SkillFactory::checkTimeTriggerSkill(caster, 1 / 60.0);
            caster.skills_->timeTriggerSkill.clear();
        }
    }
    void kill(ObjectBase& unit) const { runtime.handler_->hit(nullptr, unit, 1e6); }
    bool hasBrought() const { return countBrought() > before_; }
    // The last that came.
    const ObjectBase* brought() const {
        const ObjectBase* last = nullptr;
        for (const ObjectBase* object : runtime.map_.getAllObjects())
            if (isBrought(object)) last = object;
        return last;
    }

 private:
    std::ptrdiff_t before_ = 0;

    bool isBrought(const ObjectBase* object) const {
        return !brings.empty() && object->mainID_ == brings && !object->isDestroyed();
    }
    std::ptrdiff_t countBrought() const {
        return std::ranges::count_if(runtime.map_.getAllObjects(),
                                     [&](const ObjectBase* object) { return isBrought(object); });
    }
    // Whoever brings others on their way needs one himself.
    void putOnItsWay() const {
        auto* feet = caster.get<MovableBehavior>();
        if (!feet || !caster.has(BehaviorKind::Monster)) return;
        const Vec2 place = caster.position();
        feet->bindPath(static_cast<Path&>(*runtime.map_.getObject(runtime.map_.getPathIds().front())));
        caster.setPosition(place.x, place.y);
    }
};
}  // namespace skills
