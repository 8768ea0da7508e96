#include "battle/bullets/BulletFactory.h"

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/bullets/BulletBase.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "engine/Environment.h"

namespace {
// Strikes at once, whatever its kind.
class DirectBullet : public BulletBase {
 public:
    DirectBullet(ObjectBase& source, ObjectBase& target)
        : source_(source), target_(target), attack_(source.attributes.attack) {}

    void tick(double /*seconds*/) override {
        over_ = true;
        const Attributes& worth = target_.attributes;
        if (environment().random.between(1, 10000) <= worth.dodge) return;
        target_.mapRuntime_->handler_->hit(&source_, target_, attack_ * (1 - worth.reduceDamage / 10000));
    }

 private:
    ObjectBase &source_, &target_;
    double attack_;
};
}  // namespace

std::unique_ptr<BulletBase> BulletFactory::newBullets(int /*bulletType*/, ObjectBase& source,
                                                      ObjectBase& target, const BulletRow& /*weapon*/,
                                                      int /*trajectory*/) {
    return std::make_unique<DirectBullet>(source, target);
}
