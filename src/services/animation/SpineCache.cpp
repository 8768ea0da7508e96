#include "services/animation/SpineCache.h"

#include "engine/data/Fresh.h"

namespace {
std::map<std::string, std::shared_ptr<const RigData>> cache;
const Fresh fresh([] { cache.clear(); });
}  // namespace

namespace SpineCache {
void addSpineCache(const std::string& monsterId, std::shared_ptr<const RigData> spineAnimation) {
    cache[monsterId] = std::move(spineAnimation);
}
std::shared_ptr<const RigData> getSpineCache(const std::string& monsterId) {
    const auto found = cache.find(monsterId);
    return found == cache.end() ? nullptr : found->second;
}
void removeSpineCache(const std::string& monsterId) { cache.erase(monsterId); }
void removeAllSpineCache() { cache.clear(); }
const std::map<std::string, std::shared_ptr<const RigData>>& getAllSpineCache() { return cache; }
}  // namespace SpineCache
