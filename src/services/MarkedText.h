#pragma once
// A text in which "$" begins and ends what is highlighted: "Wim hits $12%$ harder."

#include <memory>
#include <string>

#include "engine/Node.h"
#include "engine/Text.h"

// Held by its middle; lines break at the style's width.
std::shared_ptr<Node> markedText(const std::string& text, const TextStyle& plain, Colour highlight);
