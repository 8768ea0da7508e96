#include "engine/widgets/RadialBar.h"

#include <numbers>
#include <vector>

#include "engine/drawing/Canvas.h"
#include "engine/drawing/Picture.h"

RadialBar::RadialBar(std::string_view pictureName) : picture_(&picture(pictureName)) {
    setAnchor({0.5, 0.5});
    setSize(picture_->size);
}

// A fan from the middle to the edge of what is drawn, so that nothing beside it on its sheet is seen.
void RadialBar::draw(Canvas& canvas) {
    if (percent_ <= 0 || picture_->pieces.empty()) return;
    const Picture::Piece& piece = picture_->pieces.front();
    const Vec2 middle = size().middle();
    const double left = middle.x - piece.at.x, right = piece.at.width - left;
    const double below = middle.y - piece.at.y, above = piece.at.height - below;
    const auto corner = [&](Vec2 way) {
        const Vec2 at{left + way.x, below + way.y};
        const double u = at.x / piece.at.width, v = at.y / piece.at.height;
        return Canvas::Corner{middle + way, white, 1,
                              static_cast<float>(piece.left + u * (piece.right - piece.left)),
                              static_cast<float>(piece.bottom + v * (piece.top - piece.bottom))};
    };
    const int steps = std::max(1, static_cast<int>(std::ceil(percent_ / 5)));
    std::vector<Canvas::Corner> corners{corner({})};
    for (int i = 0; i <= steps; ++i) {
        const double angle = percent_ / 100 * i / steps * 2 * std::numbers::pi;
        const double x = std::sin(angle), y = std::cos(angle);
        const double reach = std::min((x < 0 ? left : right) / std::max(std::abs(x), 1e-9),
                                      (y < 0 ? below : above) / std::max(std::abs(y), 1e-9));
        corners.push_back(corner({x * reach, y * reach}));
    }
    canvas.area(corners, piece.texture);
}
