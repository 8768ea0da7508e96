#include "editor/Toolbox.h"

#include <algorithm>
#include <cmath>

#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "services/animation/CsbAni.h"
#include "services/utils.h"

namespace {
std::shared_ptr<Node> pictureOf(const Toolbox::Choice& choice) {
    if (choice.picture.find("csb") != std::string::npos)
        return std::make_shared<CsbAni>(choice.id, choice.picture);
    return std::make_shared<Sprite>(choice.picture);
}
}  // namespace

Toolbox::Toolbox(std::vector<Choice> choices, Vec2 at, const Rect& seen, double cell)
    : choices_(std::move(choices)), cell_(cell) {
    const int count = static_cast<int>(choices_.size());
    constexpr int mostColumns = 8;
    columns_ = std::clamp(static_cast<int>(std::ceil(std::sqrt(count))), 1, mostColumns);
    const int rows = (count + columns_ - 1) / columns_;
    const Size grid{columns_ * cell, rows * cell};
    upperLeft_ = {std::min(std::max(at.x - grid.width / 2, seen.x), seen.x + seen.width - grid.width),
                  std::min(std::max(at.y + grid.height / 2, seen.y + grid.height), seen.y + seen.height)};
    add(utils::drawRect({upperLeft_.x - 2, upperLeft_.y - grid.height - 2, grid.width + 4, grid.height + 4},
                        {.line = {128, 128, 128}, .lineOpacity = 0.3F, .fillOpacity = 0.3F}));
    for (int i = 0; i < count; ++i)
        addCell(choices_[i], upperLeft_ + Vec2{(i % columns_ + 0.5) * cell, -(i / columns_ + 0.5) * cell});
}

void Toolbox::addCell(const Choice& choice, Vec2 centre) {
    const double icon = cell_ - 2;
    Node& frame = add(utils::drawRect(
        {-icon / 2, -icon / 2, icon, icon},
        {.line = {32, 32, 32}, .lineOpacity = 0.5F, .fill = {230, 236, 214}, .fillOpacity = 0.7F}));
    frame.name = choice.id;
    frame.setPosition(centre);
    Node& picture = frame.add(pictureOf(choice));
    // An animation stands on its feet and has no size.
    const double largest = std::max(picture.size().width, picture.size().height);
    picture.setScale(largest > 0 ? std::min(1.0, (icon - 36) / largest) : 0.7);
    picture.setPosition({0, largest > 0 ? 10.0 : -24.0});
    frame
        .add(std::make_shared<Label>(
            choice.id, TextStyle{.size = 15, .colour = white, .outline = 2, .outlineColour = black}))
        .setPosition({0, 12 - icon / 2});
}

const Toolbox::Choice* Toolbox::checkPoint(Vec2 at) const {
    const int column = static_cast<int>(std::floor((at.x - upperLeft_.x) / cell_));
    const int row = static_cast<int>(std::floor((upperLeft_.y - at.y) / cell_));
    if (column < 0 || column >= columns_ || row < 0) return nullptr;
    const std::size_t index = static_cast<std::size_t>(row) * columns_ + column;
    return index < choices_.size() ? &choices_[index] : nullptr;
}
