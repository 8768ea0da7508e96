// The player's items and what falls from above, as they are seen and tapped.

#include <gtest/gtest.h>

#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/RangeObject.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Stage.h"
#include "play/PlayedBattle.h"
#include "services/EventNames.h"
#include "services/NotifyCenter.h"
#include "support/Progress.h"
#include "support/Screen.h"

using NotifyCenter::notify;

namespace {
class PlayedItems : public testing::Test, protected BattleOnScreen {
 protected:
    using BattleOnScreen::BattleOnScreen;

    void begin(int level) {
        seatHeroes(3);
        GlobalData::setHasShowReliveGuide();
        enterBattle(level);
        player.waitFor("roundStart");
        skipPages(player);
        player.skip(0.5);
        if (level >= 3 && !isColumnOpen()) player.click("itemTab"), player.skip(0.3);
    }
    void buildTower() {
        ObjectBase& slot = **battle().map_.getObjectsByClassId("towerlocation").begin();
        battle().buildTower(*slot.get<TowerLocationBehavior>(), "160101");
    }
    // Once the player has taken his finger away.
    void teach(int item) {
        player.skip(2.1);
        battle().map_.uiLayer->guideItemSkill(item);
    }
    bool isColumnOpen() const { return isWhole(*player.find("item1")); }
    // Draws only what is looked at.
    void look(double after, const char* name) {
        player.skip(after);
        player.wait(1.0 / 60);
        player.picture(name);
    }
    // The longest that an item rests, in long frames.
    static void rest() {
        for (int second = 0; second < 41; ++second) stage().step(1);
    }
    Rect placeOf(const char* control) const { return player.find(control)->placeOnStage(); }
    void expectRoom(std::initializer_list<const char*> controls) const {
        const Rect screen{0, 0, stage().size().width, stage().size().height};
        for (const char* control : controls) {
            const Rect place = placeOf(control), whole = place.cutTo(screen);
            EXPECT_NEAR(whole.width * whole.height, place.width * place.height, 1) << control;
            for (const char* other : controls)
                EXPECT_TRUE(control == other || place.cutTo(placeOf(other)).isEmpty())
                    << control << " " << other;
        }
    }
};
struct ItemScreen : PlayedItems, testing::WithParamInterface<Size> {
    ItemScreen() : PlayedItems(GetParam()) {}
};
}  // namespace

TEST_F(PlayedItems, AreUsedAtATapAndRest) {
    constexpr int blessing = 2;
    GlobalData::changeSkillItemsCount(blessing, 2);
    begin(3);
    buildTower();
    player.click("item2");
    player.click("item2");
    EXPECT_EQ(GlobalData::getSkillItemsCount(blessing), 1);
    const auto left = [&] { return dynamic_cast<BitmapText&>(player.waitFor("tipLabel2")).text(); };
    player.skip(0.5);
    EXPECT_EQ(left(), "29");
    player.skip(29);
    EXPECT_EQ(left(), "0") << "whole seconds";
    rest();
    EXPECT_FALSE(player.sees("tipLabel2"));
    player.click("item2");
    EXPECT_EQ(GlobalData::getSkillItemsCount(blessing), 0);

    // Whoever has none may buy one, and the battle waits.
    GlobalData::addDiamondCount(10);
    player.click("item2");
    player.skip(0.3);
    player.picture("shop");
    EXPECT_TRUE(battle().isPaused());
    player.click("buyBtn");
    player.skip(0.2);
    player.click("closeBtn");
    EXPECT_EQ(GlobalData::getSkillItemsCount(blessing), 1);
    EXPECT_FALSE(battle().isPaused());
}

