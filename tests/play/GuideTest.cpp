// The first evening: what battles teach, played by people who know nothing yet, and by others who do not want to
// hear of it.

#include <gtest/gtest.h>

#include <cstdio>

#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "play/PlayedBattle.h"

namespace {
class FirstPlay : public testing::TestWithParam<int> {
 protected:
    Player player;

    void SetUp() override {
        const auto& order = GlobalData::getHeroOrder();
        GlobalData::LineUp lineUp;
        for (int seat = 0; seat < GetParam(); ++seat) {
            GlobalData::setCurActiveHero(order[seat]);
            lineUp[seat] = order[seat];
        }
        GlobalData::setGameMode(1);
        GlobalData::setHardMode(1);
        for (int level = 1; level < GetParam(); ++level) {
            GlobalData::setGameLv(level);
            GlobalData::addTotalStar(3);
        }
        GlobalData::setHeroInFight(lineUp);
        enterBattle(GetParam());
        player.waitFor("BattleUI");
    }
    MapRuntime& battle() { return *runningBattle(player); }
    bool isOver() const { return player.sees("victory") || player.sees("defeat"); }
};
}  // namespace

TEST_P(FirstPlay, IsWonByWhoeverDoesNothingButWhatHeIsShown) {
    int pictures = 0;
    double time = 0;
    const double before = battle().time_;
    for (; !isOver() && time < 900; time += 0.5) {
        player.skip(0.5);
        const bool isNew = player.sees("GameTips") || player.sees("TipsBoxPanel") || player.sees("finger");
        if (isNew && pictures < 60) {
            player.wait(0.05);
            player.picture("step " + std::to_string(100 + pictures++));
        }
        followGuides(player);
    }
    std::printf("    level %d: %.0f s, %d lives, %zu towers, %d gold left, round %d\n", GetParam(), time - before,
                BattleDataManager::getHp(), battle().towers_.size(), BattleDataManager::getGoldCount(),
                BattleDataManager::getCurRound());
    player.wait(1);
    player.picture("end");
    EXPECT_TRUE(player.sees("victory"));
    constexpr double seconds[] = {360, 540, 660};
    EXPECT_LT(time, seconds[GetParam() - 1]);
}
INSTANTIATE_TEST_SUITE_P(, FirstPlay, testing::Values(1, 2, 3));
