#include "engine/BitmapText.h"

#include "engine/Canvas.h"
#include "engine/Picture.h"

BitmapText::BitmapText(std::string font, const std::string& text) : font_(std::move(font)) {
    setAnchor({0.5, 0.5});
    setText(text);
}

void BitmapText::setText(const std::string& text) {
    text_ = text;
    characters_.clear();
    Size whole;
    for (const char character : text) {
        characters_.push_back(&picture(font_ + "/" + character));
        const Size own = characters_.back()->size;
        whole = {whole.width + own.width, std::max(whole.height, own.height)};
    }
    setSize(whole);
}

void BitmapText::draw(Canvas& canvas) {
    double x = 0;
    for (const Picture* character : characters_) {
        canvas.draw(*character, {x, 0, character->size.width, character->size.height});
        x += character->size.width;
    }
}
