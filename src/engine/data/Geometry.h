#pragma once
// Points, sizes, rectangles, colours and the transforms between coordinate systems. Coordinates run right and
// up from the lower left corner everywhere in the game; angles are degrees, clockwise.

#include <algorithm>
#include <cmath>
#include <cstdint>

struct Vec2 {
    double x = 0, y = 0;

    constexpr Vec2 operator+(Vec2 o) const { return {x + o.x, y + o.y}; }
    constexpr Vec2 operator-(Vec2 o) const { return {x - o.x, y - o.y}; }
    constexpr Vec2 operator*(double by) const { return {x * by, y * by}; }
    constexpr Vec2 operator-() const { return {-x, -y}; }
    Vec2& operator+=(Vec2 o) { return *this = *this + o; }
    constexpr bool operator==(const Vec2&) const = default;
    double length() const { return std::hypot(x, y); }
};

struct Size {
    double width = 0, height = 0;

    constexpr Size operator*(double by) const { return {width * by, height * by}; }
    constexpr Vec2 middle() const { return {width / 2, height / 2}; }
    constexpr bool operator==(const Size&) const = default;
};

struct Rect {
    double x = 0, y = 0, width = 0, height = 0;

    constexpr bool contains(Vec2 p) const {
        return p.x >= x && p.y >= y && p.x <= x + width && p.y <= y + height;
    }
    constexpr Vec2 centre() const { return {x + width / 2, y + height / 2}; }
    constexpr bool isEmpty() const { return width <= 0 || height <= 0; }
    constexpr Rect cutTo(const Rect& o) const {
        const double left = std::max(x, o.x), low = std::max(y, o.y);
        return {left, low, std::max(0.0, std::min(x + width, o.x + o.width) - left),
                std::max(0.0, std::min(y + height, o.y + o.height) - low)};
    }
    constexpr bool operator==(const Rect&) const = default;
};

struct Colour {
    std::uint8_t r = 255, g = 255, b = 255;

    constexpr bool operator==(const Colour&) const = default;
};
inline constexpr Colour white{255, 255, 255}, black{0, 0, 0};

// What a node's own colour and opacity, and those it inherits, come to; each part from 0 to 1.
struct Tint {
    float r = 1, g = 1, b = 1, a = 1;

    constexpr Tint operator*(const Tint& o) const { return {r * o.r, g * o.g, b * o.b, a * o.a}; }
};

// x' = a x + c y + tx, y' = b x + d y + ty
struct Transform {
    double a = 1, b = 0, c = 0, d = 1, tx = 0, ty = 0;

    constexpr Vec2 apply(Vec2 p) const { return {a * p.x + c * p.y + tx, b * p.x + d * p.y + ty}; }
    // First `inner`, then this.
    constexpr Transform operator*(const Transform& inner) const {
        return {a * inner.a + c * inner.b,        b * inner.a + d * inner.b,
                a * inner.c + c * inner.d,        b * inner.c + d * inner.d,
                a * inner.tx + c * inner.ty + tx, b * inner.tx + d * inner.ty + ty};
    }
    // The identity for a transform that flattens everything and so has no inverse.
    constexpr Transform inverse() const {
        const double area = a * d - b * c;
        if (area == 0) return {};
        return {d / area, -b / area, -c / area, a / area, (c * ty - d * tx) / area, (b * tx - a * ty) / area};
    }
};
