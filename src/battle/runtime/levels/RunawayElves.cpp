// Level 7: Snowkin flee among the monsters. Whoever kills too many of them loses.

#include "battle/map/ObjectBase.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/levels/Levels.h"
#include "tables/StableGameProperties.h"

namespace {
class RunawayElves : public RulesOfLevel {
 public:
    using RulesOfLevel::RulesOfLevel;

    LevelGoal goal() const override {
        // The board, the loss and the alarm all follow the one count that monsterKilled() keeps.
        return {.board = LevelGoal::Board::Count,
                .count = killElvesCount,
                .wanted = StableGameProperties().WUSHA_ELVES_COUNT,
                .loses = LevelGoal::Loses::WhenReached,
                .word = "ManslaughterElves",
                .alarm = "KillAElves"};
    }
    void restart() override { killElvesCount = 0; }

    // Only monsters with this one id count; any other kill leaves the count as it is.
    void monsterKilled(ObjectBase& monster) override {
        constexpr double untilDefeat = 2;
        if (monster.mainID_ != "100107") return;
        // Counts first and then compares, so if 5 were the limit, the fifth kill brings the
        // defeat, after two seconds.
        if (++killElvesCount >= StableGameProperties().WUSHA_ELVES_COUNT) rt.expectDefeat(untilDefeat);
    }

 private:
    int killElvesCount = 0;
};
}  // namespace

std::unique_ptr<LevelRules> makeRunawayElves(MapRuntime& runtime) {
    return std::make_unique<RunawayElves>(runtime);
}
