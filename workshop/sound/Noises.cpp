#include "Noises.h"

#include <algorithm>
#include <array>

#include "Filter.h"
#include "Loudness.h"
#include "engine/data/Random.h"

namespace {
double timeOf(std::size_t sample) { return static_cast<double>(sample) / rate; }

// Adds noise in two bands, one behind the other, whose middle and strength follow the share of time passed.
template <class Frequency, class Level>
void addNoise(Wave& wave, int from, double seconds, double sharpness, Random& random, Frequency frequency,
              Level level) {
    GlidingBand first(sharpness), second(sharpness);
    const int count = std::min<int>(samplesIn(seconds), static_cast<int>(wave.size()) - from);
    for (int i = 0; i < count; ++i) {
        const double share = i / rate / seconds;
        if (i % 16 == 0) first.tune(frequency(share)), second.tune(frequency(share));
        wave[from + i] += static_cast<float>(level(share) * second(first(random.real() - 0.5)));
    }
}

void addGrain(Wave& wave, int from, double frequency, double level, double decay) {
    const int end = std::min<int>(from + samplesIn(decay), static_cast<int>(wave.size()));
    for (int i = from; i < end; ++i) {
        const double time = (i - from) / rate;
        wave[i] += static_cast<float>(level * ease(time / 0.001) * std::exp(-6.9 * time / decay) *
                                      std::sin(2 * pi * frequency * time));
    }
}
}  // namespace

Wave Air::play(const Note& note) const {
    Random random(note.seed);
    Wave wave(samplesIn(note.seconds));
    const double low = frequencyOf(note.pitch), high = frequencyOf(note.glide.value_or(note.pitch));
    addNoise(
        wave, 0, note.seconds, sharpness_, random,
        [&](double share) { return low * std::pow(high / low, share); },
        [&](double share) {
            if (sudden_) return ease(share * note.seconds / 0.004) * (1 - share) * (1 - share);
            return std::pow(std::sin(pi * share), 2);
        });
    return atStrength(std::move(wave), note.loudness);
}

Wave Drop::play(const Note& note) const {
    Wave wave(samplesIn(note.seconds));
    const double low = frequencyOf(note.pitch), high = frequencyOf(note.glide.value_or(note.pitch));
    double phase = 0;
    for (std::size_t i = 0; i < wave.size(); ++i) {
        const double share = timeOf(i) / note.seconds;
        phase += 2 * pi * low * std::pow(high / low, share * share) / rate;
        wave[i] = static_cast<float>(ease(timeOf(i) / 0.006) * (1 - share) * ease((1 - share) * 4) *
                                     std::sin(phase));
    }
    return atStrength(std::move(wave), note.loudness);
}

Wave Grains::play(const Note& note) const {
    Random random(note.seed);
    Wave wave(samplesIn(note.seconds + decay_));
    const double middle = frequencyOf(note.pitch);
    for (int i = 0; i < perSecond_ * note.seconds; ++i) {
        // One grain in each slice of time, anywhere in it: neither a rattle nor holes.
        const double time = (i + random.real()) / perSecond_, share = time / note.seconds;
        const double swell = note.endless ? 1 : ease(share * 6 + 0.3) * ease((1 - share) * 2);
        const double frequency = middle * std::exp2(random.real() - 0.5);
        addGrain(wave, samplesIn(time), frequency, swell * (0.3 + 0.7 * random.real()), decay_);
    }
    return atStrength(std::move(wave), note.loudness);
}

Wave Shaker::play(const Note& note) const {
    Random random(note.seed);
    const double seconds = note.stroke ? 0.09 : 0.05;
    Wave wave(samplesIn(seconds));
    addNoise(
        wave, 0, seconds, 1.5, random, [](double) { return 6000; },
        [](double share) { return std::sin(pi * share * share); });
    return atStrength(std::move(wave), note.loudness);
}

Wave Sleigh::play(const Note& note) const {
    Random random(note.seed);
    Wave wave(samplesIn(0.16));
    for (int puff = 0; puff < 3; ++puff)
        for (int grain = 0; grain < 10; ++grain)
            addGrain(wave, samplesIn(0.03 * puff + 0.012 * random.real()),
                     5000 * std::exp2(0.5 * random.real() - 0.25),
                     (1 - 0.25 * puff) * (0.4 + 0.6 * random.real()), 0.06);
    return atStrength(std::move(wave), note.loudness * (note.stroke ? 1 : 0.7));
}

Wave Croak::play(const Note& note) const {
    constexpr std::array lowest = {480.0, 640.0, 800.0};
    Wave wave(samplesIn(0.2));
    Note knock = note;
    knock.decay = 0.06;
    for (int i = 0; i < 6; ++i) {
        knock.pitch = pitchOf(lowest[std::min(note.stroke, 2)] * std::pow(1.05, i));
        knock.seed = note.seed + i;
        const Wave one = wood_.play(knock);
        const int from = samplesIn(0.017 * i);
        for (std::size_t k = 0; k < one.size() && from + k < wave.size(); ++k) wave[from + k] += one[k];
    }
    return atStrength(std::move(wave), note.loudness);
}
