#pragma once
// Lightning: it strikes at once, and then leaps on from one to the next. The final cannon tower learns to
// make it longer and stronger.

#include "battle/bullets/LeapingBulletBase.h"

class ChainBullet : public LeapingBulletBase {
 public:
    explicit ChainBullet(Shot shot);

 private:
    void fireBegan() override;
    void tickBullet(double dt) override;
    void showChain();
    void leaveGlow();
};
