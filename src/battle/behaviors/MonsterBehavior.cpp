#include "battle/behaviors/MonsterBehavior.h"

#include <algorithm>

#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillBase.h"
#include "battle/skills/SkillFactory.h"
#include "engine/nodes/Node.h"
#include "tables/MonsterProperties.h"
#include "tables/StableGameProperties.h"

void MonsterBehavior::reset() {
    object.campId_ = MONSTER_CAMP;
    object.maskId_ = MONSTER_CAMP_MASK;
    row = MonsterProperties.find(object.defineId_);
    if (!row) row = MonsterProperties.find(object.defineId_ = "100101");
    object.fighter_ = row;
    object.mainID_ = row->mainID;
    object.attributes.lay(*row);
    AImode_ = row->AImode;
}

void MonsterBehavior::vardump(Value& state) const { state.set("npcId", object.state_["npcId"].text()); }

void MonsterBehavior::initMonsterSkillAndBuff(MapRuntime& runtime) {
    SkillFactory::initSkillAndBuff(object, runtime);
}

bool MonsterBehavior::getAttackMode() { return SkillFactory::takeTurn(object); }

void MonsterBehavior::tick(double dt) {
    if (row->restCD) tickRest(dt);
    tickStack(_soulAttack, dt, StableGameProperties().SOUL_ATTACK_CLEAR_CD / MILLISECOND);
    tickStack(_soulAttackCount, dt, StableGameProperties().FOUR_LV_MAGIC_CLEAR_TIME / MILLISECOND);
    object.fireFramesUpTo(object.getCurrentFrameIndex());
}

// The lava boss walks underground and rests above it.
bool MonsterBehavior::digs() const { return object.mainID_ == "100504"; }

void MonsterBehavior::tickRest(double dt) {
    if (digs() && object.get<MovableBehavior>()->isMoving())
        object.attributes.walkLayer = MONSTER_WALK_LAYER_UNDER;
    const auto& [walking, resting] = *row->restCD;
    if (object.curState == ObjectState::BOSS_REST) {
        _bossRestTime += dt;
        if (_bossRestTime >= resting / MILLISECOND) endRest();
        return;
    }
    if (!_needRest) _bossNormalLiveCD += dt;
    if (_bossNormalLiveCD >= walking / MILLISECOND) _needRest = true, _bossNormalLiveCD = 0;
    if (_needRest && (object.curState == ObjectState::IDLE || object.curState == ObjectState::MOVE))
        startRest();
}

void MonsterBehavior::startRest() {
    _needRest = false;
    _bossRestTime = 0;
    const bool comesUp = digs() && object.curState == ObjectState::MOVE;
    object.setState(ObjectState::BOSS_REST);
    if (digs()) {
        object.attributes.walkLayer = MONSTER_WALK_LAYER_EARTH;
        if (SkillBase::draw() < StableGameProperties().YAN_MO_ADD_HP_RANDOM)
            BuffBase::addTimeBuff(object, "210304", &object);
    }
    const auto rest = [this] { object.playAni("Boss_Rest", true); };
    if (comesUp)
        object.playAni("Special_02", false, true, {}, rest);
    else
        rest();
}

void MonsterBehavior::endRest() {
    object.setState(ObjectState::IDLE);
    object.playAni("Idle", true);
    if (!digs() || SkillBase::draw() >= StableGameProperties().YAN_MO_RELEASE_RANDOM) return;
    if (const auto skill = SkillFactory::autoSkill("130414"))
        SkillFactory::playSkillAni(
            {.runtime = *object.mapRuntime_, .skill = skill, .skillType = SKILL_TYPE_AUTO, .source = &object},
            true);
}

void MonsterBehavior::tickStack(Stack& stack, double dt, double lasts) {
    if (stack.amount == 0) return;
    stack.age += dt;
    if (stack.age < lasts) return;
    for (const auto& mark : stack.marks) mark->remove();
    stack = {};
}
