#pragma once
// The skeletons of a battle's monsters and heroes, one for each id. The loading page fills this, one a frame,
// so that no unit has to be read in the middle of a battle; the next battle's loading empties it first.

#include <map>
#include <memory>
#include <string>

struct RigData;

namespace SpineCache {
void addSpineCache(const std::string& monsterId, std::shared_ptr<const RigData> spineAnimation);
// Null when it was never added.
std::shared_ptr<const RigData> getSpineCache(const std::string& monsterId);
void removeSpineCache(const std::string& monsterId);
void removeAllSpineCache();
const std::map<std::string, std::shared_ptr<const RigData>>& getAllSpineCache();
}  // namespace SpineCache
