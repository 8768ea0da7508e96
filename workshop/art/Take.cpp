/*
 * Copies chosen elements from an indexed sheet into a new SVG text, together with what they refer
 * to. For each id, take gathers the parts, and fetch copies each one while follow shortens its
 * names and hands its references to bring. That adds materials and helpers to strings of their
 * own, which take puts before the drawings at the end. fetched_ lasts through all the ids, so that
 * shared things are brought once. The turns at rest are gathered on the side.
 */
#include "Take.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <set>

#include "Fault.h"
#include "Formula.h"

namespace {
// Turns an element back into XML. An element without a name is a piece of text. bring also uses
// this to compare two elements.
std::string written(const Element& element) {
    if (element.name.empty()) return escaped(element.text);
    std::string text = "<" + element.name;
    for (const auto& [key, value] : element.attributes) text += " " + key + "=\"" + escaped(value) + "\"";
    if (element.children.empty()) return text + "/>";
    text += ">";
    for (const Element& child : element.children) text += written(child);
    return text + "</" + element.name + ">";
}

class Taker {
 public:
    Taker(const Drawings& drawings, const Element& sheet) : drawings_(drawings) { note(sheet); }

    Taken take(const std::vector<std::string>& ids) {
        std::string groups;
        for (const std::string& id : ids) {
            prefix_ = id + "__";
            std::vector<std::string> parts;
            for (const auto& [name, element] : ids_)
                if (name.starts_with(prefix_)) parts.push_back(name);
            // Parts are written from low to high data-z, as SVG paints later elements over earlier
            // ones. A part without one counts as 0.
            std::ranges::sort(parts, {},
                              [&](auto& name) { return std::stod(ids_[name]->get("data-z", "0")); });
            // An id without parts is taken as a single drawing. Only a thing with parts gets a
            // shadow and a pose at rest.
            if (parts.empty())
                parts.push_back(id);
            else
                groups += shadowOf(id), notePose(id);
            for (const std::string& part : parts) groups += fetch(part) + "\n";
        }
        // Only now are materials_ and helpers_ complete, since each fetch above may add to them.
        const std::string defs = helpers_.empty() ? "" : "<defs>\n" + helpers_ + "</defs>\n";
        return {"<svg xmlns=\"http://www.w3.org/2000/svg\">\n" + materials_ + defs + groups + "</svg>\n",
                rest_};
    }

 private:
    void note(const Element& element) {
        // Of two elements with the same id the first counts. The pointers lead into the sheet,
        // which must outlive the Taker.
        if (const std::string* id = element.find("id")) ids_.emplace(*id, &element);
        for (const Element& child : element.children) note(child);
    }

    // Copies an element, and before it, once, everything that it refers to.
    std::string fetch(const std::string& id) {
        const auto found = ids_.find(id);
        if (found == ids_.end()) throw Fault("the sheet has no '" + id + "'");
        // Must come before follow: a reference to something inside the element would otherwise
        // bring a second copy as a helper.
        noteWithin(*found->second);
        // Names are changed in a copy, so that the sheet stays as it was for later lookups and
        // comparisons.
        Element copy = *found->second;
        follow(copy);
        return written(copy);
    }

    // What stands within a thing comes with it.
    void noteWithin(const Element& element) {
        if (const std::string* id = element.find("id")) fetched_.insert(*id);
        for (const Element& child : element.children) noteWithin(child);
    }

    void follow(Element& element) {
        for (auto& [key, value] : element.attributes) {
            if (key == "data-file") key = "data-picture";
            // While "thumpling" is taken, "thumpling__head" becomes "head".
            if (key == "id" || key == "data-parent") value = shortName(value);
            // The first character of a reference is its "#". bring needs the full id, so it is
            // called before the name is shortened.
            if (key.ends_with("href")) bring(value.substr(1)), value = "#" + shortName(value.substr(1));
            // Skips the five characters of "url(#" and reads up to the bracket: "url(#m-red-v)"
            // brings "m-red-v".
            if (const std::size_t at = value.find("url(#"); at != std::string::npos)
                bring(value.substr(at + 5, value.find(')', at) - at - 5));
        }
        std::erase_if(element.attributes, [](auto& attribute) { return attribute.first == "data-pivot"; });
        for (Element& child : element.children) follow(child);
    }

    std::string shortName(const std::string& id) const {
        return id.starts_with(prefix_) ? id.substr(prefix_.size()) : id;
    }

