#pragma once
// A tower: built on a slot by the player, or an altar that stands on the map from the start. TowerBehavior
// gives it the values of its level; here is how it looks, grows, learns talents and earns gold.

#include "battle/map/ObjectBase.h"

struct TowerObjectRow;

class TowerObject : public ObjectBase {
 public:
    TowerObject(std::string id, Value state, Map& map);

    const std::string& getDefineId() const { return defineId_; }
    double getRadius() const { return radius_; }

    Value vardump() const override;

 protected:
    std::shared_ptr<Node> makeView() override;

 private:
    const TowerObjectRow* row_;
    std::string imageName_;
};
