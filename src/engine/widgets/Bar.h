#pragma once
// A picture that is seen from its left edge up to a share of its width: progress, hit points, experience. Or
// from its lower edge up.

#include <string_view>

#include "engine/nodes/Node.h"

struct Picture;

class Bar : public Node {
 public:
    enum Direction { Right, Up };
    explicit Bar(std::string_view pictureName = {}, Direction direction = Right);

    // 0 to 100.
    void setPercent(double percent) { percent_ = std::clamp(percent, 0.0, 100.0); }
    double percent() const { return percent_; }

 protected:
    void draw(Canvas& canvas) override;

 private:
    const Picture* picture_;
    Direction direction_;
    double percent_ = 0;
};
