/*
 * Picks the goal by land, three levels each; above 12 is swamp.
 */
#include "battles/Goals.h"

Goal goalOf(int level) {
    if (level <= 3) return meadowGoal(level);
    if (level <= 6) return desertGoal(level);
    if (level <= 9) return snowGoal(level);
    if (level <= 12) return lavaGoal(level);
    return swampGoal(level);
}
