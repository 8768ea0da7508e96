#include "battle/behaviors/CampBehavior.h"

#include "battle/map/ObjectBase.h"

// Heroes, monsters and towers put their own camp over this one.
void CampBehavior::bind() { object.campId_ = object.state_["campId"].integer(); }

bool CampBehavior::canAttack(const ObjectBase& target) const {
    if (object.has(BehaviorKind::Hero) || object.has(BehaviorKind::Tower))
        return target.has(BehaviorKind::Monster);
    if (object.has(BehaviorKind::Monster)) return target.has(BehaviorKind::Hero);
    return false;
}

void CampBehavior::vardump(Value& state) const { state.set("campId", object.campId_); }

bool CampBehavior::change(const std::string& key, const Value& value) {
    if (key != "campId") return false;
    object.campId_ = value.integer();
    return true;
}
