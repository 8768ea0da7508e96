#include "battles/Goals.h"

Goal goalOf(int level) {
    if (level >= 4 && level <= 6) return desertGoal(level);
    return {};
}
