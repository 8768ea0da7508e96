#include "battle/runtime/BossCountdown.h"

#include <utility>

#include "battle/map/ObjectBase.h"
#include "battle/skills/BossSkills.h"
#include "battle/skills/SkillBase.h"
#include "tables/StableGameProperties.h"

namespace {
bool sleeps(const ObjectBase& boss) { return boss.mainID_ == "100505" || boss.mainID_ == "100609"; }
bool isCasting(const ObjectBase& boss) {
    return !boss.isDestroyed() && !boss._hasBeRemoved && boss.curState == ObjectState::RELEASE_SKILL;
}
}  // namespace

void BossCountdown::show(ObjectBase& boss, double seconds, int taps) {
    if (!isCasting(boss)) return;
    letGo();
    boss_ = &boss;
    retainTime = seconds, passedTime = 0;
    needClickCount = taps, clickCount = 0;
}

void BossCountdown::letGo() {
    ObjectBase* boss = std::exchange(boss_, nullptr);
    if (boss && isCasting(*boss) && sleeps(*boss)) BossSkills::wakeUp(*boss);
}

void BossCountdown::tick(double dt) {
    if (!boss_) return;
    passedTime += dt;
    if (passedTime >= retainTime || !isCasting(*boss_)) letGo();
}

void BossCountdown::onClick() {
    if (!boss_) return;
    ++clickCount;
    if (!sleeps(*boss_)) {
        if (clickCount >= needClickCount) breakCast();
        return;
    }
    const auto& chances = StableGameProperties().DA_E_MO_CLICK_RETURN_RANDOM;
    const bool isLast = clickCount > static_cast<int>(chances.size());
    if (isLast || SkillBase::draw() < chances[clickCount - 1]) letGo();
}

// What had not left his hands never will.
void BossCountdown::breakCast() {
    ObjectBase& boss = *std::exchange(boss_, nullptr);
    boss.playAni("Skill_02", false, true, {}, [&boss] {
        boss.setState(ObjectState::IDLE);
        boss.playAni("Idle", true);
    });
}
