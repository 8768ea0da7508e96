/*
 * Draws SVG documents into pixels with librsvg and Cairo, prepares them for smooth scaling, and
 * writes and reads them as QOI. draw() undoes Cairo's multiplication with alpha, so the other
 * functions work on plain red, green, blue and alpha. toQoi() and fromQoi() must stay mirror
 * images: both begin with firstPixel and a table of 64 zeroed colours, and both find a colour's
 * place in it with slot().
 */
#include "Pixels.h"

#include <librsvg/rsvg.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <cstring>
#include <memory>

#include "Fault.h"

namespace {
template <class Thing, auto release>
struct Releaser {
    void operator()(Thing* thing) const { release(thing); }
};
using Surface = std::unique_ptr<cairo_surface_t, Releaser<cairo_surface_t, cairo_surface_destroy>>;
using Pen = std::unique_ptr<cairo_t, Releaser<cairo_t, cairo_destroy>>;
using Handle = std::unique_ptr<RsvgHandle, Releaser<RsvgHandle, g_object_unref>>;

// Cairo keeps blue, green, red, alpha in this order, multiplied with alpha.
void fromCairo(const std::uint8_t* from, std::uint8_t* to, int count) {
    for (int i = 0; i < count; ++i, from += 4, to += 4) {
        const int alpha = from[3];
        // Skipping these avoids a division by zero and leaves the zeros that Pixels starts with.
        // Below, half of alpha is added to round to the nearest: a stored 64 at alpha 128 gives
        // (16320 + 64) / 128 = 128.
        if (alpha == 0) continue;
        for (int c = 0; c < 3; ++c)
            to[c] = static_cast<std::uint8_t>(std::min(255, (from[2 - c] * 255 + alpha / 2) / alpha));
        to[3] = from[3];
    }
}

// Looks at alpha alone. The step is in bytes: 4 goes along a row, width * 4 goes down a column.
bool isEmpty(const std::uint8_t* pixel, int count, int step) {
    for (int i = 0; i < count; ++i)
        if (pixel[i * step + 3] != 0) return false;
    return true;
}
}  // namespace

Pixels draw(const std::string& document, int width, int height, double pixelsPerUnit) {
    GError* error = nullptr;
    const Handle handle(
        rsvg_handle_new_from_data(reinterpret_cast<const guint8*>(document.data()), document.size(), &error));
    if (!handle) throw Fault(error->message);
    Pixels pixels(static_cast<int>(std::lround(width * pixelsPerUnit)),
                  static_cast<int>(std::lround(height * pixelsPerUnit)));
    const Surface surface(cairo_image_surface_create(CAIRO_FORMAT_ARGB32, pixels.width, pixels.height));
    const Pen pen(cairo_create(surface.get()));
    const RsvgRectangle whole{0, 0, static_cast<double>(pixels.width), static_cast<double>(pixels.height)};
    if (!rsvg_handle_render_document(handle.get(), pen.get(), &whole, &error)) throw Fault(error->message);
    // Cairo wants a flush before its memory is read directly. Its rows may be padded, so the loop
    // advances by the stride and not by width * 4.
    cairo_surface_flush(surface.get());
    const std::uint8_t* row = cairo_image_surface_get_data(surface.get());
    for (int y = 0; y < pixels.height; ++y, row += cairo_image_surface_get_stride(surface.get()))
        fromCairo(row, pixels.at(0, y), pixels.width);
    return pixels;
}

Drawn trimmed(const Pixels& whole) {
    int left = 0, top = 0, right = whole.width, bottom = whole.height;
    while (top < bottom && isEmpty(whole.at(0, top), whole.width, 4)) ++top;
    while (bottom > top && isEmpty(whole.at(0, bottom - 1), whole.width, 4)) --bottom;
    // Has to come before the columns are searched: those loops have no bound of their own and end
    // only because a visible pixel is left between top and bottom.
    if (top == bottom) return {};
    const auto isColumnEmpty = [&](int x) {
        return isEmpty(whole.at(x, top), bottom - top, whole.width * 4);
    };
    while (isColumnEmpty(left)) ++left;
    while (isColumnEmpty(right - 1)) --right;
    Drawn part{left, top, Pixels(right - left, bottom - top)};
    for (int y = top; y < bottom; ++y)
        std::memcpy(part.pixels.at(0, y - top), whole.at(left, y),
                    static_cast<std::size_t>(right - left) * 4);
    return part;
}

void spreadEdges(Pixels& pixels) {
    const Pixels before = pixels;
    for (int y = 0; y < pixels.height; ++y)
        for (int x = 0; x < pixels.width; ++x) {
            // Only colour is written and alpha stays 0, so a pixel coloured here never counts as a
            // neighbour itself, and the colour reaches just one pixel out.
            if (before.at(x, y)[3] != 0) continue;
            std::array<int, 3> sum{};
            int count = 0;
            for (int ny = std::max(0, y - 1); ny <= std::min(pixels.height - 1, y + 1); ++ny)
                for (int nx = std::max(0, x - 1); nx <= std::min(pixels.width - 1, x + 1); ++nx) {
                    const std::uint8_t* near = before.at(nx, ny);
                    if (near[3] == 0) continue;
                    ++count;
                    for (std::size_t c = 0; c < 3; ++c) sum[c] += near[c];
                }
            // A plain mean, not weighted by alpha: reds of 200 and 100 give 150. Without a visible
            // neighbour count is 0, and the pixel stays as it was.
            for (std::size_t c = 0; count && c < 3; ++c)
                pixels.at(x, y)[c] = static_cast<std::uint8_t>(sum[c] / count);
        }
}

