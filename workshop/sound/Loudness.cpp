/*
 * Measures loudness by running each channel through the two ear filters, summing the squares over
 * short hops and averaging these over sliding windows. The public functions differ in hop, window
 * and in what they make of the windows: a gated mean for whole pieces, the greatest one for
 * effects and single voices.
 */
#include "Loudness.h"

#include <algorithm>

#include "Filter.h"

namespace {
constexpr double offset = -0.691;  // a sine of 1 kHz and level 0 dB in one channel measures -3.01 LUFS

// The tiny addend keeps the logarithm finite: silence comes out near -120.7.
double toLoudness(double power) { return offset + 10 * std::log10(power + 1e-12); }
double toPower(double loudness) { return std::pow(10, (loudness - offset) / 10); }

// Weighted power summed over hops of a fixed length.
std::vector<double> powers(const Wave& wave, int hop) {
    // One more than the full hops, for the rest at the end; even an empty wave thus has a sum.
    std::vector<double> sums(wave.size() / hop + 1);
    Filter head = Filter::head(), lows = Filter::lows();
    for (std::size_t i = 0; i < wave.size(); ++i) {
        const double heard = lows(head(wave[i]));
        sums[i / hop] += heard * heard;
    }
    return sums;
}

// Mean power of every window of `hops` hops.
std::vector<double> windows(const std::vector<double>& sums, int hop, int hops) {
    std::vector<double> means;
    // The first window is taken even when there are too few hops, and is still divided by its full
    // length, as if silence followed. So the result has at least one entry, which the calls of max
    // rely on.
    for (std::size_t from = 0; from == 0 || from + hops <= sums.size(); ++from) {
        double sum = 0;
        for (std::size_t i = from; i < std::min(from + hops, sums.size()); ++i) sum += sums[i];
        means.push_back(sum / (hop * hops));
    }
    return means;
}

std::vector<double> powers(const Stereo& sound, int hop) {
    std::vector<double> sums = powers(sound.left, hop);
    const std::vector<double> right = powers(sound.right, hop);
    std::ranges::transform(sums, right, sums.begin(), std::plus());
    return sums;
}

double meanAbove(const std::vector<double>& powers, double least) {
    double sum = 0;
    int count = 0;
    for (double power : powers)
        if (power > least) sum += power, ++count;
    return count ? sum / count : 0;
}
}  // namespace

double loudnessOf(const Stereo& sound) {
    const int hop = samplesIn(0.1);
    const std::vector<double> moments = windows(powers(sound, hop), hop, 4);
    const double rough = meanAbove(moments, toPower(-70));
    // A tenth of the power is 10 dB less: if the first mean is -20 LUFS, only windows above -30
    // count in the second.
    return toLoudness(meanAbove(moments, rough / 10));
}

double loudestMoment(const Stereo& sound) {
    const int hop = samplesIn(0.01);
    return toLoudness(std::ranges::max(windows(powers(sound, hop), hop, 10)));
}

double strengthOf(const Wave& wave) {
    const int hop = samplesIn(0.01);
    return std::sqrt(std::ranges::max(windows(powers(wave, hop), hop, 10)));
}

Wave atStrength(Wave wave, double strength) {
    const double now = strengthOf(wave);
    // A silent wave stays as it is, as there is nothing to divide by.
    if (now > 0)
        for (float& sample : wave) sample *= static_cast<float>(strength / now);
    return wave;
}

double earWeight(double frequency) {
    static const Filter head = Filter::head(), lows = Filter::lows();
    return head.gainAt(frequency) * lows.gainAt(frequency);
}

double peakOf(const Stereo& sound) {
    float peak = 0;
    for (const Wave* wave : {&sound.left, &sound.right})
        for (float sample : *wave) peak = std::max(peak, std::abs(sample));
    return peak;
}
