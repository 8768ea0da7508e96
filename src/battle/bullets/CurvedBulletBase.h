#pragma once
// The flight of arrows and shells: to the place where the target will be, straight, in a high curve, or after
// a turn in the air. They aim once; whoever changes his mind on the way is missed.

#include "battle/bullets/BulletBase.h"

class CurvedBulletBase : public BulletBase {
 protected:
    // `g` pulls the curve down, in pixels per second squared.
    CurvedBulletBase(Shot shot, double g);

    void fireBegan() override;
    void tickBullet(double dt) override;
    // It has come down at position_; afterwards it is gone.
    virtual void land() = 0;
    // The enemies round position_ share its blast: of the first few, those that walk on the ground.
    void blast();

    double flyTime_;  // s
    Vec2 aim_;
    bool isRotateSelf_ = false;  // spins; others point where they fly

 private:
    Vec2 withinRange(Vec2 aim) const;
    Vec2 placeAt(double t) const;
    Vec2 circleAt(double t) const;

    const double g_;
    double timeOffset_ = 0;  // delay_ when it started
};
