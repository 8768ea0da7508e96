/*
 * Turns the lines of an instrument list into playable instruments and seats. The constructor
 * enters the built-in sounds, then reads each line by its kind, and last makes what needs the
 * whole list: the croak from the wood, and the sung syllables from the voice and the vowels. The
 * small readers consume words in a fixed order, so the order of their calls is the format of the
 * text. After that the maps stay as they are, and find and seat only look names up.
 */
#include "Band.h"

#include "Line.h"
#include "Noises.h"
#include "Struck.h"
#include "Sung.h"

namespace {
// "300:5:90"
std::vector<double> numbers(const Line& line, std::string_view word, std::size_t count, const char* what) {
    std::vector<double> values;
    for (std::string_view text : split(word, ':')) values.push_back(line.toNumber(text, what));
    if (values.size() != count) line.fail(quoted(word) + " should be " + what);
    return values;
}

// Takes all words left on the line, so it has to be called last; none at all gives a body without
// peaks.
Body readPeaks(Line& line) {
    Body body;
    while (!line.done()) {
        const auto peak = numbers(line, line.word("a resonance"), 3, "Hz:dB:width");
        body.peaks.push_back({peak[0], fromDecibels(peak[1]), peak[2]});
    }
    return body;
}

Timbre readTimbre(Line& line) {
    Timbre timbre;
    timbre.tilt = line.number("dB an octave");
    timbre.evens = line.number("even partials");
    timbre.top = line.number("top");
    timbre.brightness = line.number("bright");
    // Written in milliseconds and kept in seconds: 80 becomes 0.08.
    timbre.attack = line.number("attack") / 1000;
    timbre.release = line.number("release") / 1000;
    const auto vibrato = numbers(line, line.word("vibrato"), 2, "vibrato, Hz:cents");
    timbre.vibratoSpeed = vibrato[0], timbre.vibratoCents = vibrato[1];
    timbre.breath = line.number("breath");
    const auto players = numbers(line, line.word("players"), 2, "players, count:cents between them");
    timbre.players = static_cast<int>(players[0]), timbre.spreadCents = players[1];
    // The floor stands before the resonances in the line but is stored after them, because
    // assigning the new body would wipe it out.
    const double floor = fromDecibels(line.number("floor"));
    timbre.body = readPeaks(line);
    timbre.body.floor = floor;
    return timbre;
}

StringKind readString(Line& line) {
    StringKind kind;
    kind.pluckedAt = line.number("where it is plucked");
    kind.softness = line.number("softness of the finger");
    kind.damping = line.number("damping");
    kind.decay = line.number("seconds at 220 Hz");
    while (!line.done()) kind.body.push_back(line.number("a resonance"));
    return kind;
}

std::vector<Mode> readModes(Line& line) {
    std::vector<Mode> modes;
    while (!line.done()) {
        const auto mode = numbers(line, line.word("a partial"), 3, "ratio:dB:seconds");
        modes.push_back({mode[0], fromDecibels(mode[1]), mode[2]});
    }
    return modes;
}
Seat readSeat(Line& line) {
    Seat seat;
    seat.place = line.number("place");
    seat.room = line.number("room");
    seat.back = line.number("back");
    // Optional: "C4" becomes 12 * (4 + 1) + 0 = 60, and without it the default 0 stays.
    if (!line.done()) seat.lowest = line.toPitch(line.word("the lowest note"));
    return seat;
}
}  // namespace

Band::Band(const std::string& file, std::string_view text) {
    instruments_ = {
        {"celesta", std::make_shared<Celesta>()},     {"air", std::make_shared<Air>(1.2, false)},
        {"hiss", std::make_shared<Air>(5, false)},    {"puff", std::make_shared<Air>(1.2, true)},
        {"drop", std::make_shared<Drop>()},           {"spark", std::make_shared<Grains>(90, 0.025)},
        {"rain", std::make_shared<Grains>(45, 0.04)}, {"shaker", std::make_shared<Shaker>()},
        {"sleigh", std::make_shared<Sleigh>()}};
    // Used only once all lines are read, so the voice may stand before or after the vowels; of
    // several voices the last counts.
    Timbre voice;
    std::map<std::string, Body> vowels;
    for (Line& line : linesOf(file, text)) {
        const std::string_view kind = line.word("a kind");
        const std::string name(line.word("a name"));
        if (kind == "voice")
            voice = readTimbre(line);
        else if (kind == "vowel")
            vowels[name] = readPeaks(line);
        else if (kind == "seat")
            seats_[name] = readSeat(line);
        else
            instruments_[name] = readInstrument(kind, line);
    }
    if (const Instrument* wood = find("wood")) instruments_["croak"] = std::make_shared<Croak>(*wood);
    for (auto& [from, mouth] : vowels) {
        mouth.floor = voice.body.floor;
        // Each vowel is paired with itself and with the others: a and o give "a", "a-o", "o-a" and
        // "o".
        for (const auto& [to, end] : vowels)
            instruments_[from == to ? from : from + "-" + to] = std::make_shared<Syllable>(voice, mouth, end);
    }
}

std::shared_ptr<const Instrument> Band::readInstrument(std::string_view kind, Line& line) const {
    if (kind == "sung") return std::make_shared<Sung>(readTimbre(line));
    if (kind == "plucked") return std::make_shared<Plucked>(readString(line));
    if (kind == "struck") return std::make_shared<Struck>(readModes(line), false);
    if (kind == "skin") return std::make_shared<Struck>(readModes(line), true);
    if (kind != "drum") line.fail(quoted(kind) + " is no kind of instrument");
    const std::string_view material = line.word("what it is made of");
    // A drum is struck from something already in the map, so its material has to be built in or
    // stand on an earlier line. Its own entry is not made before this method returns, so a new
    // drum that names itself is refused too.
    const auto struck = instruments_.find(material);
    if (struck == instruments_.end()) line.fail("there is no " + std::string(material) + " yet");
    std::vector<double> pitches;
    while (!line.done()) pitches.push_back(line.toPitch(line.word("a pitch")));
    if (pitches.empty()) line.fail("a drum needs a pitch");
    return std::make_shared<Drum>(struck->second, pitches);
}

// The pointer belongs to the band and must not be used after it is gone.
const Instrument* Band::find(std::string_view name) const {
    const auto found = instruments_.find(name);
    return found == instruments_.end() ? nullptr : found->second.get();
}

const Seat& Band::seat(std::string_view name) const {
    // One shared seat with the struct's defaults answers for names that have none, so the
    // reference is valid for them too.
    static const Seat usual;
    const auto found = seats_.find(name);
    return found == seats_.end() ? usual : found->second;
}
