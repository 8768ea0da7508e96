#include "engine/rigs/Rig.h"

#include <cmath>
#include <numbers>

#include "engine/drawing/Canvas.h"
#include "engine/drawing/Picture.h"
#include "engine/rigs/RigData.h"

namespace {
// Seconds in which one animation flows into the next.
constexpr double blendTime = 0.1;

float mix(float from, float to, float share) { return from + (to - from) * share; }

Transform placed(const RigData::Part& part, const Stance& stance, bool isMirrored) {
    const double angle = stance.rotation * std::numbers::pi / 180, cos = std::cos(angle),
                 sin = std::sin(angle);
    const double across = isMirrored ? -stance.scaleX : stance.scaleX, up = stance.scaleY;
    return {cos * across, -sin * across,           sin * up,
            cos * up,     part.joint.x + stance.x, part.joint.y + stance.y};
}
}  // namespace

Rig::Rig() : Rig(std::make_shared<const RigData>()) {}
Rig::Rig(std::string_view name) : Rig(rigData(name)) {}

Rig::Rig(std::shared_ptr<const RigData> data) : data_(std::move(data)), parts_(data_->parts.size()) {
    setSize(data_->size);
    onFrame([this](double seconds) { advance(seconds); });
}

Rig::~Rig() = default;

bool Rig::has(std::string_view animation) const { return data_->animation(animation) >= 0; }

Rig::Part* Rig::part(std::string_view name) {
    const int index = data_->part(name);
    return index < 0 ? nullptr : &parts_[static_cast<std::size_t>(index)];
}

void Rig::play(std::string_view animation, bool forEver, Heard heard, std::function<void()> atEnd) {
    playing_ = animation;
    animation_ = data_->animation(animation);
    ++requests_;
    time_ = 0, nextEvent_ = 0;
    forEver_ = forEver && animation_ >= 0, isRunning_ = true;
    heard_ = std::move(heard), atEnd_ = std::move(atEnd);
    // What nobody has seen must not shine through: then it goes on flowing from what was seen before.
    if (wasSeen_) before_ = stances_, blended_ = 0;
    wasSeen_ = false;
}

void Rig::skipTo(double share) {
    if (animation_ < 0) return;
    const RigData::Animation& animation = data_->animations[static_cast<std::size_t>(animation_)];
    time_ = share * animation.length, nextEvent_ = 0;
    while (nextEvent_ < animation.events.size() && animation.events[nextEvent_].time < time_) ++nextEvent_;
}

void Rig::stand(std::string_view animation, double time) {
    play(animation);
    isRunning_ = false, blended_ = 1;
    if (animation_ >= 0)
        time_ = std::min(time, data_->animations[static_cast<std::size_t>(animation_)].length);
}

void Rig::advance(double seconds) {
    if (!isRunning_) return;
    blended_ += seconds / blendTime;
    const double length = animation_ < 0 ? 0 : data_->animations[static_cast<std::size_t>(animation_)].length;
    double until = time_ + seconds;
    while (until >= length) {
        if (!tellEvents(length)) return;
        if (!forEver_) {
            time_ = length, isRunning_ = false;
            if (const auto atEnd = std::move(atEnd_)) atEnd();
            return;
        }
        until -= length, nextEvent_ = 0;
    }
    if (tellEvents(until)) time_ = until;
}

// False when a listener has asked for something else.
bool Rig::tellEvents(double until) {
    if (animation_ < 0) return true;
    const auto& events = data_->animations[static_cast<std::size_t>(animation_)].events;
    const int request = requests_;
    while (nextEvent_ < events.size() && events[nextEvent_].time <= until) {
        const std::string& name = events[nextEvent_++].name;
        if (const Heard heard = heard_) heard(name);
        if (request != requests_) return false;
    }
    return true;
}

void Rig::takeStances() {
    stances_ = data_->rest;
    if (animation_ < 0) return;
    const RigData::Animation& animation = data_->animations[static_cast<std::size_t>(animation_)];
    const float share = static_cast<float>(time_ / animation.length);
    for (const RigData::Line& line : animation.lines) {
        const float* samples = &animation.samples[line.first];
        float& value = stances_[static_cast<std::size_t>(line.part)].*line.value;
        const float place = share * static_cast<float>(line.count - 1);
        const std::size_t index = static_cast<std::size_t>(place);
        value = index + 1 < line.count
                    ? mix(samples[index], samples[index + 1], place - static_cast<float>(index))
                    : samples[line.count - 1];
    }
    if (blended_ >= 1) return;
    const float now = static_cast<float>(blended_);
    for (std::size_t i = 0; i < stances_.size(); ++i) {
        Stance& stance = stances_[i];
        const Stance& old = before_[i];
        const float turn = std::remainder(stance.rotation - old.rotation, 360.f);
        stance = {old.rotation + turn * now,           mix(old.x, stance.x, now),
                  mix(old.y, stance.y, now),           mix(old.scaleX, stance.scaleX, now),
                  mix(old.scaleY, stance.scaleY, now), stance.opacity};
    }
}

void Rig::draw(Canvas& canvas) {
    takeStances();
    wasSeen_ = true;
    // Shared by all rigs, since only one is drawn at a time.
    static std::vector<std::pair<Transform, float>> places;
    places.resize(parts_.size());
    const Transform own = canvas.place;
    const Tint tint = canvas.tint;
    for (const int index : data_->parentsFirst) {
        const auto i = static_cast<std::size_t>(index);
        const RigData::Part& part = data_->parts[i];
        const auto& [around, opacity] =
            part.parent < 0 ? std::pair(own, tint.a) : places[static_cast<std::size_t>(part.parent)];
        places[i] = {around * placed(part, stances_[i], parts_[i].isMirrored),
                     parts_[i].isVisible ? opacity * stances_[i].opacity : 0};
    }
    const RigData::Animation* animation =
        animation_ < 0 ? nullptr : &data_->animations[static_cast<std::size_t>(animation_)];
    for (std::size_t i = 0; i < parts_.size(); ++i) {
        const RigData::Look* look = &data_->parts[i].look;
        if (animation)
            for (const RigData::Change& change : animation->changes)
                if (change.part == static_cast<int>(i) && change.time <= time_) look = &change.look;
        if (!look->picture || places[i].second <= 0) continue;
        canvas.place = places[i].first;
        canvas.tint.a = places[i].second;
        canvas.draw(*look->picture,
                    {-look->pivot.x, -look->pivot.y, look->picture->size.width, look->picture->size.height});
    }
    canvas.place = own, canvas.tint = tint;
}

std::vector<const Picture*> picturesOfRig(std::string_view name) {
    std::vector<const Picture*> pictures;
    for (const RigData::Part& part : rigData(name)->parts)
        if (part.look.picture) pictures.push_back(part.look.picture);
    return pictures;
}

void preloadRig(std::string_view name) {
    loadPictures(picturesOfRig(name), [] {});
}

bool hasAnimation(std::string_view rig, std::string_view animation) {
    return rigData(rig)->animation(animation) >= 0;
}
