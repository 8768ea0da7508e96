#pragma once
// A picture that is seen like the face of a clock up to its hand, which starts at the top: waiting times.

#include <string_view>

#include "engine/nodes/Node.h"

struct Picture;

class RadialBar : public Node {
 public:
    explicit RadialBar(std::string_view pictureName = {});

    // 0 to 100.
    void setPercent(double percent) { percent_ = std::clamp(percent, 0.0, 100.0); }
    double percent() const { return percent_; }

 protected:
    void draw(Canvas& canvas) override;

 private:
    const Picture* picture_;
    double percent_ = 0;
};
