#pragma once
// How loud something sounds, in LUFS (ITU-R BS.1770), and how near it comes to full scale.

#include "Wave.h"

// The whole of a piece, its silent and very soft moments left out.
double loudnessOf(const Stereo& sound);
// The loudest tenth of a second: what counts for short effects.
double loudestMoment(const Stereo& sound);
// The same for one voice, as a factor on its samples: by this all instruments are made equally strong.
double strengthOf(const Wave& wave);
Wave atStrength(Wave wave, double strength);
// How strongly the ear takes a steady tone of this frequency.
double earWeight(double frequency);
double peakOf(const Stereo& sound);
