#include "battle/behaviors/TowerBehavior.h"

#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillFactory.h"
#include "tables/TowerObjectsProperties.h"
#include "tables/TowerProperties.h"

void TowerBehavior::bind() {
    object.campId_ = TOWER_CAMP;
    object.maskId_ = TOWER_CAMP_MASK;
    const TowerObjectRow* line = TowerObjectsProperties.find(object.defineId_);
    towerId_ = object.state_.has("towerId") || !line ? object.state_["towerId"].text() : line->towerId;
}

void TowerBehavior::setTowerId(const std::string& towerId) {
    towerId_ = towerId;
    const TowerRow* level = TowerProperties.find(towerId);
    if (!level) level = SpecialTowerProperties.find(towerId);
    if (level) take(*level);
    object.originalPro_ = object.attributes;
}

void TowerBehavior::upLevel(const std::string& nextID) {
    const TowerRow* level = TowerProperties.find(nextID);
    if (level) take(*level);
    object.originalPro_ = object.attributes;
    if (object.buffs_) BuffBase::clearEveryTimeBuff(object);  // it is a new tower
    if (level && object.mapRuntime_) SkillFactory::grow(object, *level, *object.mapRuntime_);
    object.setState(ObjectState::IDLE);
}

void TowerBehavior::take(const TowerRow& level) {
    row = &level;
    object.fighter_ = &level;
    object.mainID_ = level.mainID;
    object.attributes.lay(level);
    // Towers that a map places may differ by place.
    const int place = object.state_["staticIndex"].integer();
    object.radius_ = level.radius.at(place);
    object.radiusOffsetX_ = level.radiusOffsetX.at(place);
    object.radiusOffsetY_ = level.radiusOffsetY.at(place);
    object.offsetX_ = level.offsetX.at(place);
    object.offsetY_ = level.offsetY.at(place);
    object.hitOffsetX_ = level.hitOffsetX;
    object.hitOffsetY_ = level.hitOffsetY;
}

void TowerBehavior::vardump(Value& state) const { state.set("towerId", towerId_); }
