// When units cast by themselves: in time, in place of an attack, and when they are wounded.

#include <algorithm>
#include <cmath>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/FireBehavior.h"
#include "battle/behaviors/HeroBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/skills/SkillBase.h"
#include "battle/skills/SkillFactory.h"
#include "battle/skills/UnitSkills.h"
#include "engine/data/Environment.h"
#include "tables/Fighter.h"
#include "tables/SkillProperties.h"

namespace {
// Brings a hero back, when he is dead; see the tombstone.
bool revives(const SkillRow& skill) { return skill.mainID.starts_with("13020"); }

// The chance that it has come within this time, if `chance` is that of each sixtieth of a second.
bool hasCome(double chance, double seconds) {
    const double failed = std::pow(std::max(0.0, 1 - chance / FOUDATION_PERCENT), seconds * 60);
    return environment().random.real() < 1 - failed;
}

// Pays and begins the cooldown. A stunned unit pays too, and gets nothing for it.
bool fires(ObjectBase& unit, Trigger& trigger, ObjectBase*& target) {
    if (trigger.left > 0 || !SkillFactory::checkIsSkillPowerEnough(unit, *trigger.skill, target) ||
        unit.isStunned())
        return false;
    trigger.left = trigger.skill->skillCD / MILLISECOND;
    return true;
}

Cast castOf(ObjectBase& unit, std::shared_ptr<const SkillRow> skill, ObjectBase* target) {
    return {.runtime = *unit.mapRuntime_,
            .skill = std::move(skill),
            .skillType = SKILL_TYPE_AUTO,
            .source = &unit,
            .target = target};
}

ObjectBase* opponentOf(const ObjectBase& unit) {
    const auto& fight = *unit.get<FireBehavior>();
    return !fight.bList.empty()      ? fight.bList.front()
           : !fight.lookList.empty() ? fight.lookList.front()
                                     : nullptr;
}
}  // namespace

void SkillFactory::reduceSkilCD(ObjectBase& unit, double seconds) {
    if (!unit.skills_) return;
    UnitSkills& skills = *unit.skills_;
    for (auto* list : {&skills.hpTriggerSkill, &skills.attackTriggerSkill, &skills.timeTriggerSkill})
        for (Trigger& trigger : *list) trigger.left = std::max(0.0, trigger.left - seconds);
    if (!unit.fighter_ || unit.fighter_->maxMP <= 0) return;
    const auto& [interval, amount] = unit.fighter_->restoreMP;
    skills.mp_ = std::min(unit.fighter_->maxMP, skills.mp_ + amount * seconds * MILLISECOND / interval);
}

bool SkillFactory::checkTimeTriggerSkill(ObjectBase& unit, double seconds) {
    if (!unit.skills_ || !BattleDataManager::getIsRoundStarted()) return false;
    for (Trigger& trigger : unit.skills_->timeTriggerSkill) {
        ObjectBase* target = nullptr;
        if (trigger.left > 0 || !hasCome(trigger.value, seconds) || !fires(unit, trigger, target)) continue;
        playSkillAni(castOf(unit, trigger.skill, target));
        return true;
    }
    return false;
}

// One draw in ten thousand fails even a sure one.
bool SkillFactory::checkAttackTriggerSkill(ObjectBase& unit) {
    if (!unit.skills_) return false;
    for (Trigger& trigger : unit.skills_->attackTriggerSkill) {
        ObjectBase* target = nullptr;
        if (SkillBase::draw() >= trigger.value || !fires(unit, trigger, target)) continue;
        playSkillAni(castOf(unit, trigger.skill, target));
        return true;
    }
    return false;
}

bool SkillFactory::checkHpTriggerSkill(ObjectBase& unit, double share) {
    const auto* soldier = unit.get<HeroBehavior>();
    if (!unit.skills_ || (soldier && soldier->_isReplaceDie)) return false;
    for (Trigger& trigger : unit.skills_->hpTriggerSkill) {
        ObjectBase* target = nullptr;
        if (share > trigger.value || revives(*trigger.skill) || !fires(unit, trigger, target)) continue;
        const Cast cast = castOf(unit, trigger.skill, target);
        // What its death sets free comes while the body falls.
        if (trigger.value == 0)
            unit.get<DestroyedBehavior>()->_dieToCallUnitFunc = [cast] { releaseSkill(cast); };
        else
            playSkillAni(cast);
        return true;
    }
    return false;
}

Trigger* SkillFactory::reviveSkill(ObjectBase& hero) {
    if (!hero.skills_) return nullptr;
    auto& known = hero.skills_->hpTriggerSkill;
    const auto found =
        std::ranges::find_if(known, [](const Trigger& trigger) { return revives(*trigger.skill); });
    return found == known.end() ? nullptr : &*found;
}

bool SkillFactory::takeTurn(ObjectBase& unit) {
    if (!unit.skills_ || unit.skills_->attackMode.empty())
        return unit.has(BehaviorKind::Monster) || !checkAttackTriggerSkill(unit);
    const auto& routine = unit.skills_->attackMode;
    const std::string turn = routine[unit.skills_->attackCount_++ % routine.size()];
    if (turn == "1") return !checkAttackTriggerSkill(unit);
    ObjectBase* target = opponentOf(unit);
    const auto skill = target ? autoSkill(turn) : nullptr;
    if (!skill) return false;
    if (skill->target == 0) target = nullptr;
    // Monsters look for those whom the skill itself seeks; it comes in any case.
    if (unit.has(BehaviorKind::Monster) && skill->target == SKILL_FIND_RANGE_TARGET) {
        target = nullptr;
        checkIsSkillPowerEnough(unit, *skill, target);
    }
    playSkillAni(castOf(unit, skill, target), true);
    return false;
}
