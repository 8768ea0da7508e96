#include "Packing.h"

#include <algorithm>
#include <optional>

namespace {
// The upper outline of what has been placed so far, as steps from left to right.
class Skyline {
 public:
    explicit Skyline(int width) : steps_{{padding, padding, width - padding}} {}

    // Puts the box where its top comes to lie lowest; false when it would pass the longest side.
    bool place(Box& box) {
        const int width = box.width + padding, height = box.height + padding;
        std::optional<std::size_t> best;
        int bestY = longestSide - height + 1;
        for (std::size_t i = 0; i < steps_.size(); ++i)
            if (const int y = heightAt(i, width); y < bestY) best = i, bestY = y;
        if (!best) return false;
        box.x = steps_[*best].x, box.y = bestY;
        raise(*best, width, bestY + height);
        top_ = std::max(top_, bestY + height);
        return true;
    }
    int top() const { return top_; }

 private:
    struct Step {
        int x, y, width;
    };

    // How high a box must lie whose left edge is that of step i; too high when it would pass the right edge.
    int heightAt(std::size_t i, int width) const {
        int y = 0;
        for (; width > 0; width -= steps_[i++].width) {
            if (i == steps_.size()) return longestSide;
            y = std::max(y, steps_[i].y);
        }
        return y;
    }

    void raise(std::size_t i, int width, int y) {
        const Step fresh{steps_[i].x, y, width};
        while (width > 0 && steps_[i].width <= width) {
            width -= steps_[i].width;
            steps_.erase(steps_.begin() + static_cast<std::ptrdiff_t>(i));
        }
        if (width > 0) steps_[i].x += width, steps_[i].width -= width;
        steps_.insert(steps_.begin() + static_cast<std::ptrdiff_t>(i), fresh);
    }

    std::vector<Step> steps_;
    int top_ = 0;
};

struct Attempt {
    std::vector<Box*> placed, left;
    SheetSize size;
};

Attempt fill(const std::vector<Box*>& boxes, int width) {
    Skyline skyline(width);
    Attempt made;
    for (Box* box : boxes) (skyline.place(*box) ? made.placed : made.left).push_back(box);
    made.size = {width, skyline.top()};
    return made;
}

// The width that wastes least; the full one when not all find room even there.
int widthFor(const std::vector<Box*>& boxes) {
    constexpr int step = 16;
    double area = 0;
    int widest = 0;
    for (const Box* box : boxes) {
        area += (box->width + padding) * (box->height + padding);
        widest = std::max(widest, box->width);
    }
    const int least = std::max(widest + 2 * padding, static_cast<int>(area / longestSide));
    int best = longestSide, bestArea = longestSide * longestSide + 1;
    for (int width = least; width <= longestSide; width += step) {
        const Attempt made = fill(boxes, width);
        if (!made.left.empty() || width * made.size.height >= bestArea) continue;
        best = width, bestArea = width * made.size.height;
    }
    return best;
}
}  // namespace

std::vector<SheetSize> pack(std::vector<Box>& boxes) {
    std::vector<Box*> waiting;
    for (Box& box : boxes) waiting.push_back(&box);
    std::ranges::stable_sort(waiting, [](const Box* a, const Box* b) {
        return a->height != b->height ? a->height > b->height : a->width > b->width;
    });
    std::vector<SheetSize> sheets;
    while (!waiting.empty()) {
        Attempt made = fill(waiting, widthFor(waiting));
        for (Box* box : made.placed) box->sheet = static_cast<int>(sheets.size());
        sheets.push_back(made.size);
        waiting = std::move(made.left);
    }
    return sheets;
}
