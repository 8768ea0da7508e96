#pragma once
// A shell: it always bursts where it comes down, and hurts whoever stands there.

#include "battle/bullets/CurvedBulletBase.h"

class CannonBullet : public CurvedBulletBase {
 public:
    explicit CannonBullet(Shot shot);

 private:
    void land() override;
    void blastBySkill();
    void showBulletEffect();
};
