#include "battles/Goals.h"

Goal goalOf(int level) {
    if (level >= 4 && level <= 6) return desertGoal(level);
    if (level >= 7 && level <= 9) return snowGoal(level);
    if (level >= 10 && level <= 12) return lavaGoal(level);
    if (level >= 13) return swampGoal(level);
    return {};
}
