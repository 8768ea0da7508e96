/*
 * Draws the fill first and then each line over it as a thin rectangle, both as areas with coloured
 * corners.
 */
#include "engine/nodes/Outline.h"

#include "engine/drawing/Canvas.h"

namespace {
void drawLine(Canvas& canvas, Vec2 from, Vec2 to, const Outline::Look& look) {
    const Vec2 way = to - from;
    if (way.length() == 0) return;
    // Half the width, at right angles to the line, with a width of at least 1: from (0, 0) to (3,
    // 4) with width 2 this is (-0.8, 0.6).
    const Vec2 aside = Vec2{-way.y, way.x} * (std::max(1.0, look.width) / 2 / way.length());
    const auto corner = [&](Vec2 at) { return Canvas::Corner{at, look.line, look.lineOpacity}; };
    const Canvas::Corner corners[] = {corner(from + aside), corner(to + aside), corner(to - aside),
                                      corner(from - aside)};
    canvas.area(corners);
}
}  // namespace

void Outline::draw(Canvas& canvas) {
    if (look_.fillOpacity > 0) {
        std::vector<Canvas::Corner> corners;
        for (const Vec2 point : points_) corners.push_back({point, look_.fill, look_.fillOpacity});
        canvas.area(corners);
    }
    for (std::size_t i = 1; i < points_.size(); ++i) drawLine(canvas, points_[i - 1], points_[i], look_);
    // With two points this would draw the same line twice.
    if (look_.closed && points_.size() > 2) drawLine(canvas, points_.back(), points_.front(), look_);
}
