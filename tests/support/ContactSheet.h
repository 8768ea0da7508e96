#pragma once
// Parts of the screen side by side on one large picture, to be compared at a glance.

#include <filesystem>
#include <vector>

#include "engine/data/Geometry.h"

struct SDL_Surface;

class ContactSheet {
 public:
    ContactSheet(Size cell, int columns) : cell_(cell), columns_(columns) {}
    ~ContactSheet();
    ContactSheet(const ContactSheet&) = delete;
    ContactSheet& operator=(const ContactSheet&) = delete;

    // What lies round this pixel, counted from the picture's upper left corner.
    void add(const std::filesystem::path& picture, Vec2 middle);
    void save(const std::filesystem::path& file) const;

 private:
    const Size cell_;
    const int columns_;
    std::vector<SDL_Surface*> cells_;
};
