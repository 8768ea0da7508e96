#pragma once
// A blow: it strikes at once, and nobody sees it fly.

#include "battle/bullets/BulletBase.h"

class DirectBullet : public BulletBase {
 public:
    using BulletBase::BulletBase;

 private:
    void fireBegan() override;
    void blow();
};
