#pragma once
// A sheet to look at: pictures laid on the ground they are seen on, with words beside them.

#include <cairo.h>

#include <filesystem>
#include <string>

#include "Pixels.h"

class Board {
 public:
    Board(int width, int height);
    ~Board();
    Board(const Board&) = delete;
    Board& operator=(const Board&) = delete;

    // "meadow", "desert", "snow", "swamp", "lava", "paper", "wood", or a colour like "#86c64e".
    void ground(double x, double y, double width, double height, const std::string& name);
    void words(double x, double y, const std::string& text, double size = 13);
    // The picture's pixels through this matrix, from their upper left corner.
    void picture(const Pixels& pixels, const cairo_matrix_t& place, double opacity = 1);
    void save(const std::filesystem::path& file) const;

 private:
    cairo_surface_t* surface_;
    cairo_t* pen_;
};
