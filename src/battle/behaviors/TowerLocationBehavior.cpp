#include "battle/behaviors/TowerLocationBehavior.h"

#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "engine/Sprite.h"

void TowerLocationBehavior::createView(const MapLayers& layers) {
    view_ = &layers.batch->add(std::make_shared<Sprite>("tower/towerLocation.png"), TOWER_LOCATION_ZORDER);
    updateView();
}

void TowerLocationBehavior::updateView() {
    if (view_) view_->setPosition(object.position());
}

void TowerLocationBehavior::removeView() {
    view_->remove();
    view_ = nullptr;
}
