#include "engine/nodes/MarkedText.h"

#include "engine/nodes/Label.h"

namespace {
// Which bytes of the plain text are highlighted. A lone minus belongs to its number: "-$20$%".
struct Marked {
    std::string plain;
    std::vector<bool> isMarked;

    explicit Marked(std::string_view text) {
        for (bool marked = false;; marked = !marked) {
            const std::string_view piece = text.substr(0, text.find('$'));
            plain += piece;
            isMarked.resize(plain.size(), marked || piece == "-");
            if (piece.size() == text.size()) return;
            text.remove_prefix(piece.size() + 1);
        }
    }
};
}  // namespace

MarkedText::MarkedText(const std::string& text, const TextStyle& style, Colour highlight) {
    const Marked marked(text);
    const TextBlock block = arrangeText(marked.plain, style);
    setSize(block.size);
    setAnchor({0.5, 0.5});
    TextStyle looks[] = {style, style};
    looks[1].colour = highlight;
    for (TextStyle& look : looks) look.width = 0;
    TextStyle bare = looks[0];
    bare.outline = 0;

    const double height = block.size.height / static_cast<double>(block.lines.size());
    double y = block.size.height - height / 2;
    std::size_t at = 0;
    for (const std::string& line : block.lines) {
        Node& row = add(std::make_shared<Node>());
        double length = 0;
        for (std::size_t from = 0, to = 0; from < line.size(); from = to) {
            const bool isMarked = marked.isMarked[at + from];
            while (to < line.size() && marked.isMarked[at + to] == isMarked) ++to;
            const std::string run = line.substr(from, to - from);
            const double width = arrangeText(run, bare).size.width;
            row.add(std::make_shared<Label>(run, looks[isMarked])).setPosition({length + width / 2, 0});
            length += width;
        }
        const double free = block.size.width - length;
        row.setPosition({style.align == Align::Left ? 0 : style.align == Align::Right ? free : free / 2, y});
        y -= height;
        at += line.size();
        if (at < marked.plain.size() && marked.plain[at] == '\n') ++at;
    }
}
