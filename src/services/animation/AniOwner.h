#pragma once
// What an animation needs to know of the map object that it plays on. Map objects derive from this; screens
// that show an animation by itself need none.

#include <functional>
#include <string>
#include <vector>

struct AniOwner {
    std::string mainID_;
    // The body: a circle of this radius whose centre lies so far above the feet.
    double radius_ = 0, radiusOffsetY_ = 0;

    // A frame animation leaves its "fire" to the owner's own update, which calls fireFramesUpTo with the
    // frame that is seen: these are the frames that strike, and how many of them have.
    std::vector<int> _fireFrameIndexs;
    int _firedFrameCount = 0;
    std::function<void()> _aniEventFunc, _finishEventFunc;

    // Strikes for every such frame that was reached since the last call, also for those that a slow moment
    // skipped.
    void fireFramesUpTo(int frame);
};
