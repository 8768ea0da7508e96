#include "battleui/BattlePanel.h"

#include "engine/nodes/BitmapText.h"

void fitWidth(Node& text, double width, double scale) {
    text.setScale(std::min(scale, width / std::max(1.0, text.size().width)));
}

std::shared_ptr<BitmapText> figures(const std::string& text, double height) {
    constexpr double ownHeight = 36, outline = 6;
    auto number = std::make_shared<BitmapText>("ui/fight/figures.fnt", text);
    number->setSpacing(-outline);
    number->setScale(height / ownHeight);
    return number;
}
