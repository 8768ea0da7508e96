// The page of achievements, without a window.

#include <gtest/gtest.h>

#include "engine/nodes/Stage.h"
#include "screens/books/AchieveUI.h"
#include "services/GlobalData.h"
#include "services/viewMgr.h"

using namespace GlobalData;
using std::string;

namespace {
struct Achievements : testing::Test {
    void open() {
        stage().show(std::make_shared<Node>());
        viewMgr::def.ACHIEVE_UI.make = [] { return std::make_shared<AchieveUI>(); };
        viewMgr::show(viewMgr::def.ACHIEVE_UI);
        step(0.5);
    }
    void step(double seconds) {
        for (double passed = 0; passed < seconds; passed += 0.05) stage().step(0.05);
    }
    Node& at(const string& control) { return *stage().scene()->find(control); }
    void tap(const string& control) {
        const Vec2 middle = at(control).toStage().apply(at(control).size().middle());
        stage().touchBegan(0, middle);
        stage().touchEnded(0, middle);
        stage().step(0.01);
    }
};
}  // namespace

TEST_F(Achievements, AStampStaysWithItsRow) {
    setAchieve("141201", 1);
    open();
    tap("getAward_1");
    EXPECT_EQ(getDiamondCount(), 5);
    tap("btn_Right");  // while the stamp is coming down
    step(1);
    EXPECT_FALSE(at("already_1").isVisible());
    tap("btn_Left");
    EXPECT_TRUE(at("already_1").isVisible());
    EXPECT_FALSE(at("getAward_1").isVisible());
}

TEST_F(Achievements, AHeroIsGivenOnceAndNeverTwice) {
    const string pia = "110204";
    for (const bool isOwned : {false, true}) {
        setAchieve("141209", 1);
        open();
        tap("getAward_1");
        EXPECT_EQ(getAchieve("141209"), 2) << isOwned;
        EXPECT_EQ(getCurActiveHero(), std::vector<string>{pia}) << isOwned;
    }
    EXPECT_EQ(getDiamondCount(), 0);
}

TEST_F(Achievements, FillPagesOfEightAndEndWithTheLast) {
    open();
    EXPECT_FALSE(at("btn_Left").isVisible());
    for (int page = 2; page <= 6; ++page) tap("btn_Right");
    EXPECT_FALSE(at("btn_Right").isVisible());
    EXPECT_TRUE(at("slot_4").isVisible());
    EXPECT_FALSE(at("slot_5").isVisible());
}
