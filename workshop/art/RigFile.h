#pragma once
// What the game gets of a rig: a picture for each part, and one file that engine/rigs/Rig.h plays.

#include <vector>

#include "Rig.h"
#include "Store.h"
#include "engine/data/Value.h"

std::vector<PictureOrder> partPictures(const Drawings& drawings, const Rig& rig);
Value rigFile(const Rig& rig);
