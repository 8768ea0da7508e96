#pragma once
// A sound effect as it is written: layers of noises and notes, each at its time.

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "Wave.h"

class Band;

struct Layer {
    struct Blow {
        double start = 0, seconds = 0;
        double pitch = 0;
        std::optional<double> glide;
    };
    std::string kind;
    double decibels = 0;
    std::vector<Blow> blows;
};

struct Effect {
    std::string name;
    double seconds = 0;
    bool loops = false;
    double loudness = 0;  // of its loudest moment, LUFS
    std::vector<Layer> layers;
    std::string text;  // all that it was read from
};

// Throws a Mistake.
std::vector<Effect> readEffects(const std::string& file, std::string_view text, const Band& band);
Stereo render(const Effect& effect, const Band& band);
