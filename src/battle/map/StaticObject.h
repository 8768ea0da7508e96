#pragma once
// A hero, monster, soldier or prop: whatever has its own body and look, from StaticObjectsProperties. Its
// behaviours make it what it is.

#include "battle/map/ObjectBase.h"

class StaticObject : public ObjectBase {
 public:
    StaticObject(std::string id, Value state, Map& map);

    const std::string& getDefineId() const { return defineId_; }
    double getRadius() const { return radius_; }
    // Hero 110203 is drawn facing left, everybody else facing right.
    void setFlipSprite(bool flip) override;
    // Another picture; animated objects keep theirs.
    void changeView(const std::string& imageName);
    const std::string& imageName() const { return imageName_; }

    Value vardump() const override;

 protected:
    std::shared_ptr<Node> makeView() override;

    std::string imageName_;
    double scale_ = 1;
};
