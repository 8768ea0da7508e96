#pragma once
// The frame animations of units as rows of pictures, by unit and name, ready for playFrames(). What they
// consist of stands in the tables of FrameAniCache.

#include <map>
#include <memory>
#include <string>

#include "engine/nodes/Frames.h"

namespace spare::CsbAniCache {
using Animations = std::map<std::string, std::shared_ptr<const Frames>>;

// Pictures that do not exist are left out.
void addCsbAniCache(const std::string& monsterId);
// Null when it was never added.
std::shared_ptr<const Frames> getCsbAniCache(const std::string& monsterId, const std::string& aniName);
void removeCsbAniCache(const std::string& monsterId);
void removeAllCsbAniCache();
const std::map<std::string, Animations>& getAllCsbAniCache();
}  // namespace spare::CsbAniCache
