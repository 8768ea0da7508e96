#pragma once
// What makes an object a tower: it stands in the towers' camp and has the values of its level.

#include <string>

#include "battle/behaviors/BehaviorBase.h"

struct TowerRow;

class TowerBehavior : public BehaviorBase {
 public:
    static constexpr BehaviorKind kind = BehaviorKind::Tower;
    using BehaviorBase::BehaviorBase;

    // Its row in TowerProperties; that of the next level after an upgrade.
    const TowerRow* row = nullptr;

    // The id that it was built with, whatever its level now.
    const std::string& getTowerId() const { return towerId_; }
    void setTowerId(const std::string& towerId);
    // The next level's values, and its skills. Hit points stay as they are.
    void upLevel(const std::string& nextID);

    void bind() override;
    void reset() override { setTowerId(towerId_); }
    void vardump(Value& state) const override;
    bool change(const std::string& key, const Value& value) override;

 private:
    void take(const TowerRow& level);
    std::string towerId_;
};
