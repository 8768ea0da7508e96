// Battles played with the mouse.

#include <gtest/gtest.h>

#include <functional>

#include "battle/StraightRoad.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/JungleItem.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/skills/BuffBase.h"
#include "battleui/BattleUI.h"
#include "battleui/counters/ObjectDetailPanel.h"
#include "engine/data/Json.h"
#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Stage.h"
#include "play/PlayedBattle.h"
#include "services/AppActivity.h"
#include "services/Items.h"
#include "support/Screen.h"
#include "tables/MapConfig.h"
#include "tables/StableGameProperties.h"
#include "tables/TowerProperties.h"
#include "tables/TowerTalentProperties.h"

namespace {
class PlayedBattle : public testing::Test, protected BattleOnScreen {
 protected:
    using BattleOnScreen::BattleOnScreen;

    void SetUp() override { begin(1); }
    void begin(int level) {
        GlobalData::setHeroInFight({"110202", "", ""});
        enterBattle(level);
        player.wait(0.1);
        player.waitFor("roundStart");
        skipPages(player);
        player.wait(0.2);
    }

    using BattleOnScreen::seen;
    Vec2 seen(const std::string& object) const { return seen(battle().map_.getObject(object)->position()); }

    void build(const std::string& slot, const std::string& tower) {
        player.click(seen(slot));
        player.wait(0.25);
        player.click(tower);
        player.click(tower);
        player.wait(0.15);
    }
    // All that the strip of values says, but for the name.
    std::string told() const {
        const std::function<std::string(const Node&)> read = [&](const Node& node) {
            const auto* figures = dynamic_cast<const BitmapText*>(&node);
            std::string text = figures && !figures->text().empty() ? figures->text() + " " : "";
            for (const auto& child : node.children())
                if (child->isVisible()) text += read(*child);
            return text;
        };
        const Node* strip = player.find("ObjectDetailPanel");
        return strip ? read(*strip) : "";
    }
    int gold() const { return BattleDataManager::getGoldCount(); }
    static bool canPay(const std::string& tower) {
        return BattleDataManager::getGoldCount() >= TowerProperties.find(tower)->levelGold;
    }
};

class BattleScreen : public PlayedBattle, public testing::WithParamInterface<Size> {
 protected:
    BattleScreen() : PlayedBattle(GetParam()) {}

