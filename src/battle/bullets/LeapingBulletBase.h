#pragma once
// Lightning and whatever else goes on from the one it has struck to the next: always the nearest of those
// whom it has not met yet. Ordinary shots change in strength with each leap, skills do not.

#include <vector>

#include "battle/bullets/BulletBase.h"

class LeapingBulletBase : public BulletBase {
 protected:
    explicit LeapingBulletBase(Shot shot);

    // On to the next one. False when nobody is near enough.
    bool leap();
    void strikeNext();
    // Where it aims now: whom it leaps at, or the place that a skill was cast at.
    Vec2 nextPoint(double seconds = 0) const { return next_ ? aimPoint(*next_, seconds) : point_; }

    const ObjectBase* last_;  // the shooter first, then whom it struck last
    ObjectBase* next_;
    int count_ = 1;  // the leap that it takes now

 private:
    ObjectBase* findNextTarget() const;

    std::vector<const ObjectBase*> met_;
};
