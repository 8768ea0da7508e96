#pragma once
// A beam from its shooter to the ground under its target, from where it sweeps along the road, ahead or back.
// Whoever comes near its end is struck once.

#include <vector>

#include "battle/bullets/BulletBase.h"

class LaserBullet : public BulletBase {
 public:
    explicit LaserBullet(Shot shot);

 private:
    void fireBegan() override;
    void tickBullet(double dt) override;
    Vec2 sweep() const;
    void shineTo(Vec2 end);
    void showSparks();

    const Vec2 aim_, speed_;
    std::vector<const ObjectBase*> attackedObj;
    int hitCount = 1;  // the next sparks
};
