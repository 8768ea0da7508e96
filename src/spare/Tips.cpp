/*
 * A box that starts at the given size, or the screen's, and takes the size of its first text plus
 * a margin. Plate and text may come in either order: the text resizes a plate that is there, and a
 * later plate takes the box's size.
 */
#include "spare/Tips.h"

#include "engine/nodes/Label.h"
#include "engine/nodes/Stage.h"

namespace spare {
const LayoutParser::SpriteParams Tips::DEFAULT_BG{
    .src = "Common.Tips_bg", .scale9Grid = true, .anchor = "0,0"};

Tips::Tips(const Params& params) {
    setAnchor({0.5, 0.5});
    cascadesColour = true;
    const Size screen = stage().size();
    setSize({params.width.value_or(screen.width), params.height.value_or(screen.height)});
}

Image& Tips::setBg(LayoutParser::SpriteParams params) {
    params.parent = this;
    if (params.src.empty()) params.src = DEFAULT_BG.src;
    if (params.anchor.empty()) params.anchor = DEFAULT_BG.anchor;
    // False counts as left out, so the plate always ends up with the default's true.
    if (!params.scale9Grid) params.scale9Grid = DEFAULT_BG.scale9Grid;
    if (params.width <= 0) params.width = size().width;
    if (params.height <= 0) params.height = size().height;
    bg = &LayoutParser::createSprite(params);
    return *bg;
}

void Tips::setText(const std::string& shown, const TextStyle& style) {
    if (text) return text->setText(shown);
    // A label of 100 by 20 makes a tip of 160 by 36.
    constexpr double besides = 60, above = 16;
    text = &LayoutParser::createLabel2({.parent = this, .text = shown, .style = style});
    text->setZOrder(1);
    setSize({text->size().width + besides, text->size().height + above});
    if (bg) bg->setFixedSize(size());
    text->setPosition(size().middle());
}
}  // namespace spare