TEST_F(PlayedItems, AreTaughtOnce) {
    constexpr int hourglass = 1;
    begin(2);
    player.click("skill1");
    teach(hourglass);
    EXPECT_FALSE(player.sees("GuideMask")) << "whoever aims is not disturbed";
    player.click("skill1");
    teach(hourglass);
    player.skip(0.3);
    EXPECT_TRUE(battle().isPaused());
    player.click("item2");
    player.press(Key::Escape);
    const Vec2 item = placeOf("item1").centre();
    player.drag(item, item - Vec2{200, 0});
    EXPECT_TRUE(player.sees("GuideMask")) << "a finger that slips off has learned nothing";
    player.click("item1");
    EXPECT_FALSE(player.sees("GuideMask"));
    EXPECT_FALSE(battle().isPaused());
    EXPECT_TRUE(GlobalData::getItemSkillHasGuide(hourglass));
    EXPECT_EQ(GlobalData::getSkillItemsCount(hourglass), 2) << "this one was free";
    rest();
    player.click("itemTab");
    player.click("roundStart");
    until([this] { return !battle().map_.simpleMonsters.empty(); });
    player.click("item1");
    EXPECT_EQ(GlobalData::getSkillItemsCount(hourglass), 1) << "the next is not";
}

// The third one's lesson is due in the fourth wave.
TEST_F(PlayedItems, AreTaughtLateToWhoeverHurries) {
    begin(4);
    while (BattleDataManager::getCurRound() < 5) battle().handler_->startRoundByClickBtn();
    until([this] { return player.sees("GuideMask"); });
}

TEST_F(PlayedItems, AreAGiftAlsoForWhoeverTapsTheirLessonAway) {
    constexpr int hourglass = 1;
    begin(2);
    teach(hourglass);
    const auto tapBeside = [this] {
        for (int taps = 0; taps < 3; ++taps) player.click(Vec2{300, 300});
    };
    tapBeside();
    EXPECT_TRUE(player.sees("GuideMask")) << "nobody has seen it yet";
    player.skip(2.1);
    tapBeside();
    EXPECT_FALSE(player.sees("GuideMask") || battle().isPaused());
    EXPECT_EQ(GlobalData::getSkillItemsCount(hourglass), 2);
    look(0.3, "gift");
    EXPECT_TRUE(isColumnOpen());
    player.skip(2);
    EXPECT_FALSE(isColumnOpen()) << "as it lay before";
}

TEST_F(PlayedItems, AreKeptUntilSomebodyIsThere) {
    for (const int item : {1, 2, 3}) GlobalData::changeSkillItemsCount(item, 1);
    begin(3);
    const auto left = [this] {
        std::string counts;
        for (const int item : {1, 2, 3}) {
            player.click("item" + std::to_string(item));
            counts += std::to_string(GlobalData::getSkillItemsCount(item));
        }
        return counts;
    };
    EXPECT_EQ(left(), "111");
    look(0.1, "nobody there");
    buildTower();
    EXPECT_EQ(left(), "101");
    teach(2);
    EXPECT_FALSE(player.sees("GuideMask")) << "it rests";
    player.click("roundStart");
    until([this] { return !battle().map_.simpleMonsters.empty(); });
    for (const int item : {1, 3}) {
        player.click("item" + std::to_string(item));
        EXPECT_EQ(GlobalData::getSkillItemsCount(item), 0);
    }
}

// Before the first wave, as hands do that only try what it is.
TEST_F(PlayedItems, AreTheOnlyThingsThatAreKept) {
    begin(4);
    player.click("skill2");
    player.click(seen(Vec2{640, 300}));
    EXPECT_GT(battle().map_.manualSkills.at(1).left, 0);
    look(0.1, "skill");

    auto& altar = static_cast<TowerObject&>(*battle().soldierTowers_.front());
    altar.addPlunderPower(1e6);
    player.click(seen(altar.centre()));
    player.skip(0.3);
    player.click("plunder");
    EXPECT_FALSE(altar.canPlunder());
    look(0.5, "altar");

    auto& bell = static_cast<RangeObject&>(*battle().newObject(
        "rangeobject", Value::Record{{"defineId", "mushroomBell"}, {"x", 800}, {"y", 330}}));
    bell._canTouch = true;
    battle().canTouchRanges.push_back(&bell);
    player.click(seen(bell.position()));
    player.skip(0.3);
    player.click("mechanism1");
    EXPECT_FALSE(bell._canTouch);
    look(0.1, "mechanism");
}

