/*
 * Builds a rig from a drawing and its moves, checks it, and lists the parts of a moment ready to
 * be drawn. The steps of the constructor depend on their order: colours, then parts, then parents,
 * then the check, which looks parts up by name. Parts point into Drawings, which must therefore
 * outlive the rigs. readRigs() goes through the .anim files and turns a Fault into a line, so that
 * one broken unit does not stop the others.
 */
#include "Rig.h"

#include <algorithm>

#include "Fault.h"
#include "engine/data/Files.h"

namespace fs = std::filesystem;

namespace {
// Unless there are exactly two entries, the joint is the default Point.
Point jointOf(const Drawing& drawing, const Element& part) {
    const auto numbers = settings(part.get("data-joint"), ' ');
    if (numbers.size() != 2) return {};
    return {numberIn(drawing, part, numbers[0].first), numberIn(drawing, part, numbers[1].first)};
}

// The root has no element; its -1e9 sorts it before any ordinary data-z.
double drawingOrder(const Rig::Part& part) {
    return part.element ? numberIn(*part.drawing, *part.element, part.element->get("data-z", "0")) : -1e9;
}
}  // namespace

Rig::Rig(const Drawings& drawings, std::string name, Moves moves)
    : drawings_(drawings), name_(std::move(name)), moves_(std::move(moves)) {
    const std::string base = moves_.draws.empty() ? name_ : moves_.draws;
    const Drawing *drawing = drawings.find(base + ".svg"), *own = drawings.find(name_ + ".svg");
    if (!drawing) throw Fault(name_ + ".anim: there is no " + base + ".svg to draw it from");
    try {
        // Has to be set before addParts(), which measures frames through frameOf() with these
        // colours.
        colours_ = recolouring(drawings, *drawing, moves_.recolouring);
    } catch (const Fault& fault) {
        throw Fault(name_ + ".anim: " + fault.what());
    }
    parts_.push_back({"root", nullptr, nullptr, -1, {}, {}});
    addParts(*drawing, drawing->root);
    // The unit's own drawing is added second, so that its parts replace those of the drawing it
    // borrows.
    if (own && own != drawing) addParts(*own, own->root);
    hangParts();
    check();
}

// A part of the same name takes the place of one that came from another unit.
void Rig::addParts(const Drawing& drawing, const Element& element) {
    if (element.find("data-parent")) {
        Part part{element.get("id"), &drawing, &element, -1, jointOf(drawing, element), {}};
        // Children with an empty name do not count. A part without any other child keeps an empty
        // frame, and its width of 0 is the sign by which posed() passes over it.
        const bool isBone =
            std::ranges::all_of(element.children, [](auto& child) { return child.name.empty(); });
        if (!isBone) part.frame = frameOf({&drawing, &element});
        const int same = find(part.name);
        if (same >= 0)
            parts_[static_cast<std::size_t>(same)] = part;
        else
            parts_.push_back(part);
    }
    for (const Element& child : element.children) addParts(drawing, child);
}

int Rig::find(std::string_view part) const {
    const auto found = std::ranges::find(parts_, part, &Part::name);
    return found == parts_.end() ? -1 : static_cast<int>(found - parts_.begin());
}

// Asks the unit's own drawing before the borrowed one. When neither has the id, the element is
// null, and such a result must not go on to frameOf().
Drawings::Found Rig::drawingNamed(const std::string& id) const {
    const std::string base = moves_.draws.empty() ? name_ : moves_.draws;
    for (const std::string& path : {name_, base})
        if (const Drawing* drawing = drawings_.find(path + ".svg"))
            if (const auto found = drawings_.target(*drawing, "#" + id); found.element) return found;
    return {};
}

// Uses the element without a test. For the drawings that changes name, check() has made sure that
// there is one.
Frame Rig::frameOf(const Drawings::Found& found) const {
    const Posing noPosing;
    const Names names;
    return Composition(drawings_, noPosing).frameOf(*found.element, {*found.drawing, names, colours_});
}

