#pragma once
// Whether an object can be met and hit. Who meets whom is the collision engine's work (MapRuntimeC).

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

    void bind() override;
    void vardump(Value& state) const override;
    bool change(const std::string& key, const Value& value) override;

 private:
    int collisionLock_ = 0;
};
