#include "services/animation/FrameAni.h"

#include <cmath>
#include <utility>

#include "engine/rigs/Rig.h"
#include "services/animation/AniOwner.h"
#include "services/animation/FrameAniCache.h"

namespace {
const FrameAnimation* findOrLoad(const std::string& id, const std::string& name) {
    if (!FrameAniCache::getAllFrameAniCache().contains(id)) FrameAniCache::addFrameAniCache(id);
    return FrameAniCache::getFrameAniCache(id, name);
}
}  // namespace

FrameAni::FrameAni(std::string id, const std::string& fileName)
    : AniPlayer(std::make_shared<Rig>(fileName)), mainID(std::move(id)) {
    animation_->stand("Idle", 0);
    onFrame([this](double seconds) { advance(seconds); });
}

std::string FrameAni::getCurrentAniName(int) const { return currentAniName_; }

int FrameAni::getCurrentFrameIndex() const {
    if (!running_) return -1;
    const int count = static_cast<int>(running_->frames.size());
    return std::min(static_cast<int>(passed_ / running_->intervalTime), count - 1);
}

void FrameAni::play(const Request& request) {
    if (request.name == currentAniName_) return;
    currentAniName_ = request.name;
    object_ = request.object;
    running_ = findOrLoad(object_ ? object_->mainID_ : mainID, request.name);
    passed_ = 0;
    isForever_ = request.isForever;
    finishFunc_ = request.finishFunc;
    if (!object_) return;
    object_->_fireFrameIndexs = running_ ? running_->fireFrame : std::vector<int>();
    object_->_firedFrameCount = 0;
    object_->_aniEventFunc = running_ ? request.eventFunc : Callback();
    object_->_finishEventFunc = request.finishFunc;
}

void FrameAni::advance(double seconds) {
    if (!running_) return end();
    const double length = running_->intervalTime * static_cast<double>(running_->frames.size());
    passed_ += seconds;
    if (passed_ >= length && !isForever_) return end();
    passed_ = std::fmod(passed_, length);
    const int frame = running_->frames[static_cast<std::size_t>(getCurrentFrameIndex())];
    animation_->stand(currentAniName_, frame * running_->intervalTime);
}

void FrameAni::end() {
    const FrameAnimation* ended = running_;
    // What a slow moment has skipped still strikes, and may begin something else.
    if (ended && object_) object_->fireFramesUpTo(static_cast<int>(ended->frames.size()));
    if (running_ != ended || !isRunning()) return;
    running_ = nullptr;
    const Callback finish = std::exchange(finishFunc_, {});
    if (finish) finish();
}
