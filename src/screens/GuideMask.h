#pragma once
// Darkens the screen but for one control, points a finger at it, and lets nobody tap anything else. It lies
// in the control's page, and whoever hears the tap takes it away.

#include "engine/Node.h"

class GuideMask : public Node {
 public:
    // The hole is so wide and high, in units of the page.
    GuideMask(const Node& page, const Node& target, Size hole);

 protected:
    void draw(Canvas& canvas) override;

 private:
    Size hole_;
};
