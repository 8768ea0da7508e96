#include "services/animation/FrameAniCache.h"

#include "engine/data/Files.h"
#include "engine/data/Fresh.h"
#include "engine/data/Json.h"
#include "engine/data/Log.h"

namespace {
std::map<std::string, FrameAniCache::Animations> cache;
const Fresh fresh([] { cache.clear(); });

std::vector<int> numbers(const Value& list) {
    std::vector<int> read;
    for (const Value& number : list.list()) read.push_back(number.integer());
    return read;
}
}  // namespace

namespace FrameAniCache {
void addFrameAniCache(const std::string& monsterId, const std::string&) {
    Animations& animations = cache[monsterId];  // also when it cannot be read: once is enough
    const std::string file = "animation/Ani_" + monsterId + ".json";
    const auto text = readResource(file);
    const JsonResult table = text ? readJson(*text) : JsonResult{{}, "no such file"};
    if (!table.error.empty()) return logError(file + ": " + table.error);
    for (const auto& [name, row] : table.value.record()) {
        const FrameAnimation read{row["intervalTime"].number(), numbers(row["frames"]),
                                  numbers(row["fireFrame"])};
        if (read.intervalTime > 0 && !read.frames.empty())
            animations[name] = read;
        else
            logError(file + ": " + name + " needs frames and an intervalTime");
    }
}

const FrameAnimation* getFrameAniCache(const std::string& monsterId, const std::string& aniName) {
    const auto unit = cache.find(monsterId);
    if (unit == cache.end()) return nullptr;
    const auto found = unit->second.find(aniName);
    return found == unit->second.end() ? nullptr : &found->second;
}

void removeFrameAniCache(const std::string& monsterId) { cache.erase(monsterId); }
void removeAllFrameAniCache() { cache.clear(); }
const std::map<std::string, Animations>& getAllFrameAniCache() { return cache; }
}  // namespace FrameAniCache
