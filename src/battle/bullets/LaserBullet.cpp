/*
 * Draws a beam whose end moves over the ground at a steady speed, fixed once in the constructor by
 * sweep(). Each tick puts the end where the time flown says, strikes those near it whom
 * attackedObj does not hold yet, and adds sparks at intervals until the time is up.
 */
#include "battle/bullets/LaserBullet.h"

#include "battle/behaviors/MovableBehavior.h"
#include "battle/bullets/Burst.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/ObjectEffect.h"
#include "battle/map/Path.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/SkillBase.h"
#include "engine/nodes/Sprite.h"

LaserBullet::LaserBullet(Shot shot) : BulletBase(std::move(shot)), aim_(aimPoint()), speed_(sweep()) {
    createView();
}

// Towards the point of its path that the target has passed last, or towards the next one. Over somebody who
// walks no path, or has no such point, the beam stands still.
Vec2 LaserBullet::sweep() const {
    const auto* feet = target_ ? target_->get<MovableBehavior>() : nullptr;
    const auto* path =
        feet ? dynamic_cast<const Path*>(runtime_.map_.getObject(feet->bindingPathId_)) : nullptr;
    if (!path) return {};
    // An even draw between the point behind and the one ahead: at point 3, either 3 or 4.
    const int point = feet->getCurrentPointIndex() + (SkillBase::draw() < FOUDATION_PERCENT / 2 ? 0 : 1);
    // Points count from 1. At the end of the path the one ahead does not exist, and the beam stays
    // where it is.
    if (point < 1 || point > path->getPointsCount()) return {};
    const Vec2 way = path->getPoint(point) - target_->position();
    // Scaled to the speed: a way of (30, 40) is 50 long, so at speed 100 it becomes (60, 80). A
    // way of no length cannot be divided by.
    return way.length() > 0 ? way * (weaponConfig.moveSpeed / way.length()) : Vec2();
}

void LaserBullet::fireBegan() {
    BulletBase::fireBegan();
    shineTo(aim_);
}

void LaserBullet::tickBullet(double) {
    constexpr double betweenSparks = 0.2;  // s
    shineTo(aim_ + speed_ * flown());
    // hitCount starts at 1, so sparks come at 0.2 s, 0.4 s and so on, at most once a tick.
    if (flown() >= hitCount * betweenSparks) showSparks();
    over_ = flown() >= weaponConfig.moveTime / MILLISECOND;
    if (over_) removeView();
}

void LaserBullet::shineTo(Vec2 end) {
    position_ = end;
    stretch(source_ ? start_ : end, end);
    strikePassed(weaponConfig.laserRadius, attackedObj);
}

void LaserBullet::showSparks() {
    ++hitCount;
    if (!layer()) return;
    Sprite& sparks = layer()->add(makeImage(weaponConfig.hitImages), BULLET_ZORDER);
    sparks.setPosition(position_);
    sparks.run(fadeAway(0.8));
}
