#include "battleui/TowerDetailPanel.h"

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/runtime/MapRuntime.h"
#include "engine/BitmapText.h"
#include "engine/Image.h"
#include "engine/Label.h"
#include "engine/Sprite.h"
#include "engine/Stage.h"
#include "services/Settings.h"
#include "tables/TowerProperties.h"

namespace {
constexpr double DiffX = 250, leftmost = 400;
constexpr double width = 300, lowHeight = 160, highHeight = 180;
constexpr std::size_t longText = 40;  // bytes
constexpr Colour red{138, 36, 24}, ink{74, 46, 28};
}  // namespace

TowerDetailPanel::TowerDetailPanel() {
    setVisible(false);
    board_ = &add(std::make_shared<Image>("ui/hall/heroHome/rightBg.png", Rect{20, 20, 32, 32}));
    board_->name = "TowerDetails";
    board_->setTouchable(true);
    inside_ = &add(std::make_shared<Node>());
    name_ = &inside_->add(
        std::make_shared<Label>("", TextStyle{.size = 32, .colour = red, .font = GLOBAL_FONTNAME}));
    text_ = &inside_->add(std::make_shared<Label>("", TextStyle{.size = 20, .colour = ink, .width = 240}));
    values_ = &inside_->add(std::make_shared<Node>());
    values_->add(std::make_shared<Sprite>("ui/fight/attack.png")).setPosition({-92, 0});
    values_->add(std::make_shared<Sprite>("ui/fight/cooldown.png")).setPosition({34, 0});
    attack_ = &values_->add(figures("", 28));
    speed_ = &values_->add(
        std::make_shared<Label>("", TextStyle{.size = 28, .outline = 3, .font = GLOBAL_FONTNAME}));
    for (Node* value : {static_cast<Node*>(attack_), static_cast<Node*>(speed_)}) value->setAnchor({0, 0.5});
    attack_->setPosition({-70, 0});
    speed_->setPosition({58, 0});
}

void TowerDetailPanel::show(const TowerRow& towerConfig, Vec2 slot) {
    slot_ = slot;
    const std::string& text = towerConfig.text;
    text_->setText(inTwoLines(text, text_->style()));
    const bool isLong = text.size() > longText || text_->size().height > 1.5 * text_->style().size;
    const double height = isLong ? highHeight : lowHeight, top = height / 2;
    board_->setFixedSize({width, height});
    name_->setText(towerConfig.name);
    fitWidth(*name_, 244);
    name_->setPosition({0, top - 34});
    text_->setPosition({0, top - (isLong ? 84 : 74)});
    attack_->setText(std::to_string(static_cast<int>(towerConfig.attack)));
    speed_->setText(towerConfig.speedText);
    fitWidth(*speed_, 72);
    values_->setPosition({0, 40 - top});
    setVisible(true);
    tick(0);
}

Rect TowerDetailPanel::place() const {
    const Size size = board_->size() * battleScale();
    const Vec2 middle = toStage().apply({});
    return {middle.x - size.width / 2, middle.y - size.height / 2, size.width, size.height};
}

// Level with its ring, but never over the edge of the screen, nor over the counters in its upper corners.
// The ring's buttons reach into the box; what is written keeps clear of them.
void TowerDetailPanel::tick(double) {
    constexpr double margin = 6, counters = 100, corner = 310, clear = 12;
    const double unit = battleScale();
    const double slot = rt->map_.getCamera().convertToWorldPosition(slot_.x, slot_.y).x;
    const double side = slot < leftmost * unit ? 1 : -1;
    const Vec2 ring = parent()->position() * (1 / unit);
    const Size screen = stage().size() * (1 / unit);
    const double x = ring.x + side * DiffX, half = board_->size().height / 2;
    const bool isInCorner = x - width / 2 < corner || x + width / 2 > screen.width - corner;
    const double top = screen.height - half - (isInCorner ? counters : margin);
    setPosition({side * DiffX, std::clamp(ring.y, half + margin, top) - ring.y});
    inside_->setPosition({side * clear, 0});
}
