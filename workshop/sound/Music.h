#pragma once
// The band plays a score.

#include "Wave.h"

class Band;
struct Track;

// One round of the piece; its end leads into its beginning.
Stereo perform(const Track& track, const Band& band);
