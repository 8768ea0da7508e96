#pragma once
// On whose side an object stands, and whom it may attack.

#include "battle/behaviors/BehaviorBase.h"

class CampBehavior : public BehaviorBase {
 public:
    static constexpr BehaviorKind kind = BehaviorKind::Camp;
    using BehaviorBase::BehaviorBase;

    bool canAttack(const ObjectBase& target) const;

    void bind() override;
    void vardump(Value& state) const override;
    bool change(const std::string& key, const Value& value) override;
};
