#include "battle/bullets/BulletFactory.h"

#include <algorithm>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/bullets/BulletBase.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "engine/Environment.h"
#include "tables/BulletProperties.h"

namespace {
int draw() { return environment().random.between(1, 10000); }

// Strikes at once. A stand-in for all the kinds that fly.
class DirectBullet : public BulletBase {
 public:
    DirectBullet(ObjectBase& source, ObjectBase& target, bool isBlow)
        : source_(source), target_(target), isBlow_(isBlow) {}

    void tick(double /*seconds*/) override {
        over_ = true;
        const Attributes &from = source_.attributes, &to = target_.attributes;
        const double strength = draw() <= from.critical ? from.criticalPower / 10000 : 1;
        if (draw() <= to.dodge) return;
        const double passes = 1 - to.reduceDamage / 10000 * (1 - from.addReduceDamage / 10000);
        // Blows earn nobody gold.
        target_.mapRuntime_->handler_->hit(isBlow_ ? nullptr : &source_, target_,
                                           std::max(0.0, from.attack * strength * passes));
        if (from.suckHp > 0) source_.get<DestroyedBehavior>()->increaseHp(from.suckHp);
    }

 private:
    ObjectBase &source_, &target_;
    bool isBlow_;
};
}  // namespace

std::unique_ptr<BulletBase> BulletFactory::newBullets(int bulletType, ObjectBase& source, ObjectBase& target,
                                                      const BulletRow& /*weapon*/, int /*trajectory*/) {
    return std::make_unique<DirectBullet>(source, target, bulletType == BulletType::DIRECT);
}
