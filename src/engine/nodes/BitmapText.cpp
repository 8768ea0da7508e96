#include "engine/nodes/BitmapText.h"

#include "engine/data/Log.h"
#include "engine/drawing/Canvas.h"
#include "engine/drawing/Picture.h"

BitmapText::BitmapText(std::string font, std::string text) : font_(std::move(font)) {
    setAnchor({0.5, 0.5});
    setText(std::move(text));
}

void BitmapText::setText(std::string text) {
    text_ = std::move(text);
    characters_.clear();
    Size whole;
    for (const char character : font_.empty() ? "" : text_) {
        const std::string name = font_ + "/" + character;
        if (expectPicture(name, {40, 40})) logFault(font_, std::string("it has no ") + character);
        characters_.push_back(&picture(name));
        const Size own = characters_.back()->size;
        whole = {whole.width + own.width + spacing_, std::max(whole.height, own.height)};
    }
    if (!text_.empty()) whole.width -= spacing_;
    setSize(whole);
}

void BitmapText::draw(Canvas& canvas) {
    double x = 0;
    for (const Picture* character : characters_) {
        canvas.draw(*character, {x, 0, character->size.width, character->size.height});
        x += character->size.width + spacing_;
    }
}
