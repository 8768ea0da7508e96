#pragma once
// It follows its target until it arrives; where the target has died, it strikes the place. The magic tower of
// souls shoots with it too, and each soul in a row strikes harder than the one before.

#include "battle/bullets/BulletBase.h"

class TrackBullet : public BulletBase {
 public:
    explicit TrackBullet(Shot shot);

 private:
    void tickBullet(double dt) override;
    void arrive();
    bool isSoul() const;
    double soulStrike(double damage);

    Vec2 aim_;
};
