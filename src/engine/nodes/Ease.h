#pragma once
// How a movement gathers speed and ends: each maps the share of time that has passed to the share of the way,
// 0 to 1.

using Ease = double (*)(double);
namespace ease {
double linear(double), in(double), out(double), inOut(double), backOut(double), bounceOut(double);
}
