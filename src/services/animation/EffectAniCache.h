#pragma once
// Short named animations that anybody may show: hits, auras, coins, flourishes of the interface. Each is put
// together once, from its row in EffectProperties, and stays for the run.
//
//     auto [sprite, offsetY, offsetX] = EffectAniCache::getEffectAniCache("Treat", false, {}, &hero);
//     view.add(sprite).setPosition({offsetX, offsetY});

#include <functional>
#include <map>
#include <memory>
#include <string>

#include "engine/nodes/Frames.h"

class Sprite;
struct AniOwner;
struct EffectRow;

namespace EffectAniCache {

struct Entry {
    std::shared_ptr<const Frames> animation;
    double offsetY = 0;
    int centerY = 0;  // 1 the feet, 2 the middle of the body, 3 the head
    double offsetX = 0;
};

void addEffectAniCache(const std::string& effectName, const EffectRow& data);

struct Effect {
    std::shared_ptr<Sprite> sprite;
    double offsetY = 0, offsetX = 0;
};
// A new sprite that plays the effect for ever, or once: then it calls back and removes itself, unless it is
// to be kept. On a target the offsets count from its feet. An effect that is not there yet is loaded; one
// that has no row shows nothing, and its end comes at once.
Effect getEffectAniCache(const std::string& effectName, bool isForever = false,
                         std::function<void()> finishFunc = {}, const AniOwner* target = nullptr,
                         bool needRetain = false);

void removeEffectAniCache(const std::string& effectName);
void removeAllEffectAniCache();
const std::map<std::string, Entry>& getAllEffectAniCache();

// A hand that taps, for ever: it shows new players where.
std::shared_ptr<Sprite> getFingerInHall();

}  // namespace EffectAniCache
