// Level 3: nothing but lives counts, and the player sees how many each star asks for.

#include "battle/runtime/levels/Levels.h"

namespace {
class KeptLives : public RulesOfLevel {
 public:
    using RulesOfLevel::RulesOfLevel;

    LevelGoal goal() const override { return {.board = LevelGoal::Board::Lives}; }
};
}  // namespace

std::unique_ptr<LevelRules> makeKeptLives(MapRuntime& runtime) {
    return std::make_unique<KeptLives>(runtime);
}
