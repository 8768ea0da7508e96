#include "battle/bullets/DartBullet.h"

#include <algorithm>

#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/MapRuntime.h"
#include "engine/nodes/Sprite.h"
#include "services/math2d.h"
#include "tables/Fighter.h"

namespace {
constexpr double throwing = 0.1, resting = 0.3;  // s at its beginning, and before it turns round
}

DartBullet::DartBullet(Shot shot) : BulletBase(std::move(shot)) {
    const double speed = std::max(1.0, weaponConfig.flySpeed);
    const auto secondsTo = [&](Vec2 place) { return math2d::dist(start_, place) / speed; };
    // Where its target will be when it gets there.
    const Vec2 way = aimPoint(secondsTo(aimPoint(secondsTo(aimPoint())))) - start_;
    const Vec2 ahead{source_ && source_->isFlipSprite() ? -speed : speed, 0};
    speed_ = way.length() > 0 ? way * (speed / way.length()) : ahead;
    createView();
}

// It is first seen a little way from the hand, and opens there.
void DartBullet::fireBegan() {
    BulletBase::fireBegan();
    flyTo(start_ + speed_ * throwing);
    strikePassed(weaponConfig.dartRadius, attackedObj);
}

void DartBullet::tickBullet(double) {
    if (sprite_) sprite_->setScale(std::min(1.0, time_ / throwing));
    if (time_ <= throwing) return;
    const bool returns = weaponConfig.flyTime != 0 && weaponConfig.returnTime != 0;
    if (returns && time_ > weaponConfig.returnTime / MILLISECOND)
        comeBack();
    else
        flyOn();
    strikePassed(weaponConfig.dartRadius, attackedObj);
    if (over_) removeView();
}

void DartBullet::flyOn() {
    flyTo(start_ + speed_ * time_);
    const Size map = runtime_.map_.getSize();
    const bool isOnMap =
        position_.x >= 0 && position_.x <= map.width && position_.y >= 0 && position_.y <= map.height;
    if (weaponConfig.flyTime == 0)
        over_ = !isOnMap;
    else if (weaponConfig.returnTime == 0)
        over_ = time_ >= weaponConfig.flyTime / MILLISECOND;
}

void DartBullet::comeBack() {
    constexpr double caught = 30;
    const Vec2 end = home();
    over_ = math2d::dist(position_, end) < caught;
    if (over_) return;
    const double out = weaponConfig.returnTime / MILLISECOND, back = time_ - out - resting;
    const Vec2 turn = start_ + speed_ * out;
    if (back < 0) {
        if (!hasTurned_) attackedObj.clear(), flyTo(turn);
        hasTurned_ = true;
        return;
    }
    const double flown = speed_.length() * back, way = math2d::dist(turn, end);
    flyTo(flown < way ? turn + (end - turn) * (flown / way) : end);
}

// The same point whichever way he looks: it must not jump when he turns.
Vec2 DartBullet::home() const {
    if (!source_) return start_;
    const Fighter* shooter = source_->fighter_;
    return source_->centre() + (shooter ? Vec2{shooter->fireOffsetX, shooter->fireOffsetY} : Vec2());
}
