#include "engine/widgets/ScrollView.h"

#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"

ScrollView::ScrollView() : content_(&add(std::make_shared<Node>())) {
    setClipping(true);
    TouchHandler handler;
    handler.watches = true;
    handler.began = [this](const Touch& touch) { return held_ = scrollable_ && covers(touch.at); };
    handler.moved = [this](const Touch& touch) {
        if (!touch.isDrag()) return;
        stage().claim(touch.finger, *this);
        isDragged_ = true;
        const Vec2 way = fromStage(touch.at) - fromStage(touch.previous);
        scrollTo(content_->position() + way);
        speed_ = way * 60;  // a finger that rests before it lets go sends no more moves
    };
    handler.ended = handler.cancelled = [this](const Touch&) { held_ = isDragged_ = false; };
    onTouch(std::move(handler));
    onFrame([this](double seconds) { glide(seconds); });
}

void ScrollView::setContentSize(Size size) {
    content_->setSize(size);
    scrollTo({0, -size.height});
}

void ScrollView::scrollTo(Vec2 corner) {
    const Size most = content_->size();
    content_->setPosition({std::clamp(corner.x, std::min(0.0, size().width - most.width), 0.0),
                           std::clamp(corner.y, std::min(0.0, size().height - most.height), 0.0)});
}

void ScrollView::reveal(const Node& child) {
    const auto least = [](double now, double low, double high, double window) {
        return std::max(-low, std::min(now, window - high));
    };
    const Vec2 now = content_->position(), low = child.toParent().apply({}),
               high = child.toParent().apply({child.size().width, child.size().height});
    speed_ = {};
    scrollTo({least(now.x, low.x, high.x, size().width), least(now.y, low.y, high.y, size().height)});
}

void ScrollView::glide(double seconds) {
    constexpr double slowing = 4, still = 5;
    if (speed_.length() < still) return;
    if (!held_) scrollTo(content_->position() + speed_ * seconds);
    speed_ = speed_ * std::exp(-slowing * seconds * (held_ ? 5 : 1));
}
