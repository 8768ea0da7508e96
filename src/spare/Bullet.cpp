/*
 * Flies an arrow to a point beside its target and decides between hit and miss by the distance
 * when it lands. fire gives the bullet to the runtime, fireBegan fixes start, aim and flying time,
 * tickBullet drives the states, and land picks HIT, MISS or CANCEL and tells the owner. Sprites
 * and bullet go only with a later tick, so the owner can still use both in its callback.
 */
#include "spare/Bullet.h"

#include "battle/behaviors/CollisionBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/MapRuntime.h"
#include "engine/data/Environment.h"
#include "engine/data/Log.h"
#include "engine/drawing/Picture.h"
#include "engine/nodes/Sprite.h"
#include "services/math2d.h"

namespace spare {
namespace {
constexpr double gravity = -1000, speed = 500;
constexpr const char* arrow = "Arrow01.png";

Shot shotOf(const Bullet::Params& params) {
    if (!params.b) broken("子弹不能没有 B");
    return {.runtime = params.runtime, .source = &params.a, .target = params.b, .trajectory = PARABOLA};
}

// To one side or the other, never quite as far as the edge.
double beside(double radius) {
    Random& random = environment().random;
    // Between 0.63 and 0.7 of the radius: 25.2 to 28 for a radius of 40.
    const double far = radius * random.between(90, 100) / 100 * 0.7;
    return random.between(1, 2) == 2 ? far : -far;
}
}  // namespace

// The base is initialised before params_, so shotOf still reads params before they are moved away.
// damageFunction runs here, before the bullet is fired, and what it gives is kept until landing.
Bullet::Bullet(Params params) : CurvedBulletBase(shotOf(params), gravity), params_(std::move(params)) {
    log("Bullet:setParams self.b = " + target_->id_);
    if (params_.damageFunction) damage = params_.damageFunction(*this);
}

Bullet::~Bullet() { removeSprites(); }

Bullet& Bullet::fire(Params params) {
    auto bullet = std::make_unique<Bullet>(std::move(params));
    // Taken before the move, which leaves `bullet` empty. The runtime owns the bullet from then
    // on, so the reference holds only as long as it keeps it.
    Bullet& fired = *bullet;
    fired.runtime_.addBullet(std::move(bullet));
    return fired;
}

std::vector<Bullet*> Bullet::aoe(Params params, Vec2 point, double range) {
    if (params.b) broken("不能使用属性 b");
    // Shifts the point by as much as the shooter's centre lies from its position, and searches
    // from there.
    const Vec2 centre = point + (params.a.centre() - params.a.position());
    std::vector<Bullet*> fired;
    for (ObjectBase* enemy : params.runtime.getRangeEnemies(params.a, centre, range)) {
        params.b = enemy;
        // Passed as a copy, since the next enemy needs the same callbacks again.
        fired.push_back(&fire(params));
    }
    return fired;
}

Sprite* Bullet::getSprite(const std::string& key) {
    if (key == "charge" || key == "cancel" || !layer()) return nullptr;
    auto& sprite = sprites_[key];
    if (!sprite) {
        expectPicture(arrow, {40, 8});
        sprite = std::make_shared<Sprite>(arrow);
        sprite->setPosition(position_);
        layer()->add(sprite, BULLET_ZORDER);
    }
    return sprite.get();
}

void Bullet::removeSprites() {
    for (const auto& [key, sprite] : sprites_) sprite->remove();
    sprites_.clear();
    removeView();
}

// --- Its way

void Bullet::fireBegan() {
    BulletBase::fireBegan();
    start_ = source_->position() + Vec2{-1, 1};
    // Without a given duration, 250 units of way take 250 / 500 = 0.5 s.
    flyTime_ = params_.flyDuration.value_or(math2d::dist(start_, target_->position()) / speed);
    const auto* feet = target_->get<MovableBehavior>();
    // Only a target on the move is led by the flying time; one that stands still, or cannot move,
    // gets 0.
    aim_ = aimPoint(feet && feet->isMoving() ? flyTime_ : 0);
    // Sideways up to 0.7 of the radius and half of that in height, so together at most 0.79 of the
    // radius from the aim point. isHit allows the full radius around the centre.
    aim_.x += beside(target_->radius_);
    aim_.y += beside(target_->radius_) / 2;
    log(" this.targetX_ = " + std::to_string(aim_.x) + " this.targetY_ = " + std::to_string(aim_.y));
    moveTo(start_);
    if (getSprite("bullet")) sprite_ = sprites_["bullet"];
    state = BulletState::FLY_START;
}

void Bullet::tickBullet(double dt) {
    switch (state) {
        case BulletState::FLY_START:
            state = BulletState::FLYING;
            time_ = 0;  // it flies from the next frame on
            // A flight that takes no time does not wait for the next frame.
            if (flyTime_ <= 0) CurvedBulletBase::tickBullet(dt);
            break;
        case BulletState::FLYING:
            CurvedBulletBase::tickBullet(dt);
            break;
        case BulletState::HIT:
        case BulletState::MISS:
            dispose();
            break;
        // Ends as COMPLETE and, unlike a hit or a miss, without calling onDispose.
        case BulletState::CANCEL:
            removeSprites();
            state = BulletState::COMPLETE;
            over_ = true;
            break;
        default:
            break;
    }
}

void Bullet::land() {
    over_ = false;  // its last states are still to come
    // No damage means cancelled, wherever it lands; damage marked isMiss misses even when the
    // arrow comes down on the target.
    if (!damage) return enter(BulletState::CANCEL, params_.onCancel);
    if (!damage->isMiss && isHit()) return enter(BulletState::HIT, params_.onHit);
    enter(BulletState::MISS, params_.onMiss);
}

bool Bullet::isHit() const {
    const auto* body = target_->get<CollisionBehavior>();
    return body && body->isHittable() && !target_->isDestroyed() &&
           math2d::dist(position_, target_->centre()) <= target_->radius_;
}

void Bullet::enter(BulletState next, const Call& tell) {
    state = next;
    if (tell) tell(*this);
}

void Bullet::dispose() {
    // HIT and MISS lead here with the next tick, and an owner may call it earlier; the state sees
    // to it that onDispose is told once.
    if (state == BulletState::DISPOSE) return;
    removeSprites();
    if (params_.onDispose) params_.onDispose(*this);
    state = BulletState::DISPOSE;
    over_ = true;
}
}  // namespace spare
