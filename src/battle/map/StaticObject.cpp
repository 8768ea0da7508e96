#include "battle/map/StaticObject.h"

#include <cmath>

#include "battle/map/Map.h"
#include "engine/data/Log.h"
#include "engine/nodes/Sprite.h"
#include "tables/RangeObjectsProperties.h"
#include "tables/StaticObjectsProperties.h"

StaticObject::StaticObject(std::string id, Value state, Map& map)
    : ObjectBase(std::move(id), std::move(state), map) {
    if (defineId_.empty()) broken("StaticObject:ctor() - invalid state.defineId");
    const auto look = [this](const auto& row) {
        mainID_ = given("mainID", row.mainID);
        imageName_ = given("imageName", row.imageName);
        scale_ = given("scale", row.scale);
        radius_ = std::round(given("radius", row.radius));
        radiusOffsetX_ = std::round(given("radiusOffsetX", row.radiusOffsetX));
        radiusOffsetY_ = std::round(given("radiusOffsetY", row.radiusOffsetY));
        offsetX_ = std::round(given("offsetX", row.offsetX));
        offsetY_ = std::round(given("offsetY", row.offsetY));
    };
    if (const StaticObjectRow* row = StaticObjectsProperties.find(defineId_)) {
        look(*row);
        hitOffsetX_ = row->hitOffsetX, hitOffsetY_ = row->hitOffsetY;
        barOffsetY_ = row->barOffsetY;
        viewZOrdered_ = state_["viewZOrdered"].flag(row->viewZOrdered);
        zorder_ = state_["zorder"].integer(row->zorder);
        if (!state_.has("behaviors")) behaviors_ = row->behaviors;
    } else if (const RangeObjectRow* area = RangeObjectsProperties.find(defineId_)) {
        look(*area);
    } else {
        logFault(map_.mapModuleName(), id_ + ": nothing is called \"" + defineId_ + "\"");
    }
    valid_ = !imageName_.empty();
}

std::shared_ptr<Node> StaticObject::makeView() { return figure(imageName_, scale_); }

void StaticObject::setFlipSprite(bool flip) { ObjectBase::setFlipSprite(mainID_ == "110203" ? !flip : flip); }

void StaticObject::changeView(const std::string& imageName) {
    imageName_ = imageName;
    if (const auto picture = std::dynamic_pointer_cast<Sprite>(sprite_)) picture->setPicture(imageName);
}

Value StaticObject::vardump() const {
    Value state = ObjectBase::vardump();
    state.set("defineId", defineId_);
    state.set("flipSprite", flipSprite_);
    return state;
}
