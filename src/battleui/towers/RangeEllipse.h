#pragma once
// How far a tower or an altar reaches: an ellipse on the ground around the middle of a ring.

#include <string>

#include "engine/nodes/Node.h"

class RangeEllipse : public Node {
 public:
    // A quarter of the circle, whose corner is its middle.
    explicit RangeEllipse(const std::string& quarterPicture);

    // Half its width, in the parent's units.
    void setRange(double range);

 private:
    double quarter_ = 1;
};