    // What cannot be seen whole.
    std::string cutOff(std::initializer_list<const char*> controls) const {
        std::string found;
        for (const char* control : controls) {
            const Node* node = player.find(control);
            if (node && !isWhole(*node)) found += std::string(control) + " ";
        }
        return found;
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
        playOn(player, 1);
        if (next == 6) player.picture("fight");
    }
    ASSERT_TRUE(player.sees("victory"));
    EXPECT_EQ(GlobalData::getLvStar(1)->easy, BattleDataManager::getStars());
    player.wait(0.5);
    player.picture("first star");
    player.wait(2.5);
    player.picture("victory");
    player.click("Back");
    player.waitFor("HallScene");
}

TEST_F(PlayedBattle, WithoutTowersIsLost) {
    player.click("roundStart");
    playOn(player, 240);
    player.waitFor("defeat", 1);
    player.wait(1.5);
    player.picture("defeat");
    player.click("Restart");
    player.wait(0.3);
    player.picture("again");
}

TEST_F(PlayedBattle, TowersGrowAndAreSoldWithTwoTapsEach) {
    begin(2);
    const std::string slot = "towerlocation:9";
    build(slot, "160101");
    BattleDataManager::setGoldCount(TowerProperties.find("160102")->levelGold - 1);
    player.click(seen(slot));
    player.wait(0.3);
    player.picture("ring");
    player.click("upgrade1");
    player.wait(0.1);
    player.picture("preview");
    player.click("sell");
    EXPECT_TRUE(player.sees("TowerDetails")) << "it stays until the ring closes";
    player.click("upgrade1");
    player.click("upgrade1");
    player.wait(0.1);
    player.picture("no gold");
    EXPECT_EQ(gold(), TowerProperties.find("160102")->levelGold - 1);

    BattleDataManager::addGold(1);
    player.wait(0.1);
    player.click("upgrade1");
    player.wait(0.5);
    EXPECT_EQ(gold(), 0);
    const ObjectBase& grown = *battle().towers_.at(0).tower;
    EXPECT_EQ(grown.mainID_, "160102");
    EXPECT_TRUE(told().starts_with(std::to_string(static_cast<int>(grown.originalPro_.attack)))) << told();

    constexpr Vec2 roof{0, 85};
    player.click(seen(slot) + roof);
    player.wait(0.3);
    EXPECT_EQ(player.find("upgrade2"), nullptr);
    player.click("upgrade1");
    EXPECT_EQ(gold(), 0) << "the level allows no more";
    EXPECT_TRUE(player.sees("这一关不行"));
    player.picture("locked");
    player.click("sell");
    player.wait(0.1);
    player.click("sell");
    player.wait(0.2);
    EXPECT_EQ(gold(), TowerProperties.find("160102")->sellGold);
    EXPECT_TRUE(battle().towers_.empty());
    player.picture("sold");
}

TEST_P(BattleScreen, FinalTowersLearnTalentsWithTwoTapsEach) {
    const std::string slot = "towerlocation:7";
    build(slot, "160101");
    auto& tower = static_cast<TowerObject&>(*battle().towers_.at(0).tower);
    MapConfigRow config = BattleDataManager::getConfig();
    const auto allow = [&](int talentLv) {
        config.towerLimit = {{.id = "160101", .num = 9, .talentLv = talentLv}};
        BattleDataManager::setConfig(config);
    };
    allow(0);
    battle().upgradeTower(tower, "160105");
    player.wait(0.5);
    BattleDataManager::setGoldCount(145);
    player.click(seen(slot));
    player.wait(0.3);
    player.click("talent1");
    EXPECT_FALSE(player.sees("TalentDetails")) << "the level allows none";
    player.picture("locked");
    player.click(seen(Vec2{700, 60}));
    player.wait(0.2);
    allow(3);
    player.click(seen(slot));
    player.wait(0.3);
    player.picture("talents");
    player.click("talent2");
    player.wait(0.1);
    player.picture("too dear");
    player.click("talent2");
    EXPECT_FALSE(tower.talent(2));
    player.click("talent1");
    player.wait(0.1);
    EXPECT_EQ(cutOff({"talent1", "talent2", "sell", "TalentDetails"}), "");
    player.click("talent1");
    player.wait(0.3);
    EXPECT_FALSE(player.sees("TowerSkillPanel"));
    EXPECT_EQ(tower.talent(1)->level, 1);
    EXPECT_LT(gold(), 140) << "it is paid";

    BattleDataManager::setGoldCount(280);
    for (int level = 2; level <= 3; ++level) battle().learnTalent(tower, 1);
    GlobalData::setLanguage(Language::EN);
    player.click(seen(slot));
    player.wait(0.3);
    player.click("talent1");
    player.wait(0.1);
    player.picture("highest level");
    const int before = gold();
    player.click("sell");
    player.click("sell");
    EXPECT_EQ(gold() - before, TowerProperties.find("160105")->sellGold + 3 * 140 * 0.6);
}

TEST_F(PlayedBattle, StandsStillBehindTheMenuAndBeginsAnewOrEnds) {
    build("towerlocation:7", "160101");
    player.click("roundStart");
    readPages(player);
    player.wait(3);
    const double time = battle().time_;
    player.click("pause");
    player.wait(0.5);
    player.picture("menu");
    player.press(Key::Escape);
    EXPECT_FALSE(player.sees("SettingUI"));
    EXPECT_NEAR(battle().time_, time, 0.2);
    player.wait(1);
    EXPECT_GT(battle().time_, time + 0.9);

    // A ring that lies open goes with the battle.
    player.click(seen("towerlocation:8"));
    player.press(Key::Escape);
    player.wait(0.2);
    player.click("rePlayBtn");
    player.wait(0.3);
    EXPECT_FALSE(player.sees("TowerSelectPanel"));
    EXPECT_TRUE(player.sees("roundStart"));
    EXPECT_EQ(BattleDataManager::getCurRound(), 0);
    EXPECT_EQ(gold(), 150);
    EXPECT_TRUE(battle().towers_.empty());

    readPages(player);
    player.click("pause");
    player.wait(0.2);
    player.click("menuBtn");
    player.waitFor("HallScene");
}

TEST_F(PlayedBattle, TellsItsMakersHowItWent) {
    environment().platform = Platform::Android;
    std::vector<std::string> reports;
    AppActivity::setBridge([&](const std::string& method, auto&, const Value::List& arguments) {
        reports.push_back(method + writeJson(arguments));
        return true;
    });
    const auto told = [&] { return std::exchange(reports, {}); };
    using Reports = std::vector<std::string>;
    const std::string begun = R"(setLevelState["level_301",1])", won = R"(setLevelState["level_301",2])",
                      lost = R"(setLevelState["level_301",3])";
    writeRoad({{{1, 0, 0}}},
              "objects[\"rangeobject:4\"] = {defineId = \"spawn\", x = 100, y = 400, radius = 120}\n", 3, 1);
    begin(3);
    EXPECT_EQ(told(), Reports{begun});

    GlobalData::changeSkillItemsCount(1, 1);
    player.click("roundStart");
    battle().useItem(1, false);
    EXPECT_EQ(told(), (Reports{R"(buy["skill_710101",1,")" + std::to_string(Items::priceOf(1)) + "\"]",
                               R"(customEvent_1["new_rmbSkill_710101","level_301","1"])"}));
    BattleDataManager::setHp(1);
    player.skip(60);
    player.waitFor("defeat");
    EXPECT_EQ(told(), (Reports{lost, R"(customEvent_1["new_level_failed","level_301","1"])",
                               R"(customEvent_1["new_monster_lose","level_301","1"])"}));
    player.wait(2);
    player.click("Restart");
    EXPECT_EQ(told(), (Reports{lost, begun}));