void Rig::hangParts() {
    // Sorting comes before the parents are looked up, because they are kept as indices that a
    // later sort would spoil. It is stable: parts with equal data-z stay in the order in which
    // they were added.
    std::ranges::stable_sort(parts_, {}, drawingOrder);
    for (Part& part : parts_) {
        if (!part.element) continue;
        const std::string parent = part.element->get("data-parent");
        part.parent = find(parent);
        if (part.parent < 0 && parent != "ground")
            throw Fault(part.drawing->path, part.element->line,
                        part.name + " hangs on '" + parent + "', which is missing");
    }
    std::vector<bool> hung(parts_.size());
    // Each pass hangs the parts whose parent already hangs. With root 0, hand 1 on arm 2 and the
    // arm on the root, the first pass takes 0 and 2 and the second takes 1, so the list is 0, 2,
    // 1. A pass that hangs nothing has met a circle.
    while (parentsFirst_.size() < parts_.size()) {
        const std::size_t before = parentsFirst_.size();
        for (std::size_t i = 0; i < parts_.size(); ++i)
            if (!hung[i] && (parts_[i].parent < 0 || hung[static_cast<std::size_t>(parts_[i].parent)]))
                hung[i] = true, parentsFirst_.push_back(i);
        if (parentsFirst_.size() == before)
            throw Fault(name_ + ".svg: parts hang on one another in a circle");
    }
}

// Everything that this unit's own files name must exist; of what is borrowed only what fits is kept.
void Rig::check() {
    const auto isHere = [&](const std::string& part) { return find(part) >= 0; };
    // missing() gives the name that an entry lacks, or an empty one. The first loop throws for an
    // entry of the unit's own, so whatever is erased afterwards was borrowed.
    const auto keep = [&](auto& list, const auto& missing) {
        for (const auto& entry : list)
            if (const std::string name = missing(entry); !name.empty() && !entry.borrowed)
                throw Fault(name_ + ".anim: there is no '" + name + "'");
        std::erase_if(list, [&](const auto& entry) { return !missing(entry).empty(); });
    };
    const auto part = [&](const auto& entry) { return isHere(entry.part) ? "" : entry.part; };
    keep(moves_.rest, part);
    keep(moves_.loose, part);
    // A hold needs all its bones and its target; the first bone that is lacking is named before
    // the target.
    keep(moves_.holds, [&](const Hold& hold) {
        const auto bone = std::ranges::find_if_not(hold.bones, isHere);
        return bone != hold.bones.end() ? *bone : isHere(hold.target) ? "" : hold.target;
    });
    for (Animation& animation : moves_.animations) {
        keep(animation.tracks, part);
        keep(animation.changes, [&](const auto& change) {
            return !isHere(change.part)                   ? change.part
                   : drawingNamed(change.drawing).element ? ""
                                                          : change.drawing;
        });
    }
}

std::vector<PosedPart> Rig::posed(const std::string& moment) const {
    const Pose pose = poseAt(moment);
    const std::vector<Matrix> matrices = places(pose);
    const std::vector<double> seen = opacities(pose);
    std::vector<PosedPart> result;
    for (std::size_t i = 0; i < parts_.size(); ++i) {
        if (parts_[i].frame.width == 0) continue;
        const Matrix& m = matrices[i];
        std::string transform = "matrix(";
        for (const double number : {m.a, m.b, m.c, m.d, m.e, m.f}) transform += shortNumber(number) + " ";
        // The result points to this rig's colours_, so it may be used only while the rig lives and
        // is not moved.
        result.push_back({parts_[i].drawing, parts_[i].element, &colours_, transform + ")", seen[i]});
    }
    return result;
}

std::vector<Rig> readRigs(const Drawings& drawings, const fs::path& art, std::vector<std::string>& faults) {
    std::vector<std::string> names;
    for (const auto& entry : fs::recursive_directory_iterator(art))
        if (entry.path().extension() == ".anim")
            names.push_back(entry.path().lexically_relative(art).replace_extension().generic_string());
    // A directory is listed in no fixed order; sorting gives rigs and faults the same order on
    // every run.
    std::ranges::sort(names);
    const auto load = [&](const std::string& name) { return readFile(art / (name + ".anim")); };
    std::vector<Rig> rigs;
    for (const std::string& name : names) {
        try {
            // Read before the test below, since the moves say whether another drawing is used.
            // Faults in files that yield no rig are reported this way too.
            Moves moves = readMoves(name + ".anim", load(name).value_or(""), load);
            if (drawings.find(name + ".svg") || !moves.draws.empty())
                rigs.emplace_back(drawings, name, std::move(moves));
        } catch (const Fault& fault) {
            faults.emplace_back(fault.what());
        }
    }
    return rigs;
}
