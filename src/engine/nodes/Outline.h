#pragma once
// A line through some points, or a shape with a border and perhaps a fill: what drawing tools show over a
// map. Its colour tints both.

#include <vector>

#include "engine/nodes/Node.h"

class Outline : public Node {
 public:
    struct Look {
        double width = 0.5;  // never thinner than can be seen
        Colour line = white;
        float lineOpacity = 1;
        Colour fill = white;
        float fillOpacity = 0;
        bool closed = true;
    };
    // A filled shape must bulge outwards everywhere.
    Outline(std::vector<Vec2> points, Look look) : points_(std::move(points)), look_(look) {}
    void setPoints(std::vector<Vec2> points) { points_ = std::move(points); }

 protected:
    void draw(Canvas& canvas) override;

 private:
    std::vector<Vec2> points_;
    Look look_;
};