    player.click("roundStart");
    player.skip(1);
    ObjectBase& monster = **battle().map_.simpleMonsters.begin();
    battle().handler_->hit(nullptr, monster, hp(monster));
    player.skip(4);
    EXPECT_EQ(told(), Reports{won});
}

TEST_F(PlayedBattle, ADragMovesTheMapAndPicksNothing) {
    const Vec2 from = seen("towerlocation:8");
    player.drag(from, from + Vec2{60, 0});
    EXPECT_EQ(seen("towerlocation:8").x, from.x + 60);
    EXPECT_FALSE(player.sees("TowerSelectPanel"));
    player.drag(seen("towerlocation:8"), seen("towerlocation:8") + Vec2{25, 0});
    EXPECT_TRUE(player.sees("TowerSelectPanel")) << "fingers are never quite still";
}

TEST_F(PlayedBattle, AWeatherNamesTheSkillsThatItHelps) {
    const auto helps = [&](int weather) {
        BattleDataManager::setWeather(weather);
        player.wait(0.4);
        const bool seen = player.sees("SkillTips");
        if (seen) player.picture("notice");
        player.skip(2.5);
        return seen;
    };
    constexpr int sun = 0, rain = 2;
    EXPECT_FALSE(helps(sun));
    EXPECT_TRUE(helps(rain)) << "the gust drinks rain";
    GlobalData::setLanguage(Language::EN);
    helps(sun);
    EXPECT_FALSE(helps(rain));
}

