#pragma once
// Sound as numbers: what the instruments give, the mix collects and the encoder takes. Full scale is 1.

#include <cmath>
#include <numbers>
#include <vector>

constexpr double rate = 44100;
constexpr double pi = std::numbers::pi;

using Wave = std::vector<float>;

struct Stereo {
    Wave left, right;
};

inline int samplesIn(double seconds) { return static_cast<int>(std::lround(seconds * rate)); }
inline double fromDecibels(double decibels) { return std::pow(10, decibels / 20); }
inline double toDecibels(double factor) { return 20 * std::log10(factor + 1e-12); }
// Pitches are counted in semitones; 69 is the A of 440 Hz.
inline double frequencyOf(double pitch) { return 440 * std::exp2((pitch - 69) / 12); }
inline double pitchOf(double frequency) { return 69 + 12 * std::log2(frequency / 440); }
// Rises from 0 to 1 without a corner while x does.
inline double ease(double x) { return x <= 0 ? 0 : x >= 1 ? 1 : x * x * (3 - 2 * x); }
