/*
 * Checks the way from written notes to finished sound. Scores and effects are read from short
 * texts and compared as notes or as the wording of the mistake, while instruments, loudness and
 * mixing are measured on the samples they give. The fixture offers the game's band, read once and
 * then kept for all tests, and turns a thrown Mistake into text that can be compared.
 */
#include <gtest/gtest.h>

#include <complex>

#include "Band.h"
#include "Effect.h"
#include "Line.h"
#include "Loudness.h"
#include "Mix.h"
#include "Score.h"
#include "engine/data/Files.h"

namespace {
// Begins with a space because it is put behind the numbers of the track line, and ends that line.
const std::string scale = " D4 E F# G A B C#\n";
const std::string section = "A chords 1\nA tune 1--2\nA under 5,---\n";

class SoundWorkshop : public testing::Test {
 protected:
    // The game's own instruments.
    static const Band& band() {
        static const std::string text = readFile(SOURCES "/../sound/instruments.txt").value();
        static const Band all("instruments.txt", text);
        return all;
    }
    template <class Read>
    static std::string mistakeOf(Read read) {
        try {
            read();
        } catch (const Mistake& mistake) {
            return mistake.what();
        }
        return "none";
    }
};

// How far a tone lies beside a frequency, in cents: how fast its phase runs away from it.
double centsBeside(const Wave& wave, double frequency) {
    const int from = samplesIn(0.3), length = samplesIn(0.4);
    std::complex<double> phases[2];
    for (int part = 0; part < 2; ++part)
        for (int i = 0; i < length; ++i) {
            // The second part starts half a length, 0.2 seconds, after the first.
            const int at = from + part * length / 2 + i;
            const double window = 1 - std::cos(2 * pi * i / length);
            // The phase is counted from the beginning of the wave, not of the part, so a tone
            // exactly on the frequency has the same phase in both parts.
            phases[part] += window * wave[at] * std::polar(1.0, -2 * pi * frequency * at / rate);
        }
    // std::arg knows half a turn either way, so the answer holds within 2.5 Hz of the frequency. A
    // tenth of a turn in 0.2 seconds is 0.5 Hz, at 440 Hz about 2 cents.
    const double turns = std::arg(phases[1] / phases[0]) / (2 * pi);
    return 1200 * std::log2(1 + turns / (length / 2 / rate) / frequency);
}
}  // namespace

TEST_F(SoundWorkshop, ReadsWhatTheComposerWrote) {
    const Track track = readScore("x",
                                  "track x 4 60 50" + scale +
                                      "form A/fiddle'/-/0\nA chords 1.b2+\n"
                                      "A tune b31'(24)-\nA under 0--5,\n",
                                  band());
    const Section& read = track.sections.at("A");
    // b3 is F# lowered to 65, 1' is D an octave up, (24) puts two notes into one unit, and the
    // last - adds a unit to the second of them: 0.5 + 1 = 1.5.
    const std::vector<std::pair<double, double>> tune = {{0, 65}, {1, 74}, {2, 64}, {2.5, 67}};
    ASSERT_EQ(read.tune.size(), tune.size());
    for (std::size_t i = 0; i < tune.size(); ++i) {
        EXPECT_EQ(read.tune[i].start, tune[i].first);
        EXPECT_EQ(read.tune[i].pitch, tune[i].second);
    }
    EXPECT_EQ(read.tune.back().length, 1.5);
    ASSERT_EQ(read.under.size(), 1U);
    EXPECT_EQ(read.under[0].start, 3);
    EXPECT_EQ(read.chords.at(1).start, 2);
    // 2+ is E, G, B and the D above; b lowers E alone, from 64 to 63.
    EXPECT_EQ(read.chords.at(1).pitches, (std::vector<double>{63, 67, 71, 74}));
    EXPECT_EQ(track.form.at(0).tune.octave, 1);
    EXPECT_EQ(track.seconds(), 4);
}

