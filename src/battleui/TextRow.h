#pragma once
// One line of words and small pictures, held by its middle: "Pay <diamond> 5 to revive now?"

#include <memory>
#include <string>
#include <vector>

#include "engine/nodes/Node.h"

std::shared_ptr<Node> outlinedWord(const std::string& text, double size, Colour colour = white,
                                   double outline = 2);

// Made smaller when it is wider than `width`.
std::shared_ptr<Node> textRow(const std::vector<std::shared_ptr<Node>>& pieces, double width);
