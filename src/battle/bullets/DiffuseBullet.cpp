/*
 * All of it happens in fireBegan(): the bullet is over at once, and the picture of its spread
 * stays on the layer while it strikes round the chosen centre.
 */
#include "battle/bullets/DiffuseBullet.h"

#include "battle/bullets/Burst.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "engine/data/Environment.h"

void DiffuseBullet::fireBegan() {
    over_ = true;
    const bool isTapped = isSkill() && skillType == SKILL_TYPE_MANUAL;
    // Skills that nobody tapped burst round their source, if there is one.
    position_ = isTapped || !source_ ? aimPoint() : source_->centre();
    // What is seen of it outlives the bullet.
    if (layer())
        showSpread(*layer(), weaponConfig.bulletImages, position_, weaponConfig.diffuseRadius,
                   environment().random.between(50, 100) / 100.0);
    strikeNear(position_, weaponConfig.diffuseRadius, weaponConfig.diffuseNumber);
}
