#include "services/animation/AniOwner.h"

void AniOwner::fireFramesUpTo(int frame) {
    while (_firedFrameCount < static_cast<int>(_fireFrameIndexs.size()) &&
           _fireFrameIndexs[static_cast<std::size_t>(_firedFrameCount)] <= frame) {
        ++_firedFrameCount;
        const auto fire = _aniEventFunc;  // it may begin another animation
        if (fire) fire();
    }
}
