#pragma once
// Puts one picture together from its pieces: fills in the names of a family, repeats what is repeated,
// follows every reference, and ends in a small SVG document that needs no other file. Two pictures with the
// same document look the same, so the document also tells whether a picture must be drawn again.

#include <functional>
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "Drawings.h"
#include "Formula.h"

struct Frame {
    double x = 0, y = 0, width = 0, height = 0;
};

// Other materials, and the colours they stand for, in the place of those drawn: "red=blue #ff0000=#0000ff".
struct Recolouring {
    std::vector<std::pair<std::string, std::string>> materials, colours;
};

// What holds for an element because of where it stands.
struct Surroundings {
    const Drawing& drawing;
    const Names& names;
    const Recolouring& recolouring;
};

// A text of this element with its formulas solved.
std::string fill(const Element& element, const std::string& text, const Surroundings& around);

// A part of a unit, turned and moved as an animation has it at one moment.
struct PosedPart {
    const Drawing* drawing = nullptr;
    const Element* element = nullptr;
    const Recolouring* recolouring = nullptr;
    std::string transform;
    double opacity = 1;
};
using Posing = std::function<std::vector<PosedPart>(const std::string& rig, const std::string& moment)>;

class Composition {
 public:
    Composition(const Drawings& drawings, const Posing& posing) : drawings_(drawings), posing_(posing) {}

    // As often as data-each says.
    void add(const Element& element, const Surroundings& around);
    void addOnce(const Element& element, const Surroundings& around);
    void add(const PosedPart& part);
    // The whole SVG document, showing this part of the drawing area.
    std::string document(const Drawing& from, const Frame& frame, const std::string& extraClass = "") const;

    // The plain rectangle with which a picture begins, or its data-frame.
    Frame frameOf(const Element& element, const Surroundings& around) const;
    // Calls once for each value in data-each, with the names of data-each and data-let added; leaves out
    // those for which data-if is 0.
    static void forEach(const Element& element, const Surroundings& around,
                        const std::function<void(const Surroundings&)>& call);

 private:
    void addPlain(const Element& element, const Surroundings& around);
    void addUse(const Element& element, const Surroundings& around);
    void addRig(const Element& element, const Surroundings& around);
    void goInto(const std::string& reference, const Element& user, const Surroundings& around);
    void openTag(const Element& element, const std::string& name, const Surroundings& around,
                 const std::string& transform = "");
    std::string value(const Element& element, const std::string& text, const Surroundings& around);
    std::string paint(const Element& user, std::string_view id, const Surroundings& around);
    void note(const Drawing& drawing);

    const Drawings& drawings_;
    const Posing& posing_;
    std::string body_, paints_;
    std::map<std::string, std::string> paintIds_;  // from what a paint says to the id it got
    std::map<std::string, int> idCounts_;
    std::vector<const Drawing*> used_;
    int depth_ = 0;  // references that are being followed
};

Recolouring recolouring(const Drawings& drawings, const Drawing& from, std::string_view text);
