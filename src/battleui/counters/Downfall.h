#pragma once
// Rain or snow over the whole screen. Every drop has its own way; there are always equally many, so it costs
// the same in every frame.

#include <string_view>

#include "engine/nodes/Node.h"

struct Picture;

class Downfall : public Node {
 public:
    struct Kind {
        std::string_view picture;
        int count;            // on a screen of 1280 x 720
        double speed, drift;  // in pixels a second: down, and to the side
        double sway;          // to both sides
        double opacity;
    };
    static const Kind rain, snow;

    explicit Downfall(const Kind& kind);

 protected:
    void draw(Canvas& canvas) override;

 private:
    const Kind& kind_;
    const Picture* drop_;
    double time_ = 0;
};
