#pragma once
// What makes a unit a hero or one of the soldiers beside them.

#include "battle/behaviors/BehaviorBase.h"

class HeroBehavior : public BehaviorBase {
 public:
    static constexpr BehaviorKind kind = BehaviorKind::Hero;
    using BehaviorBase::BehaviorBase;
};
