#include "services/Texts.h"

#include <vector>

#include "engine/Label.h"
#include "services/Settings.h"

namespace {
struct Marked {
    std::string letters;         // without the marks
    std::vector<bool> isBright;  // for each byte
};

// A lone minus belongs to its number: "-$20$%".
Marked read(std::string_view text) {
    Marked marked;
    for (bool isBright = false;; isBright = !isBright) {
        const std::string_view piece = text.substr(0, text.find('$'));
        marked.letters += piece;
        marked.isBright.resize(marked.letters.size(), isBright || piece == "-");
        if (piece.size() == text.size()) return marked;
        text.remove_prefix(piece.size() + 1);
    }
}
}  // namespace

void writeText(Label& label, const std::string& text, std::optional<double> outline) {
    TextStyle style = label.style();
    style.font = GLOBAL_FONTNAME;
    style.outline = outline.value_or(style.outline);
    label.setStyle(style);
    label.setText(text);
}

std::shared_ptr<Node> markedText(const std::string& text, const TextStyle& plain, Colour highlight) {
    const Marked marked = read(text);
    const TextBlock block = arrangeText(inTwoLines(marked.letters, plain), plain);
    TextStyle styles[] = {plain, plain};
    styles[1].colour = highlight;
    for (TextStyle& style : styles) style.width = 0;
    const double outlines = arrangeText("", styles[0]).size.width;

    auto node = std::make_shared<Node>();
    node->setAnchor({0.5, 0.5});
    node->setSize(block.size);
    const double high = (block.size.height - outlines) / static_cast<double>(block.lines.size());
    double y = block.size.height - (outlines + high) / 2;
    std::size_t at = 0;
    for (const std::string& line : block.lines) {
        at = marked.letters.find(line, at);
        const double free = block.size.width - arrangeText(line, styles[0]).size.width;
        double x = plain.align == Align::Left ? 0 : plain.align == Align::Right ? free : free / 2;
        for (const std::size_t end = at + line.size(); at < end;) {
            const bool isBright = marked.isBright[at];
            const std::size_t from = at;
            while (at < end && marked.isBright[at] == isBright) ++at;
            Node& run =
                node->add(std::make_shared<Label>(marked.letters.substr(from, at - from), styles[isBright]));
            run.setAnchor({0, 0.5});
            run.setPosition({x, y});
            x += run.size().width - outlines;
        }
        y -= high;
    }
    return node;
}
