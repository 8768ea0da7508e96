#pragma once
// Texts on popups, in the game's font.

#include <memory>
#include <optional>
#include <string>

#include "engine/Node.h"
#include "engine/Text.h"

class Label;

// Into a label of a layout; with an outline when one is given.
void writeText(Label& label, const std::string& text, std::optional<double> outline = {});

// "$" begins and ends what is highlighted: "Wim hits $12%$ harder." Held by its middle; lines break at the
// style's width.
std::shared_ptr<Node> markedText(const std::string& text, const TextStyle& plain, Colour highlight);
