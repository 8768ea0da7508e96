#pragma once
// Whatever strikes somebody: a blow, an arrow, a shell. It is made when the attack lands in the animation;
// the runtime ticks it until it is over.

class Node;

class BulletBase {
 public:
    virtual ~BulletBase() = default;
    virtual void tick(double seconds) = 0;
    bool isOver() const { return over_; }
    // Null for what nobody sees.
    virtual Node* getView() const { return nullptr; }
    // Off the map: when it has ended, or play stops.
    virtual void removeView() {}

 protected:
    bool over_ = false;
};
