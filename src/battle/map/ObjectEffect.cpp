#include "battle/map/ObjectEffect.h"

#include <set>

#include "battle/map/ObjectBase.h"
#include "engine/data/Fresh.h"
#include "engine/data/Log.h"
#include "engine/drawing/Picture.h"
#include "engine/nodes/Sprite.h"
#include "services/Settings.h"
#include "services/animation/EffectAniCache.h"

using EffectAniCache::getEffectAniCache;

namespace {
std::set<std::string> notDrawn;
const Fresh fresh([] { notDrawn.clear(); });
}  // namespace

bool isPicture(const std::string& image) { return image.find("png") != std::string::npos; }

std::shared_ptr<Sprite> makeImage(const std::string& image) {
    if (!isPicture(image)) return getEffectAniCache(image, true).sprite;
    if (hasPicture(image)) return std::make_shared<Sprite>(image);
    if (notDrawn.insert(image).second) log("picture " + image + " is not drawn");
    return std::make_shared<Sprite>();
}

void showEffect(ObjectBase& object, const std::string& effect, double higher) {
    Node* view = object.getView();
    if (!view) return;
    const auto [sprite, offsetY, offsetX] = getEffectAniCache(effect, false, {}, &object);
    view->add(sprite).setPosition({offsetX, offsetY + higher});
}

Sprite& showEffectAt(Node& layer, const std::string& effect, Vec2 place, int zOrder) {
    const auto [sprite, offsetY, offsetX] = getEffectAniCache(effect);
    sprite->setPosition(place + Vec2{offsetX, offsetY});
    return layer.add(sprite, zOrder);
}

TextStyle mapWordStyle() { return {.size = 22, .outline = 3, .font = GLOBAL_FONTNAME}; }
