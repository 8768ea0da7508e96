#include "battleui/towers/SideBox.h"

#include <algorithm>

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/runtime/MapRuntime.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Image.h"

SideBox::SideBox(double leftmost) : leftmost_(leftmost) {
    setVisible(false);
    board_ = &add(std::make_shared<Image>("ui/hall/heroHome/rightBg.png", Rect{20, 20, 32, 32}));
    inside_ = &add(std::make_shared<Node>());
}

void SideBox::onTap(std::function<void()> action) {
    board_->onClick([action = std::move(action)](Node&) { action(); });
}

void SideBox::showFor(Vec2 slot) {
    slot_ = slot;
    setVisible(true);
    tick(0);
}

double SideBox::describe(Label& text, const std::string& words, double width, double below) {
    constexpr double height = 160, longer = 20;
    constexpr std::size_t longText = 40;  // bytes
    text.setText(inTwoLines(words, text.style()));
    const bool isLong = words.size() > longText || text.size().height > 1.5 * text.style().size;
    const double whole = height + (isLong ? longer : 0);
    board_->setFixedSize({width, whole});
    text.setPosition({0, whole / 2 - below - (isLong ? longer / 2 : 0)});
    return whole / 2;
}

Rect SideBox::place() const {
    const Size size = board_->size() * battleScale();
    const Vec2 middle = toStage().apply({});
    return {middle.x - size.width / 2, middle.y - size.height / 2, size.width, size.height};
}

// Level with its ring, but never over the edge of the screen, nor over the counters in its upper corners.
// The ring's buttons reach into the box; what is written keeps clear of them.
void SideBox::tick(double) {
    constexpr double DiffX = 250, margin = 6, counters = 100, corner = 310, clear = 12;
    const double unit = battleScale();
    const double slot = rt->map_.getCamera().convertToWorldPosition(slot_.x, slot_.y).x;
    const double side = slot < leftmost_ * unit ? 1 : -1;
    const Vec2 ring = parent()->position() * (1 / unit);
    const Size screen = stage().size() * (1 / unit);
    const double away = side * DiffX + aside_, x = ring.x + away, width = board_->size().width,
                 half = board_->size().height / 2;
    const bool isInCorner = x - width / 2 < corner || x + width / 2 > screen.width - corner;
    const double top = screen.height - half - (isInCorner ? counters : margin);
    setPosition({away, std::clamp(ring.y, half + margin, top) - ring.y});
    inside_->setPosition({side * clear, 0});
}
