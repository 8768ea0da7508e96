// What is seen of the map.

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/ObjectBase.h"
#include "engine/data/Log.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Sprite.h"
#include "services/GlobalData.h"
#include "services/animation/EffectAniCache.h"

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

bool Map::shows(const ObjectBase& unit) const {
    const auto [x, y] = unit.centre();
    const double body = unit.radius_;
    return x > body && y > body && x < size_.width - body && y < size_.height - body;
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

// Doors, flowers and the portal where monsters come and go on later levels: on top of the ground, below
// everybody.
void Map::addLevelEffects() {
    struct LevelEffect {
        int level;
        const char* effect;
        std::vector<Vec2> places;
    };
    static const LevelEffect effects[] = {
        {13, "eff_flower", {{375, 655}, {1188, 397}, {1106, 666}}},
        {13, "eff_scenedoor_13_1", {{854, 677}}},
        {13, "eff_scenedoor_13_2", {{1333, 426}}},
        {13, "eff_scenedoor_13_3", {{241, 523}}},
        {14, "eff_flower", {{110, 634}, {1232, 298}, {1329, 123}}},
        {15, "eff_flower", {{89, 274}, {264, 644}, {1311, 125}}},
        {15, "eff_scenedoor", {{635, 400}}},
    };
    constexpr int belowEverybody = -1;
    for (const auto& [level, effect, places] : effects) {
        if (level != GlobalData::getGameLv()) continue;
        for (const Vec2 place : places)
            layers_.batch->add(EffectAniCache::getEffectAniCache(effect, true).sprite, belowEverybody)
                .setPosition(place);
    }
    if (GlobalData::getGameLv() != 10) return;
    Sprite& portal =
        layers_.batch->add(std::make_shared<Sprite>("ui/fight/eff_delivery.png"), belowEverybody);
    portal.setPosition({827, 285});
    portal.run(forever(rotateBy(1, 360)));
}

void Map::enableIgnoredMove(bool ignored) { camera_->enableIgnoredMove(ignored); }
