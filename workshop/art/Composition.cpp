/*
 * Writes elements of the drawings, with what they refer to, out into one SVG document. add() leads
 * an element through forEach() for its repetitions, addOnce() for its recolouring and addPlain()
 * for its tag and children; a use is replaced by what it names, and paint() copies gradients and
 * the like into the document when something refers to them. Surroundings carry the drawing, names
 * and recolouring down this walk, while body_, paints_ and used_ collect the result. document()
 * joins what has been collected, so it comes after the last add().
 */
#include "Composition.h"

#include <algorithm>
#include <set>

#include "Fault.h"

namespace {
// add() passes over these; they enter a document through paint().
constexpr std::string_view paintKinds[] = {"linearGradient", "radialGradient", "clipPath", "mask",
                                           "pattern",        "filter",         "marker"};
// These stand for themselves only where something refers to them, or say nothing about looks.
constexpr std::string_view silentKinds[] = {"defs", "style", "title", "desc", "metadata"};
// The workshop's own words; any other data-NAME of a <use> fills {NAME} in the family it uses.
constexpr std::string_view ownWords[] = {"data-picture", "data-with",  "data-each",     "data-let",
                                         "data-if",      "data-frame", "data-recolour", "data-class",
                                         "data-rig",     "data-at",    "data-pixels"};

bool is(const auto& list, std::string_view word) { return std::ranges::find(list, word) != std::end(list); }
bool isReference(std::string_view attribute) { return attribute == "href" || attribute == "xlink:href"; }

// Whatever fault this work meets is this element's.
template <class Work>
auto faultsAt(const Element& element, const Surroundings& around, Work work) {
    try {
        return work();
    } catch (const Fault& fault) {
        // The place is put before the message, so work should be one small step: wrapped around an
        // element's children, a fault that already has its place would get a second one.
        throw Fault(around.drawing.path, element.line, fault.what());
    }
}

double solve(const Element& element, const std::string& text, const Surroundings& around) {
    return faultsAt(element, around, [&] { return formula(text, around.names); });
}

// This rectangle just tells the size: frameOf() reads it and add() leaves it out.
bool isFrame(const Element& element) {
    return element.name == "rect" && element.get("fill") == "none" && element.get("stroke") == "none";
}

// "1..5" and "a|b|c" are several values, anything else is one.
std::vector<std::string> values(const Element& element, const std::string& text, const Surroundings& around) {
    const std::string list = fill(element, text, around);
    std::vector<std::string> result;
    // 1..3 gives 1, 2 and 3. 3..1 gives nothing, which forEach() refuses as a list of the wrong
    // length.
    if (const std::size_t dots = list.find(".."); dots != std::string::npos) {
        const int last = std::atoi(list.c_str() + dots + 2);
        for (int i = std::atoi(list.c_str()); i <= last; ++i) result.push_back(std::to_string(i));
        return result;
    }
    // With <= an empty text, or a | at the end, still gives an empty value, so there is at least
    // one result here.
    for (std::size_t start = 0; start <= list.size();) {
        const std::size_t end = std::min(list.find('|', start), list.size());
        result.push_back(list.substr(start, end - start));
        start = end + 1;
    }
    return result;
}

// The names that a family sees: its own defaults, and over them what its user says in data-NAME, data-each
// or data-let.
Names familyNames(const Element& family, const Element& user, const Surroundings& around) {
    Names names{&around.names, {}};
    // Names set directly around the family, such as those of its user's data-each, replace the
    // usual value; names from further out do not. With w=8 in data-with, a user's w=30 in
    // data-each leaves the 8 away, and w is found through the names around.
    for (const auto& [name, usual] : settings(family.get("data-with")))
        if (!Names{nullptr, around.names.own}.find(name)) names.own.emplace_back(name, usual);
    // The text is filled with the user's names, not the family's, and goes in front, so that it
    // comes before a usual value of the same name.
    for (const auto& [name, text] : user.attributes)
        if (name.starts_with("data-") && !is(ownWords, name))
            names.own.emplace(names.own.begin(), name.substr(5), fill(user, text, around));
    return names;
}
}  // namespace

std::string fill(const Element& element, const std::string& text, const Surroundings& around) {
    return faultsAt(element, around, [&] { return filled(text, around.names); });
}

