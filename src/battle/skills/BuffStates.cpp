#include "battle/skills/BuffStates.h"

#include <algorithm>

#include "battle/behaviors/MovableBehavior.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillBase.h"
#include "engine/nodes/Sprite.h"
#include "services/animation/EffectAniCache.h"
#include "tables/SkillProperties.h"

using namespace BattleDataManager;

namespace {
void stop(ObjectBase& unit, const char* animation) {
    if (!unit.has(BehaviorKind::Movable)) return;
    unit.setState(ObjectState::STOP);
    unit.playAni(animation, true, true);
}

// What it does next, it decides itself in the next frame.
void wakeUp(ObjectBase& unit) {
    unit._isComa = false;
    if (!unit.has(BehaviorKind::Movable)) return;
    unit.setState(ObjectState::IDLE);
    unit.playAni("Idle", true, true);
}

void stand(ObjectBase& unit, Vec2 place, Vec2 post) {
    unit.mapRuntime_->relocate(unit, place);
    unit.patrolX_ = post.x, unit.patrolY_ = post.y;
    unit.fastUpdateView();
}

void putOn(ObjectBase& unit, TimeBuff& buff) {
    const BuffFlags& flags = buff.row.addData;
    if (flags.forbidFly) {
        unit.attributes.walkLayer = MONSTER_WALK_LAYER_EARTH;
        if (!flags.coma) {
            unit.setState(ObjectState::IDLE);
            unit.playAni("Idle", true);
        }
    }
    if (flags.coma || flags.disappear) {
        unit._isComa = true;
        if (unit.has(BehaviorKind::Hero)) unit.get<MovableBehavior>()->unbindPath();
        stop(unit, "Coma");
        if (unit.has(BehaviorKind::Hero)) forgetOpponents(unit);
    }
    if (flags.disappear) {
        buff.disappearedAt = unit.position();
        stand(unit, Map::offTheMap, Map::offTheMap);
    }
    if (flags.isHide) unit.isHide = true;
}

void takeOff(ObjectBase& unit, const TimeBuff& buff) {
    const BuffFlags& flags = buff.row.addData;
    if (flags.forbidFly) {
        const int layer = static_cast<int>(unit.originalPro_.walkLayer);
        if (layer == MONSTER_WALK_LAYER_SKY) clearHeroesOfMonster(unit);
        // Who lives underground stays above it while a hero fights it.
        if (!isMonsterInHeroTarget(unit)) unit.attributes.walkLayer = layer;
    }
    if (flags.disappear) stand(unit, buff.disappearedAt, buff.disappearedAt);
    if (flags.coma || flags.disappear) wakeUp(unit);
    if (flags.isHide) unit.isHide = false;
}
}  // namespace

void BuffBase::dealStateAddData(ObjectBase& unit, TimeBuff& buff, bool isOn) {
    isOn ? putOn(unit, buff) : takeOff(unit, buff);
}

void BuffBase::dealImpact(ObjectBase& unit, bool isOn) {
    unit._isImpact = isOn;
    if (isOn) clearHeroesOfMonster(unit);
    if (unit._isComa) return;  // caught in the middle of it: it lies where it is
    unit.setState(ObjectState::MOVE);
    unit.playAni(isOn ? "Impact" : "Move_Side", true);
}

bool BuffBase::tickImpact(ObjectBase& unit, TimeBuff& buff) {
    const Impact& charge = *buff.row.impact;
    if (!buff.skill) return false;
    constexpr int everybody = 99;
    for (ObjectBase* victim :
         SkillBase::dealTarget(*unit.mapRuntime_, unit.centre(), unit.attributes.fireRange, everybody,
                               buff.skill->actionObject, &unit)) {
        if (std::ranges::count(buff.impacted, victim->index_) > 0) continue;
        buff.impacted.push_back(victim->index_);
        const double damage = SkillBase::calcAttack(&unit, charge.power, victim, buff.skill.get());
        unit.mapRuntime_->handler_->hit(&unit, *victim,
                                        SkillBase::lessen(damage, charge.attackType, *victim));
        if (static_cast<int>(buff.impacted.size()) >= charge.victims) return true;
    }
    return false;
}

void BuffBase::sinkTower(ObjectBase& tower) {
    const auto sink = [&tower] {
        MapRuntime& runtime = *tower.mapRuntime_;
        const auto built = std::ranges::find(runtime.towers_, &tower, &MapRuntime::BuiltTower::tower);
        if (built == runtime.towers_.end()) return;  // sold meanwhile
        runtime.loseTower(*built->slot->get<TowerLocationBehavior>());
    };
    Node* view = tower.getView();
    if (!view) return sink();
    const auto [bubbles, offsetY, offsetX] =
        EffectAniCache::getEffectAniCache("eff_100504_shielded_2", false, sink, &tower);
    view->add(bubbles).setPosition({offsetX, offsetY});
}
