#include "battles/Goals.h"

// On level 4 all come underground, where only magic reaches them.
Goal desertGoal(int level) {
    if (level == 4) return {.towers = {"160301"}};
    return {};
}
