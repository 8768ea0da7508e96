#pragma once
// A control: something the player can click. Buttons, images and panels derive from it.

#include <functional>

#include "engine/nodes/Node.h"

class Widget : public Node {
 public:
    using Click = std::function<void(Node&)>;

    // A press that is released on the widget and was no drag. Listening makes it touchable.
    void onClick(Click click);
    // Does what the player's click would do.
    void click();
    // A touchable widget keeps touches from what lies below it, clickable or not.
    void setTouchable(bool touchable);
    bool isTouchable() const { return touchable_; }
    // A disabled widget still covers what lies below.
    void setEnabled(bool enabled) { enabled_ = enabled, lookChanged(); }
    bool isEnabled() const { return enabled_; }
    bool isPressed() const { return pressed_; }
    // A round one leaves its corners to what lies below.
    bool isRound = false;

 protected:
    // Pressed, released, enabled or disabled.
    virtual void lookChanged() {}

 private:
    void press(bool pressed);
    bool isUnder(Vec2 finger) const;

    Click click_;
    bool touchable_ = false, enabled_ = true, pressed_ = false;
};
