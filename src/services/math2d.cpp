#include "services/math2d.h"

#include <algorithm>
#include <numeric>
#include <utility>

#include "engine/data/Environment.h"
#include "engine/data/Log.h"

namespace math2d {
bool pointInEllipse(Vec2 centre, Vec2 target, double radius, double target_radius) {
    if (radius <= 0) return false;
    const Vec2 way = target - centre;
    const double distance = dist(centre, target);
    if (distance == 0) return true;
    // How far the ellipse reaches in the direction of the target.
    const double reach = rangeHeight * radius * distance / std::hypot(rangeHeight * way.x, way.y);
    return distance - reach - target_radius <= 0;
}

std::vector<Vec2> calcPos(Vec2 centre, int count, double diff) {
    const auto [x, y] = centre;
    switch (count) {
        case 2:
            return {{x - diff, y}, {x + diff, y}};
        case 3:
            return {{x, y + diff}, {x + diff, y - diff}, {x - diff, y - diff}};
        case 4:
            return {{x - diff, y + diff}, {x + diff, y + diff}, {x - diff, y - diff}, {x + diff, y - diff}};
        case 5:
            broken("招5个召唤兵，位置还没有计算");
        default:
            return {centre};
    }
}

std::vector<int> getNRandom(int low, int high, int count) {
    std::vector<int> numbers(std::max(0, high - low + 1));
    std::iota(numbers.begin(), numbers.end(), low);
    const int available = static_cast<int>(numbers.size());
    const int wanted = std::clamp(count, 0, available);
    for (int i = 0; i < wanted; ++i)
        std::swap(numbers[i], numbers[environment().random.between(i, available - 1)]);
    numbers.resize(wanted);
    return numbers;
}

Vec2 pointAtLineToPoint(Vec2 p, Vec2 a, Vec2 b) {
    const Vec2 way = b - a;
    const double square = way.x * way.x + way.y * way.y;
    if (square == 0) return a;
    const double share = ((p.x - a.x) * way.x + (p.y - a.y) * way.y) / square;
    return a + way * std::clamp(share, 0.0, 1.0);
}
}  // namespace math2d
