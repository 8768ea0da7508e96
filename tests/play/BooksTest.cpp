// The books of the hall, read as a player reads them.

#include <gtest/gtest.h>

#include <filesystem>

#include "engine/BitmapText.h"
#include "engine/Environment.h"
#include "engine/Fresh.h"
#include "engine/Label.h"
#include "engine/Sprite.h"
#include "services/GlobalData.h"
#include "services/Scenes.h"
#include "services/viewMgr.h"
#include "support/Player.h"
#include "tables/Lists.h"

using std::string;

namespace {
// Somebody in the middle of the game.
void fillProfile() {
    GlobalData::setPainterHasShow(), GlobalData::setStoryGuideHasShow();
    for (int lv = 1; lv <= 4; ++lv) {
        GlobalData::setGameLv(lv), GlobalData::setGameMode(1), GlobalData::setHardMode(1);
        GlobalData::addTotalStar(3);
    }
    GlobalData::setNewThroughLv(0);
    GlobalData::addDiamondCount(236);
    GlobalData::setHeroInFight({"110202", "110101", "110201"});
    for (const char* id : {"141201", "141206"}) GlobalData::setAchieve(id, 1);
    for (const char* id : {"141202", "141203", "141204", "141221"}) GlobalData::setAchieve(id, 2);
    for (int i = 1; i <= 18; ++i)
        if (i != 16) GlobalData::seeOneMonster(*MonsterOrder.get(i));
}

void startAgain() {
    const auto folder = environment().writableDirectory;
    startFresh();
    environment().writableDirectory = folder;
}

string text(const Player& player, const char* control) {
    const auto* label = dynamic_cast<Label*>(player.find(control));
    return label ? label->text() : "";
}

struct Books : testing::Test, testing::WithParamInterface<Size> {};
}  // namespace

TEST_P(Books, CanBeReadOnEveryScreen) {
    Player player(GetParam());
    fillProfile();
    Scenes::replace("HallScene");
    player.wait(0.6);
    const auto look = [&](const char* name, double seconds = 0.8) {
        player.wait(seconds);
        player.picture(name);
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
    look("encyclopedia-chosen");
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
    player.drag(stage().centre(), stage().centre() + Vec2{0, 250});
    look("bonds-below");
    viewMgr::hide(popups.INFORMATE_UI);
    for (const auto& [id, name] : {std::pair{"20", "bond-tip-off"},
                                   {"130101", "skill-tip"},
                                   {"130151", "skill-tip-long"},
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
INSTANTIATE_TEST_SUITE_P(Screens, Books,
                         testing::Values(Size{1280, 720}, Size{2340, 1080}, Size{1024, 768}, Size{800, 480}));
