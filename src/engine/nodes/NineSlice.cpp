#include "engine/nodes/NineSlice.h"

#include "engine/drawing/Canvas.h"
#include "engine/drawing/Picture.h"

NineSlice::NineSlice(std::string_view pictureName, Rect core) : name_(pictureName), core_(core) {
    if (!name_.empty()) picture_ = &picture(name_);
}

Size NineSlice::pictureSize() const { return picture_ ? picture_->size : Size{}; }

void NineSlice::setGrey(bool grey) {
    if (picture_) picture_ = grey ? &greyPicture(name_) : &picture(name_);
}

void NineSlice::draw(Canvas& canvas, Size size, bool flipX, bool flipY) const {
    if (!picture_) return;
    if (core_.isEmpty()) return canvas.draw(*picture_, {0, 0, size.width, size.height}, flipX, flipY);
    // Cuts on the picture, and where they come to lie: whole pixels, so that no seam shows.
    const Size own = picture_->size;
    const double right = own.width - core_.x - core_.width, top = own.height - core_.y - core_.height;
    const double fromX[] = {0, core_.x, core_.x + core_.width, own.width};
    const double fromY[] = {0, core_.y, core_.y + core_.height, own.height};
    const double toX[] = {0, core_.x, std::max(core_.x, std::round(size.width - right)), size.width};
    const double toY[] = {0, core_.y, std::max(core_.y, std::round(size.height - top)), size.height};
    for (int row = 0; row < 3; ++row)
        for (int column = 0; column < 3; ++column)
            canvas.drawPart(
                *picture_,
                {fromX[column], fromY[row], fromX[column + 1] - fromX[column], fromY[row + 1] - fromY[row]},
                {toX[column], toY[row], toX[column + 1] - toX[column], toY[row + 1] - toY[row]});
}
