#include "battle/map/LifeLine.h"

#include "battle/map/MapConstants.h"
#include "engine/nodes/Sprite.h"

LifeLine::LifeLine(Node& layer, const char* frame, const char* filling, double width)
    : frame_(std::make_shared<Sprite>(frame)),
      filling_(&frame_->add(std::make_shared<Sprite>(filling))),
      width_(width > 0 ? width : frame_->size().width) {
    const Size whole = frame_->size(), inner = filling_->size();
    const double scale = width_ / whole.width;
    // However narrow the bar is, its outline is as thick at the ends as above and below.
    const double outline = (whole.height - inner.height) / 2 / scale;
    full_ = (whole.width - 2 * outline) / inner.width;
    frame_->setAnchor({0, 0.5});
    frame_->setScale(Vec2{scale, 1});
    filling_->setAnchor({0, 0.5});
    filling_->setPosition({outline, whole.height / 2});
    setShare(1);
    layer.add(frame_, HP_BAR_ZORDER);
}

LifeLine::~LifeLine() { frame_->remove(); }

void LifeLine::bringForward() { frame_->setZOrder(HP_BAR_ZORDER + 1); }
void LifeLine::setPosition(Vec2 at) { frame_->setPosition(at); }
void LifeLine::setShare(double share) { filling_->setScale(Vec2{share * full_, 1}); }
void LifeLine::setVisible(bool visible) { frame_->setVisible(visible); }
