#pragma once
// What makes a unit a hero, or one of the soldiers that fight beside them.

#include "battle/behaviors/BehaviorBase.h"

class HeroBehavior : public BehaviorBase {
 public:
    static constexpr BehaviorKind kind = BehaviorKind::Hero;
    using BehaviorBase::BehaviorBase;

    bool isDead_ = false;

    // Seconds since it last moved, fought or was hit. After a while it dances, and then it heals.
    double danceTime_ = 0, restorHPTime_ = 0;
    bool isOutFight_ = false;
    void backInFight() { danceTime_ = restorHPTime_ = 0, isOutFight_ = false; }

    // For a kill, or an attack of its own.
    void heroAddExp(double /*exp*/) {}
    // Whether it is to strike or shoot now; if not, a skill has taken its turn.
    bool getAttackMode();

    void reset() override;
};
