#include "engine/ScrollView.h"

#include "engine/Stage.h"
#include "engine/Touch.h"

ScrollView::ScrollView() : content_(&add(std::make_shared<Node>())) {
    setClipping(true);
    TouchHandler handler;
    handler.watches = true;
    handler.began = [this](const Touch& touch) { return held_ = scrollable_ && covers(touch.at); };
    handler.moved = [this](const Touch& touch) {
        if (!touch.isDrag()) return;
        stage().claim(touch.finger, *this);
        isDragged_ = true;
        const double way = fromStage(touch.at).y - fromStage(touch.previous).y;
        scrollTo(content_->position().y + way);
        speed_ = way * 60;  // a finger that rests before it lets go sends no more moves
    };
    handler.ended = handler.cancelled = [this](const Touch&) { held_ = isDragged_ = false; };
    onTouch(std::move(handler));
    onFrame([this](double seconds) { glide(seconds); });
}

void ScrollView::setContentSize(Size size) {
    content_->setSize(size);
    scrollTo(-size.height);
}

void ScrollView::scrollTo(double y) {
    const double upperEnd = std::min(0.0, size().height - content_->size().height);
    content_->setPosition({0, std::clamp(y, upperEnd, 0.0)});
}

void ScrollView::reveal(double low, double high) {
    const double y = content_->position().y;
    speed_ = 0;
    scrollTo(std::max(-low, std::min(y, size().height - high)));
}

void ScrollView::glide(double seconds) {
    constexpr double slowing = 4, still = 5;
    if (std::abs(speed_) < still) return;
    if (!held_) scrollTo(content_->position().y + speed_ * seconds);
    speed_ *= std::exp(-slowing * seconds * (held_ ? 5 : 1));
}
