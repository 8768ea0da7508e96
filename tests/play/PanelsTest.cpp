// Every panel of the battle on all sorts of screens and in both languages: for eyes, and checked for what a
// thumb needs.

#include <gtest/gtest.h>

#include <algorithm>
#include <vector>

#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/RangeObject.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Button.h"
#include "play/PlayedBattle.h"
#include "services/EventNames.h"
#include "services/NotifyCenter.h"
#include "services/Settings.h"
#include "support/Progress.h"
#include "support/Screen.h"
#include "tables/MapConfig.h"

namespace {
void collectButtons(const Node& node, std::vector<const Button*>& found) {
    if (!node.isVisible()) return;
    const auto* button = dynamic_cast<const Button*>(&node);
    if (button && button->isTouchable()) found.push_back(button);
    for (const auto& child : node.children()) collectButtons(*child, found);
}

// Each of these screens in both languages.
class Panels : public testing::TestWithParam<Screen>, protected BattleOnScreen {
 protected:
    Panels() : BattleOnScreen(GetParam().size) {}

    void begin(int level, int mode = 1, int heroes = 3) {
        GlobalData::setLanguage(GetParam().language);
        seatHeroes(heroes);
        GlobalData::setHasShowReliveGuide();
        for (const int item : {1, 2, 3}) GlobalData::setItemSkillHasGuide(item);
        enterBattle(level, mode);
        player.waitFor("roundStart");
        skipPages(player);
        player.skip(2.5);
        if (!isWhole(*player.find("item1"))) player.click("itemTab"), player.skip(0.3);
    }
    void tap(const ObjectBase& thing) { player.click(seen(thing.centre())); }
    // As a tap does that no panel takes.
    void open(const ObjectBase& thing) {
        ui().checkandHidePanels();
        player.skip(0.5);
        const Vec2 at = seen(thing.centre());
        ui().onDown2(at);
        ui().onUp2(at);
        player.skip(0.3);
    }
    static void allow(const std::function<void(MapConfigRow&)>& change) {
        MapConfigRow config = BattleDataManager::getConfig();
        change(config);
        BattleDataManager::setConfig(config);
    }
    ObjectBase& hero(int seat) { return *battle().map_.getHero().at(seat); }
    std::vector<ObjectBase*> slots() {
        const auto& all = battle().map_.getObjectsByClassId("towerlocation");
        return {all.begin(), all.end()};
    }

    // All buttons of this page or panel lie on the screen, apart, and large enough for a thumb.
    void look(const std::string& picture, const char* page = "BattleUI") {
        player.skip(0.4);
        player.wait(0.02);
        player.picture(picture);
        ASSERT_TRUE(player.sees(page)) << picture;
        std::vector<const Button*> buttons;
        collectButtons(*player.find(page), buttons);
        const Rect screen{0, 0, stage().size().width, stage().size().height};
        constexpr double thumb = 45, touching = 0.2;
        for (const Button* button : buttons) {
            const Rect place = button->placeOnStage(), seen = place.cutTo(screen);
            const double area = place.width * place.height;
            EXPECT_GT(seen.width * seen.height, 0.95 * area) << picture << ": " << button->name;
            EXPECT_GT(std::min(place.width, place.height), thumb * GLOBAL_HALL_UI_SCALE2)
                << picture << ": " << button->name;
            for (const Button* other : buttons) {
                if (button->name == "newEnemy" && other->name == "newEnemy") continue;  // these close up
                const Rect both = button == other ? Rect{} : place.cutTo(other->placeOnStage());
                EXPECT_LE(both.width * both.height, touching * area)
                    << picture << ": " << button->name << " under " << other->name;
            }
        }
    }
};
// Once on each screen.
class RarePanels : public Panels {};
}  // namespace

TEST_P(Panels, OfARunningBattle) {
    GlobalData::changeSkillItemsCount(1, 7);
    GlobalData::changeSkillItemsCount(2, 1234);
    begin(3);
    allow([](MapConfigRow& level) { level.soldierTowLimit = {}; });
    BattleDataManager::setGoldCount(9999);
    player.click("roundStart");
    for (const char* monster : {"100301", "100407", "100401"}) ui().seeOneNewEnemy(monster);
    player.skip(12);
    tap(hero(2));
    look("hero");
    player.click("hero3");
    for (ObjectBase* inTheWay : battle().map_.getHero()) inTheWay->setPosition(-2000, 0);
    tap(**battle().map_.simpleMonsters.begin());
    look("monster");
    tap(*battle().soldierTowers_.front());
    look("altar", "SoldierTowerPanel");

    battle().handler_->hit(nullptr, hero(1), 1e6);
    player.click("item2");
    player.click("skill1");
    player.skip(0.3);
    tap(**battle().map_.simpleMonsters.begin());
    player.skip(3);
    player.click("skill2");
    look("busy");
    player.click("hero2");
    look("revival", "HeroRelivePanel");
    player.click("cancelRelive");
    player.click("pause");
    look("pause", "SettingUI");
}

