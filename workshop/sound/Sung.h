#pragma once
// All that is blown, bowed or sung: up to 48 partials of one tone, coloured by the resonances of a body or a
// mouth. Loud moments are brighter than soft ones, and the highest partials come last and go first.

#include <vector>

#include "Instrument.h"

struct Resonance {
    double frequency = 0, gain = 1, width = 100;
};
struct Body {
    double floor = 1;
    std::vector<Resonance> peaks;
    double gainAt(double frequency) const;
};

struct Timbre {
    double tilt = -6;         // decibels an octave
    double evens = 1;         // strength of the even partials
    double top = 6000;        // above this little is left, in hertz
    double brightness = 0.1;  // how much a louder tone is brighter
    double attack = 0.05, release = 0.1;
    double vibratoSpeed = 5, vibratoCents = 10;
    double breath = 0.02;  // noise beside a tone of 0.35
    int players = 1;
    double spreadCents = 0;  // between the players
    Body body;
};

class Sung : public Instrument {
 public:
    explicit Sung(Timbre timbre) : timbre_(std::move(timbre)) {}
    Wave play(const Note& note) const override;
    double early(const Note& note) const override;
    bool rings() const override { return false; }

 private:
    Timbre timbre_;
};

// A creature's voice: one syllable, from one vowel to another. The bodies are the mouth of a creature that
// speaks at 170 Hz; higher voices have smaller mouths.
class Syllable : public Instrument {
 public:
    Syllable(Timbre voice, Body from, Body to)
        : voice_(std::move(voice)), from_(std::move(from)), to_(std::move(to)) {}
    Wave play(const Note& note) const override;
    bool rings() const override { return false; }

 private:
    Timbre voice_;
    Body from_, to_;
};
