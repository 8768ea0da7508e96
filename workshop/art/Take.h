#pragma once
// Takes a thing out of a large sheet of drawings into a file of its own, with the paints that it needs and
// only those: "thumpling" with all its parts "thumpling__head", "thumpling__club" ...

#include <string>
#include <vector>

#include "Drawings.h"

struct Taken {
    std::string drawing;  // the new SVG file
    std::string rest;     // how the parts of a unit are turned when it stands still, for its animations
};
Taken take(const Drawings& drawings, const Element& sheet, const std::vector<std::string>& ids);
