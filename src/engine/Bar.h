#pragma once
// A picture that is seen from its left edge up to a share of its width: progress, hit points, experience.

#include <string_view>

#include "engine/Node.h"

struct Picture;

class Bar : public Node {
 public:
    explicit Bar(std::string_view pictureName);

    // 0 to 100.
    void setPercent(double percent) { percent_ = std::clamp(percent, 0.0, 100.0); }
    double percent() const { return percent_; }

 protected:
    void draw(Canvas& canvas) override;

 private:
    const Picture* picture_;
    double percent_ = 0;
};
