#pragma once
// Writes mp3 files that players repeat to the exact sample.

#include <string>

#include "Wave.h"

// The whole file. In a loop, the end is encoded as leading into the beginning.
std::string encodeMp3(const Stereo& sound, bool loop);
