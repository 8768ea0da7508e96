#include "battle/map/TowerObject.h"

#include "engine/Log.h"
#include "engine/Sprite.h"
#include "tables/TowerObjectsProperties.h"

TowerObject::TowerObject(std::string id, Value state, Map& map)
    : ObjectBase(std::move(id), std::move(state), map), row_(TowerObjectsProperties.find(defineId_)) {
    if (defineId_.empty()) broken("TowerObject:ctor() - invalid state.defineId");
    if (!row_) {
        logError(id_ + ": no tower is called \"" + defineId_ + "\"");
        return;
    }
    imageName_ = row_->imageName;
    if (!state_.has("behaviors")) behaviors_ = {row_->behaviors};
    if (!state_.has("flipSprite")) flipSprite_ = row_->flipSprite;
    valid_ = true;
}

std::shared_ptr<Node> TowerObject::makeView() { return std::make_shared<Sprite>(imageName_); }

Value TowerObject::vardump() const {
    Value state = ObjectBase::vardump();
    state.set("defineId", defineId_);
    state.set("flipSprite", flipSprite_);
    return state;
}
