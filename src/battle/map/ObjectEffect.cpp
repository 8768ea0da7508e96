#include "battle/map/ObjectEffect.h"

#include "battle/map/ObjectBase.h"
#include "engine/Sprite.h"
#include "services/animation/EffectAniCache.h"

void showEffect(ObjectBase& object, const std::string& effect, double higher) {
    Node* view = object.getView();
    if (!view) return;
    const auto [sprite, offsetY, offsetX] = EffectAniCache::getEffectAniCache(effect, false, {}, &object);
    if (sprite) view->add(sprite).setPosition({offsetX, offsetY + higher});
}
