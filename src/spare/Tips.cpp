#include "spare/Tips.h"

#include "engine/nodes/Label.h"
#include "engine/nodes/Stage.h"

namespace spare {
Tips::Tips(std::optional<Size> size) {
    setAnchor({0.5, 0.5});
    cascadesColour = true;
    setSize(size.value_or(stage().size()));
}

Image& Tips::setBg(const std::string& src) {
    bg = &LayoutParser::createSprite(
        {.parent = this, .src = src, .width = size().width, .height = size().height, .anchor = "0,0"});
    return *bg;
}

void Tips::setText(const std::string& shown, const TextStyle& style) {
    if (text) return text->setText(shown);
    constexpr double besides = 60, above = 16;
    text = &LayoutParser::createLabel2({.parent = this, .text = shown, .style = style});
    text->setZOrder(1);
    setSize({text->size().width + besides, text->size().height + above});
    if (bg) bg->setFixedSize(size());
    text->setPosition(size().middle());
}
}  // namespace spare
