#pragma once
// A thin bar over something on the map: hit points, or the time that is left. It leaves the map with its
// owner.

#include <memory>

#include "engine/data/Geometry.h"

class Node;
class Sprite;

class LifeLine {
 public:
    // As wide as its frame, or `width` when that is given.
    LifeLine(Node& layer, const char* frame, const char* filling, double width = 0);
    ~LifeLine();
    LifeLine(const LifeLine&) = delete;
    LifeLine& operator=(const LifeLine&) = delete;

    double getWidth() const { return width_; }
    // In front of the bars of a crowd.
    void bringForward();
    // Its left end, half way up.
    void setPosition(Vec2 at);
    // From 0 to 1.
    void setShare(double share);
    void setVisible(bool visible);

 private:
    std::shared_ptr<Sprite> frame_;
    Sprite* filling_;
    double width_;
    double full_;  // the filling's scale when nothing is lost
};
