#include "engine/nodes/Label.h"

#include "engine/drawing/Canvas.h"
#include "engine/drawing/Picture.h"

Label::Label(std::string text, TextStyle style) : text_(std::move(text)), style_(std::move(style)) {
    setAnchor({0.5, 0.5});
    arrange();
}

void Label::setText(std::string text) {
    if (text == text_) return;
    text_ = std::move(text);
    arrange();
}

void Label::setStyle(TextStyle style) {
    if (style == style_) return;
    style_ = std::move(style);
    arrange();
}

void Label::arrange() {
    block_ = arrangeText(text_, style_);
    image_ = nullptr;
    setSize(block_.size);
}

void Label::draw(Canvas& canvas) {
    if (text_.empty()) return;
    if (!image_) image_ = drawText(block_, style_);
    if (!image_) return;
    Picture seen{block_.size, {{image_.get(), 0, 0, 1, 1, {0, 0, block_.size.width, block_.size.height}}}};
    canvas.draw(seen);
}
