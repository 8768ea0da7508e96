#pragma once
// All that dies away by itself: plucked strings, struck wood, metal, bells and skins, and the celesta.

#include <memory>
#include <vector>

#include "Instrument.h"

struct StringKind {
    double pluckedAt = 0.17;   // share of the string
    double softness = 5000;    // of the finger, in hertz
    double damping = 0.19;     // how much faster high partials die
    double decay = 3.2;        // seconds at 220 Hz
    std::vector<double> body;  // resonances of the wood, in hertz
};
// A string is a wave that runs round a line as long as its period and loses a little at each turn.
class Plucked : public Instrument {
 public:
    explicit Plucked(StringKind kind) : kind_(std::move(kind)) {}
    Wave play(const Note& note) const override;

 private:
    StringKind kind_;
};

struct Mode {
    double ratio = 1, gain = 1, decay = 0.1;
};
class Struck : public Instrument {
 public:
    // A skin is struck sharp and falls to its pitch.
    Struck(std::vector<Mode> modes, bool skin) : modes_(std::move(modes)), skin_(skin) {}
    Wave play(const Note& note) const override;

 private:
    std::vector<Mode> modes_;
    bool skin_;
};

class Celesta : public Instrument {
 public:
    Wave play(const Note& note) const override;
};

// A struck thing with a pitch for each of its strokes.
class Drum : public Instrument {
 public:
    Drum(std::shared_ptr<const Instrument> struck, std::vector<double> pitches)
        : struck_(std::move(struck)), pitches_(std::move(pitches)) {}
    Wave play(const Note& note) const override {
        Note stroke = note;
        stroke.pitch = pitches_[std::min<std::size_t>(note.stroke, pitches_.size() - 1)];
        return struck_->play(stroke);
    }

 private:
    std::shared_ptr<const Instrument> struck_;
    std::vector<double> pitches_;
};
