// Level 14: each wave a treasure lies beside the road for a while. A monster that gets to it takes it; the
// fourth one lost loses the battle.

#include <algorithm>

#include "battle/map/JungleItem.h"
#include "battle/map/Map.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/levels/Levels.h"
#include "battle/runtime/levels/PassingItem.h"
#include "tables/StableGameProperties.h"

namespace {
constexpr int tooManyLost = 4;

class Treasures : public RulesOfLevel {
 public:
    explicit Treasures(MapRuntime& runtime)
        : RulesOfLevel(runtime), treasure_(runtime.map_, DAYE_TYPE_EIGHT, "Treasures", 76) {}

    LevelGoal goal() const override {
        return {.board = LevelGoal::Board::Treasures,
                .count = static_cast<int>(std::ranges::count(fates_, false)),
                .wanted = tooManyLost,
                .loses = LevelGoal::Loses::WhenReached,
                .sign = "ui/fight/threeMode/fourteen/failed.png",
                .treasures = fates_,
                .places = StableGameProperties().TREASURE_NEED_COUNT};
    }
    void restart() override {
        treasure_.hide();
        fates_.clear();
        _needCheckFourteen = false;
    }

    void startRound(int /*round*/) override {
        _needCheckFourteen = true;
        if (!treasure_.shown()) _fourteenBeginTime = 0;
    }

    // One that is still shown comes to its end before the next.
    void tick(double dt) override {
        const StableGame& constants = StableGameProperties();
        _fourteenBeginTime += dt;
        if (_needCheckFourteen && !treasure_.shown() &&
            _fourteenBeginTime > constants.TREASURE_CHECK_CD / MILLISECOND) {
            _needCheckFourteen = false;
            treasure_.show(constants.TREASURE_RETAIN_TIME / MILLISECOND);
        }
        const JungleItem* treasure = treasure_.shown();
        if (!treasure) return;
        if (std::ranges::any_of(rt.map_.simpleMonsters,
                                [&](const ObjectBase* monster) { return isOn(*treasure, *monster); }))
            settle(false);
        else if (treasure_.tick(dt))
            settle(true);
    }

 private:
    void settle(bool isKept) {
        constexpr double untilDefeat = 2;
        fates_.push_back(isKept);
        treasure_.say(isKept ? "TreasuresSucceed" : "TreasuresRobbed");
        treasure_.hide();
        _fourteenBeginTime = 0;
        if (goal().isLost()) rt.expectDefeat(untilDefeat);
    }

    PassingItem treasure_;
    std::vector<bool> fates_;         // whether each was kept
    bool _needCheckFourteen = false;  // this wave's is still to come
    double _fourteenBeginTime = 0;    // s since the wave began, or since the last one was settled
};
}  // namespace

std::unique_ptr<LevelRules> makeTreasures(MapRuntime& runtime) {
    return std::make_unique<Treasures>(runtime);
}
