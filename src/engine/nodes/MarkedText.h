#pragma once
// A text in which "$" begins and ends what is highlighted: "Sends $6 to 9$ monsters back". Lines are broken
// as in a Label, and it is held by its middle.

#include <string>

#include "engine/drawing/Text.h"
#include "engine/nodes/Node.h"

class MarkedText : public Node {
 public:
    MarkedText(const std::string& text, const TextStyle& style, Colour highlight);
};