TEST_F(PlayedBattle, AUnitTellsWhatItIsWorthAndWhatHasChanged) {
    const auto change = [](ObjectBase& unit, Attribute attribute, double by) {
        BuffBase::setRangeBuff(unit, std::to_string(static_cast<int>(attribute)), {{{0, by}, attribute}});
    };
    ObjectBase& hero = *battle().map_.getHero().front();
    hero.originalPro_.maxHp = 480, hero.originalPro_.attack = 119.5, hero.originalPro_.armor = 10;
    change(hero, *attributeNamed("maxHp"), 100);
    change(hero, *attributeNamed("attack"), 36);
    change(hero, *attributeNamed("armor"), -0.5);
    player.click(seen(hero.centre()));
    player.wait(0.3);
    EXPECT_EQ(told(), "480 120 +36 10 ");
    player.skip(2.6);
    EXPECT_EQ(told(), "") << "it does not stay for ever";

    player.click("hero1");
    player.click("roundStart");
    readPages(player);
    while (battle().map_.simpleMonsters.empty()) player.skip(0.2);
    player.skip(6);
    ObjectBase& monster = **battle().map_.simpleMonsters.begin();
    monster.originalPro_.maxHp = 75, monster.originalPro_.armor = 4, monster.originalPro_.speed = 60;
    change(monster, *attributeNamed("speed"), -17.5);
    player.click(seen(monster.centre()));
    player.wait(0.3);
    player.picture("slow");
    EXPECT_EQ(told(), "75 4 60 -17 ");
}

TEST_F(PlayedBattle, ValuesThatAreWantedAgainRiseFromWhereTheyAre) {
    const ObjectBase& hero = *battle().map_.getHero().front();
    player.click(seen(hero.centre()));
    player.skip(0.5);
    auto& values = dynamic_cast<ObjectDetailPanel&>(*player.find("ObjectDetailPanel"));
    values.hide();
    player.skip(0.05);
    const double there = values.position().y;
    values.show(hero);
    player.skip(0.01);
    EXPECT_GT(values.position().y, there);
}

TEST_F(PlayedBattle, ALevelAllowsSoManyTowersOfAKind) {
    const TowerLimit& limit = *BattleDataManager::getConfig().limitOf("160101");
    for (int i = 1; i < limit.num; ++i) BattleDataManager::addTowerNum(limit.id);
    BattleDataManager::setGoldCount(1000);
    build("towerlocation:7", limit.id);
    build("towerlocation:8", limit.id);
    EXPECT_EQ(battle().towers_.size(), 1u) << "the second one is one too many";
    player.picture("limited");
    player.click(seen("towerlocation:9"));
    player.wait(0.2);
    player.click(seen("towerlocation:7"));
    player.wait(0.3);
    player.click("sell");
    player.click("sell");
    player.wait(0.2);
    build("towerlocation:8", limit.id);
    EXPECT_EQ(battle().towers_.size(), 1u) << "there is room for it again";
}

TEST_F(PlayedBattle, AFrozenTowerIsFreedByTaps) {
    const std::string slot = "towerlocation:7";
    build(slot, "160101");
    ObjectBase& tower = *battle().towers_.at(0).tower;
    for (const char* frost : {"220907", "220907", "220912"}) {
        BuffBase::addTimeBuff(tower, frost, nullptr);
        for (int tap = 1; tap <= StableGameProperties().BING_LONG_TOWER_CLICK_COUNT; ++tap) {
            EXPECT_TRUE(tower.isStunned()) << tap;
            player.click(seen(slot));
            player.wait(0.2);
            EXPECT_FALSE(player.sees("sell")) << tap;
        }
        EXPECT_FALSE(tower.isStunned());
        for (int tooMany = 0; tooMany < 3; ++tooMany) {
            player.wait(0.6);
            player.click(seen(slot));
            EXPECT_FALSE(player.sees("sell")) << "it was still for the ice";
        }
        player.wait(1);
    }
    player.click(seen(slot));
    EXPECT_TRUE(player.sees("sell"));
}

