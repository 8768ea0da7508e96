/*
 * Opens the layouts under "spare/" and helps to fill them. openLayout() goes over the controls
 * twice: before the layout is made it announces the sizes of their pictures, and afterwards it
 * shades those that have none.
 */
#include "spare/Layouts.h"

#include <cmath>

#include "engine/data/Files.h"
#include "engine/data/Json.h"
#include "engine/data/Shapes.h"
#include "engine/drawing/Picture.h"
#include "engine/nodes/Label.h"
#include "services/Texts.h"
#include "tables/WordLanguage.h"

namespace spare {
Layout openLayout(const std::string& name, std::function<void(const std::string&)> click) {
    const std::string path = "spare/" + name;
    const Value controls = readJson(readResource("layouts/" + path + ".json").value_or("")).value;
    for (const Value& control : controls.list())
        for (const char* face : {"picture", "pressed", "disabled"})
            if (control.has(face)) expectPicture(control[face].text(), sizeOf(control["size"]));
    Layout layout = Layout::create(path, [&](auto&, Node&, auto&) -> std::function<void(Node&)> {
        if (!click) return {};
        // Holds its own copy of `click`, as the handler outlives this call.
        return [click](Node& clicked) { click(std::string(clicked.name)); };
    });
    for (const Value& control : controls.list())
        if (control.has("picture") && !hasPicture(control["picture"].text()))
            shade(*layout[control["name"].text()]);
    return layout;
}

void shade(Node& area) {
    // Larger areas become darker: 40 by 40 is about 10.64 doublings and gives grey 144. The lower
    // bound of 1 keeps an empty area at 230.
    const double doublings = std::log2(std::max(1.0, area.size().width * area.size().height));
    const auto grey = static_cast<std::uint8_t>(230 - 8 * doublings);
    area.setColour({grey, grey, grey});
}

void writeWords(const Layout& layout, std::initializer_list<const char*> words) {
    // Each word is both the name of a label and the key of its text.
    for (const char* word : words) writeText(layout.get<Label>(word), WordLanguage(word));
}

std::string plain(std::string text) {
    std::erase(text, '$');
    return text;
}
}  // namespace spare
