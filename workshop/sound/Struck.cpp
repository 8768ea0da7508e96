#include "Struck.h"

#include <algorithm>

#include "Filter.h"
#include "Loudness.h"
#include "engine/data/Random.h"

namespace {
// What is left after a time of something that falls by 60 dB in `decay` seconds.
double left(double time, double decay) { return std::exp(-6.908 * time / decay); }

// One period of the speed of a string that was pulled aside at one place and released. Noise alone would give
// every note a colour of its own.
std::vector<double> release(int length, const StringKind& kind, double softness, Random& random) {
    std::vector<double> line(length);
    for (int i = 0; i < length; ++i) {
        const bool shortSide = i < kind.pluckedAt * length;
        line[i] = (shortSide ? 1 / kind.pluckedAt : -1 / (1 - kind.pluckedAt)) +
                  0.25 * (random.real() - 0.5) / kind.pluckedAt;
    }
    const double smooth = 1 - std::exp(-2 * pi * softness / rate);
    double state = 0, mean = 0;
    for (int turn = 0; turn < 2; ++turn)  // the second turn begins where the first ended
        for (double& value : line) value = state += smooth * (value - state);
    for (double value : line) mean += value / length;
    for (double& value : line) value -= mean;
    return line;
}
}  // namespace

Wave Plucked::play(const Note& note) const {
    Random random(note.seed);
    const double frequency = frequencyOf(note.pitch), period = rate / frequency, turn = 2 * pi / period;
    // The loop filter holds the wave back a little; an all-pass adds the rest of the period, for exact pitch.
    const double real = 1 - kind_.damping + kind_.damping * std::cos(turn),
                 imaginary = kind_.damping * std::sin(turn);
    const double rest = period - std::atan2(imaginary, real) / turn;
    const int length = static_cast<int>(rest - 0.3);
    const double fraction = rest - length;
    const double allPass = std::sin((1 - fraction) * turn / 2) / std::sin((1 + fraction) * turn / 2);
    const double decay = note.decay.value_or(kind_.decay * std::pow(220 / frequency, 0.45));
    const double kept = std::min(left(1 / frequency, decay) / std::hypot(real, imaginary), 0.99999);

    std::vector<double> line = release(length, kind_, kind_.softness * std::pow(note.loudness, 0.7), random);
    std::vector<Filter> body;
    for (double resonance : kind_.body) body.push_back(Filter::band(resonance, 3));
    Wave wave(samplesIn(std::min(decay, note.decay ? decay : note.seconds + 0.5)));
    double before = 0, passedIn = 0, passedOut = 0;
    for (int i = 0, at = 0; i < static_cast<int>(wave.size()); ++i, at = at + 1 == length ? 0 : at + 1) {
        const double out = line[at];
        const double damped = kept * ((1 - kind_.damping) * out + kind_.damping * before);
        before = out;
        passedOut = allPass * (damped - passedOut) + passedIn;
        passedIn = damped;
        line[at] = passedOut;
        double wood = 0;
        for (Filter& resonance : body) wood += resonance(out);
        wave[i] = static_cast<float>(0.55 * out + wood);
    }
    // The finger comes back to the string when the note is over.
    if (!note.decay)
        for (int i = samplesIn(note.seconds); i < static_cast<int>(wave.size()); ++i)
            wave[i] *= static_cast<float>(1 - ease((i / rate - note.seconds) / 0.5));
    return atStrength(std::move(wave), note.loudness);
}

Wave Struck::play(const Note& note) const {
    Random random(note.seed);
    const double frequency = frequencyOf(note.pitch);
    double slower = 1, longest = 0;
    for (const Mode& mode : modes_)
        if (mode.ratio == 1 && note.decay) slower = *note.decay / mode.decay;
    for (const Mode& mode : modes_) longest = std::max(longest, mode.decay * slower);
    Wave wave(samplesIn(longest));
    for (const Mode& mode : modes_) {
        if (mode.ratio * frequency > 0.45 * rate) continue;
        double phase = 0;
        for (std::size_t i = 0; i < wave.size(); ++i) {
            const double time = static_cast<double>(i) / rate;
            const double sharp = skin_ ? 1 + 0.22 * (1 - ease(time / 0.03)) : 1;
            phase += 2 * pi * frequency * mode.ratio * sharp / rate;
            wave[i] += static_cast<float>(mode.gain * left(time, mode.decay * slower) * std::sin(phase));
        }
    }
    // The blow itself: a click of noise, duller for a soft one.
    GlidingBand band(0.7);
    band.tune(std::min(2200.0, 4 * frequency) * std::pow(note.loudness, 0.5));
    const double click = 0.005 + 0.005 * random.real();
    for (std::size_t i = 0; i < std::min<std::size_t>(wave.size(), samplesIn(2 * click)); ++i)
        wave[i] += static_cast<float>(1.2 * band(random.real() - 0.5) *
                                      left(static_cast<double>(i) / rate, click * 2));
    return atStrength(std::move(wave), note.loudness);
}

Wave Celesta::play(const Note& note) const {
    Random random(note.seed);
    const double frequency = frequencyOf(note.pitch), turn = 2 * pi * frequency;
    const double decay = note.decay.value_or(1.9 * std::pow(880 / frequency, 0.4));
    Wave wave(samplesIn(decay));
    GlidingBand knock(3);
    knock.tune(1400);
    for (std::size_t i = 0; i < wave.size(); ++i) {
        const double time = static_cast<double>(i) / rate;
        const double index = note.loudness * 1.3 * std::exp(-time / 0.07) + 0.12;
        const double bar =
            std::sin(turn * time + index * std::sin(4 * turn * time)) + 0.06 * std::sin(2.004 * turn * time);
        const double felt = 2 * knock(random.real() - 0.5) * left(time, 0.02);
        wave[i] = static_cast<float>(ease(time / 0.001) * left(time, decay) * bar + felt);
    }
    return atStrength(std::move(wave), note.loudness);
}
