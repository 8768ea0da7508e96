#pragma once
// Whatever can sound: one note in, its samples out. All are equally strong at loudness 1, whether drum or
// flute, so that scores and effects only say by how many decibels one stands above another.

#include <cstdint>
#include <optional>

#include "Wave.h"

struct Note {
    double pitch = 69;
    double seconds = 0.5;
    double loudness = 1;          // soft notes are also duller
    std::optional<double> glide;  // the pitch at its end
    std::optional<double> from;   // the pitch of the note it is joined to
    bool joinsNext = false;
    std::optional<double> decay;  // seconds in which a blow or pluck dies away; else as is its nature
    int stroke = 0;               // of a drum
    bool endless = false;         // fills a loop: neither begins nor ends
    std::uint64_t seed = 1;       // no two notes are quite alike
};

class Instrument {
 public:
    virtual ~Instrument() = default;
    virtual Wave play(const Note& note) const = 0;
    // Slow beginnings start before the beat, by so many seconds.
    virtual double early(const Note&) const { return 0; }
    // Dies away by itself instead of being held.
    virtual bool rings() const { return true; }
};
