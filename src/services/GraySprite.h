#pragma once
// Grey shading of what is locked, too dear or not available.

#include "engine/nodes/Sprite.h"

inline void EnableGraySprite(Sprite& sprite) { sprite.setGrey(true); }
inline void DisableGraySprite(Sprite& sprite) { sprite.setGrey(false); }
