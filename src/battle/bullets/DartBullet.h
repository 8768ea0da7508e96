#pragma once
// It flies straight and strikes everybody whom it passes, once. Some darts leave the map, some fall after a
// while, and some turn round and fly back to their shooter, wherever he is now: on their way back they strike
// everybody once more.

#include <vector>

#include "battle/bullets/BulletBase.h"

class DartBullet : public BulletBase {
 public:
    explicit DartBullet(Shot shot);

 private:
    void fireBegan() override;
    void tickBullet(double dt) override;
    void flyOn();
    void comeBack();
    Vec2 home() const;

    Vec2 speed_;
    std::vector<const ObjectBase*> attackedObj;  // on this way, out or back
    bool hasTurned_ = false;
};
