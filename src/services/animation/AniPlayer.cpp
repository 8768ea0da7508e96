#include "services/animation/AniPlayer.h"

#include "engine/rigs/Rig.h"

AniPlayer::AniPlayer(std::shared_ptr<Rig> view) : animation_(&add(std::move(view))) {}

void AniPlayer::playAni(const std::string& name, bool isForever, bool /*forceStop*/, Callback eventFunc,
                        Callback finishFunc, Callback startFunc, AniOwner* object) {
    play({name, isForever, std::move(eventFunc), std::move(finishFunc), std::move(startFunc), object});
}

void AniPlayer::start(const Request& request, End end) {
    const bool exists = animation_->has(request.name);
    const bool hearsEnd = end == End::Event || request.isForever;
    const auto heard = [hearsEnd, fire = request.eventFunc, finish = request.finishFunc](auto& event) {
        if (event == "fire" && fire) fire();
        if (event == "end" && hearsEnd && finish) finish();
    };
    const auto over = [this, exists, name = request.name, fire = request.eventFunc,
                       finish = request.finishFunc] {
        if (!exists && fire) fire();
        // A blow may have begun another animation, or ended this unit.
        if (finish && isRunning() && getCurrentAniName() == name) finish();
    };
    animation_->play(request.name, request.isForever, heard, exists && end == End::Event ? Callback() : over);
}

void AniPlayer::setFlippedX(bool flip) { animation_->setMirrored(flip); }
void AniPlayer::setScale(double both) { animation_->setScale(both); }
void AniPlayer::setOpacity(double opacity) { animation_->setOpacity(opacity); }
Size AniPlayer::getContentSize() const { return animation_->size(); }

void AniPlayer::removeSelf() {
    animation_->stand(animation_->playing(), 0);
    remove();
}
