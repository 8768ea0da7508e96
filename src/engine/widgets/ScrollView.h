#pragma once
// A window onto a larger list: a finger drags it, up and down or sideways, wherever there is more to see, and
// it glides on when let go. Its buttons are pressed as usual; a press that becomes a drag is taken back.

#include "engine/widgets/Panel.h"

class ScrollView : public Panel {
 public:
    ScrollView();

    // What is scrolled; at first its upper left corner is seen.
    Node& content() const { return *content_; }
    void setContentSize(Size size);
    // Scrolls as little as is needed to see this child of the content.
    void reveal(const Node& child);
    // Off: it stands still; what is in it can be tapped.
    void setScrollable(bool scrollable) { scrollable_ = scrollable, isDragged_ = false, speed_ = {}; }
    // Whether a finger drags it, or it glides on faster than so many units a second.
    bool isScrolling(double slow) const { return isDragged_ || speed_.length() > slow; }

 private:
    void scrollTo(Vec2 corner);
    void glide(double seconds);

    Node* content_;
    bool scrollable_ = true, held_ = false, isDragged_ = false;
    Vec2 speed_;  // units a second
};