    void bring(const std::string& id) {
        // The id is noted before anything is followed, so that things referring to each other do
        // not go round forever.
        if (!fetched_.insert(id).second || bringMaterial(id)) return;
        const auto found = ids_.find(id);
        const auto shared = drawings_.shared().ids.find(id);
        // What the shared drawings already have, written exactly alike, need not be copied.
        if (found != ids_.end() && shared != drawings_.shared().ids.end() &&
            written(*found->second) == written(*shared->second))
            return;
        // Ids with the prefix are written as parts by take. For the others, fetch brings what a
        // helper itself needs first, so that stands before it.
        if (!id.starts_with(prefix_)) helpers_ += fetch(id) + "\n";
    }

    // "m-red-v" and its like: nothing when the shared material has the same colours.
    bool bringMaterial(const std::string& id) {
        if (!id.starts_with("m-")) return false;
        std::string name = id.substr(2);
        // Cuts a one-letter ending: "red-v" becomes "red", while "stone" stays whole.
        if (name.size() > 2 && name[name.size() - 2] == '-') name.resize(name.size() - 2);
        const auto found = ids_.find("c-" + name);
        if (found == ids_.end()) return false;
        std::vector<std::string> stops;
        for (const Element& stop : found->second->children)
            if (!stop.name.empty() && !stop.find("stop-opacity")) stops.push_back(stop.get("stop-color"));
        // Only a gradient of five full stops counts as a material, and the middle one is not
        // passed on. With any other number, bring goes on to copy the element as a helper.
        if (stops.size() != 5) return false;
        const MaterialColours colours{stops[0], stops[1], stops[3], stops[4]};
        const auto known = drawings_.shared().materials.find(name);
        // Several endings can lead to one material, so "c-" and the name are noted too, and its
        // colours are written once.
        if ((known == drawings_.shared().materials.end() || known->second != colours) &&
            fetched_.insert("c-" + name).second)
            materials_ += "<g data-material=\"" + name + "\" data-colours=\"" + colours[0] + " " +
                          colours[1] + " " + colours[2] + " " + colours[3] + "\"/>\n";
        return true;
    }

    // Figures have their shadow drawn under them; a unit that moves has it as a part that stays on the
    // ground.
    std::string shadowOf(const std::string& id) {
        const auto figure = ids_.find(id);
        if (figure == ids_.end()) return "";
        for (const Element& child : figure->second->children) {
            if (child.name != "ellipse" || child.get("fill") != "url(#m-shadow)") continue;
            const std::string width = child.get("rx"), height = child.get("ry");
            // The unseen rectangle has the radii rounded up to whole units: with rx 20.5 it starts
            // at -21 and is 42 wide.
            const double rx = std::stod(width), ry = std::stod(height);
            return "<g id=\"shadow\" data-parent=\"ground\" data-joint=\"" + child.get("cx", "0") + " " +
                   child.get("cy", "0") + "\" data-z=\"0\"><rect x=\"" + shortNumber(-std::ceil(rx)) +
                   "\" y=\"" + shortNumber(-std::ceil(ry)) + "\" width=\"" + shortNumber(2 * std::ceil(rx)) +
                   "\" height=\"" + shortNumber(2 * std::ceil(ry)) +
                   "\" fill=\"none\" stroke=\"none\"/><ellipse rx=\"" + width + "\" ry=\"" + height +
                   "\" fill=\"url(#m-shadow)\"/></g>\n";
        }
        return "";
    }

    // The figure is put together with one <use> a part; what ends its transform is the part's own turn.
    void notePose(const std::string& id) {
        const auto figure = ids_.find(id);
        if (figure == ids_.end()) return;
        for (const Element& use : figure->second->children) {
            const std::string transform = use.get("transform");
            const std::size_t turn = transform.rfind("rotate(");
            // "translate(10 20) rotate(15)" on a use of the part "head" adds " head 15". A rotate
            // that stands before the last translate is passed over, and so is a transform without
            // a translate.
            if (use.name == "use" && turn != std::string::npos && turn > transform.rfind("translate("))
                rest_ += " " + shortName(use.get("href").substr(1)) + " " +
                         transform.substr(turn + 7, transform.find(')', turn) - turn - 7);
        }
    }

    const Drawings& drawings_;
    std::map<std::string, const Element*> ids_;
    std::set<std::string> fetched_;
    std::string prefix_, materials_, helpers_, rest_;
};
}  // namespace

Taken take(const Drawings& drawings, const Element& sheet, const std::vector<std::string>& ids) {
    return Taker(drawings, sheet).take(ids);
}
