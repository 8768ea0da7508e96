#include "battle/skills/BossSkills.h"

#include <algorithm>
#include <vector>

#include "battle/behaviors/MonsterBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/Path.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/BossCountdown.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/SkillFactory.h"
#include "battle/skills/UnitSkills.h"
#include "engine/data/Environment.h"
#include "tables/SkillProperties.h"
#include "tables/StableGameProperties.h"

namespace {
// Nobody fights him until he is back.
void leave(ObjectBase& boss) {
    boss.curState = ObjectState::RELEASE_SKILL;
    boss.get<MonsterBehavior>()->_beforeFlyPos = boss.position();
    boss.isHide = true;
    BattleDataManager::clearHeroesOfMonster(boss);
}

void brewLava(const Cast& cast) {
    constexpr double untilSeen = 1;
    ObjectBase& boss = *cast.source;
    cast.runtime.addTimer(untilSeen, [&boss, lasts = cast.skill->bootTime / MILLISECOND] {
        boss.mapRuntime_->bossCountdown->show(boss, lasts, StableGameProperties().YAN_MO_TOWER_CLICK_COUNT);
    });
}

// Somewhere in the middle of the map, on the monsters' way.
std::vector<Vec2> bedsOf(const Map& map) {
    std::vector<Vec2> beds;
    for (const std::string& id : map.getPathIds())
        for (const Vec2 point : static_cast<const Path&>(*map.getObject(id)).points_)
            if (point.x > 350 && point.x < 1000 && point.y > 115 && point.y < 520) beds.push_back(point);
    return beds;
}

void releaseEMoDaJun(ObjectBase& boss) {
    const auto skill = SkillFactory::autoSkill(BossSkills::army);
    boss.get<MonsterBehavior>()->AImode_ = MONSTER_AI_MODE_ONE;
    boss.playAni("BootSkill_01", false, true, {}, [&boss, skill] {
        MapRuntime& runtime = *boss.mapRuntime_;
        runtime.bossCountdown->show(boss, skill->bootTime / MILLISECOND, 0);
        boss.playAni("BootSkill_02", true, true, [&boss, &runtime, skill] {
            SkillFactory::releaseSkill(
                {.runtime = runtime, .skill = skill, .skillType = SKILL_TYPE_AUTO, .source = &boss});
        });
    });
}

void fallAsleep(const Cast& cast) {
    ObjectBase& boss = *cast.source;
    const std::vector<Vec2> beds = bedsOf(boss.map_);
    if (beds.empty()) {
        boss.setState(ObjectState::IDLE);
        return boss.playAni("Idle", true);
    }
    const Vec2 bed = beds[environment().random.between(0, static_cast<int>(beds.size()) - 1)];
    leave(boss);
    boss.playAni(cast.skill->roleAction, false, true, {}, [&boss, bed] {
        boss.mapRuntime_->relocate(boss, bed);
        boss.playAni("DeliverSkill_02", false, true, {}, [&boss] {
            boss._isComa = true;
            boss.isHide = false;
            releaseEMoDaJun(boss);
        });
    });
}
}  // namespace

bool BossSkills::canTakeOff(ObjectBase& boss, const SkillRow& skill) {
    const auto near = boss.mapRuntime_->getRangeTargets(boss.position(), skill.skillRange);
    if (std::ranges::none_of(near, [](const ObjectBase* unit) { return unit->campId_ == HERO_CAMP; }))
        return true;
    for (Trigger& trigger : boss.skills_->timeTriggerSkill)
        if (trigger.skill->mainID == flight) trigger.left = skill.skillCD / MILLISECOND;
    return false;
}

bool BossSkills::dealSpecialSkill(const Cast& cast) {
    ObjectBase& boss = *cast.source;
    if (cast.skill->mainID == lava) return brewLava(cast), false;
    if (cast.skill->mainID == teleport) return fallAsleep(cast), true;
    if (cast.skill->mainID != flight) return false;
    leave(boss);
    boss.playAni("Disappear_01", false, true, {}, [&boss] { boss.mapRuntime_->addBingLong(boss); });
    return true;
}

void BossSkills::wakeUp(ObjectBase& boss) {
    boss.isHide = true;
    boss.playAni("DeliverSkill_01", false, true, {}, [&boss] {
        boss.mapRuntime_->relocate(boss, *boss.get<MonsterBehavior>()->_beforeFlyPos);
        boss.playAni("DeliverSkill_02", false, true, {}, [&boss] {
            auto& self = *boss.get<MonsterBehavior>();
            self._beforeFlyPos.reset();
            self.AImode_ = MONSTER_AI_MODE_TWO;
            boss._isComa = boss.isHide = false;
            boss.skills_->attackCount_ = 0;
            boss.setState(ObjectState::MOVE);
            boss.playAni("Move_Side", true, true);
        });
    });
}
