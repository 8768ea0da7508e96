#pragma once
// Finds room for many pictures on few sheets.

#include <vector>

struct Box {
    int width = 0, height = 0;
    // Where it came to lie.
    int sheet = 0, x = 0, y = 0;
};
struct SheetSize {
    int width = 0, height = 0;
};

// Larger sheets hold up a frame of the game when they are handed to the graphics card.
constexpr int longestSide = 2048;
// Transparent pixels between neighbours and at the rim, so that smooth scaling sees none of them.
constexpr int padding = 2;

std::vector<SheetSize> pack(std::vector<Box>& boxes);
