/*
 * Reads sound effects from text and renders them to stereo. readEffects walks the lines and
 * carries the loudness of the current family; readEffect takes the length and hands each remaining
 * word to a LayerReader, which looks its instrument up in the band and spreads the lists into
 * single blows. render plays the blows, mixes them with the room and sets the level of the whole.
 * It does not check names again, so its band must know the instruments that the reading band knew.
 */
#include "Effect.h"

#include <algorithm>
#include <array>

#include "Band.h"
#include "Line.h"
#include "Loudness.h"
#include "Mix.h"

namespace {
constexpr double ringsOn = 0.3;  // seconds after the end of all that does not loop
constexpr double roomShare = 0.2;
constexpr double highestPeak = 0.5;  // leaves room for many at once
constexpr double farthest = 10;      // seconds

// The motif of all music, from a G: when its notes begin, as shares of its length, and how high they are.
struct FlagNote {
    double start = 0, semitones = 0;
};
constexpr std::array flag = {FlagNote{0, 0}, FlagNote{0.14, 2}, FlagNote{0.28, 7}, FlagNote{0.62, 4}};

class LayerReader {
 public:
    LayerReader(const Line& line, const Band& band) : line_(line), band_(band) {}

    // "metal:D7,B6:.25:-9@.26,.34": lists take turns.
    Layer read(std::string_view text) const {
        // The starts are cut off first, being a list of their own; without an @ the whole text is
        // the four parts and the one start is 0.
        const std::size_t at = text.find('@');
        const std::vector<std::string_view> parts = split(text.substr(0, at), ':');
        if (parts.size() != 4) line_.fail(quoted(text) + " should be kind:pitch:seconds:dB@start");
        const Instrument* instrument = band_.find(parts[0]);
        if (!instrument) line_.fail("nothing sounds like " + std::string(parts[0]));
        Layer layer{std::string(parts[0]), line_.toNumber(parts[3], "decibels"), {}};
        const auto pitches = split(parts[1], ','), lengths = split(parts[2], ',');
        std::vector<std::string_view> starts{"0"};
        if (at != std::string_view::npos) starts = split(text.substr(at + 1), ',');
        // The starts decide how many blows there are. In the example above D7 sounds at .26 and B6
        // at .34, both for .25 seconds; a third start would take D7 again.
        if (pitches.size() > starts.size() || lengths.size() > starts.size())
            line_.fail(quoted(text) + " has more notes than starts");
        for (std::size_t i = 0; i < starts.size(); ++i)
            add(layer, time(starts[i], "a start"), time(lengths[i % lengths.size()], "a length"),
                pitches[i % pitches.size()], instrument->rings());
        return layer;
    }

 private:
    double time(std::string_view text, const char* what) const {
        const double seconds = line_.toNumber(text, what);
        if (seconds < 0 || seconds > farthest)
            line_.fail(std::string(what) + " of " + std::string(text) + " seconds");
        return seconds;
    }
    void add(Layer& layer, double start, double seconds, std::string_view pitch, bool rings) const {
        if (seconds < 0.01) line_.fail("a length below 0.01 seconds cannot be heard");
        // "flag5" takes its root from G5; the word alone leaves "G", which toPitch refuses.
        if (pitch.starts_with("flag")) {
            const double root = line_.toPitch("G" + std::string(pitch.substr(4)));
            for (std::size_t i = 0; i < flag.size(); ++i) {
                // Held notes last until the next begins, the last one to the end: over 1 second
                // that is 0.14, 0.14, 0.34 and 0.38. Ringing ones get the full length and overlap.
                const double end = i + 1 < flag.size() ? flag[i + 1].start : 1;
                layer.blows.push_back({start + flag[i].start * seconds,
                                       rings ? seconds : (end - flag[i].start) * seconds,
                                       root + flag[i].semitones,
                                       {}});
            }
            return;
        }
        const auto ends = split(pitch, '>');
        if (ends.size() > 2) line_.fail(quoted(pitch) + " glides more than once");
        Layer::Blow blow{start, seconds, line_.toPitch(ends[0]), {}};
        if (ends.size() == 2) blow.glide = line_.toPitch(ends[1]);
        layer.blows.push_back(blow);
    }

    const Line& line_;
    const Band& band_;
};

Effect readEffect(std::string_view name, Line& line, double loudness, const Band& band) {
    Effect effect;
    effect.name = name;
    effect.loudness = loudness;
    // Includes the family's loudness, which the line itself does not show, so a change there shows
    // in the text of the effects under it.
    effect.text = std::to_string(loudness) + " " + std::string(line.text());
    std::string_view seconds = line.word("its seconds");
    effect.loops = seconds.ends_with('~');
    // toNumber accepts nothing after the number, so the ~ has to go first.
    if (effect.loops) seconds.remove_suffix(1);
    effect.seconds = line.toNumber(seconds, "how long it lasts");
    if (effect.seconds < 0.05 || effect.seconds > farthest) line.fail("an effect lasts 0.05 to 10 seconds");
    do effect.layers.push_back(LayerReader(line, band).read(line.word("a layer")));
    while (!line.done());
    return effect;
}
}  // namespace

std::vector<Effect> readEffects(const std::string& file, std::string_view text, const Band& band) {
    std::vector<Effect> effects;
    double loudness = -23;
    for (Line& line : linesOf(file, text)) {
        const std::string_view name = line.word("a name");
        if (name == "family") {
            line.word("its name");
            loudness = line.number("its loudness in LUFS");
        } else {
            effects.push_back(readEffect(name, line, loudness, band));
        }
    }
    return effects;
}

Stereo render(const Effect& effect, const Band& band) {
    const double whole = effect.seconds + (effect.loops ? 0 : ringsOn);
    Mix mix(whole, effect.loops);
    // Taken from the name and counted up, so that the blows get seeds of their own while rendering
    // the effect again in the same run repeats them.
    std::uint64_t seed = std::hash<std::string>()(effect.name);
    for (const Layer& layer : effect.layers)
        for (const Layer::Blow& blow : layer.blows) {
            Note note;
            note.pitch = blow.pitch;
            note.glide = blow.glide;
            note.seconds = blow.seconds;
            note.decay = blow.seconds;
            note.endless = effect.loops && blow.seconds >= effect.seconds;
            note.seed = ++seed;
            mix.add(band.find(layer.kind)->play(note),
                    {blow.start, fromDecibels(layer.decibels), 0, roomShare});
        }
    Stereo sound = mix.finish(Room(0.35, 0.008));
    // The lower of two factors wins: one reaches the wanted loudness, the other holds the peak to
    // 0.5. A peak of 0.8 allows at most 0.625, even if that leaves the effect softer than asked.
    const double gain =
        std::min(fromDecibels(effect.loudness - loudestMoment(sound)), highestPeak / peakOf(sound));
    // What does not loop fades linearly over its last 0.05 seconds, so with 0.025 left the factor
    // is half. A loop stays unfaded because its end runs on into its beginning.
    const double fade = effect.loops ? 0 : 0.05;
    for (Wave* wave : {&sound.left, &sound.right})
        for (std::size_t i = 0; i < wave->size(); ++i) {
            const double left = whole - static_cast<double>(i) / rate;
            (*wave)[i] *= static_cast<float>(gain * (left < fade ? left / fade : 1));
        }
    return sound;
}
