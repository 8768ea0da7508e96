#pragma once
// Sounds without a tone of their own: air, water, sparks, and the small percussion that is made of noise.

#include "Instrument.h"

// Noise in a band that glides with the note: swelling and sinking, or with a sudden start.
class Air : public Instrument {
 public:
    Air(double sharpness, bool sudden) : sharpness_(sharpness), sudden_(sudden) {}
    Wave play(const Note& note) const override;

 private:
    double sharpness_;
    bool sudden_;
};

// A sine that glides ever faster, as when a drop closes the hole that it made.
class Drop : public Instrument {
 public:
    Wave play(const Note& note) const override;
};

// Many tiny sines around the pitch: sparks, rain, fire.
class Grains : public Instrument {
 public:
    Grains(double perSecond, double decay) : perSecond_(perSecond), decay_(decay) {}
    Wave play(const Note& note) const override;

 private:
    double perSecond_, decay_;
};

class Shaker : public Instrument {
 public:
    Wave play(const Note& note) const override;
};
class Sleigh : public Instrument {
 public:
    Wave play(const Note& note) const override;
};
// Six knocks, quickly rising: a wooden frog, stroked.
class Croak : public Instrument {
 public:
    explicit Croak(const Instrument& wood) : wood_(wood) {}
    Wave play(const Note& note) const override;

 private:
    const Instrument& wood_;
};
