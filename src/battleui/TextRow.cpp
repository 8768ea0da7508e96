#include "battleui/TextRow.h"

#include "engine/nodes/Label.h"
#include "services/Settings.h"

std::shared_ptr<Node> outlinedWord(const std::string& text, double size, Colour colour, double outline) {
    return std::make_shared<Label>(
        text, TextStyle{.size = size, .colour = colour, .outline = outline, .font = GLOBAL_FONTNAME});
}

std::shared_ptr<Node> textRow(const std::vector<std::shared_ptr<Node>>& pieces, double width) {
    constexpr double gap = 8;
    auto row = std::make_shared<Node>();
    double length = -gap;
    for (const auto& piece : pieces) length += piece->size().width + gap;
    double x = -length / 2;
    for (const auto& piece : pieces) {
        row->add(piece).setAnchor({0, 0.5});
        piece->setPosition({x, 0});
        x += piece->size().width + gap;
    }
    row->setScale(std::min(1.0, width / length));
    return row;
}
