#pragma once
// Short effects on a map object: a hit, coins, healing.

#include <string>

class ObjectBase;

// Plays once at the place that the effect's row names: feet, body or head. Nothing without a view.
void showEffect(ObjectBase& object, const std::string& effect, double higher = 0);
