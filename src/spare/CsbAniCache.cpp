/*
 * Turns the tables of FrameAniCache into rows of picture names and keeps them by unit and
 * animation. Adding has to come before getting, since a lookup loads nothing. The rows are shared
 * and constant, so one that was handed out stays good after its unit has left the cache.
 */
#include "spare/CsbAniCache.h"

#include "engine/data/Fresh.h"
#include "engine/data/Log.h"
#include "engine/drawing/Picture.h"
#include "services/animation/FrameAniCache.h"

namespace spare::CsbAniCache {
namespace {
std::map<std::string, Animations> cache;
const Fresh fresh([] { cache.clear(); });
}  // namespace

void addCsbAniCache(const std::string& monsterId) {
    log("CsbAniCache.addCsbAniCache monsterId = " + monsterId);
    // at() below throws for a unit without tables, so they are fetched first.
    if (!FrameAniCache::getAllFrameAniCache().contains(monsterId)) FrameAniCache::addFrameAniCache(monsterId);
    for (const auto& [name, animation] : FrameAniCache::getAllFrameAniCache().at(monsterId)) {
        Frames frames{{}, animation.intervalTime};
        for (const int number : animation.frames) {
            // Unit "m1", animation "run" and number 3 give "m1-run_3.png".
            const std::string picture = monsterId + "-" + name + "_" + std::to_string(number) + ".png";
            if (hasPicture(picture)) frames.pictures.push_back(picture);
        }
        // Adding a unit again puts a new row in place of the old one; who still holds the old one
        // keeps it.
        cache[monsterId][name] = std::make_shared<const Frames>(std::move(frames));
    }
}

std::shared_ptr<const Frames> getCsbAniCache(const std::string& monsterId, const std::string& aniName) {
    log("CsbAniCache.getCsbAniCache monsterId = " + monsterId + " aniName = " + aniName);
    const auto unit = cache.find(monsterId);
    if (unit == cache.end()) return nullptr;
    const auto found = unit->second.find(aniName);
    return found == unit->second.end() ? nullptr : found->second;
}

void removeCsbAniCache(const std::string& monsterId) { cache.erase(monsterId); }
void removeAllCsbAniCache() { cache.clear(); }
const std::map<std::string, Animations>& getAllCsbAniCache() { return cache; }
}  // namespace spare::CsbAniCache
