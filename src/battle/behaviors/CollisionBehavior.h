#pragma once
// Whether an object can be met and hit, and the tests of its reach. Reaches are ellipses, 0.8 times as high
// as wide, since the map is seen from above at a slant.

#include "battle/behaviors/BehaviorBase.h"

class CollisionBehavior : public BehaviorBase {
 public:
    static constexpr BehaviorKind kind = BehaviorKind::Collision;
    using BehaviorBase::BehaviorBase;

    // Off for the dying and for who has left the map: nobody sees, meets or hits them.
    bool collisionEnabled_ = true;
    bool isCollisionEnabled() const { return collisionEnabled_; }
    void setCollisionEnabled(bool enabled) { collisionEnabled_ = enabled; }

    // While locked, bullets pass the object by.
    void addCollisionLock() { ++collisionLock_; }
    void removeCollisionLock();
    bool isHittable() const;

    bool isInRange(const ObjectBase& range) const;
    bool isFireRangeCollision(const ObjectBase& target) const;
    bool isFireVisionCollision(const ObjectBase& target) const;

    void bind() override;
    void vardump(Value& state) const override;

 private:
    int collisionLock_ = 0;
};
