#include "engine/nodes/Ease.h"

namespace ease {
double linear(double t) { return t; }
double in(double t) { return t * t; }
double out(double t) { return 1 - (1 - t) * (1 - t); }
double inOut(double t) { return t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t); }
double backOut(double t) {
    const double back = t - 1;
    return 1 + back * back * (2.7 * back + 1.7);
}
}  // namespace ease
