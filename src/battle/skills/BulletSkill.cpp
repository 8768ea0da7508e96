#include "battle/skills/BulletSkill.h"

#include "battle/bullets/BulletBase.h"
#include "battle/bullets/BulletFactory.h"
#include "battle/bullets/Burst.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/ObjectEffect.h"
#include "battle/map/Path.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillBase.h"
#include "battle/skills/SkillFactory.h"
#include "engine/data/Environment.h"
#include "services/math2d.h"
#include "tables/SkillProperties.h"

using SkillBase::isLucky;

namespace {
Shot shotOf(const Cast& cast, const BulletRow& weapon) {
    return {.runtime = cast.runtime,
            .source = cast.source,
            .target = cast.target,
            .point = cast.point.value_or(Vec2()),
            .weaponConfig = weapon,
            .trajectory = cast.skill->trajectory,
            .skillConfig = cast.skill,
            .skillType = cast.skillType};
}
void shoot(Shot shot) {
    const int kind = shot.weaponConfig.bulletType;
    MapRuntime& runtime = shot.runtime;
    if (auto bullet = BulletFactory::newBullets(kind, std::move(shot))) runtime.addBullet(std::move(bullet));
}

void dealAttackSkill(const Cast& cast, const BulletRow& weapon) {
    Shot shot = shotOf(cast, weapon);
    const bool needsTarget = cast.skillType == SKILL_TYPE_AUTO && weapon.bulletType != BulletType::DIFFUSE;
    if (!shot.target && needsTarget) {
        if (!cast.source) return;
        const auto found = SkillBase::dealTarget(cast.runtime, cast.source->centre(), cast.skill->skillRange,
                                                 1, cast.skill->actionObject, cast.source);
        if (found.empty()) return;
        shot.target = found.front();
    }
    shoot(std::move(shot));
}

void dealStateSkill(const Cast& cast, const BulletRow& weapon) {
    if (weapon.bulletType != BulletType::DIFFUSE) {
        if (cast.target) shoot(shotOf(cast, weapon));
        return;
    }
    if (!cast.point && !cast.source) return;
    const Vec2 centre = cast.point ? *cast.point : cast.source->centre();
    constexpr double seen = 0.6;
    if (Node* layer = cast.runtime.map_.getBatchLayer())
        showSpread(*layer, weapon.bulletImages, centre, weapon.diffuseRadius, seen);
    for (ObjectBase* target :
         SkillBase::dealTarget(cast.runtime, centre, weapon.diffuseRadius, weapon.diffuseNumber,
                               cast.skill->actionObject, cast.source)) {
        // No net holds the Frost Wyrm.
        if (cast.skill->mainID.starts_with("13013") && target->mainID_ == "100503") continue;
        BulletSkill::dealSkillHitState(*target, cast.source, cast.skill);
        if (!weapon.hitImages.empty() && !target->isDestroyed()) showEffect(*target, weapon.hitImages);
    }
}

// Thrown to a point of some path, not too near and not too far.
void dealCallUnitSkill(const Cast& cast, const BulletRow& weapon) {
    Shot shot = shotOf(cast, weapon);
    shot.trajectory = PARABOLA;
    if (!shot.target) {
        if (!cast.source) return;
        std::vector<std::pair<const Path*, int>> places;
        for (const std::string& id : cast.runtime.map_.getPathIds()) {
            const auto& path = static_cast<const Path&>(*cast.runtime.map_.getObject(id));
            for (int i = 1; i <= path.getPointsCount(); ++i) {
                const double distance = math2d::dist(cast.source->centre(), path.getPoint(i));
                if (distance > 2 * cast.source->radius_ && distance < cast.skill->skillRange)
                    places.emplace_back(&path, i);
            }
        }
        if (places.empty()) return;
        const int chosen = environment().random.between(0, static_cast<int>(places.size()) - 1);
        std::tie(shot.path, shot.pointIndex) = places[chosen];
        shot.point = shot.path->getPoint(shot.pointIndex);
    }
    shoot(std::move(shot));
}
}  // namespace

void BulletSkill::cast(const Cast& cast) {
    const BulletRow* weapon = BulletProperties.find(cast.skill->bulletType);
    if (!weapon) return;
    const SkillRow& skill = *cast.skill;
    if (skill.skillAttack) dealAttackSkill(cast, *weapon);
    if (!skill.hitState.empty() || skill.cleansing > 0 || skill.dispel > 0) dealStateSkill(cast, *weapon);
    dealSelfStateSkill(cast);
    if (skill.callUnit) dealCallUnitSkill(cast, *weapon);
}

void BulletSkill::dealSkillHitState(ObjectBase& target, ObjectBase* caster,
                                    const std::shared_ptr<const SkillRow>& skill) {
    for (const StateChance& state : skill->hitState)
        if (isLucky(state.chance)) BuffBase::addTimeBuff(target, state.buff, caster, skill);
    if (skill->cleansing > 0 && isLucky(skill->cleansing)) BuffBase::clearAllTimeBuff(target, BUFF_TYPE_BAD);
    if (skill->dispel > 0 && isLucky(skill->dispel)) BuffBase::clearAllTimeBuff(target, BUFF_TYPE_GOOD);
}

void BulletSkill::dealSelfStateSkill(const Cast& cast) {
    if (!cast.source) return;
    for (const StateChance& state : cast.skill->selfState)
        if (isLucky(state.chance)) BuffBase::addTimeBuff(*cast.source, state.buff, cast.source, cast.skill);
}
