#pragma once
// An area of a screen: it holds controls, takes the taps that land between them, and may have a plain or
// shaded background. A clipping panel hides what reaches beyond its edges.

#include "engine/widgets/Widget.h"

class Panel : public Widget {
 public:
    // One colour, or two between which it runs from the bottom to the top.
    void setBackground(Colour below, Colour above, double opacity = 255);
    void setBackground(Colour colour, double opacity = 255) { setBackground(colour, colour, opacity); }
    void setClipping(bool clips) { clips_ = clips; }

    bool hides(Vec2 stagePoint) const override { return clips_ && !covers(stagePoint); }

 protected:
    void draw(Canvas& canvas) override;
    void beforeChildren(Canvas& canvas) override;
    void afterChildren(Canvas& canvas) override;

 private:
    Colour below_, above_;
    double backgroundOpacity_ = 0;
    bool clips_ = false;
};
