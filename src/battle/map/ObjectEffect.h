#pragma once
// Short effects on map objects and on the ground: a hit, coins, healing, an explosion.

#include <memory>
#include <string>

#include "engine/data/Geometry.h"
#include "engine/drawing/Text.h"

class Node;
class ObjectBase;
class Sprite;

// Tables name an image by the path of a picture, which contains "png", or else by an effect.
bool isPicture(const std::string& image);
// The picture, or the effect playing for ever. What is not drawn yet is one line in the log, and not seen.
std::shared_ptr<Sprite> makeImage(const std::string& image);

// Plays once at the place that the effect's row names: feet, body or head. Nothing without a view.
void showEffect(ObjectBase& object, const std::string& effect, double higher = 0);
// Plays once on the ground, within a layer of the map. Gives what is seen, so that it can be made larger.
Sprite& showEffectAt(Node& layer, const std::string& effect, Vec2 place, int zOrder);
// Of words over something that the player shall notice.
TextStyle mapWordStyle();
