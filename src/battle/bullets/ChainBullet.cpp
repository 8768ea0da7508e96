#include "battle/bullets/ChainBullet.h"

#include "battle/bullets/Talents.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Sprite.h"
#include "tables/StableGameProperties.h"
#include "tables/TowerTalentProperties.h"

ChainBullet::ChainBullet(Shot shot) : LeapingBulletBase(std::move(shot)) {
    if (weaponConfig.mainID == StableGameProperties().FIVE_LV_TURRET_BULLET_ID)
        for (const int index : {1, 2})
            if (const TowerTalentRow* talent = talentOf(source_, index))
                changeBullet(weaponConfig, talent->changeBullets);
    createView();
}

void ChainBullet::fireBegan() {
    BulletBase::fireBegan();
    showChain();
    strikeNext();
}

void ChainBullet::tickBullet(double) {
    constexpr double duration = 0.3;  // s of each link
    showChain();
    if (flown() < duration * count_) return;
    over_ = count_ > weaponConfig.jumpNumber || !leap();
    if (over_) return removeView();
    leaveGlow();
    fireBegan();
}

// Each link fades slowly, so that one sees the whole chain.
void ChainBullet::leaveGlow() {
    if (!sprite_) return;
    sprite_->run(sequence(fadeOut(0.45), removeSelf()));
    createView();
    layer()->add(sprite_, BULLET_ZORDER);
}

// It follows both ends, wherever they walk.
void ChainBullet::showChain() {
    position_ = nextPoint();
    const Vec2 from = !last_ ? position_ : count_ == 1 ? calFirePoint() : last_->centre();
    stretch(from, position_);
}
