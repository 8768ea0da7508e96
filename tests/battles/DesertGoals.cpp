#include "battle/map/Map.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/MapRuntime.h"
#include "battles/BattlePlayer.h"
#include "battles/Goals.h"
#include "battles/Powers.h"

// 4: they all come underground, where only magic reaches them.
// 5: towers stay small and gold is plenty, so the altar always has somebody out.
// 6: few and big ones: single hard shots instead of shells that burst among many.
Goal desertGoal(int level) {
    if (level == 4) return {.towers = {"160301"}};
    if (level == 5) return {.act = Powers::summonEverybody};
    return {.towers = {"160301", "160101"}};
}
