#pragma once
// What is seen where something strikes the ground, or spreads over everybody round a place.

#include <memory>
#include <string>

#include "engine/data/Geometry.h"

class Action;
class Node;
class Sprite;

// An effect, which is given back so that it can be changed; or plain smoke with a ring as wide as it reaches,
// for whatever has no effect of its own.
Sprite* showBurst(Node& layer, const std::string& effect, Vec2 place, double radius);

// For what stays a moment, not always the same one, and then fades.
std::shared_ptr<Action> fadeAway(double seconds);

// An effect; or a picture as wide as it reaches, which fades after some seconds.
void showSpread(Node& layer, const std::string& image, Vec2 centre, double radius, double seconds);
