#pragma once
// Second-order filters: the ear's weighting, bodies of wood, bands of noise.

#include "Wave.h"

class Filter {
 public:
    // Lets a band through; at its middle the gain is 1.
    static Filter band(double frequency, double sharpness);
    // The two filters of ITU-R BS.1770, which weigh sound about as the ear does: a head that lifts the highs,
    // and little interest in the lowest lows.
    static Filter head();
    static Filter lows();

    double operator()(double in) {
        const double out = b0_ * in + first_;
        first_ = b1_ * in - a1_ * out + second_;
        second_ = b2_ * in - a2_ * out;
        return out;
    }
    // How much louder a steady tone comes out than it went in.
    double gainAt(double frequency) const;

 private:
    double b0_ = 1, b1_ = 0, b2_ = 0, a1_ = 0, a2_ = 0;
    double first_ = 0, second_ = 0;
};

// A band whose middle may glide from sample to sample.
class GlidingBand {
 public:
    explicit GlidingBand(double sharpness) : damping_(1 / sharpness) {}
    void tune(double frequency) { step_ = std::tan(pi * std::min(frequency, rate * 0.45) / rate); }
    double operator()(double in) {
        const double high = (in - (damping_ + step_) * band_ - low_) / (1 + step_ * (step_ + damping_));
        const double band = step_ * high + band_, low = step_ * band + low_;
        band_ = step_ * high + band;
        low_ = step_ * band + low;
        return band * damping_;
    }

 private:
    double damping_, step_ = 0.1, band_ = 0, low_ = 0;
};
