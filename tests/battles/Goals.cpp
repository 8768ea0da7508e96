#include "battles/Goals.h"

Goal goalOf(int level) {
    if (level >= 4 && level <= 6) return desertGoal(level);
    if (level >= 13) return swampGoal(level);
    return {};
}
