#include "screens/popups/MouseUI.h"

#include "engine/drawing/Window.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Image.h"

MouseUI::MouseUI()
    : image_(&add(std::make_shared<Image>("ui/common/finger.png"))), height_(image_->size().height) {
    image_->name = "mouseImage";
    image_->setRotation(10);
    onFrame([this](double) { follow(); });
}

void MouseUI::onEnter() { showSystemCursor(false); }
void MouseUI::onExit() { showSystemCursor(true); }

// It waits in the middle of the screen until the mouse stirs.
void MouseUI::follow() {
    const auto& mouse = stage().mouse;
    if (!mouse) return;
    const std::string hand = mouse->pressed ? "ui/common/fingerClick.png" : "ui/common/finger.png";
    if (image_->pictureName() != hand) image_->setPicture(hand);
    image_->setPosition(fromStage(mouse->at) + Vec2{15, -height_ / 2});
}