namespace {
using Pixel = std::array<std::uint8_t, 4>;
constexpr Pixel firstPixel{0, 0, 0, 255};
// The length is given because the text would otherwise end at its first zero byte.
constexpr std::string_view ending{"\0\0\0\0\0\0\0\1", 8};

std::size_t slot(const Pixel& p) { return (p[0] * 3u + p[1] * 5u + p[2] * 7u + p[3] * 11u) % 64; }
char byte(int value) { return static_cast<char>(value); }

// Highest byte first, as fromQoi() puts it together again: 300 becomes 0, 0, 1, 44.
void appendNumber(std::string& to, int value) {
    for (int shift = 24; shift >= 0; shift -= 8) to += byte(value >> shift);
}

// A pixel of the same opacity as the one before, as briefly as the format can say it.
void appendColour(std::string& to, const Pixel& before, const Pixel& now) {
    // Steps wrap around at 256: from 255 to 0 is -255, which becomes 1. The decoder adds in bytes
    // and wraps the same way.
    const auto step = [&](std::size_t c) { return static_cast<std::int8_t>(now[c] - before[c]); };
    const int red = step(0), green = step(1), blue = step(2);
    const auto within = [](int value, int least, int most) { return value >= least && value <= most; };
    if (within(red, -2, 1) && within(green, -2, 1) && within(blue, -2, 1)) {
        // Steps of 1, 0 and -1 give 0x40 | 3 << 4 | 2 << 2 | 1 = 0x79.
        to += byte(0x40 | (red + 2) << 4 | (green + 2) << 2 | (blue + 2));
    } else if (within(green, -32, 31) && within(red - green, -8, 7) && within(blue - green, -8, 7)) {
        // Red and blue are told as differences from green, so steps of 12, 10 and 8 still fit:
        // they give 0xaa and 0xa6.
        to += byte(0x80 | (green + 32));
        to += byte((red - green + 8) << 4 | (blue - green + 8));
    } else {
        to += byte(0xfe);
        to.append(reinterpret_cast<const char*>(now.data()), 3);
    }
}
}  // namespace

std::string toQoi(const Pixels& pixels) {
    std::string file = "qoif";
    appendNumber(file, pixels.width);
    appendNumber(file, pixels.height);
    // With these two bytes the header is 4 + 4 + 4 + 2 = 14 bytes long, which is what fromQoi()
    // skips.
    file += byte(4);
    file += byte(0);
    std::array<Pixel, 64> seen{};
    Pixel before = firstPixel;
    int same = 0;
    const auto endRun = [&] {
        if (same) file += byte(0xc0 | (same - 1));
        same = 0;
    };
    for (std::size_t at = 0; at < pixels.bytes.size(); at += 4) {
        Pixel now;
        std::memcpy(now.data(), &pixels.bytes[at], 4);
        if (now == before) {
            // A run ends at 62, written as 0xfd. Lengths of 63 and 64 would come out as 0xfe and
            // 0xff, which announce whole colours.
            if (++same == 62) endRun();
            continue;
        }
        endRun();
        Pixel& known = seen[slot(now)];
        if (known == now) {
            file += byte(static_cast<int>(slot(now)));
        } else if (now[3] == before[3]) {
            appendColour(file, before, now);
        } else {
            file += byte(0xff);
            file.append(reinterpret_cast<const char*>(now.data()), 4);
        }
        known = before = now;
    }
    // The picture may end in the middle of a run, which no other pixel would then close.
    endRun();
    return file.append(ending);
}

Pixels fromQoi(std::string_view file) {
    const auto* from = reinterpret_cast<const std::uint8_t*>(file.data());
    const auto number = [&](int at) {
        return from[at] << 24 | from[at + 1] << 16 | from[at + 2] << 8 | from[at + 3];
    };
    Pixels pixels(number(4), number(8));
    std::array<Pixel, 64> seen{};
    Pixel now = firstPixel;
    int same = 0;
    from += 14;
    for (std::size_t at = 0; at < pixels.bytes.size(); at += 4) {
        if (same) {
            --same;
        } else {
            const int code = *from++;
            // Tested first, because the two upper bits of these codes are those of a run. 0xfe
            // brings three bytes and leaves alpha as it was.
            if (code == 0xff || code == 0xfe) {
                const std::size_t parts = code == 0xff ? 4 : 3;
                std::memcpy(now.data(), from, parts);
                from += parts;
            } else if (code >> 6 == 0) {
                now = seen[static_cast<std::size_t>(code)];
            } else if (code >> 6 == 1) {
                for (int c = 0; c < 3; ++c)
                    now[static_cast<std::size_t>(c)] +=
                        static_cast<std::uint8_t>((code >> (4 - 2 * c) & 3) - 2);
            } else if (code >> 6 == 2) {
                const int green = (code & 63) - 32, rest = *from++;
                // For 0xaa and 0xa6, green is 42 - 32 = 10, red 10 - 8 + 10 = 12 and blue 10 - 8 +
                // 6 = 8.
                now[0] += static_cast<std::uint8_t>(green - 8 + (rest >> 4));
                now[1] += static_cast<std::uint8_t>(green);
                now[2] += static_cast<std::uint8_t>(green - 8 + (rest & 15));
            } else {
                // This pixel is already the first of the run, so the code holds how many are still
                // to follow: 0xc1 means this one and one more.
                same = code & 63;
            }
            seen[slot(now)] = now;
        }
        std::memcpy(&pixels.bytes[at], now.data(), 4);
    }
    return pixels;
}
