#pragma once
// What makes a unit a monster or boss.

#include "battle/behaviors/BehaviorBase.h"

class MonsterBehavior : public BehaviorBase {
 public:
    static constexpr BehaviorKind kind = BehaviorKind::Monster;
    using BehaviorBase::BehaviorBase;

    // How it fights: one of MONSTER_AI_MODE_...
    int AImode_ = 0;
};