TEST_F(SoundWorkshop, TellsWhereAMistakeIsAndWhatIsWrong) {
    const std::string head = "# a comment\ntrack x 4 60 50" + scale;
    const std::pair<std::string, std::string> scores[] = {
        {"", "x: is empty"},
        {head + section, "x:2: the track has no form"},
        {head + "form A/tuba/-/0\n" + section, "x:3: there is no instrument tuba"},
        {head + "form B/lute/-/0\n" + section, "x:3: there is no section B"},
        {head + "form A/lute/-/1\n" + section, "x:3: the track has only 0 backs"},
        {head + "form A/lute/-/0\nA tune 1--2|1-2\n", "x:4: bar 2 has 3 units in place of 4"},
        {head + "A tune 1(2\n", "x:3: \"(2\" lacks a )"},
        {head + "A tune 1x--\n", "x:3: \"x--\" begins with no note"},
        {head + "A tune ----\n", "x:3: there is no note yet that - could lengthen"},
        {head + "A tune 1---\nA under 1---|1---\n", "x:4: 2 bars, but the section has 1"},
        {"track x 4 fast 50" + scale, "x:1: \"fast\" should be a number: units in a minute"},
    };
    for (const auto& [text, mistake] : scores)
        EXPECT_EQ(mistakeOf([&] { readScore("x", text, band()); }), mistake) << text;

    const std::pair<std::string, std::string> effects[] = {
        {"Tap .2 wood:D5:.1", "x:1: \"wood:D5:.1\" should be kind:pitch:seconds:dB@start"},
        {"Tap .2 stone:D5:.1:0", "x:1: nothing sounds like stone"},
        {"\nTap .2 wood:H5:.1:0", "x:2: \"H5\" should be a number: a pitch"},
        {"Tap .2 wood:D5,E5:.1:0", "x:1: \"wood:D5,E5:.1:0\" has more notes than starts"},
        {"Tap 20 wood:D5:.1:0", "x:1: an effect lasts 0.05 to 10 seconds"},
        {"Tap .2", "x:1: a layer is missing"},
    };
    for (const auto& [text, mistake] : effects)
        EXPECT_EQ(mistakeOf([&] { readEffects("x", text, band()); }), mistake) << text;
}

TEST_F(SoundWorkshop, InstrumentsAreInTuneAndEquallyLoud) {
    const std::pair<const char*, double> notes[] = {{"whistle", 86}, {"clarinet", 59}, {"cello", 45},
                                                    {"horn", 50},    {"lute", 55},     {"lute", 81},
                                                    {"bass", 38},    {"celesta", 74}};
    for (const auto& [name, pitch] : notes) {
        Note note;
        note.pitch = pitch;
        // Long enough for centsBeside, which listens from 0.3 to 0.7 seconds.
        note.seconds = 1.2;
        const Wave wave = band().find(name)->play(note);
        EXPECT_NEAR(centsBeside(wave, frequencyOf(pitch)), 0, 6) << name << " " << pitch;
        EXPECT_NEAR(toDecibels(strengthOf(wave)), 0, 1) << name << " " << pitch;
    }
}

TEST_F(SoundWorkshop, MeasuresLoudnessAsBroadcastersDo) {
    // A tone of -23 dB in both channels has -23 LUFS, and silence round it does not count.
    Stereo tone{Wave(samplesIn(20)), {}};
    // A sine's power lies 3 dB under its peak and two equal channels add 3 dB, so a peak of -23 dB
    // gives -23.
    for (int i = samplesIn(4); i < samplesIn(16); ++i)
        tone.left[i] = static_cast<float>(fromDecibels(-23) * std::sin(2 * pi * 1000 * i / rate));
    tone.right = tone.left;
    // Counting the 8 silent seconds of the 20 would bring this down by about 2.2.
    EXPECT_NEAR(loudnessOf(tone), -23, 0.1);
    EXPECT_NEAR(loudestMoment(tone), -23, 0.1);
}

TEST_F(SoundWorkshop, TheEndOfALoopRingsOnAtItsBeginning) {
    for (const bool loop : {true, false}) {
        Mix mix(1, loop);
        // The wave lasts from 0.9 to 1.1 in a mix of 1 second: its second half has to come round
        // to the beginning or be cut off.
        mix.add(Wave(samplesIn(0.2), 1), {.seconds = 0.9, .room = 0.5});
        const Stereo sound = mix.finish(Room(0.35, 0.01));
        EXPECT_GT(sound.left.back(), 0.5);
        EXPECT_EQ(sound.left[samplesIn(0.05)] > 0.5, loop);
        // Even in a loop the wave itself is over at 0.1, so what sounds here is the room alone.
        EXPECT_EQ(sound.left[samplesIn(0.2)] != 0, loop) << "the room";
    }
}
