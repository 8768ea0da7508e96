#include "services/animation/SpineAni.h"

#include "engine/rigs/Rig.h"
#include "engine/rigs/RigData.h"
#include "services/animation/SpineCache.h"

namespace {
std::shared_ptr<Rig> skeleton(const std::string& mainID, const std::string& fileName) {
    if (!SpineCache::getSpineCache(mainID)) SpineCache::addSpineCache(mainID, rigData(fileName));
    return std::make_shared<Rig>(SpineCache::getSpineCache(mainID));
}
}  // namespace

SpineAni::SpineAni(const std::string& mainID, const std::string& fileName)
    : AniPlayer(skeleton(mainID, fileName)) {
    animation_->play("Idle", true);
}

std::string SpineAni::getCurrentAniName(int) const { return animation_->playing(); }

void SpineAni::play(const Request& request) {
    const std::string& current = animation_->playing();
    const bool isRepeat = request.object != nullptr;
    if (current == "Death" || (current == request.name && !isRepeat)) return;
    start(request, End::RunThrough);
    if (request.startFunc) request.startFunc();
}
