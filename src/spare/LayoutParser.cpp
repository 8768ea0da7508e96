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

// "0,0.5"
void setAnchor(Node& node, const std::string& anchor) {
    const std::size_t comma = anchor.find(',');
    if (comma != anchor.npos)
        node.setAnchor({std::atof(anchor.c_str()), std::atof(anchor.c_str() + comma + 1)});
}

// The middle third stretches.
Rect middleOf(const std::string& name) {
    const Size size = picture(name).size;
    return {size.width / 3, size.height / 3, size.width / 3, size.height / 3};
}
}  // namespace

Image& createSprite(const SpriteParams& params) {
    const Size asked{params.width, params.height};
    const bool isSized = asked.width > 0 && asked.height > 0;
    expectPicture(params.src, isSized ? asked : usual);
    Image& image = params.parent->add(std::make_shared<Image>(params.src, params.scale9Grid));
    if (isSized) image.setFixedSize(asked);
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
        Button::Faces{.normal = params.skin, .core = params.skinScale9Grid ? middleOf(params.skin) : Rect{}});
    button->setFixedSize(size);
    if (!hasPicture(params.skin)) shade(*button);
    button->up = button->colour();
    return button;
}
}  // namespace spare::LayoutParser