TEST_F(PlayedBattle, ASnowballFeelsEachTapOnce) {
    auto& snowball = static_cast<JungleItem&>(
        *battle().newObject("rangeobject", Value::Record{{"defineId", "snowball"}, {"x", 640}, {"y", 420}}));
    snowball._dayeCurState = DAYE_STATE_CAN_CLICK;
    const int needed = StableGameProperties().XUE_QIU_CLICK_COUNT;
    for (int tap = 1; tap <= needed; ++tap) {
        constexpr Vec2 belly{0, 20};
        player.click(seen(snowball.position() + belly));
        player.skip(3);
        EXPECT_EQ(snowball._dayeCurState == DAYE_STATE_IDLE, tap == needed) << tap;
    }
}

// Whoever still gives orders has not read it.
TEST_F(PlayedBattle, AResultWaitsUntilItIsSeen) {
    for (const bool isWon : {true, false}) {
        const char* page = isWon ? "victory" : "defeat";
        isWon ? ui().showWinLayer() : ui().showLoseLayer();
        player.waitFor("Restart");
        player.wait(0.5);
        player.picture(page);
        player.click("Restart");
        EXPECT_TRUE(player.sees(page));
        player.wait(0.6);
        player.click("Restart");
        EXPECT_FALSE(player.sees(page));
        skipPages(player);
    }
}

TEST_F(PlayedBattle, AVictoryLeadsToTheNextLevel) {
    for (const int level : {6, 7}) {
        begin(level);
        battle().map_.uiLayer->showWinLayer();
        player.skip(3);
        EXPECT_EQ(player.sees("NextLevel"), level == 7) << "the first levels end in the hall";
    }
    player.click("NextLevel");
    EXPECT_EQ(dynamic_cast<BitmapText&>(player.waitFor("BitmapFontLabel_1")).text(), "8");
}

TEST_F(PlayedBattle, AWaveIsCalledOnlyByATapOnItsButton) {
    const Node& call = player.waitFor("roundStart");
    const Vec2 corner{8, 8}, edge{12, call.size().height / 2};
    player.click(call.toStage().apply(corner));
    EXPECT_EQ(BattleDataManager::getCurRound(), 0) << "beside the round picture";
    player.click(call.toStage().apply(edge));
    EXPECT_EQ(BattleDataManager::getCurRound(), 1);
}

// Only a hero's portrait or the screen's edge moves the buttons away from their slot.
TEST_F(PlayedBattle, ARingStandsAroundItsSlot) {
    int rings = 0;
    for (const ObjectBase* slot : battle().map_.getObjectsByClassId("towerlocation")) {
        const Vec2 at = seen(slot->id_);
        if (at.x < 150 || at.x > 1100 || at.y < 100) continue;
        player.click(at);
        player.skip(0.5);
        const Vec2 left = player.find("160201")->placeOnStage().centre(),
                   right = player.find("160301")->placeOnStage().centre();
        EXPECT_NEAR((left.x + right.x) / 2, seen(slot->id_).x, 1) << slot->id_;
        player.click(Vec2{640, 620});
        player.skip(0.8);
        ++rings;
    }
    EXPECT_GE(rings, 5);
}

