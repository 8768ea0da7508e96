/*
 * Walks the element tree of each drawing and turns elements with data-picture into picture orders.
 * Composition::forEach supplies the surroundings, order() composes a document for them and checks
 * its size, and the orders gather in one Collector that serves all drawings. A Fault becomes a
 * line in the caller's list, and the walk goes on.
 */
#include "Pictures.h"

#include <cmath>

#include "Fault.h"
#include "Packing.h"

namespace {
class Collector {
 public:
    Collector(const Drawings& drawings, const Posing& posing, std::vector<std::string>& faults)
        : drawings_(drawings), posing_(posing), faults_(faults) {}

    // The Fault is caught within the walk, so the children are visited even after a faulty
    // element, and a picture may lie inside another.
    void collect(const Drawing& drawing, const Element& element) {
        if (element.find("data-picture")) {
            try {
                const Names none;
                const Recolouring plain;
                Composition::forEach(element, {drawing, none, plain},
                                     [&](const Surroundings& around) { order(element, around); });
            } catch (const Fault& fault) {
                faults_.emplace_back(fault.what());
            }
        }
        for (const Element& child : element.children) collect(drawing, child);
    }

    std::vector<PictureOrder> orders;

 private:
    void order(const Element& element, const Surroundings& around) {
        Composition composition(drawings_, posing_);
        composition.addOnce(element, around);
        const Frame frame = composition.frameOf(element, around);
        PictureOrder order;
        order.name = fill(element, element.get("data-picture"), around);
        order.document =
            composition.document(around.drawing, frame, fill(element, element.get("data-class"), around));
        order.width = static_cast<int>(std::ceil(frame.width));
        order.height = static_cast<int>(std::ceil(frame.height));
        order.pixels = numberIn(around.drawing, element, element.get("data-pixels", "2"));
        // The padding on both sides has to fit as well, which leaves 2048 - 2 * 2 = 2044 pixels:
        // at 2 pixels to a unit, 1022 units pass and 1023 do not.
        if (std::max(order.width, order.height) * order.pixels > longestSide - 2 * padding)
            throw Fault(around.drawing.path, element.line,
                        "'" + order.name + "' is too large: say data-pixels=\"1.5\"");
        order.place = around.drawing.path + ":" + std::to_string(element.line);
        orders.push_back(std::move(order));
    }

    const Drawings& drawings_;
    const Posing& posing_;
    std::vector<std::string>& faults_;
};
}  // namespace

std::vector<PictureOrder> orderedPictures(const Drawings& drawings, const Posing& posing,
                                          std::vector<std::string>& faults) {
    Collector collector(drawings, posing, faults);
    for (const auto& drawing : drawings.all()) collector.collect(*drawing, drawing->root);
    // A member is not moved out by a plain return; without std::move the whole list would be
    // copied.
    return std::move(collector.orders);
}
