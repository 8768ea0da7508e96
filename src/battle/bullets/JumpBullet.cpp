/*
 * Hops from body to body: fireBegan() sets up one hop, tickBullet() flies it, and
 * strikesAndLeaps() decides at its end whether fireBegan() starts another.
 */
#include "battle/bullets/JumpBullet.h"

#include <algorithm>

#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "services/math2d.h"

JumpBullet::JumpBullet(Shot shot) : LeapingBulletBase(std::move(shot)) { createView(); }

// Each hop begins in the middle of a body and ends where the next one will be.
void JumpBullet::fireBegan() {
    BulletBase::fireBegan();
    start_ = last_ ? last_->centre() : nextPoint();
    flyTime_ = math2d::dist(start_, nextPoint()) / std::max(1.0, weaponConfig.flySpeed);
    // The time comes from where the target is now, the aim from where it will be after that time.
    aim_ = nextPoint(flyTime_);
    hopTime_ = 0;
    moveTo(start_);
}

void JumpBullet::tickBullet(double dt) {
    constexpr double gravity = -400;
    hopTime_ += dt;
    flyTo(flight(start_, aim_, flyTime_, hopTime_, weaponConfig.trajectory == PARABOLA ? gravity : 0));
    if (hopTime_ < flyTime_) return;
    over_ = !strikesAndLeaps();
    if (over_)
        removeView();
    else
        fireBegan();
}

bool JumpBullet::strikesAndLeaps() {
    const double reach = next_ ? next_->radius_ : 0;
    // The count starts at 1 and rises with each leap: a jumpNumber of 3 allows two strikes, and
    // the third hop ends the bullet.
    if (count_ >= weaponConfig.jumpNumber || math2d::dist(position_, aim_) > reach) return false;
    strikeNext();
    return leap();
}
