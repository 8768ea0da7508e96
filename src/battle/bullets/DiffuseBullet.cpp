#include "battle/bullets/DiffuseBullet.h"

#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/ObjectEffect.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/SkillBase.h"
#include "engine/Actions.h"
#include "engine/Environment.h"
#include "engine/Sprite.h"
#include "services/math2d.h"
#include "tables/SkillProperties.h"

void DiffuseBullet::fireBegan() {
    over_ = true;
    const bool isTapped = isSkill() && skillType == SKILL_TYPE_MANUAL;
    position_ = isTapped || !source_ ? aimPoint() : source_->centre();
    showBurst();
    const double radius = weaponConfig.diffuseRadius;
    const int most = weaponConfig.diffuseNumber;
    if (isSkill()) {
        for (ObjectBase* unit :
             SkillBase::dealTarget(runtime_, position_, radius, most, skillConfig->actionObject, source_))
            dealSkillAttack(unit);
        return;
    }
    auto near = runtime_.getRangeEnemies(campId_, position_, radius);
    if (near.size() > static_cast<std::size_t>(most)) near.resize(most);
    for (ObjectBase* unit : near)
        if (const auto damage = calcDamage(*unit)) hurt(source_, *unit, *damage);
}

// It outlives the bullet.
void DiffuseBullet::showBurst() {
    if (!layer()) return;
    if (!isPicture(weaponConfig.bulletImages)) {
        showEffectAt(*layer(), weaponConfig.bulletImages, position_, BULLET_ZORDER);
        return;
    }
    auto& image = layer()->add(makeImage(weaponConfig.bulletImages), BULLET_ZORDER);
    const double scale = image.size().width > 0 ? 2 * weaponConfig.diffuseRadius / image.size().width : 1;
    image.setPosition(position_);
    image.setScale({scale, math2d::rangeHeight * scale});
    image.run(sequence(delay(environment().random.between(50, 100) / 100.0), fadeOut(0.3), removeSelf()));
}
