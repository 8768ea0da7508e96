#include "Sung.h"

#include <algorithm>
#include <array>
#include <functional>

#include "Filter.h"
#include "Loudness.h"
#include "engine/data/Random.h"

double Body::gainAt(double frequency) const {
    double gain = floor;
    for (const Resonance& peak : peaks) {
        const double away = (frequency - peak.frequency) / peak.width;
        gain += peak.gain / (1 + away * away);
    }
    return gain;
}

namespace {
constexpr int partials = 48;
constexpr int step = 32;            // samples for which pitch and colour stay the same
constexpr double usualTone = 0.35;  // beside which breath is measured
using Weights = std::array<float, partials>;

struct Moment {
    double frequency = 0, loudness = 0;
};

Weights weigh(const Timbre& timbre, const Body& body, const Moment& moment) {
    Weights weights{};
    const double duller = std::pow(std::max(moment.loudness, 1e-4), timbre.brightness);
    double level = moment.loudness;
    for (int n = 1; n <= partials; ++n, level *= duller) {
        const double frequency = n * moment.frequency;
        if (frequency > 0.45 * rate) break;
        const double above = frequency / timbre.top;
        const double tilt = std::exp2(timbre.tilt / 6.0206 * std::log2(n));
        weights[n - 1] = static_cast<float>(level * tilt * body.gainAt(frequency) /
                                            (1 + above * above * above * above) * (n % 2 ? 1 : timbre.evens));
    }
    return weights;
}

// How strong the ear finds the tone at its loudest.
double strengthOf(const Timbre& timbre, const Body& body, double frequency) {
    const Weights weights = weigh(timbre, body, {frequency, 1});
    double power = 0;
    for (int n = 1; n <= partials; ++n)
        if (const double heard = weights[n - 1]; heard > 0)
            power += std::pow(heard * earWeight(n * frequency), 2) / 2;
    return std::sqrt(power);
}

// Adds the partials of one step: sines of n times the phase, each made from the two before it.
void addPartials(float* out, double& phase, double frequency, const Weights& from, const Weights& to) {
    std::array<float, step> doubled, last{}, sine, start{}, change{};
    const double turn = 2 * pi * frequency / rate;
    for (int i = 0; i < step; ++i) {
        doubled[i] = static_cast<float>(2 * std::cos(phase + i * turn));
        sine[i] = static_cast<float>(std::sin(phase + i * turn));
    }
    phase = std::fmod(phase + step * turn, 2 * pi);
    for (int n = 0; n < partials; ++n) {
        const float weight = from[n], growth = (to[n] - weight) / step;
        if (weight == 0 && to[n] == 0) break;
        for (int i = 0; i < step; ++i) {
            start[i] += weight * sine[i];
            change[i] += growth * sine[i];
            const float next = doubled[i] * sine[i] - last[i];
            last[i] = sine[i];
            sine[i] = next;
        }
    }
    for (int i = 0; i < step; ++i) out[i] += start[i] + static_cast<float>(i) * change[i];
}

// What a voice does at a time.
using Motion = std::function<Moment(double)>;

void addVoice(Wave& wave, double strength, double phase, const Motion& motion,
              const std::function<Weights(double, const Moment&)>& colour) {
    Weights before{};
    for (std::size_t at = 0; at + step <= wave.size(); at += step) {
        const double time = static_cast<double>(at + step) / rate;
        const Moment now = motion(time);
        Weights weights = colour(time, now);
        for (float& weight : weights) weight *= static_cast<float>(strength);
        addPartials(&wave[at], phase, now.frequency, before, weights);
        before = weights;
    }
}

void addBreath(Wave& wave, double strength, Random& random, const Motion& motion) {
    GlidingBand band(1);
    for (std::size_t at = 0; at < wave.size(); at += step) {
        const double time = static_cast<double>(at) / rate;
        const Moment now = motion(time);
        band.tune(2 * now.frequency);
        const double level = strength * now.loudness * (time < 0.02 ? 2 : 1) * std::sqrt(12);
        for (std::size_t i = at; i < std::min(at + step, wave.size()); ++i)
            wave[i] += static_cast<float>(level * band(random.real() - 0.5));
    }
}

// No two partials of a breath or a bow sway alike; a tone whose colour stands still is an organ's.
class Sway {
 public:
    explicit Sway(Random& random) {
        for (Wander& wander : wanders_) wander = {2 * pi * (1 + 3 * random.real()), 2 * pi * random.real()};
    }
    Weights operator()(double time, Weights weights) const {
        for (int n = 1; n < partials && weights[n] > 0; ++n)
            weights[n] *=
                static_cast<float>(1 + depth * std::sin(wanders_[n].speed * time + wanders_[n].phase));
        return weights;
    }