void Composition::forEach(const Element& element, const Surroundings& around,
                          const std::function<void(const Surroundings&)>& call) {
    std::vector<std::pair<std::string, std::vector<std::string>>> lists;
    std::size_t count = 1;
    // Without data-each there are no lists and count stays 1: the element is taken once.
    for (const auto& [name, text] : settings(element.get("data-each"))) {
        lists.emplace_back(name, values(element, text, around));
        count = std::max(count, lists.back().second.size());
    }
    for (std::size_t i = 0; i < count; ++i) {
        Names names{&around.names, {}};
        // inside refers to names, which is filled after this; so a data-let can use the names of
        // data-each and of the data-let before it.
        const Surroundings inside{around.drawing, names, around.recolouring};
        for (const auto& [name, list] : lists) {
            // A single value serves all turns: in size=a|b|c; w=5, w is 5 three times. Lists of 2
            // and 3 do not fit together.
            if (list.size() != 1 && list.size() != count)
                throw Fault(around.drawing.path, element.line,
                            "'" + name + "' has " + std::to_string(list.size()) + " values beside lists of " +
                                std::to_string(count));
            names.own.emplace_back(name, list[list.size() == 1 ? 0 : i]);
        }
        for (const auto& [name, text] : settings(element.get("data-let")))
            names.own.emplace_back(name, shortNumber(solve(element, text, inside)));
        // Leaves out this turn alone; the next ones are still tried.
        if (const std::string* condition = element.find("data-if"))
            if (solve(element, *condition, inside) == 0) continue;
        call(inside);
    }
}

void Composition::add(const Element& element, const Surroundings& around) {
    if (element.name.empty()) {
        body_ += escaped(fill(element, element.text, around));
        return;
    }
    // A family with data-with is drawn where it is used, and addUse() goes past this check to do
    // so.
    if (is(paintKinds, element.name) || is(silentKinds, element.name) || element.find("data-with") ||
        element.find("data-material") || isFrame(element))
        return;
    forEach(element, around, [&](const Surroundings& inside) { addOnce(element, inside); });
}

void Composition::addOnce(const Element& element, const Surroundings& around) {
    const std::string* change = element.find("data-recolour");
    if (!change) return addPlain(element, around);
    const std::string colours = fill(element, *change, around);
    // This replaces the recolouring from around and is not added to it.
    const Recolouring other =
        faultsAt(element, around, [&] { return recolouring(drawings_, around.drawing, colours); });
    addPlain(element, {around.drawing, around.names, other});
}

void Composition::addPlain(const Element& element, const Surroundings& around) {
    note(around.drawing);
    // Asked before the name of the element, so that data-rig also works on a use.
    if (element.find("data-rig")) return addRig(element, around);
    if (element.name == "use") return addUse(element, around);
    openTag(element, element.name, around);
    for (const Element& child : element.children) add(child, around);
    body_ += "</" + element.name + ">";
}

// Nothing is drawn by reference: a family needs its names filled in, and a picture should hold only its own.
void Composition::addUse(const Element& element, const Surroundings& around) {
    const std::string reference = fill(element, element.get("href", element.get("xlink:href")), around);
    const auto [drawing, target] = drawings_.target(around.drawing, reference);
    if (!target) throw Fault(around.drawing.path, element.line, "there is no '" + reference + "' to use");
    goInto(reference, element, around);
    std::string shift;
    // The space in front joins this to a transform of the element's own; openTag() drops it when
    // there is none.
    if (element.find("x") || element.find("y"))
        shift = " translate(" + fill(element, element.get("x", "0"), around) + " " +
                fill(element, element.get("y", "0"), around) + ")";
    openTag(element, "g", around, shift);
    const Names names = familyNames(*target, element, around);
    const Surroundings there{*drawing, names, around.recolouring};
    if (target->find("data-with"))
        forEach(*target, there, [&](const Surroundings& inside) { addOnce(*target, inside); });
    else
        add(*target, there);
    body_ += "</g>";
    // Takes back the step of goInto(), which counts how deep the uses and paints lie, not how many
    // there are.
    --depth_;
}

// What contains itself would go on for ever; a family may do so a few times, until its data-if says no.
void Composition::goInto(const std::string& reference, const Element& user, const Surroundings& around) {
    constexpr int deepest = 100;
    if (++depth_ > deepest)
        throw Fault(around.drawing.path, user.line, "'" + reference + "' contains itself without end");
}

