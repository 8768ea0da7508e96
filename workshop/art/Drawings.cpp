/*
 * Loads every .svg file under a folder once and answers questions about files, ids and materials
 * from memory. The constructor parses each file, and explore then walks its tree to note ids,
 * gather style text and turn each material into gradients, whose ids are noted like drawn ones.
 * The notes are plain pointers into the element trees, so a tree must not move or change once it
 * is explored. Lookups by id or material try the drawing first and the shared file second.
 */
#include "Drawings.h"

#include <algorithm>
#include <charconv>

#include "Fault.h"
#include "engine/data/Files.h"

namespace {
// Text of nothing but blanks is answered first, because substr would throw at npos.
std::string trimmed(std::string_view text) {
    const std::size_t first = text.find_first_not_of(" \t\n");
    if (first == std::string_view::npos) return {};
    return std::string(text.substr(first, text.find_last_not_of(" \t\n") - first + 1));
}

// The gradients that a material stands for: m-NAME for round forms, -v upright, -h cylinders, -d in the
// shade.
Element paintsOf(const std::string& name, const MaterialColours& colours) {
    // The text in from begins with the quote that closes an id, so a suffix can stand before it:
    // for "red", m + "-v" + from gives id="m-red-v" href="#c-red".
    const std::string c = "c-" + name, m = "m-" + name, from = "\" href=\"#" + c + "\" ";
    const auto stop = [](const char* offset, const std::string& colour) {
        return std::string("<stop offset=\"") + offset + "\" stop-color=\"" + colour + "\"/>";
    };
    // Only c-NAME carries stops; the others borrow them by href and differ in shape alone. The
    // second colour stands at both .34 and .6 and so stays flat between them, and the short step
    // to .64 makes the edge crisp.
    const std::string text =
        "<defs><linearGradient id=\"" + c + "\">" + stop("0", colours[0]) + stop(".34", colours[1]) +
        stop(".6", colours[1]) + stop(".64", colours[2]) + stop("1", colours[3]) + "</linearGradient>" +
        "<radialGradient id=\"" + m + from + "cx=\".38\" cy=\".26\" r=\".84\"/>" +  //
        "<linearGradient id=\"" + m + "-v" + from + "x1=\".35\" y1=\"0\" x2=\".65\" y2=\"1.05\"/>" +
        "<linearGradient id=\"" + m + "-h" + from + "x1=\"0\" y1=\".35\" x2=\"1.05\" y2=\".65\"/>" +
        "<linearGradient id=\"" + m + "-d" + from + "x1=\"-2.2\" y1=\"-.6\" x2=\"1\" y2=\"1\"/></defs>";
    return readXml(text, name);
}

// Notes all ids, materials and styles of a drawing.
void explore(Drawing& drawing, const Element& element) {
    // emplace leaves an earlier entry alone and reports false, which is how a doubled id is
    // noticed.
    if (const std::string* id = element.find("id"))
        if (!drawing.ids.emplace(*id, &element).second)
            throw Fault(drawing.path, element.line, "a second thing is named '" + *id + "'");
    if (element.name == "style")
        for (const Element& text : element.children) drawing.style += text.text;
    if (const std::string* name = element.find("data-material")) {
        MaterialColours colours;
        // Split at blanks, the colours arrive as names without values, hence entry.first below.
        // Several blanks in a row do no harm, since settings drops empty parts.
        const auto given = settings(element.get("data-colours"), ' ');
        if (given.size() != colours.size())
            throw Fault(drawing.path, element.line, "material '" + *name + "' needs four colours");
        std::ranges::transform(given, colours.begin(), [](auto& entry) { return entry.first; });
        drawing.materials[*name] = colours;
        // Held by pointer, because ids point into these elements and the vector moves its entries
        // when it grows.
        drawing.paints.push_back(std::make_unique<Element>(paintsOf(*name, colours)));
        explore(drawing, *drawing.paints.back());
    }
    for (const Element& child : element.children) explore(drawing, child);
}
}  // namespace

// The whole text must be the number: "12px", " 12" and an empty text all throw.
double numberIn(const Drawing& drawing, const Element& element, std::string_view text) {
    double number = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    if (error != std::errc() || end != text.data() + text.size())
        throw Fault(drawing.path, element.line, "'" + std::string(text) + "' is no number");
    return number;
}

std::vector<std::pair<std::string, std::string>> settings(std::string_view text, char separator) {
    std::vector<std::pair<std::string, std::string>> found;
    while (!text.empty()) {
        const std::string_view part = text.substr(0, text.find(separator));
        // The last part has no separator after it, so min keeps the cut inside the text: "a=1;b"
        // loses four characters, then one.
        text.remove_prefix(std::min(text.size(), part.size() + 1));
        const std::size_t equals = part.find('=');
        if (const std::string name = trimmed(part.substr(0, equals)); !name.empty())
            found.emplace_back(name,
                               equals == std::string_view::npos ? "" : trimmed(part.substr(equals + 1)));
    }
    return found;
}

Drawings::Drawings(const std::filesystem::path& art) {
    std::vector<std::filesystem::path> files;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(art))
        if (entry.path().extension() == ".svg") files.push_back(entry.path());
    // A directory is listed in no certain order; sorting makes every run load the files, and meet
    // the first Fault, in the same order.
    std::ranges::sort(files);
    for (const auto& file : files) {
        Drawing& drawing = *drawings_.emplace_back(std::make_unique<Drawing>());
        drawing.path = file.lexically_relative(art).generic_string();
        drawing.root = readXml(readFile(file).value_or(""), drawing.path);
        // The root must already lie in its final place here, since explore stores addresses inside
        // it.
        explore(drawing, drawing.root);
    }
    // shared() follows the result of find unchecked and relies on this test.
    if (!find(sharedPath)) throw Fault("the shared materials are missing: " + std::string(sharedPath));
}

const Drawing* Drawings::find(std::string_view path) const {
    const auto found = std::ranges::find(
        drawings_, path, [](auto& drawing) -> auto& { return drawing->path; });
    return found == drawings_.end() ? nullptr : found->get();
}

Drawings::Found Drawings::target(const Drawing& from, std::string_view reference) const {
    const std::size_t hash = reference.find('#');
    if (hash == std::string_view::npos) return {};
    const Drawing* drawing = hash == 0 ? &from : find(reference.substr(0, hash));
    // An unknown file leaves drawing null, and then only the shared file is searched.
    for (const Drawing* place : {drawing, &shared()}) {
        if (!place) continue;
        const auto found = place->ids.find(reference.substr(hash + 1));
        if (found != place->ids.end()) return {place, found->second};
    }
    return {};
}

// A drawing's own material hides a shared one of the same name.
const MaterialColours* Drawings::material(const Drawing& from, std::string_view name) const {
    for (const Drawing* place : {&from, &shared()})
        if (const auto found = place->materials.find(name); found != place->materials.end())
            return &found->second;
    return nullptr;
}
