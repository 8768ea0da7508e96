// What the player sees of mode 3's goals, and how mechanisms are used.

#include <gtest/gtest.h>

#include "battle/StraightRoad.h"
#include "battle/map/JungleItem.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/LevelRules.h"
#include "engine/BitmapText.h"
#include "play/PlayedBattle.h"

namespace {
constexpr const char* areas = R"(
objects["rangeobject:10"] = {defineId = "heroes", x = 600, y = 400}
objects["rangeobject:11"] = {defineId = "magicCircle", x = 300, y = 250}
objects["rangeobject:12"] = {defineId = "magicCircle", x = 500, y = 250}
objects["rangeobject:13"] = {defineId = "magicCircle", x = 700, y = 250}
objects["rangeobject:14"] = {defineId = "essence", x = 600, y = 400}
objects["rangeobject:15"] = {defineId = "essenceHome", x = 900, y = 250}
objects["rangeobject:16"] = {defineId = "treasure", x = 700, y = 560}
objects["rangeobject:17"] = {defineId = "mushroomBell", x = 300, y = 560, rangeClickCD = 1000, skillId = {"130601", "130601"}}
)";

void begin(Player& player, int level, const char* monster = "100401") {
    GlobalData::setHeroInFight({"110202", "110101", "110201"});
    writeRoad({{{12, 0, 300, monster}, {1, 200000, 0}}}, areas, level, 3);
    enterBattle(level, 3);
    player.waitFor("BattleUI");
    player.wait(1);
    runningBattle(player)->handler_->startRoundByClickBtn();
}

void killSome(const MapRuntime& battle, int count) {
    for (ObjectBase* monster : ObjectSet(battle.map_.simpleMonsters))
        if (count-- > 0) battle.handler_->hit(nullptr, *monster, hp(*monster));
}

class Goals : public testing::TestWithParam<Size> {};
}  // namespace

TEST_P(Goals, AreSeen) {
    Player player(GetParam());
    for (const int level : {3, 7, 9, 10, 11, 12, 14}) {
        const std::string name = std::to_string(level);
        begin(player, level, level == 7 ? "100107" : "100401");
        player.wait(0.5);
        player.picture(name + "-begins");
        player.skip(level == 10 ? 31 : 9);
        const MapRuntime& battle = *runningBattle(player);
        killSome(battle, 3);
        if (level == 3) BattleDataManager::setHp(5);
        player.wait(0.3);
        player.picture(name + "-goes-on");
        if (level != 14) continue;
        player.skip(26);
        player.wait(0.1);
        player.picture(name + "-later");
    }
}
INSTANTIATE_TEST_SUITE_P(, Goals,
                         testing::Values(Size{1280, 720}, Size{2340, 1080}, Size{1024, 768}, Size{800, 480}),
                         [](const auto& test) { return std::to_string(static_cast<int>(test.param.width)); });

TEST(Mechanisms, CastWhatIsTappedAndRest) {
    Player player;
    begin(player, 13);
    MapRuntime& battle = *runningBattle(player);
    player.wait(1.5);
    const auto tap = [&] {
        player.click(onScreen(battle, battle.map_.getObject("rangeobject:17")->position()));
    };
    tap();
    player.wait(0.5);
    player.picture("open");
    EXPECT_TRUE(player.sees("mechanism2"));
    EXPECT_FALSE(player.sees("mechanism3")) << "it has two skills";
    player.click("mechanism1");
    EXPECT_FALSE(player.sees("SkillRangePanel"));
    tap();
    EXPECT_FALSE(player.sees("SkillRangePanel")) << "it rests";
    player.wait(1.5);
    tap();
    EXPECT_TRUE(player.sees("SkillRangePanel"));
}
