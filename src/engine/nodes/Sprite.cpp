/*
 * Looks up a picture by name and draws it at the node's size, swapping in the grey one at drawing
 * time.
 */
#include "engine/nodes/Sprite.h"

#include "engine/drawing/Picture.h"

void Sprite::setPicture(std::string_view pictureName) {
    // The same name changes nothing, so a size set since then stays; a new name brings its
    // picture's size.
    if (picture_ && pictureName == pictureName_) return;
    pictureName_ = pictureName;
    picture_ = &picture(pictureName);
    setSize(picture_->size);
}

void Sprite::setGrey(bool grey) {
    if (grey == grey_) return;
    grey_ = grey;
    if (picture_) picture_ = &picture(pictureName_);
}

void Sprite::draw(Canvas& canvas) {
    if (!picture_ || canvas.tint.a <= 0) return;
    if (grey_)
        picture_ = &greyPicture(pictureName_);  // made when it is first seen: its picture is there by then
    if (flipX_ || flipY_ || size() != picture_->size)
        canvas.draw(*picture_, {0, 0, size().width, size().height}, flipX_, flipY_);
    else
        canvas.draw(*picture_);
}
