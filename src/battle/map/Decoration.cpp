#include "battle/map/Decoration.h"

#include <algorithm>

#include "engine/Actions.h"
#include "engine/Frames.h"
#include "engine/Log.h"
#include "engine/Sprite.h"
#include "tables/PropProperties.h"

namespace {
const DecorationRow& rowOf(const std::string& name) {
    const DecorationRow* row = StaticObjectsDecorationProperties.find(name);
    if (!row) broken("Decoration.ctor() - invalid decoration " + name);
    return *row;
}

// "wave_%02d.png" with a number in its place.
std::string numbered(const std::string& pattern, int number) {
    const std::size_t start = pattern.find('%'), end = pattern.find('d', start);
    if (start == std::string::npos || end == std::string::npos) return pattern;
    std::string digits = std::to_string(number);
    const std::size_t width = std::strtoul(pattern.substr(start + 1, end - start - 1).c_str(), nullptr, 10);
    if (digits.size() < width && width < 10) digits.insert(0, width - digits.size(), '0');
    return pattern.substr(0, start) + digits + pattern.substr(end + 1);
}

std::shared_ptr<const Frames> framesOf(const DecorationRow& row) {
    if (row.framesName.empty() || row.framesLength < 1) return nullptr;
    Frames frames{{}, row.framesTime};
    for (int i = 0; i < row.framesLength; ++i)
        frames.pictures.push_back(numbered(row.framesName, row.framesBegin + i));
    if (row.framesReversed) std::ranges::reverse(frames.pictures);
    return std::make_shared<const Frames>(std::move(frames));
}
}  // namespace

Decoration::Decoration(const std::string& decorationName, int staticIndex)
    : row(rowOf(decorationName)),
      offsetX_(row.offsetX.at(staticIndex)),
      offsetY_(row.offsetY.at(staticIndex)),
      staticIndex_(staticIndex),
      visible_(row.visible),
      frames_(framesOf(row)) {}

Decoration::~Decoration() { removeView(); }

void Decoration::createView(Node& batch) {
    sprite_ = std::make_shared<Sprite>(frames_ ? frames_->pictures.front() : row.imageName.at(staticIndex_));
    sprite_->setScale(row.scale == 0 ? 1 : row.scale);
    sprite_->setVisible(visible_);
    batch.add(sprite_);
    if (!row.autoplay) return;
    row.playForever ? playAnimationForever() : playAnimationOnce();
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
    if (!sprite_ || !frames_) return;
    stopAnimation();
    sprite_->run(
        sequence(delay(row.delay), playFrames(frames_), call([this, removes, done = std::move(onComplete)] {
                     if (done) done();
                     if (removes) removeView();
                 })));
}

void Decoration::playAnimationForever() {
    if (!sprite_ || !frames_) return;
    stopAnimation();
    sprite_->run(forever(playFrames(frames_)));
}

void Decoration::stopAnimation() {
    if (sprite_) sprite_->stopActions();
}

void Decoration::fadeOutAndStopAnimation(double time, std::function<void()> onComplete) {
    if (!sprite_) return;
    sprite_->run(sequence(fadeOut(time), call([this, done = std::move(onComplete)] {
                              if (done) done();
                              stopAnimation();
                          })));
}

void Decoration::setDisplayFrameIndex(int index) {
    if (sprite_ && frames_) sprite_->setPicture(frames_->pictures.at(index));
}
