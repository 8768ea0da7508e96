// The way of every bullet: made, waiting, started, over.

#include "battle/bullets/BulletBase.h"

#include <algorithm>

#include "battle/behaviors/FireBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/behaviors/TowerBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/ObjectEffect.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/SkillBase.h"
#include "engine/nodes/Sprite.h"
#include "services/math2d.h"
#include "tables/SkillProperties.h"
#include "tables/TowerProperties.h"

BulletBase::BulletBase(Shot shot)
    : runtime_(shot.runtime),
      source_(shot.source),
      target_(shot.target),
      point_(shot.point),
      weaponConfig(std::move(shot.weaponConfig)),
      skillConfig(std::move(shot.skillConfig)),
      skillType(shot.skillType),
      trajectory_(shot.trajectory),
      campId_(source_ ? source_->campId_ : NO_CAMP),
      delay_(weaponConfig.delay / MILLISECOND),
      path_(shot.path),
      pointIndex_(shot.pointIndex) {
    start_ = position_ = calFirePoint();
    calcSrcAttack();
}

BulletBase::~BulletBase() = default;

void BulletBase::calcSrcAttack(double moreCritical) {
    static const Attributes nobody;
    const Attributes& worth = source_ ? source_->attributes : nobody;
    isCri = SkillBase::isLucky(worth.critical + moreCritical);
    attack_ = worth.attack;
    if (skillConfig && skillConfig->skillAttack)
        attack_ = SkillBase::calcAttack(source_, *skillConfig->skillAttack, target_, skillConfig.get());
    if (isCri) attack_ *= worth.criticalPower / FOUDATION_PERCENT;
}

void BulletBase::tick(double dt) {
    if (!isBegan_) {
        if (delay_ > 0) {
            delay_ -= dt;
            return;
        }
        fireBegan();
        if (source_ && source_->isDestroyed()) return;
    }
    time_ += dt;
    tickBullet(dt);
}

void BulletBase::fireBegan() {
    isBegan_ = true;
    if (sprite_) sprite_->setVisible(true);
}

// Shooters are drawn facing right; for the left some say where exactly their shots begin.
Vec2 BulletBase::calFirePoint() const {
    if (!source_) return {};
    const Vec2 centre = source_->centre();
    const int kind = weaponConfig.bulletType;
    if (!source_->fighter_ || kind == BulletType::DIFFUSE || kind == BulletType::JUMP) return centre;
    const Fighter& shooter = *source_->fighter_;
    if (source_->isFlipSprite() && shooter.fireOffsetX_L != 0)
        return centre + Vec2{shooter.fireOffsetX_L, shooter.fireOffsetY_L};
    Vec2 offset{shooter.fireOffsetX, shooter.fireOffsetY};
    const auto* tower = source_->get<TowerBehavior>();
    if (tower && tower->row && tower->row->fireOffsetX2 && source_->get<FireBehavior>()->_isPlayBackAni)
        offset = {*tower->row->fireOffsetX2, tower->row->fireOffsetY2.value_or(0)};
    if (source_->isFlipSprite()) offset.x = -offset.x;
    return centre + offset;
}

Vec2 BulletBase::aimPoint(double seconds) const { return target_ ? aimPoint(*target_, seconds) : point_; }

Vec2 BulletBase::aimPoint(const ObjectBase& unit, double seconds) {
    const auto* feet = seconds > 0 ? unit.get<MovableBehavior>() : nullptr;
    return feet ? unit.hitPoint() + feet->getFuturePosition(seconds) - unit.position() : unit.hitPoint();
}

Vec2 BulletBase::flight(Vec2 from, Vec2 to, double seconds, double t, double g) {
    if (seconds <= 0) return to;
    return from + (to - from) * (t / seconds) - Vec2{0, g * t * (seconds - t) / 2};
}

// --- What is seen

Node* BulletBase::getView() const { return sprite_.get(); }

void BulletBase::removeView() {
    if (sprite_) sprite_->remove();
    sprite_.reset();
}

Node* BulletBase::layer() const { return runtime_.map_.getBatchLayer(); }

void BulletBase::createView() {
    if (!layer()) return;
    sprite_ = makeImage(weaponConfig.bulletImages);
    sprite_->setPosition(position_);
    sprite_->setVisible(delay_ <= 0);
}

void BulletBase::moveTo(Vec2 place) {
    position_ = place;
    if (sprite_) sprite_->setPosition(place);
}

void BulletBase::flyTo(Vec2 place) {
    if (sprite_ && place != position_)
        sprite_->setRotation(math2d::radians2degrees(math2d::radians4point(position_, place)));
    moveTo(place);
}

void BulletBase::stretch(Vec2 from, Vec2 to) {
    if (!sprite_) return;
    sprite_->setAnchor({0, 0.5});
    sprite_->setPosition(from);
    sprite_->setRotation(math2d::radians2degrees(math2d::radians4point(from, to)));
    sprite_->setScale(Vec2{math2d::dist(from, to) / std::max(1.0, sprite_->size().width), 1});
}
