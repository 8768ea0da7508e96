#pragma once
// The animations of units that are shown frame by frame, by unit and name. A unit's table stands in
// res/animation/Ani_ID.json. What was added stays for the run.

#include <map>
#include <string>
#include <vector>

struct FrameAnimation {
    double intervalTime = 0;     // s a frame
    std::vector<int> frames;     // in the order in which they are seen
    std::vector<int> fireFrame;  // places in that order at which the unit strikes
};

namespace FrameAniCache {
using Animations = std::map<std::string, FrameAnimation>;

// The id alone names the file; `fileName` does not count.
void addFrameAniCache(const std::string& monsterId, const std::string& fileName = {});
// Null when it was never added.
const FrameAnimation* getFrameAniCache(const std::string& monsterId, const std::string& aniName);
void removeFrameAniCache(const std::string& monsterId);
void removeAllFrameAniCache();
const std::map<std::string, Animations>& getAllFrameAniCache();
}  // namespace FrameAniCache