void Composition::addRig(const Element& element, const Surroundings& around) {
    if (!posing_) throw Fault(around.drawing.path, element.line, "a unit's part cannot show another unit");
    const std::string rig = fill(element, element.get("data-rig"), around),
                      moment = fill(element, element.get("data-at"), around);
    openTag(element, "g", around);
    for (const PosedPart& part : faultsAt(element, around, [&] { return posing_(rig, moment); })) add(part);
    body_ += "</g>";
}

void Composition::add(const PosedPart& part) {
    // A hidden part also brings no paints and no styles into the document.
    if (part.opacity <= 0) return;
    body_ += "<g transform=\"" + part.transform + "\"";
    if (part.opacity < 1) body_ += " opacity=\"" + shortNumber(part.opacity) + "\"";
    body_ += ">";
    const Names none;
    add(*part.element, {*part.drawing, none, *part.recolouring});
    body_ += "</g>";
}

void Composition::openTag(const Element& element, const std::string& name, const Surroundings& around,
                          const std::string& transform) {
    std::string tag = "<" + name;
    bool placed = transform.empty();
    const bool standsIn = name != element.name;  // a group in the place of a <use>
    for (const auto& [key, text] : element.attributes) {
        // An id would appear twice when an element is used twice, and data- words mean nothing to
        // SVG.
        if (key == "id" || key.starts_with("data-") || key.starts_with("xmlns")) continue;
        if (standsIn && (isReference(key) || key == "x" || key == "y" || key == "width" || key == "height"))
            continue;
        std::string written = value(element, text, around);
        if (isReference(key)) written = "#" + paint(element, std::string_view(written).substr(1), around);
        // The shift of x and y goes last, as SVG has it: scale(2) with x=3 becomes scale(2)
        // translate(3 0), so the 3 is scaled too.
        if (key == "transform") written += transform, placed = true;
        tag += " " + key + "=\"" + escaped(written) + "\"";
    }
    if (!placed) tag += " transform=\"" + transform.substr(1) + "\"";
    body_ += tag + ">";
}

// An attribute with its formulas solved, its colours changed and its paints fetched.
std::string Composition::value(const Element& element, const std::string& text, const Surroundings& around) {
    std::string result = fill(element, text, around);
    // The whole value must be the colour, and the first match ends the search, so with red=blue
    // blue=red no colour is changed there and back.
    for (const auto& [from, to] : around.recolouring.colours)
        if (result == from) return to;
    constexpr std::string_view opening = "url(#";
    for (std::size_t at = result.find(opening); at != std::string::npos; at = result.find(opening, at + 1)) {
        const std::size_t start = at + opening.size(), end = result.find(')', start);
        result.replace(start, end - start, paint(element, result.substr(start, end - start), around));
    }
    return result;
}

// Takes a gradient, filter or the like into this document, and gives the id that it has here.
std::string Composition::paint(const Element& user, std::string_view id, const Surroundings& around) {
    std::string wanted(id);
    for (const auto& [from, to] : around.recolouring.materials) {
        const std::string_view tail = id.substr(std::min<std::size_t>(2, id.size()));
        // An id is m- or c-, the material and perhaps a dash with one more character. With
        // red=blue, m-red becomes m-blue and m-red-x becomes m-blue-x, while m-redder stays.
        if ((id.starts_with("m-") || id.starts_with("c-")) && tail.starts_with(from) &&
            (tail.size() == from.size() || (tail.size() == from.size() + 2 && tail[from.size()] == '-')))
            wanted = std::string(id.substr(0, 2)) + to + std::string(tail.substr(from.size()));
    }
    const auto [drawing, element] = drawings_.target(around.drawing, "#" + wanted);
    if (!element || !is(paintKinds, element->name))
        throw Fault(around.drawing.path, user.line, "there is no paint '" + wanted + "'");

    goInto(wanted, user, around);

    // The colours of a material that has just been chosen are those wanted.
    static const Recolouring none;
    // With red=blue blue=red, m-red has just become m-blue; recolouring what is inside would turn
    // its blue into red again.
    const Surroundings there{*drawing, around.names, wanted == id ? around.recolouring : none};
    std::string outside;
    // add() and openTag() write to body_, so it is set aside meanwhile. After the second swap
    // outside holds the text of the paint.
    std::swap(outside, body_);
    openTag(*element, element->name, there);
    for (const Element& child : element->children) add(child, there);
    std::swap(outside, body_);
    --depth_;

    // The text, which has no id of its own in it, is the key: equal paints share one id, and a
    // different one under the same name gets m-red.2.
    std::string& name = paintIds_[outside];
    if (name.empty()) {
        const int count = ++idCounts_[wanted];
        name = count == 1 ? wanted : wanted + "." + std::to_string(count);
        paints_ += "<" + element->name + " id=\"" + name + "\"" + outside.substr(element->name.size() + 1) +
                   "</" + element->name + ">";
    }
    return name;
}

