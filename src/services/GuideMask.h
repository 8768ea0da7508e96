#pragma once
// Shows a new player what to tap: everything is dark and takes no touches, but for holes that are framed with
// light. A touch that begins in a hole goes on to what lies there.

#include <functional>
#include <vector>

#include "engine/nodes/Node.h"

// So many taps beside what a lesson shows mean that it is not wanted; the first ones were on their way when
// it appeared.
inline constexpr int refusal = 3;
inline constexpr double timeToSee = 2;  // s

class GuideMask : public Node {
 public:
    // Whoever taps in the dark again and again does not want to be taught now.
    explicit GuideMask(std::function<void()> refused = {});
    // Covers the screen from within a page, so that popups open above it.
    static std::shared_ptr<GuideMask> over(Node& page);

    // In pixels of the screen. A hand taps in its middle, if so wished.
    void addHole(const Rect& hole, bool withFinger = true);
    // Over a control, with some air around it.
    void addHole(const Node& control, double margin = 10, bool withFinger = true);
    // Lights something that is only to be looked at.
    void addFrame(const Rect& area);

 protected:
    void draw(Canvas& canvas) override;

 private:
    bool isInHole(Vec2 point) const;

    std::vector<Rect> lit_, holes_;
    bool wasSeen_ = false;
    int refusals_ = 0;
};
