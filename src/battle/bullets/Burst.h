#pragma once
// What is seen where a shell or something from the sky strikes the ground.

#include <string>

#include "engine/Geometry.h"

class Node;
class Sprite;

// An effect, which is given back so that it can be changed; or plain smoke with a ring as wide as it reaches,
// for whatever has no effect of its own.
Sprite* showBurst(Node& layer, const std::string& effect, Vec2 place, double radius);
