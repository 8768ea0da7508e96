#pragma once
// Walking: along the level's paths, along a hero's own way, or straight at somebody.

#include <string>

#include "battle/behaviors/BehaviorBase.h"

class MovableBehavior : public BehaviorBase {
 public:
    static constexpr BehaviorKind kind = BehaviorKind::Movable;
    using BehaviorBase::BehaviorBase;

    // The path that the unit walks or has walked.
    std::string bindingPathId_;
};
