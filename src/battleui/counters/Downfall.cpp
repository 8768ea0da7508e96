#include "battleui/counters/Downfall.h"

#include <numbers>

#include "battleui/BattlePanel.h"
#include "engine/drawing/Canvas.h"
#include "engine/drawing/Picture.h"
#include "engine/nodes/Stage.h"

const Downfall::Kind Downfall::rain{"particle/yu.png", 110, 1150, -190, 0, 0.75};
const Downfall::Kind Downfall::snow{"particle/xue.png", 130, 95, -20, 22, 0.95};

namespace {
// Spreads whole numbers evenly between 0 and 1, each time in the same way.
double spread(int number, double step) {
    const double value = number * step;
    return value - std::floor(value);
}
}  // namespace

Downfall::Downfall(const Kind& kind) : kind_(kind), drop_(&picture(kind.picture)) {
    setSize(stage().size());
    onFrame([this](double seconds) { time_ += seconds; });
}

void Downfall::draw(Canvas& canvas) {
    const double unit = battleScale();
    const Size screen = size() * (1 / unit);
    const double high = screen.height + 2 * drop_->size.height;
    const double wide = screen.width + high * std::abs(kind_.drift) / kind_.speed;
    const Tint tint = canvas.tint;
    const Transform place = canvas.place;
    for (int i = 0; i < kind_.count; ++i) {
        // Near drops are larger and faster.
        const double near = 0.55 + 0.45 * spread(i, 0.7548776662);
        const double fallen = kind_.speed * near * time_ / high + spread(i, 0.5698402910);
        const double share = fallen - std::floor(fallen);
        // Each time it begins anew somewhere else.
        const int fall = i + static_cast<int>(fallen) * kind_.count;
        const double sway = kind_.sway * std::sin(time_ * near * 2 + i);
        const double x = spread(fall, std::numbers::phi) * wide + kind_.drift / kind_.speed * share * high;
        const Vec2 at{x + sway, screen.height + drop_->size.height - share * high};
        const double scale = near * unit;
        canvas.place = place * Transform{scale, 0, 0, scale, at.x * unit, at.y * unit};
        canvas.tint = tint;
        canvas.tint.a *= static_cast<float>(kind_.opacity * near);
        canvas.draw(*drop_);
    }
}
