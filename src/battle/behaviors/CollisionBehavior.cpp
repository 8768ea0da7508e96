#include "battle/behaviors/CollisionBehavior.h"

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/map/ObjectBase.h"
#include "engine/Log.h"

void CollisionBehavior::bind() { collisionEnabled_ = object.state_["collisionEnabled"].flag(true); }

void CollisionBehavior::removeCollisionLock() {
    if (collisionLock_ == 0)
        broken("CollisionBehavior.removeCollisionLock() - object.collisionLock_ must >= 0");
    --collisionLock_;
}

bool CollisionBehavior::isHittable() const {
    const auto* life = object.get<DestroyedBehavior>();
    return collisionEnabled_ && collisionLock_ == 0 && !(life && life->destroyed_);
}

void CollisionBehavior::vardump(Value& state) const { state.set("collisionEnabled", collisionEnabled_); }