 private:
    static constexpr double depth = 0.3;
    struct Wander {
        double speed = 0, phase = 0;
    };
    std::array<Wander, partials> wanders_;
};

// One player's way with one note: the small things that a machine would not do.
class Gesture {
 public:
    Gesture(const Timbre& timbre, const Note& note, double detune, Random& random)
        : note_(note), frequency_(frequencyOf(note.pitch + detune / 100)) {
        attack_ = note.from ? 0.035 : timbre.attack;
        release_ = note.joinsNext ? 0.045 : timbre.release;
        flat_ = 15 + 30 * random.real();
        speed_ = timbre.vibratoSpeed * (0.94 + 0.12 * random.real());
        depth_ = timbre.vibratoCents;
        sway_ = 2 * pi * random.real();
        late_ = timbre.players > 1 ? 0.012 * random.real() : 0;
    }
    Moment operator()(double time) const {
        time -= late_;
        const double vibrato = ease((time - 0.2) / 0.25) * std::sin(2 * pi * speed_ * time + sway_);
        double cents = depth_ * vibrato;
        if (note_.from)
            cents += 100 * (*note_.from - note_.pitch) * (1 - ease(time / 0.012));
        else
            cents -= flat_ * std::exp(-time / 0.01);
        if (note_.glide) cents += 100 * (*note_.glide - note_.pitch) * ease(time / note_.seconds);
        // Only long notes swell; a belly on each would be an accordion's.
        const double share = std::clamp(time / note_.seconds, 0.0, 1.0);
        const double swell = note_.seconds > 1.2 ? 0.85 + 0.15 * std::sin(pi * share) : 1 - 0.1 * share;
        const double loudness = note_.loudness * swell * (1 + 0.04 * vibrato) * ease(time / attack_) *
                                (1 - ease((time - note_.seconds) / release_));
        return {frequency_ * std::exp2(cents / 1200), loudness};
    }

 private:
    const Note& note_;
    double frequency_, attack_, release_, flat_, speed_, depth_, sway_, late_;
};

// Where a player's pitch lies: a single second beside the leader, more of them on both sides. Equal distances
// would bring them together again and again, as a pulse.
double besideLeader(int player, int players, Random& random) {
    if (player == 0) return 0;
    if (players == 2) return 1;
    return (player - 1) / (players - 2.0) - 0.5 + 0.2 * (random.real() - 0.5);
}
}  // namespace

Wave Sung::play(const Note& note) const {
    Random random(note.seed);
    Wave wave(samplesIn(note.seconds + timbre_.release + 0.02));
    // One leads, and all others together have a third of the strength: equal ones would swell and silence
    // each other.
    const double others = timbre_.players > 1 ? 0.35 : 0;
    const double strength =
        1 / strengthOf(timbre_, timbre_.body, frequencyOf(note.pitch)) / std::hypot(1, others);
    for (int player = 0; player < timbre_.players; ++player) {
        const double detune = timbre_.spreadCents * besideLeader(player, timbre_.players, random);
        const Gesture gesture(timbre_, note, detune, random);
        const Sway sway(random);
        addVoice(wave, player ? strength * others / std::sqrt(timbre_.players - 1) : strength,
                 player * pi / 2, gesture, [&](double time, const Moment& now) {
                     return sway(time, weigh(timbre_, timbre_.body, now));
                 });
    }
    const Gesture gesture(timbre_, note, 0, random);
    addBreath(wave, timbre_.breath / usualTone, random, gesture);
    return wave;
}

double Sung::early(const Note& note) const { return 0.4 * (note.from ? 0.035 : timbre_.attack); }

Wave Syllable::play(const Note& note) const {
    Random random(note.seed);
    Wave wave(samplesIn(note.seconds));
    const double low = frequencyOf(note.pitch), high = frequencyOf(note.glide.value_or(note.pitch));
    const double mouth = std::pow(std::sqrt(low * high) / 170, 0.3);
    const auto bodyAt = [&](double time) {
        Body body = from_;
        const double share = ease(time / note.seconds);
        for (std::size_t i = 0; i < body.peaks.size(); ++i) {
            Resonance& peak = body.peaks[i];
            const Resonance& end = to_.peaks[i];
            peak.frequency = mouth * std::lerp(peak.frequency, end.frequency, share);
            peak.gain = std::lerp(peak.gain, end.gain, share);
            peak.width = mouth * std::lerp(peak.width, end.width, share);
        }
        return body;
    };
    const auto motion = [&](double time) {
        const double share = std::clamp(time / note.seconds, 0.0, 1.0);
        const double swell = std::sin(pi * std::pow(share, 0.6));
        const double frequency = low * std::pow(high / low, ease(share));
        const double growl = 0.4 * ease((170 - frequency) / 40) * (0.5 + 0.5 * std::sin(2 * pi * 31 * time));
        const double vibrato =
            voice_.vibratoCents * ease((time - 0.2) / 0.25) * std::sin(2 * pi * voice_.vibratoSpeed * time);
        return Moment{frequency * std::exp2(vibrato / 1200), note.loudness * swell * (1 - growl)};
    };
    const double strength = 1 / strengthOf(voice_, bodyAt(note.seconds / 2), std::sqrt(low * high));
    addVoice(wave, strength, 0, motion,
             [&](double time, const Moment& now) { return weigh(voice_, bodyAt(time), now); });
    addBreath(wave, voice_.breath / usualTone, random, motion);
    return wave;
}
