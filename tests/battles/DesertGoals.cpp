#include "battles/Goals.h"

Goal desertGoal(int level) {
    // They all come underground, where only magic reaches them.
    if (level == 4) return {.towers = {"160301"}};
    return {};
}
