// A battle with the same seed and the same orders ends the same, with a window and without. All its modes:
//
//     test-play --gtest_also_run_disabled_tests --gtest_filter='*SeededBattle*'

#include <gtest/gtest.h>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "battles/BattlePlayer.h"
#include "battles/Ways.h"
#include "engine/data/Environment.h"
#include "engine/nodes/Stage.h"
#include "play/PlayedBattle.h"
#include "support/Progress.h"

namespace {
// Lessons would stop the battle.
void learnAll() {
    winUpTo(15);
    GlobalData::setHasShowReliveGuide();
}

std::string outcome(const MapRuntime& battle) {
    using namespace BattleDataManager;
    std::string text = std::to_string(battle.time_) + " s, " + std::to_string(getHp()) + " lives, " +
                       std::to_string(getGoldCount()) + " gold, weather " + std::to_string(getWeather());
    for (const ObjectBase* unit : battle.map_.checkobjects_) {
        const auto* life = unit->get<DestroyedBehavior>();
        text += "\n" + unit->id_ + " " + unit->mainID_ + " " + std::to_string(unit->x_) + " " +
                std::to_string(unit->y_) + " " + std::to_string(life ? life->getHp() : 0);
    }
    return text;
}

// Somebody attentive, from the beginning to the end.
std::string playToTheEnd(MapRuntime& runtime, const std::function<void(double)>& frame) {
    double blows = 0;  // when they fell, and how hard
    runtime.handler_->onHit = [&](const ObjectBase*, const ObjectBase&, double lost) {
        blows += lost * runtime.time_;
    };
    environment().random.seed(7);
    runtime.restart();
    BattlePlayer battle(runtime, frame);
    play(battle, ways.front());
    return "blows " + std::to_string(blows) + ", " + outcome(runtime);
}

std::string withoutWindow(const BattlePlayer::Battle& which) {
    BattlePlayer battle(which);
    return playToTheEnd(battle.runtime(), [&](double seconds) { battle.step(seconds); });
}

std::string withWindow(const BattlePlayer::Battle& which) {
    Player player;
    BattlePlayer::prepare(which);
    enterBattle(which.level, which.mode);
    player.waitFor("BattleUI");
    player.skip(0.2);
    MapRuntime& battle = *runningBattle(player);
    return playToTheEnd(battle, [&](double seconds) {
        skipPages(player);
        // The boss is beaten; the battle goes on with the last frame of this click.
        if (battle.isPaused()) return player.click("confirmBtn");
        stage().step(seconds);
    });
}
}  // namespace

TEST(SeededBattle, EndsTheSameWithAndWithoutAWindow) {
    learnAll();
    EXPECT_EQ(withWindow({.level = 2}), withoutWindow({.level = 2}));
}

TEST(SeededBattle, DISABLED_EndsTheSameInAllLevelsAndModes) {
    learnAll();
    for (int level = 1; level <= 15; ++level)
        for (int mode = 1; mode <= 3; ++mode) {
            const BattlePlayer::Battle battle{.level = level, .mode = mode};
            const std::string first = withoutWindow(battle), second = withWindow(battle);
            std::printf("%d-%d %s %s\n", level, mode, second == first ? "same" : "DIFFERENT",
                        first.substr(0, first.find('\n')).c_str());
            std::fflush(stdout);
            EXPECT_EQ(second, first) << level << " " << mode;
        }
}
