/*
 * Checks helpers that depend on shared state: the language and the battle chosen in GlobalData,
 * the clock of the environment, and the scene on the stage.
 */
#include "services/utils.h"

#include <gtest/gtest.h>

#include "engine/data/Environment.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Widget.h"
#include "services/GlobalData.h"

TEST(utils, NamesThingsInTheLanguageOfTheGame) {
    EXPECT_EQ(utils::getName("title", "png"), "title_CN.png");
    GlobalData::setLanguage(Language::EN);
    EXPECT_EQ(utils::getName("title", "png"), "title_EN.png");
    EXPECT_EQ(utils::getName("name"), "name_EN");
}

TEST(utils, ReportsBattlesByNameAndCustomEventsOfFew) {
    const struct {
        int level, mode, difficulty;
        const char *id, *userDefined;
    } cases[] = {{3, 1, 1, "level_301", "level_301"}, {12, 1, 1, "level_1201", "level_1201"},
                 {13, 1, 1, "level_1301", ""},        {5, 1, 2, "level_502", ""},
                 {5, 2, 1, "level_503", ""},          {12, 3, 1, "level_1204", ""}};
    // The last two digits come from mode and difficulty: mode 1 gives 01 or 02, mode 2 gives 03
    // and mode 3 gives 04. Of these only 01 has a custom event, and only for the lower levels: 12
    // still gets one, 13 does not.
    for (const auto& [level, mode, difficulty, id, userDefined] : cases) {
        GlobalData::setGameLv(level), GlobalData::setGameMode(mode), GlobalData::setHardMode(difficulty);
        EXPECT_EQ(utils::getSDKLevelID(), id);
        EXPECT_EQ(utils::getSDKLevelID(true).value_or(""), userDefined) << id;
    }
}

TEST(utils, DaysChangeAtMidnight) {
    constexpr double midnight = 20'000 * 86400.0;
    environment().clock = [] { return midnight; };
    EXPECT_TRUE(utils::isExcDay(midnight - 1));
    EXPECT_TRUE(utils::isExcDay(0));
    environment().clock = [] { return midnight + 86399; };
    EXPECT_FALSE(utils::isExcDay(midnight));
    // A time one day ahead is no new day either; only a time from an earlier day counts.
    EXPECT_FALSE(utils::isExcDay(midnight + 86400));
}

TEST(utils, ShowsOneNoticeAFrameAndOnlyWhileItsNodeIsThere) {
    stage().show(std::make_shared<Node>());
    Widget& panel = stage().scene()->add(std::make_shared<Widget>());
    panel.setTouchable(true);
    const auto notices = [&] { return panel.children().size(); };

    Node& gone = stage().scene()->add(std::make_shared<Node>());
    // This node leaves before the next frame, and its notice does not use up the frame: the panel
    // still gets one.
    utils::createAniFont("nobody sees this", gone);
    gone.remove();
    utils::createAniFont("first", panel);
    utils::createAniFont("too many", panel);
    EXPECT_EQ(notices(), 1);
    stage().step(0.1);
    EXPECT_TRUE(panel.children()[0]->isVisible());
    EXPECT_FALSE(panel.isTouchable());
    utils::createAniFont("second", panel);
    EXPECT_EQ(notices(), 2);
    // The first notice has now had 1.05 s and the second 0.95 s. One is gone and one is left, and
    // the panel can be touched again all the same.
    stage().step(0.95);
    EXPECT_EQ(notices(), 1);
    EXPECT_TRUE(panel.isTouchable());
}