// Else one would tap the wrong thing, or be shown an item under a ring.
TEST_F(PlayedItems, MakeWayForARingThatOpensOverThem) {
    begin(4);
    const Vec2 item = placeOf("item2").centre();
    const auto away = [&] { return !player.sees("item2") || placeOf("item2").centre().x > item.x + 100; };
    const auto& slots = battle().map_.getObjectsByClassId("towerlocation");
    const Vec2 slot = (*std::ranges::max_element(slots, {}, &ObjectBase::x_))->position();
    ui().onDown2(seen(slot));
    ui().onUp2(seen(slot));
    player.skip(0.5);
    EXPECT_TRUE(player.sees("TowerSelectPanel") && away());
    player.skip(8);  // time to choose a tower
    teach(2);
    player.skip(0.5);
    EXPECT_FALSE(player.sees("TowerSelectPanel") || away());
    player.click("finger");
    EXPECT_TRUE(GlobalData::getItemSkillHasGuide(2));
}

TEST_F(PlayedItems, FallFromAboveUntilTheyAreTapped) {
    begin(3);
    BattleDataManager::setWeather(0);
    notify(EventNames::UI_CREATE_CHANGE_WEATHER_BTN, FLY_BTN_TYPE_CHANGE_WEATHER);
    player.skip(2);
    player.click("flyBtn");
    EXPECT_EQ(BattleDataManager::getWeather(), 1) << "the second that it shows";
    player.skip(0.2);
    EXPECT_FALSE(player.sees("flyBtn"));

    BattleDataManager::castPengMoWang(100);
    const int gold = BattleDataManager::getGoldCount();
    for (int i = 0; i < 2; ++i) notify(EventNames::UI_CREATE_RETURN_GOLD_BTN, FLY_BTN_TYPE_RETURN_GOLD);
    player.skip(1);
    player.click("flyBtn");
    EXPECT_GT(BattleDataManager::getGoldCount(), gold);
    player.skip(6);
    EXPECT_FALSE(player.sees("flyBtn")) << "who waits too long gets nothing";
}

TEST_P(ItemScreen, HasRoomForEverything) {
    GlobalData::changeSkillItemsCount(2, 2);
    begin(3);
    buildTower();
    player.click("item2");
    player.click("item2");
    look(0.1, "not ready");
    expectRoom({"item1", "item2", "item3", "itemTab", "hero1", "hero2", "hero3", "skill3"});

    notify(EventNames::UI_CREATE_CHANGE_WEATHER_BTN, FLY_BTN_TYPE_CHANGE_WEATHER);
    look(6.5, "weather at the end");
    expectRoom({"flyBtn", "skill3"});
    notify(EventNames::UI_CREATE_RETURN_GOLD_BTN, FLY_BTN_TYPE_RETURN_GOLD);
    notify(EventNames::UI_CREATE_ADD_HERO_MAX_HP_BTN, FLY_BTN_TYPE_ADD_HERO_MAX_HP);
    look(2, "gold and a heart");

    player.click("itemTab");
    look(0.3, "away");
    expectRoom({"itemTab"});
    GlobalData::setLanguage(Language::EN);
    teach(1);
    look(0.5, "lesson");
    EXPECT_TRUE(player.sees("GuideMask"));
    player.click("item1");
    look(0.2, "award");
}
INSTANTIATE_TEST_SUITE_P(, ItemScreen,
                         testing::Values(Size{1280, 720}, Size{2340, 1080}, Size{1024, 768}, Size{800, 480}),
                         nameOfScreen);
