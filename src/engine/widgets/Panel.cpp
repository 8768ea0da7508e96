#include "engine/widgets/Panel.h"

#include "engine/drawing/Canvas.h"

void Panel::setBackground(Colour below, Colour above, double opacity) {
    below_ = below, above_ = above, backgroundOpacity_ = opacity;
}

void Panel::draw(Canvas& canvas) {
    if (backgroundOpacity_ <= 0) return;
    const float opacity = static_cast<float>(backgroundOpacity_ / 255);
    const double right = size().width, top = size().height;
    const Canvas::Corner corners[] = {{{0, 0}, below_, opacity},
                                      {{right, 0}, below_, opacity},
                                      {{right, top}, above_, opacity},
                                      {{0, top}, above_, opacity}};
    canvas.area(corners);
}

void Panel::beforeChildren(Canvas& canvas) {
    if (clips_) canvas.pushClip({0, 0, size().width, size().height});
}

void Panel::afterChildren(Canvas& canvas) {
    if (clips_) canvas.popClip();
}
