#include "Music.h"

#include <algorithm>

#include "Band.h"
#include "Loudness.h"
#include "Mix.h"
#include "Score.h"
#include "engine/data/Random.h"

namespace {
constexpr double loudness = -23;        // LUFS
constexpr double underTune = 5;         // the counter line, in decibels
constexpr double ringingTune = 4;       // a plucked or struck tune dies away, so it begins louder
constexpr double unsteadyTime = 0.005;  // seconds
constexpr double unsteadyLoudness = 0.07;

class Performance {
 public:
    Performance(const Track& track, const Band& band)
        : track_(track),
          band_(band),
          mix_(track.seconds(), true),
          random_(std::hash<std::string>()(track.name)) {}

    Stereo play() {
        for (const Passage& passage : track_.form) {
            const Section& section = track_.sections.find(passage.section)->second;
            softness_ = fromDecibels(-passage.soft);
            playLine(section.tune, passage.tune, 0);
            playLine(section.under, passage.under, underTune);
            for (int back = 0; back < passage.backs; ++back) playBack(track_.backs[back], section);
            start_ += section.bars * track_.unitsInBar;
        }
        Stereo sound = mix_.finish(Room(1.35, 0.018));
        const auto gain = static_cast<float>(fromDecibels(loudness - loudnessOf(sound)));
        for (Wave* wave : {&sound.left, &sound.right})
            for (float& sample : *wave) sample *= gain;
        return sound;
    }

 private:
    void playLine(const std::vector<Tone>& tones, const Musician& player, double decibelsUnder) {
        if (player.instrument.empty()) return;
        const bool rings = band_.find(player.instrument)->rings();
        const double level = fromDecibels((rings ? ringingTune : 0) - decibelsUnder);
        for (std::size_t i = 0; i < tones.size(); ++i) {
            const Tone& tone = tones[i];
            const Tone* before = i > 0 ? &tones[i - 1] : nullptr;
            const Tone* after = i + 1 < tones.size() ? &tones[i + 1] : nullptr;
            Note note;
            note.pitch = tone.pitch + 12 * player.octave;
            if (before && joined(*before, tone)) note.from = before->pitch + 12 * player.octave;
            note.joinsNext = after && joined(tone, *after);
            // Without a breath before it, nobody hears a note begin anew.
            const bool breath = after && touching(tone, *after) && !note.joinsNext;
            play(player.instrument, note, tone.start,
                 breath ? tone.length - std::min(0.12, tone.length / 4) : tone.length, level);
        }
    }
    // Quick notes are slurred into the next; longer ones let it begin anew.
    static bool joined(const Tone& first, const Tone& second) {
        return touching(first, second) && first.length <= 1 && first.pitch != second.pitch;
    }
    static bool touching(const Tone& first, const Tone& second) {
        return first.start + first.length > second.start - 0.01;
    }

    void playBack(const Back& back, const Section& section) {
        const double level = fromDecibels(-band_.seat(back.instrument).back);
        for (int bar = 0; bar < section.bars; ++bar)
            for (const Stroke& stroke : back.bars[bar % back.bars.size()])
                playStroke(back.instrument, stroke, bar * track_.unitsInBar + stroke.start, section.chords,
                           level);
    }

    // A held note moves on when the chord changes below it.
    void playStroke(const std::string& instrument, const Stroke& stroke, double start,
                    const std::vector<Chord>& chords, double level) {
        const double lowest = band_.seat(instrument).lowest;
        if (lowest == 0) {
            Note note;
            note.stroke = stroke.note == '1' ? 0 : stroke.note == '3' ? 1 : 2;
            return play(instrument, note, start, stroke.length, level);
        }
        const double end = start + stroke.length;
        for (std::size_t i = 0; i < chords.size(); ++i) {
            const double from = std::max(start, chords[i].start);
            const double to = i + 1 < chords.size() ? std::min(end, chords[i + 1].start) : end;
            if (from < to)
                playChord(instrument, stroke.note, from, to - from, chords[i].pitches, lowest, level);
        }
    }
    void playChord(const std::string& instrument, char which, double start, double length,
                   const std::vector<double>& chord, double lowest, double level) {
        std::vector<double> pitches = chord;
        if (which != '*') pitches = {chord[which == '3' ? 1 : which == '5' ? 2 : 0]};
        for (double& pitch : pitches) {
            while (pitch >= lowest + 12) pitch -= 12;
            while (pitch < lowest) pitch += 12;
            if (which == '8') pitch += 12;
        }
        std::ranges::sort(pitches);
        // Fingers and voices come one after the other, the lowest first.
        double late = 0;
        for (double pitch : pitches) {
            Note note;
            note.pitch = pitch;
            play(instrument, note, start, length, level / std::sqrt(pitches.size()), late);
            late += 0.009;
        }
    }

    void play(const std::string& name, Note note, double start, double length, double level,
              double late = 0) {
        const Instrument& instrument = *band_.find(name);
        const Seat& seat = band_.seat(name);
        const double from = track_.secondsAt(start_ + start), to = track_.secondsAt(start_ + start + length);
        note.seconds = to - from;
        note.seed = static_cast<std::uint64_t>(random_.real() * 1e15);
        // Four bars make one gentle arch.
        const double arch = std::sin(pi * std::fmod(start / track_.unitsInBar, 4) / 4);
        note.loudness = softness_ * (0.9 + 0.1 * arch) * (1 + unsteadyLoudness * (2 * random_.real() - 1));
        const double wavering = unsteadyTime * (2 * random_.real() - 1);
        mix_.add(instrument.play(note),
                 {from + late + wavering - instrument.early(note), level, seat.place, seat.room});
    }

    const Track& track_;
    const Band& band_;
    Mix mix_;
    Random random_;
    double start_ = 0;     // units before the running passage
    double softness_ = 1;  // of the running passage
};
}  // namespace

Stereo perform(const Track& track, const Band& band) { return Performance(track, band).play(); }
