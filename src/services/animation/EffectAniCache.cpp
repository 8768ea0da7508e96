#include "services/animation/EffectAniCache.h"

#include "engine/data/Fresh.h"
#include "engine/data/Log.h"
#include "engine/drawing/Picture.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Sprite.h"
#include "services/animation/AniOwner.h"
#include "tables/EffectProperties.h"

namespace {
std::map<std::string, EffectAniCache::Entry> cache;
const Fresh fresh([] { cache.clear(); });

std::shared_ptr<const Frames> frames(const std::string& name, int count, double interval) {
    auto made = std::make_shared<Frames>(Frames{{}, interval});
    const auto frame = [&name](int i) { return name + "_" + std::to_string(i) + ".png"; };
    for (int i = 1; i <= count && hasPicture(frame(i)); ++i) made->pictures.push_back(frame(i));
    if (made->pictures.empty())
        log("effect " + name + " is not drawn");
    else
        loadPictures(made->pictures, [] {});
    return made;
}

const EffectAniCache::Entry* findOrLoad(const std::string& effectName) {
    if (!cache.contains(effectName)) {
        const EffectRow* row = EffectProperties.find(effectName);
        if (!row) return logError("no effect " + effectName), nullptr;
        EffectAniCache::addEffectAniCache(effectName, *row);
    }
    return &cache[effectName];
}

double heightOnTarget(int centerY, const AniOwner* target) {
    if (!target) return 0;
    return centerY == 2   ? target->radiusOffsetY_
           : centerY == 3 ? target->radiusOffsetY_ + target->radius_
                          : 0;
}
}  // namespace

namespace EffectAniCache {
void addEffectAniCache(const std::string& effectName, const EffectRow& data) {
    if (cache.contains(effectName)) return;
    cache[effectName] = {frames(effectName, data.count, data.intervalTime), data.offsetY, data.centerY,
                         data.offsetX};
}

Effect getEffectAniCache(const std::string& effectName, bool isForever, std::function<void()> finishFunc,
                         const AniOwner* target, bool needRetain) {
    Effect effect{std::make_shared<Sprite>()};
    auto animation = std::make_shared<const Frames>();
    if (const Entry* entry = findOrLoad(effectName)) {
        animation = entry->animation;
        effect.offsetY = entry->offsetY + heightOnTarget(entry->centerY, target);
        effect.offsetX = entry->offsetX;
    }
    Sprite& sprite = *effect.sprite;
    if (!animation->pictures.empty()) sprite.setPicture(animation->pictures.front());
    if (isForever) {
        if (!animation->pictures.empty()) sprite.run(forever(playFrames(animation)));
        return effect;
    }
    // Whoever hears of the end may take the sprite away or throw out the whole screen.
    const auto atEnd = [self = std::weak_ptr(effect.sprite), finishFunc = std::move(finishFunc), needRetain] {
        if (finishFunc) finishFunc();
        const auto still = self.lock();
        if (still && !needRetain) still->remove();
    };
    sprite.run(sequence(playFrames(animation), call(atEnd)));
    return effect;
}

void removeEffectAniCache(const std::string& effectName) { cache.erase(effectName); }
void removeAllEffectAniCache() { cache.clear(); }
const std::map<std::string, Entry>& getAllEffectAniCache() { return cache; }

std::shared_ptr<Sprite> getFingerInHall() {
    const auto tapping = frames("Finger", 17, 0.067);
    auto finger = std::make_shared<Sprite>();
    if (tapping->pictures.empty()) return finger;
    finger->setPicture(tapping->pictures.front());
    finger->run(forever(playFrames(tapping)));
    return finger;
}
}  // namespace EffectAniCache
