#include "battles/Goals.h"

Goal meadowGoal(int level) {
    // Shells burst in crowds.
    if (level == 1) return {.towers = {"160201"}};
    // They fly straight on, wherever the road goes.
    if (level == 2) return {.paths = {"path:50", "path:60"}};
    // Gold is no star: nobody leaves the road for it.
    return {.refusesErrands = true};
}
