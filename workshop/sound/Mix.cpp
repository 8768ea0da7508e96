/*
 * Adds notes to a direct sound and to a second one meant for the room, which finish lets answer
 * into the first. It then moves the result out, so it is the last call on a mix.
 */
#include "Mix.h"

Mix::Mix(double seconds, bool loop) : loop_(loop) {
    for (Wave* wave : {&sound_.left, &sound_.right, &sent_.left, &sent_.right})
        wave->resize(samplesIn(seconds));
}

void Mix::add(const Wave& wave, const Position& position) {
    // Squares of the two shares add up to one: the middle gives about 0.707 to each side.
    const double angle = (position.place + 1) * pi / 4;
    const auto left = static_cast<float>(position.level * std::cos(angle));
    const auto right = static_cast<float>(position.level * std::sin(angle));
    const auto room = static_cast<float>(position.room);
    const int length = static_cast<int>(sound_.left.size());
    int at = samplesIn(position.seconds);
    for (float sample : wave) {
        // Also brings a start just before 0 round to the end of the loop.
        if (loop_) at = (at + length) % length;
        if (at >= length) break;
        if (at >= 0) {
            sound_.left[at] += left * sample;
            sound_.right[at] += right * sample;
            sent_.left[at] += room * left * sample;
            sent_.right[at] += room * right * sample;
        }
        ++at;
    }
}

Stereo Mix::finish(Room room) {
    room.answer(sent_, sound_, loop_);
    return std::move(sound_);
}
