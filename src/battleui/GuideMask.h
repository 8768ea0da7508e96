#pragma once
// Shows a new player what to tap: everything is dark and takes no touches, but for holes that are framed with
// light. A touch that begins in a hole goes on to what lies there.

#include <vector>

#include "engine/Node.h"

class GuideMask : public Node {
 public:
    GuideMask();

    // In pixels of the screen. A hand taps in its middle, if so wished.
    void addHole(const Rect& hole, bool withFinger = true);
    // Over a control, with some air around it.
    void addHole(const Node& control, double margin = 10, bool withFinger = true);
    // Around something that is only to be looked at.
    void addFrame(const Rect& area);

 protected:
    void draw(Canvas& canvas) override;

 private:
    bool isInHole(Vec2 point) const;

    std::vector<Rect> holes_;
};
