#include "battle/map/LifeLine.h"

#include "battle/map/MapConstants.h"
#include "engine/Sprite.h"

LifeLine::LifeLine(Node& layer, const char* frame, const char* filling, double width, double inset)
    : frame_(std::make_shared<Sprite>(frame)),
      filling_(&frame_->add(std::make_shared<Sprite>(filling))),
      width_(width > 0 ? width : frame_->size().width),
      full_((frame_->size().width - 2 * inset) / filling_->size().width) {
    frame_->setAnchor({0, 0.5});
    frame_->setScale(Vec2{width_ / frame_->size().width, 1});
    filling_->setAnchor({0, 0.5});
    filling_->setPosition({inset, frame_->size().height / 2});
    setShare(1);
    layer.add(frame_, HP_BAR_ZORDER);
}

LifeLine::~LifeLine() { frame_->remove(); }

void LifeLine::setPosition(Vec2 at) { frame_->setPosition(at); }
void LifeLine::setShare(double share) { filling_->setScale(Vec2{share * full_, 1}); }
void LifeLine::setVisible(bool visible) { frame_->setVisible(visible); }
