#pragma once
// Hit points: taking damage, healing, and the bar that shows them.

#include "battle/behaviors/BehaviorBase.h"

class DestroyedBehavior : public BehaviorBase {
 public:
    static constexpr BehaviorKind kind = BehaviorKind::Destroyed;
    using BehaviorBase::BehaviorBase;

    double hp_ = 1;
    bool destroyed_ = false;
    bool isDestroyed() const { return destroyed_; }
};
