// The books of the hall, read as a player reads them.

#include <gtest/gtest.h>

#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Image.h"
#include "services/GlobalData.h"
#include "services/Scenes.h"
#include "services/viewMgr.h"
#include "support/Player.h"
#include "support/Progress.h"
#include "support/Screen.h"
#include "tables/Lists.h"

using std::string;

namespace {
// Somebody in the middle of the game.
void fillProfile() {
    skipStory();
    winUpTo(4);
    GlobalData::setNewThroughLv(0);
    GlobalData::addDiamondCount(236);
    GlobalData::setHeroInFight({"110202", "110101", "110201"});
    for (const char* id : {"141201", "141206"}) GlobalData::setAchieve(id, 1);
    for (const char* id : {"141202", "141203", "141204", "141221"}) GlobalData::setAchieve(id, 2);
    for (int i = 1; i <= 18; ++i)
        if (i != 16) GlobalData::seeOneMonster(*MonsterOrder.get(i));
}

string text(Player& player, const char* control) {
    return dynamic_cast<Label&>(player.waitFor(control)).text();
}
string diamonds(Player& player) { return dynamic_cast<BitmapText&>(player.waitFor("diamond_Txt")).text(); }

void enterHall(Player& player) {
    player.click("enter");
    player.waitFor("towerBtn_1");
    player.wait(0.5);
}

struct Books : testing::Test, testing::WithParamInterface<Screen> {};
}  // namespace

TEST_P(Books, CanBeReadOnEveryScreen) {
    Player player(GetParam().size);
    GlobalData::setLanguage(GetParam().language);
    fillProfile();
    Scenes::replace("HallScene");
    player.wait(0.6);
    const auto look = [&](const char* name, double seconds = 0.8) {
        player.skip(seconds);
        player.wait(0.01);
        show(player, name);
    };
    auto& popups = viewMgr::def;
    viewMgr::show(popups.ACHIEVE_UI);
    look("achievements");
    player.click("getAward_1");
    look("achievements-claiming", 0.3);
    player.click("btn_Right");
    look("achievements-2");
    for (int i = 0; i < 4; ++i) player.click("btn_Right");
    look("achievements-last");
    viewMgr::hide(popups.ACHIEVE_UI);

    viewMgr::show(popups.HANDBOOK_UI);
    look("encyclopedia");
    player.click("monster_100101");
    player.click("monster_" + *MonsterOrder.get(16));
    EXPECT_TRUE(player.sees(Words{"还没遇到过它", "Not met yet"}));
    look("encyclopedia-chosen", 0.3);
    const Vec2 middle = player.find("monster_100101")->toStage().apply({40, 40});
    player.drag(middle, middle + Vec2{0, 200});
    look("encyclopedia-below");
    player.click("btn_def");
    look("encyclopedia-towers");
    player.click("tower_160305");
    look("encyclopedia-tower");
    viewMgr::hide(popups.HANDBOOK_UI);

    viewMgr::show(popups.INFORMATE_UI);
    look("bonds");
    player.click("bond_1_110101");
    look("bond-tip");
    player.click("closeBtn");
    player.wait(0.3);
    const auto height = [&] { return player.find("bond_1_110101")->toStage().apply({}).y; };
    const double before = height();
    player.drag(stage().centre(), stage().centre() + Vec2{0, 150});
    EXPECT_GT(height(), before + 50) << "the other heroes are further down";
    look("bonds-below");
    viewMgr::hide(popups.INFORMATE_UI);
    for (const auto& [id, name] : {std::pair{"20", "bond-tip-off"},
                                   {"130101", "skill-tip"},
                                   {"130151", "skill-tip-long"},
                                   {"130281", "skill-tip-longest"},
                                   {"130311", "skill-tip-passive"},
                                   {"130231", "skill-tip-always"}}) {
        viewMgr::show(popups.TIPS_UI, id, "");
        look(name, 0.3);
        viewMgr::hide(popups.TIPS_UI);
    }
    viewMgr::show(popups.JIGSAW_UI, [] {});
    look("jigsaw-guided");
    viewMgr::hide(popups.JIGSAW_UI);
    GlobalData::setGameLv(6), GlobalData::addTotalStar(1);
    viewMgr::show(popups.JIGSAW_UI, nullptr);
    look("jigsaw", 0.28);
    viewMgr::hide(popups.JIGSAW_UI);
    viewMgr::show(popups.OPENMODE_UI);
    look("modes");
    viewMgr::hide(popups.OPENMODE_UI);
    viewMgr::show(popups.SHOWSTAR_UI);
    look("stars");
    player.click(Vec2{5, 5});
    EXPECT_FALSE(player.sees("ShowStarUI"));
}
INSTANTIATE_TEST_SUITE_P(, Books, allScreens, nameOfScreen);

