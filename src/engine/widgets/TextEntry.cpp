#include "engine/widgets/TextEntry.h"

#include <SDL.h>

#include "engine/data/Events.h"
#include "engine/drawing/Canvas.h"
#include "engine/nodes/Touch.h"

namespace {
constexpr double margin = 8;
bool isWithinLetter(char byte) { return (byte & 0xC0) == 0x80; }  // in UTF-8
}  // namespace

TextEntry::TextEntry(Size size, std::string hint) : hint_(std::move(hint)) {
    setAnchor({0.5, 0.5});
    setSize(size);
    setTouchable(true);
    const auto line = [&] {
        Label& label = add(std::make_shared<Label>("", TextStyle{.size = size.height * 0.6}));
        label.setAnchor({0, 0.5});
        label.setPosition({margin, size.height / 2});
        return &label;
    };
    seen_ = line();
    beforeCaret_ = line();
    beforeCaret_->setVisible(false);
    listen(textTyped, [this](const Value& typed) { type(typed.text()); });
    onKey([this](Key key) { return press(key); });
    show();
}

void TextEntry::onEnter() { SDL_StartTextInput(); }
void TextEntry::onExit() { SDL_StopTextInput(); }

void TextEntry::type(const std::string& typed) {
    text_.insert(caret_, typed);
    caret_ += typed.size();
    show();
}

std::size_t TextEntry::neighbour(std::size_t place, int way) const {
    if (way < 0 ? place == 0 : place == text_.size()) return place;
    do place += way;
    while (place > 0 && place < text_.size() && isWithinLetter(text_[place]));
    return place;
}

// Nobody else hears a key meanwhile: a digit is no hero here.
bool TextEntry::press(Key key) {
    if (key == Key::Left) caret_ = neighbour(caret_, -1);
    if (key == Key::Right) caret_ = neighbour(caret_, 1);
    if (key == Key::Backspace) {
        const std::size_t from = neighbour(caret_, -1);
        text_.erase(from, caret_ - from);
        caret_ = from;
    }
    if (key == Key::Escape) text_.clear(), caret_ = 0;
    show();
    if (key == Key::Escape || key == Key::Enter)
        if (const auto done = done_) done(std::string(text_));
    return true;
}

void TextEntry::show() {
    seen_->setText(text_.empty() ? hint_ : text_);
    seen_->setOpacity(text_.empty() ? 120 : 255);
    beforeCaret_->setText(text_.substr(0, caret_));
}

void TextEntry::draw(Canvas& canvas) {
    canvas.rectangle({0, 0, size().width, size().height}, {255, 226, 77});
    canvas.rectangle({2, 2, size().width - 4, size().height - 4}, {29, 39, 51});
    canvas.rectangle({margin + beforeCaret_->size().width, 5, 2, size().height - 10}, white);
}