// Its styles are needed.
void Composition::note(const Drawing& drawing) {
    if (std::ranges::find(used_, &drawing) == used_.end()) used_.push_back(&drawing);
}

std::string Composition::document(const Drawing& from, const Frame& frame,
                                  const std::string& extraClass) const {
    const std::string width = shortNumber(frame.width), height = shortNumber(frame.height);
    std::string text = "<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"" + width + "\" height=\"" +
                       height + "\" viewBox=\"" + shortNumber(frame.x) + " " + shortNumber(frame.y) + " " +
                       width + " " + height + "\"";
    // What a file says about itself goes before what all share.
    std::set<std::string> given{"width", "height", "viewBox", "id"};
    // given lets the first to name an attribute keep it, so from wins over the shared drawing, and
    // the size written above wins over both.
    for (const Drawing* drawing : {&from, &drawings_.shared()})
        for (const auto& [key, value] : drawing->root.attributes)
            if (!key.starts_with("xmlns") && !key.starts_with("data-") && given.insert(key).second)
                text += " " + key + "=\"" +
                        escaped(key == "class" && !extraClass.empty() ? value + " " + extraClass : value) +
                        "\"";
    // Shared rules come first, since of two equally specific CSS rules the later one wins.
    text += "><style>" + escaped(drawings_.shared().style);
    for (const Drawing* drawing : used_)
        if (drawing != &drawings_.shared()) text += escaped(drawing->style);
    return text + "</style><defs>" + paints_ + "</defs>" + body_ + "</svg>";
}

Frame Composition::frameOf(const Element& element, const Surroundings& around) const {
    if (const std::string* given = element.find("data-frame")) {
        const auto parts = settings(fill(element, *given, around), ' ');
        const auto number = [&](std::size_t i) { return numberIn(around.drawing, element, parts[i].first); };
        // A data-frame without exactly four entries is passed over, and the size is sought further
        // on.
        if (parts.size() == 4) return {number(0), number(1), number(2), number(3)};
    }
    if (element.name == "use") {
        const auto [drawing, target] =
            drawings_.target(around.drawing, fill(element, element.get("href"), around));
        if (target) {
            // A use takes the size of what it shows, worked out with its own names: w=30 makes a
            // frame with height {w/2} 15 high.
            const Names names = familyNames(*target, element, around);
            return frameOf(*target, {*drawing, names, around.recolouring});
        }
    }
    for (const Element& child : element.children) {
        // Text between the tags has no name and is skipped; the first real child must be the
        // frame, or there is no size.
        if (child.name.empty()) continue;
        if (!isFrame(child)) break;
        const auto number = [&](const char* key) {
            return std::strtod(fill(child, child.get(key, "0"), around).c_str(), nullptr);
        };
        return {number("x"), number("y"), number("width"), number("height")};
    }
    throw Fault(around.drawing.path, element.line,
                "no size: begin the group with <rect x y width height fill=\"none\" stroke=\"none\"/>");
}

Recolouring recolouring(const Drawings& drawings, const Drawing& from, std::string_view text) {
    Recolouring result;
    for (const auto& [old, fresh] : settings(text, ' ')) {
        if (old.starts_with('#')) {
            result.colours.emplace_back(old, fresh);
            continue;
        }
        const MaterialColours *before = drawings.material(from, old), *after = drawings.material(from, fresh);
        if (!before || !after)
            throw Fault("there is no material '" + (before ? fresh : old) + "' to recolour with");
        result.materials.emplace_back(old, fresh);
        // paint() uses the pair of names to fetch another gradient, value() these pairs of colours
        // for attributes that hold a colour directly. Colours are paired by position, the first of
        // the old material with the first of the new.
        for (std::size_t i = 0; i < before->size(); ++i)
            result.colours.emplace_back((*before)[i], (*after)[i]);
    }
    return result;
}
