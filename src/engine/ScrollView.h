#pragma once
// A window onto a taller list: a finger drags it, and it glides on when let go. Its buttons are pressed as
// usual; a press that becomes a drag is taken back.

#include <cmath>

#include "engine/Panel.h"

class ScrollView : public Panel {
 public:
    ScrollView();

    // What is scrolled; at first its upper end is seen.
    Node& content() const { return *content_; }
    void setContentSize(Size size);
    // Scrolls as little as is needed to see this part of the content.
    void reveal(double low, double high);
    // Off: it stands still; what is in it can be tapped.
    void setScrollable(bool scrollable) { scrollable_ = scrollable, isDragged_ = false, speed_ = 0; }
    // Whether a finger drags it, or it glides on faster than so many units a second.
    bool isScrolling(double slow) const { return isDragged_ || std::abs(speed_) > slow; }

 private:
    void scrollTo(double y);
    void glide(double seconds);

    Node* content_;
    bool scrollable_ = true, held_ = false, isDragged_ = false;
    double speed_ = 0;  // units a second
};
