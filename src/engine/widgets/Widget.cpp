#include "engine/widgets/Widget.h"

#include "engine/nodes/Touch.h"

void Widget::onClick(Click click) {
    click_ = std::move(click);
    if (click_) setTouchable(true);
}

void Widget::click() {
    const Click click = click_;
    if (enabled_ && click) click(*this);
}

void Widget::press(bool pressed) {
    if (pressed == pressed_) return;
    pressed_ = pressed;
    lookChanged();
}

bool Widget::isUnder(Vec2 finger) const {
    return covers(finger) &&
           (!isRound || (fromStage(finger) - size().middle()).length() <= size().width / 2);
}

void Widget::setTouchable(bool touchable) {
    touchable_ = touchable;
    if (!touchable) return onTouch({});
    TouchHandler handler;
    handler.began = [this](const Touch& touch) {
        if (!isUnder(touch.at)) return false;
        press(enabled_);
        return true;
    };
    handler.moved = [this](const Touch& touch) { press(enabled_ && isUnder(touch.at) && !touch.isDrag()); };
    handler.ended = [this](const Touch&) {
        const bool clicked = pressed_;
        press(false);
        if (clicked) click();
    };
    handler.cancelled = [this](const Touch&) { press(false); };
    onTouch(std::move(handler));
}