TEST(Book, AnAwardIsFetchedOnceAndWhatWasReadStaysRead) {
    {
        Player player;
        fillProfile();
        enterHall(player);
        player.click("Button_ach");
        player.wait(0.3);
        player.click("getAward_1");
        EXPECT_FALSE(player.sees("getAward_1"));
        EXPECT_EQ(diamonds(player), "241");
        player.wait(0.7);
        EXPECT_TRUE(player.sees("already_1")) << "stamped";
        player.click("btn_close");

        player.click("Button_icon");
        player.wait(0.3);
        player.click("monster_100101");
        EXPECT_EQ(text(player, "heroNameTxt"), "麻袋怪");
        player.click("monster_100407");  // never met
        EXPECT_EQ(text(player, "heroNameTxt"), "麻袋怪");
        const auto& other = player.waitFor("monster_100402");
        const Vec2 middle = other.toStage().apply(other.size().middle());
        player.drag(middle - Vec2{0, 100}, middle);
        EXPECT_EQ(text(player, "heroNameTxt"), "麻袋怪") << "that was no tap";
        player.click("heroSkill");
        player.wait(0.3);
        player.click("bond_1_110101");
        player.wait(0.3);
        EXPECT_EQ(text(player, "skillName") + " " + text(player, "skillWay"), "风箱 已激活");
    }
    startAgain();
    Player player;
    player.waitFor("enter");
    enterHall(player);
    EXPECT_EQ(diamonds(player), "241");
    EXPECT_EQ(GlobalData::getUnlockOneMonster(), "0") << "nobody new in the encyclopedia";
    player.click("Button_ach");
    player.wait(0.3);
    // The row has gone to its place among the others, behind the one that still waits.
    EXPECT_TRUE(player.sees("getAward_1") && player.sees("already_2"));
    EXPECT_EQ(text(player, "info_2"), "解锁箭塔天赋");
}

TEST(Book, ABondStandsWhereItsHeroesMeetAndTheLineUpComesFirst) {
    constexpr const char *wim = "110202", *maud = "110101", *pia = "110204";
    Player player;
    fillProfile();
    enterHall(player);
    const auto open = [&](const GlobalData::LineUp& seated) {
        GlobalData::setHeroInFight(seated);
        viewMgr::show(viewMgr::def.INFORMATE_UI);
        player.skip(0.8);
        const auto rowOf = [&](const char* cell) { return player.waitFor(cell).toStage().apply({}).y; };
        return rowOf("bond_1_110202") - rowOf("bond_1_110101");  // Maud's row and Wim's
    };
    EXPECT_LT(open({}), 0);
    viewMgr::hide(viewMgr::def.INFORMATE_UI);
    EXPECT_GT(open({"", maud, pia}), 0);
    for (const char* hero : {wim, maud}) {
        player.click("bond_1_" + string(hero));
        player.skip(0.3);
        EXPECT_EQ(text(player, "skillWay"), "未激活");
        EXPECT_EQ(dynamic_cast<Image&>(player.waitFor("icon_1")).pictureName(),
                  "ui/Icons/heroIcon/" + string(hero) + ".png");
        player.click("closeBtn");
    }
}
