#include "battle/bullets/DiffuseBullet.h"

#include "battle/bullets/Burst.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/skills/SkillBase.h"
#include "engine/Environment.h"
#include "tables/SkillProperties.h"

void DiffuseBullet::fireBegan() {
    over_ = true;
    const bool isTapped = isSkill() && skillType == SKILL_TYPE_MANUAL;
    position_ = isTapped || !source_ ? aimPoint() : source_->centre();
    // What is seen of it outlives the bullet.
    if (layer())
        showSpread(*layer(), weaponConfig.bulletImages, position_, weaponConfig.diffuseRadius,
                   environment().random.between(50, 100) / 100.0);
    const double radius = weaponConfig.diffuseRadius;
    const int most = weaponConfig.diffuseNumber;
    if (isSkill()) {
        for (ObjectBase* unit :
             SkillBase::dealTarget(runtime_, position_, radius, most, skillConfig->actionObject, source_))
            dealSkillAttack(unit);
        return;
    }
    for (ObjectBase* unit : enemiesNear(position_, radius, most)) strike(*unit);
}
