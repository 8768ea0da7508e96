/*
 * Cuts one cell out of each picture and pastes the cells, row by row, onto a sheet that is written
 * as a PNG. The cells stay in memory until the destructor frees them, so saving does not use them
 * up.
 */
#include "support/ContactSheet.h"

#include <SDL_image.h>

namespace {
SDL_Surface* empty(int width, int height) {
    return SDL_CreateRGBSurfaceWithFormat(0, width, height, 24, SDL_PIXELFORMAT_RGB24);
}
}  // namespace

ContactSheet::~ContactSheet() {
    for (SDL_Surface* cell : cells_) SDL_FreeSurface(cell);
}

void ContactSheet::add(const std::filesystem::path& picture, Vec2 middle) {
    const int width = static_cast<int>(cell_.width), height = static_cast<int>(cell_.height);
    // SDL clips what reaches over the picture's edge; that part of the cell stays black.
    const SDL_Rect cut{static_cast<int>(middle.x) - width / 2, static_cast<int>(middle.y) - height / 2, width,
                       height};
    SDL_Surface* whole = IMG_Load(picture.c_str());
    cells_.push_back(empty(width, height));
    SDL_BlitSurface(whole, &cut, cells_.back(), nullptr);
    SDL_FreeSurface(whole);
}

void ContactSheet::save(const std::filesystem::path& file) const {
    if (cells_.empty()) return;
    constexpr int gap = 4;
    const int width = static_cast<int>(cell_.width) + gap, height = static_cast<int>(cell_.height) + gap;
    // Rounded up, so that a last row may be partly filled: 7 cells in 3 columns give (7 + 2) / 3 =
    // 3 rows.
    const int count = static_cast<int>(cells_.size()), rows = (count + columns_ - 1) / columns_;
    SDL_Surface* sheet = empty(columns_ * width, rows * height);
    for (int i = 0; i < count; ++i) {
        SDL_Rect place{i % columns_ * width, i / columns_ * height, 0, 0};
        SDL_BlitSurface(cells_[i], nullptr, sheet, &place);
    }
    IMG_SavePNG(sheet, file.c_str());
    SDL_FreeSurface(sheet);
}
