#include "services/animation/CsbAni.h"

#include "engine/rigs/Rig.h"

namespace {
constexpr int layers = 4;
std::string layer(int i) { return "layer_" + std::to_string(i); }
}  // namespace

CsbAni::CsbAni(std::string id, const std::string& fileName, bool bHasPeople, bool bHasBack, bool isTower,
               bool isJiTan)
    : AniPlayer(std::make_shared<Rig>(fileName)), mainID(std::move(id)), bHasPeople_(bHasPeople) {
    animation_->play(bHasBack || isTower ? "Idle_01" : "Idle", true);
    if (isJiTan) showPlunderEff(0);
}

std::string CsbAni::getCurrentAniName(int) const { return currentAniName_; }

void CsbAni::play(const Request& request) {
    if (currentAniName_ == "Death" || currentAniName_ == request.name) return;
    currentAniName_ = request.name;
    start(request, End::Event);
}

void CsbAni::setFlippedX(bool flip) {
    if (bHasPeople_) {
        if (Rig::Part* people = animation_->part("people")) people->isMirrored = flip;
        return;
    }
    animation_->Node::setScale(Vec2{1, animation_->scale().y});
    animation_->setMirrored(flip);
}

void CsbAni::showPlunderEff(int state) {
    for (int i = 1; i <= layers; ++i)
        if (Rig::Part* part = animation_->part(layer(i))) part->isVisible = i == state;
}
