/*
 * Shows a row of the decoration table as a sprite, either a still picture or numbered frames. The
 * constructor reads the row and prepares the frames; createView() must come before anything that
 * plays, since without a sprite those calls do nothing. Animations run as actions on the sprite,
 * and their last step calls back into this object.
 */
#include "battle/map/Decoration.h"

#include <algorithm>

#include "engine/data/Log.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Frames.h"
#include "engine/nodes/Sprite.h"
#include "tables/PropProperties.h"

namespace {
const DecorationRow& rowOf(const std::string& name) {
    const DecorationRow* row = StaticObjectsDecorationProperties.find(name);
    // The row is dereferenced next, so this counts on broken() not coming back.
    if (!row) broken("Decoration.ctor() - invalid decoration " + name);
    return *row;
}

std::shared_ptr<const Frames> framesOf(const DecorationRow& row) {
    if (row.framesName.empty()) return nullptr;
    Frames frames = numberedFrames(row.framesName, row.framesBegin, row.framesLength, row.framesTime);
    if (row.framesReversed) std::ranges::reverse(frames.pictures);
    return std::make_shared<const Frames>(std::move(frames));
}
}  // namespace

// The row is declared first and so is bound before the other members read from it. An index beyond
// the row's offsets throws here.
Decoration::Decoration(const std::string& decorationName, int staticIndex)
    : row(rowOf(decorationName)),
      offsetX_(row.offsetX.at(staticIndex)),
      offsetY_(row.offsetY.at(staticIndex)),
      staticIndex_(staticIndex),
      visible_(row.visible),
      frames_(framesOf(row)) {}

// Actions on the sprite hold this object, so the picture must not outlive it on the map.
Decoration::~Decoration() { removeView(); }

void Decoration::createView(Node& batch) {
    // With frames the first one stands until something plays; the list of still pictures is not
    // read then.
    sprite_ = std::make_shared<Sprite>(frames_ ? frames_->pictures.front() : row.imageName.at(staticIndex_));
    sprite_->setScale(row.scale == 0 ? 1 : row.scale);
    sprite_->setVisible(visible_);
    batch.add(sprite_);
    if (!row.autoplay) return;
    row.playForever ? playAnimationForever() : playAnimationOnce();
    // This hides the sprite alone: visible_ keeps the row's value until setVisible() is called.
    sprite_->setVisible(false);
}

void Decoration::removeView() {
    if (sprite_) sprite_->remove();
    sprite_.reset();
}

void Decoration::setVisible(bool visible) {
    visible_ = visible;
    if (sprite_) sprite_->setVisible(visible);
}

void Decoration::playAnimationOnce(std::function<void()> onComplete) {
    play(row.removeAfterPlay, std::move(onComplete));
}
void Decoration::playAnimationOnceAndRemove(std::function<void()> onComplete) {
    play(true, std::move(onComplete));
}

void Decoration::play(bool removes, std::function<void()> onComplete) {
    // A still picture has nothing to play, and onComplete is not called for it.
    if (!sprite_ || !frames_) return;
    // Whatever still runs is dropped first, along with its own onComplete, or two animations would
    // change the same picture.
    stopAnimation();
    sprite_->run(
        sequence(delay(row.delay), playFrames(frames_), call([this, removes, done = std::move(onComplete)] {
                     // The caller is told before the view goes, so getView() still works in the
                     // callback.
                     if (done) done();
                     if (removes) removeView();
                 })));
}

void Decoration::playAnimationForever() {
    if (!sprite_ || !frames_) return;
    stopAnimation();
    // The row's delay is not used here.
    sprite_->run(forever(playFrames(frames_)));
}

void Decoration::stopAnimation() {
    if (sprite_) sprite_->stopActions();
}

void Decoration::fadeOutAndStopAnimation(double time, std::function<void()> onComplete) {
    if (!sprite_) return;
    // What is playing goes on during the fade and is stopped after it.
    sprite_->run(sequence(fadeOut(time), call([this, done = std::move(onComplete)] {
                              if (done) done();
                              stopAnimation();
                          })));
}

void Decoration::setDisplayFrameIndex(int index) {
    // An index beyond the frames throws; a still picture ignores the call.
    if (sprite_ && frames_) sprite_->setPicture(frames_->pictures.at(index));
}
