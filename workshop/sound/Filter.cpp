/*
 * Works out the coefficients that the filter's call operator applies sample by sample. They are
 * scaled so that the newest output has the factor 1, which is why the recursion never divides.
 * gainAt puts the same coefficients into the transfer function at one frequency and leaves the
 * filter's memory alone.
 */
#include "Filter.h"

#include <complex>

Filter Filter::band(double frequency, double sharpness) {
    const double angle = 2 * pi * frequency / rate, width = std::sin(angle) / (2 * sharpness);
    Filter made;
    made.b0_ = width / (1 + width);
    // With b1_ left at 0, a constant input is cancelled: b0_ - b0_ = 0.
    made.b2_ = -made.b0_;
    made.a1_ = -2 * std::cos(angle) / (1 + width);
    made.a2_ = (1 - width) / (1 + width);
    return made;
}

Filter Filter::head() {
    const double k = std::tan(pi * 1681.974450955533 / rate), q = 0.7071752369554196;
    const double high = fromDecibels(3.999843853973347), middle = std::pow(high, 0.4996667741545416);
    const double whole = 1 + k / q + k * k;
    Filter made;
    made.b0_ = (high + middle * k / q + k * k) / whole;
    made.b1_ = 2 * (k * k - high) / whole;
    made.b2_ = (high - middle * k / q + k * k) / whole;
    made.a1_ = 2 * (k * k - 1) / whole;
    made.a2_ = (1 - k / q + k * k) / whole;
    return made;
}

Filter Filter::lows() {
    const double k = std::tan(pi * 38.13547087602444 / rate), q = 0.5003270373238773;
    const double whole = 1 + k / q + k * k;
    Filter made;
    // b0_ keeps its default 1, so a constant input gives 1 - 2 + 1 = 0.
    made.b1_ = -2;
    made.b2_ = 1;
    made.a1_ = 2 * (k * k - 1) / whole;
    made.a2_ = (1 - k / q + k * k) / whole;
    return made;
}

double Filter::gainAt(double frequency) const {
    const std::complex<double> back = std::polar(1.0, -2 * pi * frequency / rate);
    return std::abs((b0_ + back * (b1_ + back * b2_)) / (1.0 + back * (a1_ + back * a2_)));
}
