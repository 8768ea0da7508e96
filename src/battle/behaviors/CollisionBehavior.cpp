#include "battle/behaviors/CollisionBehavior.h"

#include "battle/map/ObjectBase.h"
#include "engine/data/Log.h"

void CollisionBehavior::bind() { collisionEnabled_ = object.state_["collisionEnabled"].flag(true); }

void CollisionBehavior::removeCollisionLock() {
    if (collisionLock_ == 0)
        broken("CollisionBehavior.removeCollisionLock() - object.collisionLock_ must >= 0");
    --collisionLock_;
}

bool CollisionBehavior::isHittable() const {
    return collisionEnabled_ && collisionLock_ == 0 && !object.isDestroyed();
}

void CollisionBehavior::vardump(Value& state) const { state.set("collisionEnabled", collisionEnabled_); }

bool CollisionBehavior::change(const std::string& key, const Value& value) {
    if (key != "collisionEnabled") return false;
    collisionEnabled_ = value.flag();
    return true;
}
