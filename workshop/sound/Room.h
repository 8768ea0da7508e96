#pragma once
// The room around the band: eight echoes that feed each other, their highs soon gone.

#include <array>

#include "Wave.h"

class Room {
 public:
    // `seconds` until a sound has died away by 60 dB; the first answer comes after `gap`.
    Room(double seconds, double gap);

    // Adds to `sound` what the room answers to `sent`, which is as strong as what was sent. In a loop the
    // answer to the end is heard at the beginning.
    void answer(const Stereo& sent, Stereo& sound, bool loop);

 private:
    std::array<float, 2> step(float left, float right);

    struct Echo {
        Wave line;
        std::size_t at = 0;
        float kept = 0, dull = 0;
    };
    std::array<Echo, 8> echoes_;
    int gap_;
    float level_ = 1;
};
