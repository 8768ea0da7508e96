/*
 * Paints grounds, words and pictures one over another onto a cairo image and saves it as a PNG.
 * The surface and its pen live as long as the Board. What is drawn later covers what was drawn
 * before, so a ground has to come before the things that lie on it. ground() and words() each set
 * their own colour, and picture() puts the pen back as it found it.
 */
#include "Board.h"

#include <algorithm>
#include <cstdlib>

#include "Fault.h"

namespace {
constexpr std::pair<std::string_view, std::string_view> grounds[] = {
    {"meadow", "#86c64e"}, {"desert", "#efc873"}, {"snow", "#e2f0fa"}, {"swamp", "#6f9350"},
    {"lava", "#5f4b5b"},   {"paper", "#fdf0cf"},  {"wood", "#b0713a"}, {"road", "#e6c488"}};

void useColour(cairo_t* pen, std::string_view name) {
    const auto* found =
        std::ranges::find(grounds, name, &std::pair<std::string_view, std::string_view>::first);
    // A name that is no ground is taken for a colour itself.
    const std::string colour(found == std::end(grounds) ? name : found->second);
    // Skips the # and reads hexadecimal digits: #86c64e has 0x86 = 134 as its red, and 134 / 255
    // is about 0.53.
    const long bits = std::strtol(colour.c_str() + 1, nullptr, 16);
    const auto part = [&](int shift) { return static_cast<double>(bits >> shift & 255) / 255; };
    cairo_set_source_rgb(pen, part(16), part(8), part(0));
}
}  // namespace

Board::Board(int width, int height)
    : surface_(cairo_image_surface_create(CAIRO_FORMAT_RGB24, width, height)), pen_(cairo_create(surface_)) {}

Board::~Board() {
    cairo_destroy(pen_);
    cairo_surface_destroy(surface_);
}

void Board::ground(double x, double y, double width, double height, const std::string& name) {
    useColour(pen_, name);
    cairo_rectangle(pen_, x, y, width, height);
    cairo_fill(pen_);
}

void Board::words(double x, double y, const std::string& text, double size) {
    cairo_select_font_face(pen_, "WenQuanYi Micro Hei", CAIRO_FONT_SLANT_NORMAL, CAIRO_FONT_WEIGHT_NORMAL);
    cairo_set_font_size(pen_, size);
    useColour(pen_, "#2b1a14");
    cairo_move_to(pen_, x, y);
    cairo_show_text(pen_, text.c_str());
}

void Board::picture(const Pixels& pixels, const cairo_matrix_t& place, double opacity) {
    if (pixels.width == 0) return;
    cairo_surface_t* image = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, pixels.width, pixels.height);
    for (int y = 0; y < pixels.height; ++y) {
        std::uint8_t* to = cairo_image_surface_get_data(image) + y * cairo_image_surface_get_stride(image);
        const std::uint8_t* from = pixels.at(0, y);
        for (int x = 0; x < pixels.width; ++x, from += 4, to += 4) {
            // cairo keeps blue first on little-endian machines, and wants colours already
            // multiplied by their opacity: a red of 200 at opacity 128 is stored as 100.
            for (int c = 0; c < 3; ++c) to[c] = static_cast<std::uint8_t>(from[2 - c] * from[3] / 255);
            to[3] = from[3];
        }
    }
    // cairo has to be told that its pixels were written to directly.
    cairo_surface_mark_dirty(image);
    cairo_save(pen_);
    cairo_transform(pen_, &place);
    cairo_set_source_surface(pen_, image, 0, 0);
    cairo_pattern_set_filter(cairo_get_source(pen_), CAIRO_FILTER_GOOD);
    cairo_paint_with_alpha(pen_, opacity);
    cairo_restore(pen_);
    cairo_surface_destroy(image);
}

void Board::save(const std::filesystem::path& file) const {
    if (cairo_surface_write_to_png(surface_, file.c_str()) != CAIRO_STATUS_SUCCESS)
        throw Fault("cannot write " + file.string());
}
