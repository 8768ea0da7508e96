#pragma once
// Drawn pictures as pixels, and the file format they are kept in. QOI is as small as PNG here and decoded
// four times as fast: 12 ms in place of 44 to 60 ms for 2048 x 1152.

#include <cstddef>
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

// Red, green, blue, alpha; the colours are not multiplied with alpha.
struct Pixels {
    int width = 0, height = 0;
    std::vector<std::uint8_t> bytes;

    Pixels() = default;
    Pixels(int w, int h)
        : width(w), height(h), bytes(static_cast<std::size_t>(w) * static_cast<std::size_t>(h) * 4) {}
    std::uint8_t* at(int x, int y) { return bytes.data() + offset(x, y); }
    const std::uint8_t* at(int x, int y) const { return bytes.data() + offset(x, y); }

 private:
    std::size_t offset(int x, int y) const {
        return (static_cast<std::size_t>(y) * static_cast<std::size_t>(width) + static_cast<std::size_t>(x)) *
               4;
    }
};

// What is left of a drawn picture without its transparent margin, and where that part lies, in pixels.
struct Drawn {
    int left = 0, top = 0;
    Pixels pixels;
};

// Draws an SVG document with this many pixels to a unit; throws Fault when it is broken.
Pixels draw(const std::string& document, int width, int height, double pixelsPerUnit);
Drawn trimmed(const Pixels& whole);
// Gives transparent pixels beside the picture the colour of their neighbours, so that smooth scaling does not
// mix a dark seam into its edge.
void spreadEdges(Pixels& pixels);

std::string toQoi(const Pixels& pixels);
Pixels fromQoi(std::string_view file);
