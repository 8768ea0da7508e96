#include "engine/widgets/Image.h"

Image::Image(std::string_view pictureName, Rect core) : Image() { setPicture(pictureName, core); }

void Image::setPicture(std::string_view pictureName, Rect core) {
    look_ = NineSlice(pictureName, core);
    if (!fixedSize_) setSize(look_.pictureSize());
}
