#pragma once
// Texts as pictures: fonts, line breaking for Chinese and English, outlines. Label is the node that shows
// them.

#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/data/Geometry.h"

class Texture;

enum class Align { Left, Centre, Right };

struct TextStyle {
    double size = 24;
    Colour colour = white;
    double outline = 0;
    Colour outlineColour = black;
    // Lines are broken at this width; 0 leaves them as written.
    double width = 0;
    Align align = Align::Centre;
    // A font's file name; empty picks the brush font for large texts and the plain one for small.
    std::string font;

    bool operator==(const TextStyle&) const = default;
};

struct TextBlock {
    std::vector<std::string> lines;
    Size size;
};
TextBlock arrangeText(std::string_view text, const TextStyle& style);
// A text that takes two lines, with the break where one pauses, or else near its middle.
std::string inTwoLines(std::string_view text, TextStyle style);
// Nothing for an empty text.
std::shared_ptr<Texture> drawText(const TextBlock& block, const TextStyle& style);
