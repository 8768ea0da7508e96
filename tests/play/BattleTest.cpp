// Battles played with the mouse.

#include <gtest/gtest.h>

#include "engine/Picture.h"
#include "engine/Stage.h"
#include "engine/Value.h"
#include "services/GlobalData.h"
#include "services/Scenes.h"
#include "support/Expected.h"
#include "support/Player.h"

namespace {
// The slot beside the road's first bend, as the battle of level 1 opens.
constexpr Vec2 slot{717, 262};

struct PlayedBattle : testing::Test {
    Player player;

    void SetUp() override {
        // Towers that are not drawn yet.
        for (const char* tower : {"160201", "160301"})
            expectedErrors += !hasPicture("ui/fight/tower/" + std::string(tower) + ".png");
        GlobalData::setGameLv(1);
        GlobalData::setGameMode(1);
        GlobalData::setHardMode(1);
        Scenes::replace("EditorScene", Value::Record{{"mapId", "A0001"}, {"modeId", 1}});
        player.waitFor("roundStart");
        player.wait(0.2);
    }
};
}  // namespace

TEST_F(PlayedBattle, ATowerIsBuiltWithTwoTapsAndAWaveCalledWithOne) {
    player.picture("begin");
    player.click(slot);
    player.wait(0.3);
    player.picture("ring");
    player.click("160101");
    player.wait(0.1);
    player.picture("preview");
    player.click("160101");
    player.wait(0.3);
    EXPECT_FALSE(player.sees("TowerSelectPanel"));
    player.click("roundStart");
    EXPECT_FALSE(player.sees("roundStart"));
    player.wait(6);
    player.picture("fight");
}
