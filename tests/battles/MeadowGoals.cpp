#include "battles/Goals.h"

Goal meadowGoal(int level) {
    // Shells burst in crowds.
    if (level == 1) return {.towers = {"160201"}};
    // They fly straight on, wherever the road goes.
    if (level == 2) return {.paths = {"path:50", "path:60"}};
    // Heroes keep the goal, where both roads have met: whoever has got past the towers meets them.
    return {.post = [](BattlePlayer& /*battle*/) { return Vec2{230, 455}; }};
}
