// How a map object is seen: its picture or animation, where it stands, what hangs on it.

#include <cmath>

#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "engine/data/Log.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/rigs/Rig.h"
#include "services/animation/CsbAni.h"
#include "services/animation/FrameAni.h"
#include "services/animation/SpineAni.h"

namespace {
void fadeAway(Node& node) { node.run(sequence(delay(0.6), fadeOut(0.3), removeSelf())); }

std::shared_ptr<AniPlayer> makePlayer(const std::string& mainID, const std::string& imageName) {
    const auto holds = [&](const char* letters) { return imageName.find(letters) != std::string::npos; };
    if (holds("pvr")) return std::make_shared<FrameAni>(mainID, imageName);
    if (holds("csb")) return std::make_shared<CsbAni>(mainID, imageName);
    return std::make_shared<SpineAni>(mainID, imageName);
}
}  // namespace

std::shared_ptr<Node> ObjectBase::figure(const std::string& imageName, double scale) {
    if (imageName.find("png") != std::string::npos) {
        auto picture = std::make_shared<Sprite>(imageName);
        picture->setScale(scale);
        return picture;
    }
    auto player = makePlayer(mainID_, imageName);
    player->setScale(scale);
    player_ = player.get();
    return player;
}

void ObjectBase::createView(const MapLayers& layers) {
    if (isViewCreated()) broken("ObjectBase:createView() - view already created");
    layers_ = layers;
    sprite_ = makeView();
    if (sprite_) viewLayer()->add(sprite_, depth());
    for (const auto& behavior : bound_)
        if (behavior) behavior->createView(layers);
}

void ObjectBase::removeView() {
    if (!isViewCreated()) broken("ObjectBase:removeView() - view not exists");
    for (const auto& behavior : bound_)
        if (behavior) behavior->removeView();
    removeSprite();
    layers_ = {};
}

// What was to follow an animation follows no more.
void ObjectBase::removeSprite() {
    if (player_)
        player_->removeSelf();
    else if (sprite_)
        sprite_->remove();
    sprite_.reset();
    player_ = nullptr;
}

void ObjectBase::updateView() {
    if (sprite_) {
        const Vec2 at = seenAt();
        sprite_->setPosition({std::floor(at.x), std::floor(at.y)});
    }
    for (const auto& behavior : bound_)
        if (behavior) behavior->updateView();
}

void ObjectBase::fastUpdateView() {
    if (sprite_) {
        sprite_->setPosition(seenAt());
        sprite_->setZOrder(depth());
    }
    for (const auto& behavior : bound_)
        if (behavior) behavior->fastUpdateView();
}

void ObjectBase::setVisible(bool visible) {
    visible_ = visible;
    if (sprite_) sprite_->setVisible(visible);
    for (const auto& behavior : bound_)
        if (behavior) behavior->setVisible(visible);
}

int ObjectBase::depth() const {
    if (!viewZOrdered_) return zorder_;
    // Monsters walk through heroes, abreast on the whole road: these are to be seen in front of them.
    const double back = campId_ == HERO_CAMP ? -24 : campId_ == MONSTER_CAMP ? 16 : 0;
    return MAX_OBJECT_ZORDER - static_cast<int>(std::floor(y_ + aside_.y + back));
}

void ObjectBase::setFlipSprite(bool flip) {
    flipSprite_ = flip;
    if (player_)
        player_->setFlippedX(flip);
    else if (sprite_)
        sprite_->setMirrored(flip);
}

void ObjectBase::changeOpacity(double opacity) {
    if (sprite_) sprite_->setOpacity(opacity);
}

// --- Animations. A still picture has none: what would wait for them goes on at once.

void ObjectBase::playAni(const std::string& name, bool isForever, bool forceStop,
                         std::function<void()> eventFunc, std::function<void()> finishFunc) {
    if (player_)
        return player_->playAni(name, isForever, forceStop, std::move(eventFunc), std::move(finishFunc), {},
                                this);
    if (eventFunc) eventFunc();
    if (finishFunc) finishFunc();
}

void ObjectBase::act(ObjectState state, const std::string& animation) {
    setState(state);
    playAni(animation, false, false, {}, [this] {
        setState(ObjectState::IDLE);
        playAni("Idle", true);
    });
}

void ObjectBase::skipAniTo(double share) {
    if (player_) player_->getView().skipTo(share);
}

void ObjectBase::pause() {
    if (player_) player_->pause();
}
void ObjectBase::resume() {
    if (player_) player_->resume();
}
std::string ObjectBase::getCurrentAniName(int index) const {
    return player_ ? player_->getCurrentAniName(index) : "";
}
int ObjectBase::getCurrentFrameIndex() const { return player_ ? player_->getCurrentFrameIndex() : 0; }

// --- What hangs on the view

Label* ObjectBase::addView(const std::string& text, double posY, bool needRemove) {
    if (!sprite_) return nullptr;
    Label& label = sprite_->add(std::make_shared<Label>(text, TextStyle{22}));
    label.setPosition({0, posY});
    label.setVisible(false);
    if (needRemove) fadeAway(label);
    return &label;
}

Node* ObjectBase::addView(std::shared_ptr<Node> image, double posY, bool needRemove, int zOrder) {
    if (!sprite_ || !image) return nullptr;
    Node& added = sprite_->add(std::move(image), zOrder);
    added.setPosition({added.position().x, posY});
    if (needRemove) fadeAway(added);
    return &added;
}
