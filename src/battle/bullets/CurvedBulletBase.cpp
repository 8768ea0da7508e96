#include "battle/bullets/CurvedBulletBase.h"

#include <cmath>
#include <numbers>

#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/MapRuntime.h"
#include "engine/nodes/Sprite.h"
#include "services/math2d.h"

CurvedBulletBase::CurvedBulletBase(Shot shot, double g)
    : BulletBase(std::move(shot)), flyTime_(weaponConfig.flyTime / MILLISECOND), g_(g) {}

void CurvedBulletBase::fireBegan() {
    if (source_ && source_->isDestroyed()) {  // the shot never leaves
        over_ = true;
        return removeView();
    }
    BulletBase::fireBegan();
    start_ = calFirePoint();  // the shooter may have turned or moved
    timeOffset_ = delay_;
    const bool walks =
        target_ && (target_->curState == ObjectState::MOVE || target_->curState == ObjectState::TRACK);
    aim_ = aimPoint(walks ? flyTime_ + delay_ : 0);
    // A cannon does not shoot further than it reaches, even at somebody who runs away.
    const bool isCannonShot = weaponConfig.bulletType == BulletType::CANNON && !isSkill();
    if (walks && source_ && isCannonShot && trajectory_ != CIRCLE) aim_ = withinRange(aim_);
    moveTo(start_);
}

Vec2 CurvedBulletBase::withinRange(Vec2 aim) const {
    const Vec2 centre = source_->centre(), hitOffset{target_->hitOffsetX_, target_->hitOffsetY_};
    const Vec2 body = aim - hitOffset;
    const double range = source_->attributes.fireRange, height = math2d::rangeHeight * range;
    if (math2d::dist(centre, body) <= range && std::abs(body.y - centre.y) <= height) return aim;
    const double direction = math2d::radians4point(centre, body);
    return centre + Vec2{range * std::cos(direction), -height * std::sin(direction)} + hitOffset;
}

void CurvedBulletBase::tickBullet(double /*dt*/) {
    const double t = time_ + timeOffset_;
    flyTo(flyTime_ > 0 ? placeAt(t) : aim_);
    constexpr double spin = 1000;  // degrees a second
    if (isRotateSelf_ && sprite_) sprite_->setRotation(spin * time_);
    if (t < flyTime_) return;
    over_ = true;
    land();
    removeView();
}

Vec2 CurvedBulletBase::placeAt(double t) const {
    if (trajectory_ == CIRCLE) return circleAt(t);
    return flight(start_, aim_, flyTime_, t, trajectory_ == PARABOLA ? g_ : 0);
}

// Half a second up, one second round for three quarters of a circle, and from its lowest point to the target.
Vec2 CurvedBulletBase::circleAt(double t) const {
    constexpr double up = 0.5, round = 1, radius = 80, climb = 100;
    if (t < up) return start_ + Vec2{0, climb * t};
    const double side = aim_.x > start_.x ? 1 : -1;
    const Vec2 centre = start_ + Vec2{-side * radius, climb * up};
    if (t < up + round || flyTime_ <= up + round) {
        const double turned = 1.5 * std::numbers::pi * (t - up) / round;
        return centre + Vec2{side * radius * std::cos(turned), radius * std::sin(turned)};
    }
    const Vec2 lowest = centre - Vec2{0, radius};
    return lowest + (aim_ - lowest) * ((t - up - round) / (flyTime_ - up - round));
}

void CurvedBulletBase::blast() {
    for (ObjectBase* unit : enemiesNear(position_, weaponConfig.blastRadius, weaponConfig.blastNumber))
        if (unit->walkLayer() == MONSTER_WALK_LAYER_EARTH) strike(*unit);
}
