#pragma once
// Something that hops from one to the next and strikes where it lands. Its last hop strikes nobody.

#include "battle/bullets/LeapingBulletBase.h"

class JumpBullet : public LeapingBulletBase {
 public:
    explicit JumpBullet(Shot shot);

 private:
    void fireBegan() override;
    void tickBullet(double dt) override;
    bool strikesAndLeaps();

    Vec2 aim_;
    double flyTime_ = 0, hopTime_ = 0;  // s that this hop takes, and has taken
};
