// Battles played with the mouse.

#include <gtest/gtest.h>

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/BattleUI.h"
#include "engine/Picture.h"
#include "engine/Value.h"
#include "services/GlobalData.h"
#include "services/Scenes.h"
#include "support/Expected.h"
#include "support/Player.h"
#include "tables/TowerProperties.h"

namespace {
class PlayedBattle : public testing::Test {
 protected:
    Player player;

    void SetUp() override {
        expectMissing({"ui/fight/tower/160201.png", "ui/fight/tower/160301.png"});
        GlobalData::setGameLv(1);
        GlobalData::setGameMode(1);
        GlobalData::setHardMode(1);
        GlobalData::setHeroInFight({"110202", "", ""});
        Scenes::replace("EditorScene", Value::Record{{"mapId", "A0001"}, {"modeId", 1}});
        player.waitFor("roundStart");
        player.wait(0.2);
    }

    // Towers that are not drawn yet are an error line each.
    static void expectMissing(std::initializer_list<const char*> pictures) {
        for (const char* picture : pictures) expectedErrors += !hasPicture(picture);
    }

    MapRuntime& battle() { return *dynamic_cast<BattleUI&>(*player.find("BattleUI")).rt; }
    // Where something of the map is seen.
    Vec2 seen(Vec2 place) { return battle().map_.getCamera().convertToWorldPosition(place.x, place.y); }
    Vec2 seen(const std::string& object) { return seen(battle().map_.getObject(object)->position()); }

    void build(const std::string& slot, const std::string& tower) {
        player.click(seen(slot));
        player.wait(0.25);
        player.click(tower);
        player.click(tower);
        player.wait(0.15);
    }
    static bool canPay(const std::string& tower) {
        return BattleDataManager::getGoldCount() >= TowerProperties.find(tower)->levelGold;
    }
};
}  // namespace

TEST_F(PlayedBattle, TheFirstLevelIsWonTowerByTower) {
    struct Order {
        const char *slot, *tower;
    };
    const Order orders[] = {{"towerlocation:10", "160301"}, {"towerlocation:9", "160101"},
                            {"towerlocation:13", "160101"}, {"towerlocation:6", "160301"},
                            {"towerlocation:7", "160101"},  {"towerlocation:11", "160101"},
                            {"towerlocation:8", "160301"},  {"towerlocation:12", "160301"}};
    expectMissing({"tower/160301_View.png"});
    player.picture("begin");
    std::size_t next = 0;
    const auto spend = [&] {
        for (; next < std::size(orders) && canPay(orders[next].tower); ++next)
            build(orders[next].slot, orders[next].tower);
    };
    spend();
    player.click("roundStart");
    while (!player.sees("victory") && !player.sees("defeat")) {
        spend();
        player.skip(1);
        if (next == 6) player.picture("fight");
    }
    ASSERT_TRUE(player.sees("victory"));
    EXPECT_EQ(GlobalData::getLvStar(1)->easy, BattleDataManager::getStars());
    player.wait(0.5);
    player.picture("first star");
    player.wait(1.5);
    player.picture("victory");
    player.click("Back");
    player.waitFor("HallScene");
}

TEST_F(PlayedBattle, WithoutTowersIsLost) {
    player.click("roundStart");
    player.skip(240);
    player.waitFor("defeat", 1);
    player.wait(1);
    player.picture("defeat");
    player.click("Restart");
    player.wait(0.3);
    player.picture("again");
}
