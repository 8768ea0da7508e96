// What is seen of the map.

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/ObjectBase.h"
#include "engine/Log.h"
#include "engine/Sprite.h"

void Map::createView(Node& parent) {
    if (isViewCreated()) broken("Map:createView() - view already created");
    background_ = &parent.add(std::make_shared<Sprite>(imageName_));
    background_->setAnchor({0, 0});
    layers_ = {&parent.add(std::make_shared<Node>()), &parent.add(std::make_shared<Node>()),
               debug_ ? &parent.add(std::make_shared<Node>()) : nullptr};
    for (ObjectBase* object : objects_) {
        object->createView(layers_);
        object->updateView();
    }
    addLevelEffects();
    setAllObjectsZOrder();
    camera_->setOffset(camera_->offset().x, camera_->offset().y);
}

void Map::removeView() {
    if (!isViewCreated()) broken("Map:removeView() - view not exists");
    for (ObjectBase* object : objects_)
        if (object->isViewCreated()) object->removeView();
    for (Node* layer : {background_, layers_.batch, layers_.marks, layers_.debug})
        if (layer) layer->remove();
    background_ = nullptr;
    layers_ = {};
}

void Map::updateView() {
    if (!isViewCreated()) broken("Map:updateView() - view not exists");
    for (ObjectBase* object : objects_) object->updateView();
}

void Map::placeViews() {
    if (!isViewCreated()) return;
    for (ObjectBase* object : checkobjects_) object->fastUpdateView();
}

void Map::setAllObjectsZOrder() {
    for (ObjectBase* object : objects_) {
        if (Node* view = object->getView()) view->setZOrder(object->depth());
        object->updateView();
    }
}

void Map::addLevelEffects() {}

void Map::enableIgnoredMove(bool ignored) { camera_->enableIgnoredMove(ignored); }
