#pragma once
// A node that shows one picture, at the picture's own size, held by its middle.

#include <string_view>

#include "engine/drawing/Canvas.h"
#include "engine/nodes/Node.h"

class Sprite : public Node {
 public:
    Sprite() { setAnchor({0.5, 0.5}); }
    explicit Sprite(std::string_view pictureName) : Sprite() { setPicture(pictureName); }

    void setPicture(std::string_view pictureName);
    const std::string& pictureName() const { return pictureName_; }
    // Shades of grey for what cannot be used now.
    void setGrey(bool grey);
    void setFlipped(bool x, bool y) { flipX_ = x, flipY_ = y; }

 protected:
    void draw(Canvas& canvas) override;

 private:
    const Picture* picture_ = nullptr;
    std::string pictureName_;
    bool grey_ = false, flipX_ = false, flipY_ = false;
};
