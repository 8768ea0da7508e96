#pragma once
// Fighting: whom a unit sees, whom it chooses, how it strikes and shoots.

#include "battle/behaviors/BehaviorBase.h"

class FireBehavior : public BehaviorBase {
 public:
    static constexpr BehaviorKind kind = BehaviorKind::Fire;
    using BehaviorBase::BehaviorBase;
};
