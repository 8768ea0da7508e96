#pragma once
// A burst that strikes everybody round its shooter at once, or round the place that the player has tapped.

#include "battle/bullets/BulletBase.h"

class DiffuseBullet : public BulletBase {
 public:
    using BulletBase::BulletBase;

 private:
    void fireBegan() override;
};
