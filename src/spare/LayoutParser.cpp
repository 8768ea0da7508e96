/*
 * Makes images, labels, effects and buttons from their parameters. A picture is announced by
 * expectPicture() before a control is made of it, and shade() comes once the control has its size,
 * since the grey depends on it. A button is handed back without a parent; the others are added to
 * theirs.
 */
#include "spare/LayoutParser.h"

#include "engine/drawing/Picture.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "services/animation/EffectAniCache.h"
#include "spare/Layouts.h"
#include "tables/EffectProperties.h"

namespace spare::LayoutParser {
namespace {
constexpr Size usual{40, 40};

// "0,0.5" gives 0 and 0.5, as atof() stops at the comma. Without a comma the node keeps the anchor
// it has.
void setAnchor(Node& node, const std::string& anchor) {
    const std::size_t comma = anchor.find(',');
    if (comma != anchor.npos)
        node.setAnchor({std::atof(anchor.c_str()), std::atof(anchor.c_str() + comma + 1)});
}

// A Rect is taken as it is, and false gives a default one. True gives the middle ninth: {30, 20,
// 30, 20} for a picture of 90 by 60.
Rect coreOf(const Grid& grid, const std::string& name) {
    if (const Rect* rect = std::get_if<Rect>(&grid)) return *rect;
    if (!std::get<bool>(grid)) return {};
    const Size third{picture(name).size.width / 3, picture(name).size.height / 3};
    return {third.width, third.height, third.width, third.height};
}
}  // namespace

Image& createSprite(const SpriteParams& params) {
    // Each side is decided by itself: width 100 and height 0 with an own size of 40 by 60 give 100
    // by 60.
    const auto sized = [&](Size own) {
        return Size{params.width > 0 ? params.width : own.width,
                    params.height > 0 ? params.height : own.height};
    };
    expectPicture(params.src, sized(usual));
    const Rect core = coreOf(params.scale9Grid.value_or(false), params.src);
    Image& image = params.parent->add(std::make_shared<Image>(params.src, core));
    image.setFixedSize(sized(image.size()));
    setAnchor(image, params.anchor);
    image.setPosition({params.x, params.y});
    image.setScale(params.scale);
    if (!hasPicture(params.src)) shade(image);
    return image;
}

Label& createLabel2(const LabelParams& params) {
    return params.parent->add(std::make_shared<Label>(params.text, params.style));
}

Node& createAnim(const AnimParams& params) {
    // A name that is not in the table of effects is announced as a picture of 40 by 40 and shaded.
    const bool isKnown = EffectProperties.find(params.src);
    if (!isKnown) expectPicture(params.src, usual);
    Node& played = params.parent->add(isKnown ? EffectAniCache::getEffectAniCache(params.src, true).sprite
                                              : std::make_shared<Sprite>(params.src));
    if (!isKnown) shade(played);
    setAnchor(played, params.anchor);
    played.setPosition({params.x, params.y});
    return played;
}

std::shared_ptr<SkinButton> createButton(const ButtonParams& params) {
    const Size size{params.width, params.height};
    expectPicture(params.skin, size);
    const auto button = std::make_shared<SkinButton>(
        Button::Faces{.normal = params.skin, .core = coreOf(params.skinScale9Grid, params.skin)});
    button->setFixedSize(size);
    if (!hasPicture(params.skin)) shade(*button);
    // Kept after the shading, because setIsToggled(false) goes back to this colour; a shaded
    // button would otherwise turn white.
    button->up = button->colour();
    return button;
}
}  // namespace spare::LayoutParser
