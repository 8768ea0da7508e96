#pragma once
// A piece of music as its composer writes it: sections with a tune, a counter line and chords, a few patterns
// to accompany them, and the order in which players take them up. docs/sound.md explains the notation.

#include <map>
#include <string>
#include <string_view>
#include <vector>

class Band;

// Times are counted in units, the columns of the notation, from the beginning of the section.
struct Tone {
    double start = 0, length = 0;
    double pitch = 0;
};
struct Chord {
    double start = 0;
    std::vector<double> pitches;  // root, third, fifth and perhaps seventh
};
struct Section {
    int bars = 0;
    std::vector<Tone> tune, under;
    std::vector<Chord> chords;
};

struct Musician {
    std::string instrument;  // empty: nobody
    int octave = 0;
};
// A section as it is played once.
struct Passage {
    std::string section;
    Musician tune, under;
    int backs = 0;    // how many of the accompanying patterns are played
    double soft = 0;  // decibels below the loudest passages
};

// What an accompanying player does: 1, 3, 5 and 8 are notes of the chord, * is all of it; drums have three
// strokes.
struct Stroke {
    double start = 0, length = 0;
    char note = 0;
};
struct Back {
    std::string instrument;
    std::vector<std::vector<Stroke>> bars;  // repeated over the section
};

struct Track {
    std::string name;
    int unitsInBar = 0;
    double unitsInMinute = 0;
    double swing = 0.5;  // share of the first of two units
    std::vector<Passage> form;
    std::vector<Back> backs;
    std::map<std::string, Section, std::less<>> sections;

    double secondsAt(double unit) const;
    double seconds() const;
};

// Throws a Mistake.
Track readScore(const std::string& file, std::string_view text, const Band& band);
