#include "engine/widgets/Button.h"

#include "engine/drawing/Canvas.h"

Button::Button() { setAnchor({0.5, 0.5}); }

Button::Button(Faces faces) : Button() { setFaces(std::move(faces)); }

void Button::setFaces(Faces faces) {
    faces_ = std::move(faces);
    normal_ = NineSlice(faces_.normal, faces_.core);
    pressedFace_ = NineSlice(faces_.pressed, faces_.core);
    disabledFace_ = NineSlice(faces_.disabled, faces_.core);
    if (!fixedSize_) setSize(normal_.pictureSize());
}

void Button::setSize(Size size) {
    Widget::setSize(size);
    if (title_) title_->setPosition(size.middle());
}

void Button::setTitle(std::string text, TextStyle style) {
    if (!title_) title_ = &add(std::make_shared<Label>());
    title_->setText(std::move(text));
    title_->setStyle(std::move(style));
    title_->setPosition(size().middle());
}

const std::string& Button::title() const {
    static const std::string none;
    return title_ ? title_->text() : none;
}

void Button::lookChanged() {
    constexpr double depth = 3;
    if (title_) title_->setPosition(size().middle() - Vec2{0, isPressed() ? depth : 0.0});
}

void Button::giveWay(Canvas& canvas) const {
    if (!isPressed() || !pressedFace_.isEmpty()) return;
    constexpr double give = 0.95;
    const Vec2 middle{size().width * (1 - give) / 2, size().height * (1 - give) / 2};
    canvas.place = canvas.place * Transform{give, 0, 0, give, middle.x, middle.y};
}

void Button::draw(Canvas& canvas) {
    const bool dull = !bright_ || !isEnabled();
    const NineSlice& face = dull && !disabledFace_.isEmpty()         ? disabledFace_
                            : isPressed() && !pressedFace_.isEmpty() ? pressedFace_
                                                                     : normal_;
    if (children().empty()) giveWay(canvas);
    face.draw(canvas, size(), flipX_, flipY_);
}
