#pragma once
// One maker for each level whose mode 3 has rules of its own.

#include <memory>

#include "battle/runtime/LevelRules.h"

// What they have in common: the battle that they rule.
class RulesOfLevel : public LevelRules {
 public:
    explicit RulesOfLevel(MapRuntime& runtime) : rt(runtime) {}

 protected:
    MapRuntime& rt;
};

std::unique_ptr<LevelRules> makeKeptLives(MapRuntime& runtime);       // 3
std::unique_ptr<LevelRules> makeRunawayElves(MapRuntime& runtime);    // 7
std::unique_ptr<LevelRules> makeWeatherSpirits(MapRuntime& runtime);  // 8
std::unique_ptr<LevelRules> makeMagicCircles(MapRuntime& runtime);    // 9
std::unique_ptr<LevelRules> makeEssences(MapRuntime& runtime);        // 10
std::unique_ptr<LevelRules> makeGrowingHeroes(MapRuntime& runtime);   // 11
std::unique_ptr<LevelRules> makeLockedSlots(MapRuntime& runtime);     // 12
std::unique_ptr<LevelRules> makeTreasures(MapRuntime& runtime);       // 14
std::unique_ptr<LevelRules> makeFallingTowers(MapRuntime& runtime);   // 15