// Whatever slot is tapped, and wherever the map was dragged.
TEST_P(BattleScreen, ShowsRingsAndTheirTextsWhole) {
    player.picture("begin");
    const Size screen = stage().size();
    int rings = 0;
    for (const double drag : {0.0, 0.8}) {
        if (drag > 0)
            player.drag({screen.width * 0.1, screen.height * 0.5},
                        {screen.width * (0.1 + drag), screen.height * 0.5});
        for (ObjectBase* slot : battle().map_.getObjectsByClassId("towerlocation")) {
            const Vec2 at = seen(slot->id_);
            if (!Rect{0, 0, screen.width, screen.height}.contains(at) || ui().isCovered(at)) continue;
            const Vec2 lay = battle().map_.getCamera().offset();
            player.click(at);
            player.skip(0.4);
            player.click("160301");
            const std::string cut = cutOff({"160101", "160201", "160301", "TowerDetails"});
            if (!cut.empty()) player.picture("cut " + slot->id_ + (drag > 0 ? " left" : " right"));
            EXPECT_EQ(cut, "") << slot->id_ << " at " << at.x << ", " << at.y;
            player.click(Vec2{screen.width / 2, screen.height * 0.9});
            player.skip(0.8);
            EXPECT_LT((battle().map_.getCamera().offset() - lay).length(), 0.1) << "the map lies elsewhere";
            ++rings;
        }
        EXPECT_GE(rings, 7) << "slots are out of reach when the battle opens";
    }
    build("towerlocation:10", "160101");
    player.click(seen("towerlocation:11"));
    player.click("160301");
    player.wait(0.3);
    player.picture("preview");
}

TEST_F(PlayedBattle, TapsOpenTheSlotThatWasSeenThere) {
    begin(5);
    const std::string slot = "towerlocation:24", inFront = "towerlocation:25";
    const auto opens = [&](Vec2 finger) {
        player.click(finger);
        player.wait(0.4);
        const Node* button = player.find("160101");
        constexpr double ring = 130;
        return button && (button->toStage().apply(button->size().middle()) - seen(slot)).length() < ring;
    };
    build(inFront, "160301");
    constexpr Vec2 besideTheRoof{14, -14};
    EXPECT_TRUE(opens(seen(slot) + besideTheRoof));
    player.click(seen(slot));
    player.wait(1);

    // For a ring at its edge the map had made room, and now comes back.
    battle().map_.getCamera().lean({-100, 0});
    const Vec2 place = seen(slot);
    player.wait(0.1);
    EXPECT_TRUE(opens(place));

    begin(15);
    auto& below = *battle().map_.getObject("towerlocation:21")->get<TowerLocationBehavior>();
    battle().buildTower(below, "160101");
    battle().upgradeTower(static_cast<TowerObject&>(*below.tower), "160104");
    player.wait(0.3);
    player.click(seen("towerlocation:20"));
    EXPECT_TRUE(player.sees("TowerSelectPanel")) << "the roof below reaches over it";
}

TEST_P(BattleScreen, CardsOfNewMonstersMakeWayForSlots) {
    begin(7);
    auto& ui = dynamic_cast<BattleUI&>(*player.find("BattleUI"));
    const auto slotsInReach = [&] {
        std::vector<std::string> found;
        for (const double up : {-1e4, 60.0, 60.0, 1e4}) {
            battle().map_.getCamera().moveOffset(0, up);
            player.skip(1.5);
            for (const ObjectBase* slot : battle().map_.getObjectsByClassId("towerlocation"))
                if (!ui.isCovered(seen(slot->id_))) found.push_back(slot->id_);
        }
        return found;
    };
    const auto before = slotsInReach();
    for (const char* monster : {"100101", "100102", "100103", "100104", "100105", "100106"})
        ui.seeOneNewEnemy(monster);
    EXPECT_EQ(slotsInReach(), before);
    player.picture("unread");
}
INSTANTIATE_TEST_SUITE_P(, BattleScreen, testing::Values(Size{1280, 720}, Size{2340, 1080}, Size{1024, 768}),
                         nameOfScreen);

TEST(Cards, OfNewMonstersHaveTheirPlaceAlsoOnAnUprightScreen) {
    BattleOnScreen fight({1080, 1920});
    enterBattle(7);
    fight.player.waitFor("BattleUI");
    for (const char* monster : {"100101", "100102"}) fight.ui().seeOneNewEnemy(monster);
    fight.player.wait(0.5);
    EXPECT_TRUE(fight.player.sees("newEnemy"));
}
