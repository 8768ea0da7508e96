#include "battle/skills/Summons.h"

#include <algorithm>

#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/Path.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/AreaObject.h"
#include "battle/skills/SkillBase.h"
#include "battle/skills/SkillFactory.h"
#include "engine/data/Environment.h"
#include "engine/data/Log.h"
#include "services/math2d.h"
#include "tables/MonsterProperties.h"
#include "tables/SkillProperties.h"
#include "tables/SoldierProperties.h"

namespace {
void callSoldiers(MapRuntime& runtime, const Summon& summon, Vec2 centre) {
    for (const Vec2 place : math2d::calcPos(centre, summon.count))
        if (ObjectBase* soldier = runtime.newSoldier(summon.id, place))
            soldier->act(ObjectState::BORN, "Born");
}

// They stand where monsters walk, and burn for their tower.
void callTotems(TowerObject& tower, const Summon& summon) {
    const std::optional<Vec2> centre = tower.totemPlace();
    if (!centre || !SoldierProperties.find(summon.id)) return;
    for (const Vec2 place : math2d::calcPos(*centre, summon.count))
        if (ObjectBase* totem = tower.mapRuntime_->newSoldier(summon.id, place)) {
            totem->get<HeroBehavior>()->_towerIndex = tower.index_;
            tower.map_.fireTotem_.push_back(totem);
        }
}

// Beside the monster that calls it, and further on the same way.
void callCompanion(ObjectBase& caller, const Summon& summon) {
    const auto& feet = *caller.get<MovableBehavior>();
    const auto* path = dynamic_cast<const Path*>(caller.map_.getObject(feet.bindingPathId_));
    if (summon.count > 1 || !path) return;
    auto [dx, dy] = MonsterProperties.find(summon.id)->bornPos;
    if (caller.isFlipSprite()) dx = -dx;
    callMonster(*caller.mapRuntime_, summon.id, caller.position() + Vec2{dx, dy}, *path,
                feet.getCurrentPointIndex() + 1, caller.isFlipSprite());
}
}  // namespace

void callUnits(const Cast& cast) {
    if (!cast.source) return;
    const Summon& summon = *cast.skill->callUnit;
    const bool isHero = cast.source->has(BehaviorKind::Hero),
               isMonster = cast.source->has(BehaviorKind::Monster),
               isTower = putsUpTotem(*cast.skill) && cast.source->has(BehaviorKind::Tower);
    const int sure = isMonster ? FOUDATION_PERCENT : 100;
    if ((!isHero && !isMonster && !isTower) || environment().random.between(1, sure) > summon.chance) return;
    if (isTower) return callTotems(static_cast<TowerObject&>(*cast.source), summon);
    const Vec2 place = cast.point.value_or(cast.source->position());
    if (isHero && SoldierProperties.find(summon.id)) return callSoldiers(cast.runtime, summon, place);
    if (isMonster && MonsterProperties.find(summon.id)) return callCompanion(*cast.source, summon);
    if (!AreaProperties.find(summon.id)) return;
    const bool isThorns = isHero && (summon.id.starts_with("12015") || summon.id.starts_with("12017"));
    callArea(cast.runtime, summon.id, cast.skill, cast.source,
             isThorns ? cast.runtime.getOneRandomPathPoint() : place);
}

bool putsUpTotem(const SkillRow& skill) { return skill.mainID.starts_with("23060"); }

void callArea(MapRuntime& runtime, const std::string& id, std::shared_ptr<const SkillRow> skill,
              ObjectBase* caster, Vec2 place) {
    std::optional<AreaRow> area = AreaProperties.get(id);
    if (!area) return logError("no area is called \"" + id + "\"");
    SkillBase::dealChangeData(*area);
    auto* made = static_cast<AreaObject*>(
        runtime.newObject("areaobject", Value::Record{{"x", place.x}, {"y", place.y}}));
    if (made) made->begin(std::move(*area), std::move(skill), caster);
}

void callMonster(MapRuntime& runtime, const std::string& id, Vec2 place, const Path& path, int next,
                 bool isMirrored) {
    ObjectBase* monster = runtime.newObject(
        "static",
        Value::Record{{"defineId", id}, {"behaviors", "MonsterBehavior"}, {"x", place.x}, {"y", place.y}});
    if (!monster) return;
    monster->get<MonsterBehavior>()->initMonsterSkillAndBuff(runtime);
    runtime.map_.addTotalMonsterCountInThisMap(1);
    // A way of its own: the path may have been the caller's, and go with him.
    auto& way = static_cast<Path&>(*runtime.map_.newObject("apath", Value::Record{}));
    way.points_ = {place};
    const int last = path.getPointsCount();
    for (int i = std::min(next, last); i <= last; ++i) way.points_.push_back(path.getPoint(i));
    monster->get<MovableBehavior>()->bindPath(way);
    monster->setFlipSprite(isMirrored);
    monster->act(ObjectState::BORN, "Born");
}

void addAura(ObjectBase& owner, const std::string& area, std::shared_ptr<const SkillRow> skill,
             MapRuntime& runtime) {
    for (const ObjectBase* object : runtime.map_.getObjectsByClassId("areaobject"))
        if (object->mainID_ == area && static_cast<const AreaObject*>(object)->source() == &owner) return;
    callArea(runtime, area, std::move(skill), &owner, owner.position());
}
