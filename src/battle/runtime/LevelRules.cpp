#include "battle/runtime/LevelRules.h"

#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/levels/Levels.h"

std::unique_ptr<LevelRules> LevelRules::make(MapRuntime& runtime) {
    constexpr struct {
        int level;
        std::unique_ptr<LevelRules> (*make)(MapRuntime& runtime);
    } levels[] = {
        {3, makeKeptLives},    {7, makeRunawayElves}, {8, makeWeatherSpirits},
        {9, makeMagicCircles}, {10, makeEssences},    {11, makeGrowingHeroes},
        {12, makeLockedSlots}, {14, makeTreasures},   {15, makeFallingTowers},
    };
    for (const auto& rules : levels)
        if (runtime.gameMode == GAME_MODE_THREE && rules.level == runtime.gameLv) return rules.make(runtime);
    return std::make_unique<LevelRules>();
}

bool LevelRules::chooseSlot(TowerLocationBehavior& slot) { return !slot.isLock; }
