#pragma once
// A picture stretched so that its border keeps its width: the middle part `core` (in the picture's own
// coordinates) grows, the corners do not. An empty core stretches everything.

#include <string>
#include <string_view>

#include "engine/data/Geometry.h"

class Canvas;
struct Picture;

class NineSlice {
 public:
    NineSlice() = default;
    explicit NineSlice(std::string_view pictureName, Rect core = {});

    bool isEmpty() const { return !picture_; }
    const std::string& pictureName() const { return name_; }
    Size pictureSize() const;
    void draw(Canvas& canvas, Size size, bool flipX = false, bool flipY = false) const;
    void setGrey(bool grey);

 private:
    const Picture* picture_ = nullptr;
    std::string name_;
    Rect core_;
};
