#include "engine/nodes/Ease.h"

#include <array>

namespace ease {
double linear(double t) { return t; }
double in(double t) { return t * t; }
double out(double t) { return 1 - (1 - t) * (1 - t); }
double inOut(double t) { return t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t); }
double backOut(double t) {
    const double back = t - 1;
    return 1 + back * back * (2.7 * back + 1.7);
}
double bounceOut(double t) {
    constexpr double steep = 7.5625, part = 2.75;
    for (const auto& [until, middle, height] :
         {std::array{1.0, 0.0, 0.0}, {2.0, 1.5, 0.75}, {2.5, 2.25, 0.9375}})
        if (t < until / part) return steep * (t - middle / part) * (t - middle / part) + height;
    const double last = t - 2.625 / part;
    return steep * last * last + 0.984375;
}
}  // namespace ease