// On the slot farthest to the right, each ring from its first tap to its last.
TEST_P(Panels, OfTowers) {
    begin(4);
    BattleDataManager::setGoldCount(9999);
    ObjectBase& slot = *std::ranges::max(slots(), {}, &ObjectBase::x_);
    const auto& place = *slot.get<TowerLocationBehavior>();
    open(slot);
    player.click("160101");
    look("build", "TowerSelectPanel");
    player.click("160101");
    open(*place.tower);
    player.click("upgrade1");
    look("upgrade", "TowerControlPanel");
    battle().upgradeTower(static_cast<TowerObject&>(*place.tower), "160103");
    player.click("upgrade1");
    open(*place.tower);
    player.click("upgrade2");
    look("final forms", "TowerControlPanel");
    player.click("upgrade2");
    open(*place.tower);
    player.click("talent1");
    look("talent", "TowerSkillPanel");
    player.click("sell");
    look("sale", "TowerSkillPanel");
}

// On the slot farthest to the left, without gold, and with locks.
TEST_P(RarePanels, OfWhoCannotPay) {
    begin(4);
    allow([](MapConfigRow& level) {
        level.soldierTowLimit = {.canCallSoldier = false, .canPlunder = false};
        for (TowerLimit& tower : level.towerLimit) tower.level = 4, tower.talentLv = 0;
    });
    for (int i = 0; i < 99; ++i) BattleDataManager::addTowerNum("160201");
    BattleDataManager::setGoldCount(0);
    ObjectBase& slot = *std::ranges::min(slots(), {}, &ObjectBase::x_);
    auto& place = *slot.get<TowerLocationBehavior>();
    const auto grow = [&](const char* next, int talents = 0) {
        auto& tower = static_cast<TowerObject&>(*place.tower);
        battle().upgradeTower(tower, next);
        player.skip(0.3);
        for (int i = 0; i < talents; ++i) battle().learnTalent(tower, 1);
        BattleDataManager::setGoldCount(0);
        open(tower);
    };
    open(slot);
    for (int taps = 0; taps < 2; ++taps) player.click("160101");
    look("no gold to build", "TowerSelectPanel");
    battle().buildTower(place, "160101");
    grow("160102");
    for (int taps = 0; taps < 2; ++taps) player.click("upgrade1");
    look("no gold to upgrade", "TowerControlPanel");
    grow("160103");
    look("one final form", "TowerControlPanel");
    grow("160104", 3);
    player.click("talent1");
    look("one talent", "TowerSkillPanel");

    auto& altar = static_cast<TowerObject&>(*battle().soldierTowers_.front());
    open(altar);
    look("closed altar", "SoldierTowerPanel");
    allow([](MapConfigRow& level) { level.soldierTowLimit = {}; });
    BattleDataManager::setGoldCount(150);
    altar.addPlunderPower(1e6);
    open(altar);
    look("full altar", "SoldierTowerPanel");
}

TEST_P(RarePanels, OfMechanisms) {
    begin(4);
    player.click("roundStart");
    const double right = battle().map_.getSize().width - 150;
    Value::List skills;
    for (const Vec2 at : {Vec2{right, 300}, {230, 300}, {640, 420}}) {
        skills.emplace_back("130601");
        const ObjectBase& mechanism =
            *battle().newObject("rangeobject", Value::Record{{"defineId", "mushroomBell"},
                                                             {"x", at.x},
                                                             {"y", at.y},
                                                             {"rangeClickCD", 100},
                                                             {"skillId", skills}});
        open(mechanism);
        look("mechanism " + std::to_string(skills.size()), "SkillRangePanel");
    }
}

// The sixth wave of the last level also comes along the road in the middle of the right edge.
TEST_P(Panels, OfCallsFromTwoRoads) {
    begin(15);
    NotifyCenter::notify(EventNames::UI_SHOW_ROUND_START_BTN,
                         Value::Record{{"round", 6}, {"isFirstRound", false}});
    look("two calls");
}

TEST_P(Panels, OfFewHeroes) {
    begin(3, 1, 1);
    look("one");
    tap(hero(0));
    look("one chosen");
    begin(3, 1, 2);
    tap(hero(1));
    look("two");
}

TEST_P(Panels, OfResults) {
    begin(7);
    struct Result {
        int mode, lives;
    };
    for (const auto& [mode, lives] :
         {Result{1, 20}, {1, 1}, {2, 12}, {3, 20}, {3, 8}, {1, 0}, {2, 0}, {3, 0}}) {
        GlobalData::setGameMode(mode);
        BattleDataManager::setHp(lives);
        lives > 0 ? ui().showWinLayer() : ui().showLoseLayer();
        player.skip(2.5);
        look("mode " + std::to_string(mode) + (lives > 0 ? " won " : " lost ") + std::to_string(lives),
             lives > 0 ? "victory" : "defeat");
        battle().restart();
        player.skip(0.2);
        skipPages(player);
    }
}

constexpr Size wide{2340, 1080}, tablet{1024, 768}, small{800, 480};
INSTANTIATE_TEST_SUITE_P(, Panels, allScreens, nameOfScreen);
INSTANTIATE_TEST_SUITE_P(Small, Panels, testing::Values(Screen{small, Language::EN}), nameOfScreen);
INSTANTIATE_TEST_SUITE_P(, RarePanels,
                         testing::Values(Screen{{1280, 720}, Language::EN}, Screen{wide}, Screen{tablet},
                                         Screen{small, Language::EN}),
                         nameOfScreen);
