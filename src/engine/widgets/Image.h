#pragma once
// A widget that shows one picture, at its own size or stretched with a border that keeps its width.

#include "engine/nodes/NineSlice.h"
#include "engine/widgets/Widget.h"

class Image : public Widget {
 public:
    Image() { setAnchor({0.5, 0.5}); }
    explicit Image(std::string_view pictureName, Rect core = {});

    // A new picture keeps a size that was set, and else brings its own.
    void setPicture(std::string_view pictureName, Rect core = {});
    const std::string& pictureName() const { return look_.pictureName(); }
    void setFixedSize(Size size) { fixedSize_ = true, setSize(size); }
    void setFlipped(bool x, bool y) { flipX_ = x, flipY_ = y; }
    void setGrey(bool grey) { look_.setGrey(grey); }

 protected:
    void draw(Canvas& canvas) override { look_.draw(canvas, size(), flipX_, flipY_); }

 private:
    NineSlice look_;
    bool fixedSize_ = false, flipX_ = false, flipY_ = false;
};
