// Heroes led with the mouse, on their second evening.

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>

#include "battle/BattleInterface.h"
#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/RangeObject.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "battle/runtime/Tomb.h"
#include "battleui/heroes/HeroButton.h"
#include "play/PlayedBattle.h"
#include "services/EventNames.h"
#include "services/GuideMask.h"
#include "services/NotifyCenter.h"
#include "services/math2d.h"
#include "support/Progress.h"
#include "support/Screen.h"
#include "tables/MapConfig.h"
#include "tables/TowerProperties.h"

namespace {
struct LedHeroes : testing::Test, BattleOnScreen {
    using BattleOnScreen::BattleOnScreen;

    void begin(int level) {
        seatHeroes(level);
        for (const int item : {1, 2, 3}) GlobalData::setItemSkillHasGuide(item);
        enterBattle(level);
        player.waitFor("roundStart");
        skipPages(player);
        player.wait(0.3);
    }

    ObjectBase& hero(int index) { return *battle().map_.getHero().at(index); }
    HeroBehavior& self(int index) { return *hero(index).get<HeroBehavior>(); }
    // Within the altar's reach, between the buttons of its ring.
    Vec2 placeForSoldiers(const TowerObject& altar) {
        constexpr double corner = 70, step = 8;
        const Map& map = battle().map_;
        for (double x = -200; x <= 200; x += step)
            for (double y = -160; y <= 160; y += step) {
                const Vec2 place = altar.centre() + Vec2{x, y};
                if (std::abs(x) > corner && std::abs(y) > corner && map.isWalkable(place.x, place.y) &&
                    math2d::pointInEllipse(altar.centre(), place, altar.row().plunderRange))
                    return place;
            }
        return {};
    }
    void buildNear(Vec2 place) {
        ObjectBase* best = nullptr;
        for (ObjectBase* slot : battle().map_.getObjectsByClassId("towerlocation"))
            if (!slot->get<TowerLocationBehavior>()->tower &&
                (!best || (slot->position() - place).length() < (best->position() - place).length()))
                best = slot;
        player.click(seen(best->position()));
        player.wait(0.25);
        player.click("160101");
        player.click("160101");
        player.wait(0.2);
    }
    ObjectBase& firstSlot() { return **battle().map_.getObjectsByClassId("towerlocation").begin(); }
    // So that the first hero's hat reaches into a slot.
    void standBefore(const ObjectBase& slot) {
        battle().relocate(hero(0), slot.position() + hero(0).position() - hero(0).seenCentre() - Vec2{0, 42});
    }
    // Where the road leaves the map.
    const Vec2 quiet{440, 640};
    Vec2 crowd() { return (*battle().map_.simpleMonsters.begin())->centre(); }
};

struct HeroScreen : LedHeroes, testing::WithParamInterface<Size> {
    HeroScreen() : LedHeroes(GetParam()) {}
    Rect placeOf(const char* control) const { return player.find(control)->placeOnStage(); }
};
}  // namespace

TEST_F(LedHeroes, GoWhereTheyAreSentCastFallAndComeBackForDiamonds) {
    begin(2);
    player.picture("begin");
    const Vec2 first = hero(0).position(), second = hero(1).position();
    player.click(seen(hero(0).centre()));
    player.wait(0.3);
    player.picture("chosen on the map");
    player.click("hero1");
    player.click(seen(second));
    EXPECT_EQ(hero(0).getCurState(), ObjectState::IDLE) << "a second tap, on the button, let him go";
    player.click(seen(hero(0).centre()));
    player.click(seen(second));
    player.click("hero2");
    player.wait(0.2);
    player.picture("chosen at the edge");
    player.click(seen(first));
    player.wait(3);
    EXPECT_EQ(hero(0).position(), second);
    EXPECT_EQ(hero(1).position(), first);

    buildNear(first);
    buildNear(first);
    player.click("roundStart");
    until([&] { return battle().map_.simpleMonsters.size() > 5; });
    player.press(Key::Two);
    player.wait(0.1);
    player.picture("skill in hand");
    const auto unhurt = [&] {
        return std::ranges::count_if(battle().map_.simpleMonsters, [](const ObjectBase* monster) {
            const auto& body = *monster->get<DestroyedBehavior>();
            return body.getHp() == body.getMaxHp();
        });
    };
    const auto before = unhurt();
    player.click(seen(crowd()));
    player.wait(0.25);
    player.picture("skill falls");
    player.wait(0.3);
    player.picture("skill strikes");
    EXPECT_LT(unhurt(), before);
    EXPECT_GT(battle().map_.manualSkills.at(1).left, 39000);
    player.click("skill1");
    player.click(seen(crowd()));
    player.wait(1);
    player.picture("storm");

    player.click("hero1");
    player.click("newEnemy");
    player.wait(0.2);
    EXPECT_FALSE(battle().isPaused()) << "who sends a hero reads no cards";

    until([&] { return self(0).level_ == 2 || self(1).level_ == 2; });
    player.wait(0.25);
    player.picture("level up");

    // The first return is a lesson.
    const auto fall = [&] { battle().handler_->hit(nullptr, hero(1), 10000); };
    fall();
    player.wait(0.6);
    player.picture("lesson");
    EXPECT_TRUE(battle().isPaused());
    player.click("hero2");
    player.wait(0.3);
    player.picture("lesson box");
    const int diamonds = GlobalData::getDiamondCount();
    player.click("confirmRelive");
    EXPECT_TRUE(player.sees("HeroRelivePanel")) << "it waits until he has fallen";
    player.wait(2);
    player.picture("back");
    EXPECT_FALSE(self(1).isDead_);
    EXPECT_EQ(GlobalData::getDiamondCount(), diamonds + 50);

    // The next one has its price.
    battle().moveSingleHeroTo(hero(1), quiet);
    until([&] { return hero(1).position() == quiet; });
    fall();
    player.wait(0.2);
    player.click("hero2");
    EXPECT_FALSE(player.sees("HeroRelivePanel")) << "he was meant while he stood";
    player.wait(2);
    player.picture("tombstone");
    player.click("hero2");
    player.wait(0.3);
    player.picture("price");
    player.press(Key::F2);
    player.click("confirmRelive");
    EXPECT_FALSE(player.sees("HeroRelivePanel")) << "it asks once";
    player.wait(0.1);
    EXPECT_FALSE(self(1).isDead_);
    EXPECT_EQ(GlobalData::getDiamondCount(), diamonds + 45);
}

TEST_F(LedHeroes, GoToTheRoadBelowTheCallButton) {
    begin(2);
    const Vec2 call = player.find("roundStart")->placeOnStage().centre();
    player.press(Key::F1);
    player.wait(0.1);
    player.picture("call button makes way");
    player.click(call);
    player.wait(0.2);
    EXPECT_EQ(hero(0).getCurState(), ObjectState::MOVE);
    EXPECT_FALSE(BattleDataManager::getIsRoundStarted());
    player.click(call);
    EXPECT_TRUE(BattleDataManager::getIsRoundStarted());
}

TEST_F(LedHeroes, AreChosenByPortraitBesideADoorWithACallButton) {
    begin(13);
    player.click("roundStart");
    NotifyCenter::notify(EventNames::UI_SHOW_ROUND_START_BTN,
                         Value::Record{{"round", 6}, {"isFirstRound", false}});
    player.wait(1);
    player.picture("call button beside portraits");
    const Rect portrait = player.find("hero2")->placeOnStage();
    player.click(Vec2{portrait.x + portrait.width * 0.7, portrait.centre().y});
    EXPECT_EQ(BattleDataManager::getCurRound(), 1) << "no wave is called";
    EXPECT_EQ(ui().selectedHero(), 1);
}

TEST_F(LedHeroes, ShowTheirValuesWhereTheCallButtonStillHearsTaps) {
    begin(3);
    const auto call = [this] { return player.find("roundStart")->placeOnStage().centre(); };
    const Vec2 before = call();
    const auto callsAfter = [&](double seconds) {
        player.click(seen(hero(0).centre()));
        player.click("hero1");  // chosen, and let go
        player.wait(seconds);
        EXPECT_GT(call().y, before.y + 30) << "it makes way";
        player.click(before);
        return BattleDataManager::getIsRoundStarted();
    };
    EXPECT_FALSE(callsAfter(1)) << "one reads the values";
    player.wait(1);
    EXPECT_TRUE(callsAfter(0.4));
}

TEST_F(LedHeroes, ComeBackForFreeOnceAlsoWhenThatLessonWasPutAway) {
    begin(2);
    const Vec2 elsewhere = seen(hero(0).centre());
    battle().handler_->hit(nullptr, hero(1), 10000);
    player.waitFor("GuideMask");
    player.click(seen(firstSlot().position()));
    EXPECT_TRUE(player.sees("160101")) << "the finger was on its way there";
    EXPECT_FALSE(battle().isPaused()) << "the lesson waits";
    player.click(seen(firstSlot().position()));
    player.waitFor("GuideMask");
    player.wait(0.3 + timeToSee);
    for (int tap = 0; tap < 3; ++tap) player.click(elsewhere);
    EXPECT_FALSE(battle().isPaused());
    player.wait(2);
    const int diamonds = GlobalData::getDiamondCount();
    player.click("hero2");
    player.wait(0.3);
    player.click("confirmRelive");
    player.wait(0.1);
    EXPECT_FALSE(self(1).isDead_);
    EXPECT_EQ(GlobalData::getDiamondCount(), diamonds + 50);
}

TEST_F(LedHeroes, LearnTheirFirstSkillOnTheFirstEvening) {
    begin(1);
    EXPECT_FALSE(player.sees("skill1"));
    player.click("roundStart");
    readPages(player);
    player.skip(6);
    battle().map_.uiLayer->guideWhenRoundStart(3);
    until([&] { return battle().isPaused(); });
    player.wait(0.1);
    player.picture("lesson tap");
    EXPECT_TRUE(battle().isPaused());
    const Vec2 further{800, 190};
    for (ObjectBase* monster : battle().map_.simpleMonsters) {
        monster->setPosition(further.x, further.y);
        monster->fastUpdateView();
    }
    player.click("pause");
    player.click("skill1");
    player.wait(0.2);
    player.picture("lesson cast");
    player.click(Vec2{100, 600});
    EXPECT_TRUE(battle().isPaused()) << "only the place in the light counts";
    player.press(Key::F1);
    player.click(seen(further));
    player.wait(1);
    player.picture("lesson storm");
    EXPECT_FALSE(battle().isPaused()) << "the light is where they are";
    EXPECT_GT(battle().map_.manualSkills.at(0).left, 0);
}

TEST_F(LedHeroes, ShareTheRoadWithWhomTheAltarSends) {
    begin(3);
    // The next level allows it.
    MapConfigRow config = BattleDataManager::getConfig();
    config.soldierTowLimit.canCallSoldier = true;
    BattleDataManager::setConfig(config);
    ASSERT_FALSE(battle().soldierTowers_.empty());
    auto& altar = static_cast<TowerObject&>(*battle().soldierTowers_.front());
    const Vec2 place = placeForSoldiers(altar);
    player.click(seen(altar.centre()));
    player.wait(0.3);
    player.picture("altar");
    player.click("summon1");
    player.wait(0.2);
    player.picture("summon chosen");
    player.click(seen(place));
    player.wait(1);
    player.picture("soldiers");
    EXPECT_EQ(battle().map_.soldiers.size(), 3u);
    EXPECT_FALSE(player.sees("SoldierTowerPanel"));

    player.click("roundStart");
    until([&] {
        const auto& monsters = battle().map_.simpleMonsters;
        return std::ranges::any_of(monsters, [&](const ObjectBase* monster) {
            return (monster->centre() - altar.centre()).length() < 150;
        });
    });
    altar.addPlunderPower(100);
    readPages(player);
    const int gold = BattleDataManager::getGoldCount();
    player.click(seen(altar.centre()));
    player.wait(0.3);
    player.picture("full altar");
    player.click("plunder");
    EXPECT_GE(BattleDataManager::getGoldCount(), gold + 25);
    player.wait(0.3);
    player.picture("coins");
}

// The road runs right beside this one.
TEST_F(LedHeroes, CallNobodyWhenTheAltarIsTappedAgain) {
    begin(9);
    const Vec2 altar = seen(battle().soldierTowers_.front()->centre());
    const Vec2 besideIt{hero(1).radius_, 0};
    battle().relocate(hero(1), battle().soldierTowers_.front()->centre() - besideIt - hero(1).seenCentre() +
                                   hero(1).position());
    player.click(altar);
    player.wait(0.3);
    player.click("summon1");
    player.wait(0.2);
    player.click(altar);
    player.wait(0.2);
    EXPECT_TRUE(battle().map_.soldiers.empty());
    EXPECT_TRUE(player.sees("summon1")) << "they still wait for their place";
    EXPECT_TRUE(player.sees("要放在圈里的路上")) << "nothing is refused in silence";
    const Rect plunder = player.find("plunder")->placeOnStage();
    player.click(plunder.centre() + Vec2{0.4 * plunder.width, 0.4 * plunder.width});
    EXPECT_TRUE(player.sees("summon1")) << "beside a round button they may stand";
    EXPECT_FALSE(player.sees("冷却中")) << "beside the round button nobody means to plunder";
}

// On level 4 the road past the altar runs below the second portrait.
TEST_F(LedHeroes, LetSoldiersStandBelowTheirPortraits) {
    begin(4);
    const auto choose = [this] {
        BattleDataManager::setGoldCount(1000);
        player.click(seen(battle().soldierTowers_.front()->centre()));
        player.skip(0.6);
        player.click("summon1");
        battle().map_.getCamera().moveToRightDown();
        player.wait(0.1);
    };
    choose();
    player.picture("soldiers wait");
    player.click("hero2");
    EXPECT_EQ(battle().map_.soldiers.size(), 3u);
    EXPECT_FALSE(ui().selectedHero());

    player.skip(0.5);
    choose();
    player.click("hero3");
    EXPECT_EQ(ui().selectedHero(), 2) << "there no soldier can stand";
}

// An open ring does not take the tap that sends him, and whoever taps beside the road means the road.
TEST_F(LedHeroes, GoWhereTheyAreSentNearlyAndPastAnOpenRing) {
    begin(3);
    player.click(seen(battle().soldierTowers_.front()->centre()));
    player.wait(0.3);
    ASSERT_TRUE(player.sees("SoldierTowerPanel"));
    Vec2 beside = hero(1).position();
    while (battle().map_.isWalkable(beside.x, beside.y)) beside.y += 1;
    beside.y += 12;
    player.click("hero1");
    player.wait(0.2);
    EXPECT_FALSE(player.sees("SoldierTowerPanel"));
    player.click(seen(beside));
    player.wait(4);
    const Vec2 end = hero(0).position();
    EXPECT_TRUE(battle().map_.isWalkable(end.x, end.y));
    EXPECT_LT((end - beside).length(), 40);
}

TEST_F(LedHeroes, AreChosenWhereTheyAreSeen) {
    begin(2);
    battle().relocate(hero(1), hero(0).position() - Vec2{0, 5});
    player.click(seen(hero(0).centre()));
    EXPECT_EQ(ui().selectedHero(), 1) << "he stands in front";
    player.click("hero2");
    battle().relocate(hero(1), hero(0).position() - Vec2{28, 24});
    player.click(seen(hero(0).seenCentre()));
    EXPECT_EQ(ui().selectedHero(), 0) << "his face is free";
}

TEST_F(LedHeroes, MakeRoomForEachOther) {
    begin(2);
    player.wait(1);
    for (const int who : {0, 1}) {
        constexpr Vec2 hair{0, 40};
        player.click(seen(hero(who).seenCentre() + hair));
        EXPECT_EQ(ui().selectedHero(), who);
        player.click("hero" + std::to_string(who + 1));
    }
}

TEST_F(LedHeroes, AreNotMeantWhenTheyRunPastSomebody) {
    begin(2);
    battle().moveSingleHeroTo(hero(1), hero(1).position() - Vec2{300, 0});
    battle().relocate(hero(0), hero(1).position() + Vec2{0, 5});
    player.click(seen(hero(1).seenCentre()));
    EXPECT_EQ(ui().selectedHero(), 0);
}

TEST_F(LedHeroes, AreFollowedByFingersWhileTheyRun) {
    begin(2);
    battle().moveSingleHeroTo(hero(1), hero(1).position() - Vec2{300, 0});
    player.wait(0.3);
    const Vec2 runner = seen(hero(1).seenCentre());
    player.wait(0.2);
    player.click(runner);
    EXPECT_EQ(ui().selectedHero(), 1);
    player.click("hero2");
    player.click(seen(hero(1).seenCentre() + Vec2{hero(1).radius_ + 15, 0}));
    EXPECT_EQ(ui().selectedHero(), 1) << "he was there when the finger set out";
}

TEST_F(LedHeroes, AreNotMeantWhereOnlyAHatReachesIntoASlot) {
    begin(2);
    standBefore(firstSlot());
    player.click(seen(firstSlot().position()));
    EXPECT_FALSE(ui().selectedHero());
}

TEST_F(LedHeroes, ReachFurtherWhileTheyDanceButNotIntoATower) {
    begin(2);
    constexpr Vec2 roundHisPole{45, 0};
    hero(0).act(ObjectState::DANCE, "Dance");
    player.click(seen(hero(0).seenCentre() + roundHisPole));
    EXPECT_EQ(ui().selectedHero(), 0);
    player.click("hero1");
    battle().buildTower(*firstSlot().get<TowerLocationBehavior>(), "160101");
    standBefore(firstSlot());
    hero(0).act(ObjectState::DANCE, "Dance");
    player.click(seen(firstSlot().position() + Vec2{0, 15}));
    EXPECT_FALSE(ui().selectedHero());
}

TEST_F(LedHeroes, AreChosenByPortraitAlsoWhenASkillCouldStrikeBelow) {
    begin(2);
    player.click("roundStart");
    until([this] { return !battle().map_.simpleMonsters.empty(); });
    ObjectBase& monster = **battle().map_.simpleMonsters.begin();
    const Vec2 portrait = player.find("hero1")->placeOnStage().centre();
    battle().relocate(monster, battle().map_.getCamera().convertToMapPosition(portrait.x, portrait.y) +
                                   monster.position() - monster.centre());
    player.click("skill2");
    player.click(portrait);
    EXPECT_EQ(battle().map_.manualSkills.at(1).left, 0) << "one thinks better of it";
    EXPECT_EQ(ui().selectedHero(), 0);
}

TEST_F(LedHeroes, CatchACartThatRollsIn) {
    begin(5);
    RangeObject& cart = *battle().map_.getRanges(TASK_RANGE).front();
    cart._canTouch = true;
    battle().canTouchRanges.push_back(&cart);
    player.click(seen(cart.position() + Vec2{-60, 35}));
    EXPECT_EQ(battle().nowHeroTask, &cart);
}

TEST_F(LedHeroes, TakeNoOrdersWhileTheyRunAnErrand) {
    begin(5);
    RangeObject& errand = *battle().map_.getRanges(TASK_RANGE).front();
    const Vec2 melons = errand.position() + Vec2{0, 35};
    ASSERT_TRUE(battle().map_.isWalkable(melons.x, melons.y)) << "they are seen over the road";
    errand._canTouch = true;
    battle().canTouchRanges.push_back(&errand);
    player.click("hero1");
    player.click(seen(melons));
    EXPECT_FALSE(battle().nowHeroTask) << "on the road one sends a hero";
    player.click(seen(melons));
    ASSERT_EQ(battle().nowHeroTask, &errand);
    const auto answers = [&] {
        player.wait(0.1);
        player.click("hero1");
        return dynamic_cast<const HeroButton&>(*player.find("hero1")).isSelected();
    };
    EXPECT_FALSE(answers());
    player.picture("away");
    battle().taskSpentTime = 0.001;
    EXPECT_TRUE(answers());
}

TEST_F(LedHeroes, WhoFallBeforeTheFingerIsLiftedLeaveNoMarker) {
    begin(3);
    player.click("roundStart");
    const Vec2 place = seen(hero(1).position());
    player.click("hero1");
    ui().onDown2(place);
    EXPECT_TRUE(player.sees("marker"));
    battle().handler_->hit(nullptr, hero(0), 10000);
    ui().onUp2(place);
    player.skip(0.4);
    EXPECT_FALSE(player.sees("marker"));
}

TEST_F(LedHeroes, AndTheirSkillsGoNowhereWhenTheOtherHandLetsTheMapGo) {
    begin(2);
    const Vec2 place = seen(hero(0).position() + Vec2{60, 0});
    for (const char* button : {"hero1", "skill1"}) {
        ui().onDown2(place);
        player.click(button);
        ui().onUp2(place);
        EXPECT_TRUE(ui().isHandFull()) << button;
        player.click(place);
        EXPECT_FALSE(ui().isHandFull()) << button;
    }
}

TEST_F(LedHeroes, AreMeantWhereTheyWereWhenTheFingerWentDown) {
    begin(3);
    const Vec2 place = seen(hero(0).centre());
    ui().onDown2(place);
    battle().relocate(hero(0), hero(0).position() + Vec2{100, 0});
    ui().onUp2(place);
    EXPECT_EQ(ui().selectedHero(), 0);
}

TEST_F(LedHeroes, HearWhoTapsThemWhileALessonAppears) {
    begin(2);
    ui().guideWhenRoundStart(1);
    player.wait(0.1);
    ASSERT_TRUE(player.sees("GameTips"));
    const Vec2 slot = seen(firstSlot().position());
    player.drag(slot + Vec2{0, 150}, slot, 0.1);
    EXPECT_FALSE(player.sees("TowerSelectPanel")) << "a drag is no tap";
    player.click("hero2");
    EXPECT_EQ(ui().selectedHero(), 1);
    player.click("hero2");
    player.click(seen(hero(0).seenCentre()));
    EXPECT_EQ(ui().selectedHero(), 0);
    player.wait(0.35);
    player.click(seen(hero(1).position() + Vec2{60, 0}));
    EXPECT_FALSE(ui().selectedHero()) << "whoever is chosen is sent at once";
    player.wait(0.5);
    player.click(seen(hero(1).seenCentre()));
    EXPECT_FALSE(ui().selectedHero()) << "now it is read";
}

TEST_F(LedHeroes, HaveAPortraitAndASkillEachWhereTheLevelTakesThem) {
    const auto seen = [&](const std::string& kind) {
        std::string found;
        for (const char seat : {'1', '2', '3'})
            if (player.sees(kind + seat)) found += seat;
        return found;
    };
    const struct {
        int level, mode, taken;
        std::string heroes, skills;
    } battles[] = {
        {1, 1, 1, "1", ""},  // the first skill is still to be learned
        {2, 1, 2, "12", "12"}, {3, 1, 2, "12", "12"}, {3, 1, 3, "123", "123"},
        {5, 3, 1, "1", "1"},   {6, 2, 0, "", ""},
    };
    for (const auto& battle : battles) {
        seatHeroes(battle.taken);
        enterBattle(battle.level, battle.mode);
        player.wait(0.1);
        player.waitFor("roundStart");
        skipPages(player);
        const std::string which =
            "level " + std::to_string(battle.level) + ", mode " + std::to_string(battle.mode);
        EXPECT_EQ(seen("hero"), battle.heroes) << which;
        EXPECT_EQ(seen("skill"), battle.skills) << which;
    }
}

TEST_P(HeroScreen, HasRoomForAllButtons) {
    begin(3);
    player.click(seen(hero(0).centre()));
    player.wait(0.3);
    player.picture("heroes");
    const char* controls[] = {"hero1", "hero2", "hero3", "skill1", "skill2", "skill3"};
    for (const char* control : controls) {
        const Rect place = placeOf(control);
        EXPECT_TRUE(isWhole(*player.find(control))) << control;
        for (const char* other : controls)
            EXPECT_TRUE(control == other || place.cutTo(placeOf(other)).isEmpty()) << control << " " << other;
    }
    // Monsters come from that corner, and their button would like to stand there.
    player.click("pause");
    EXPECT_TRUE(player.sees("SettingUI"));
}
INSTANTIATE_TEST_SUITE_P(, HeroScreen, testing::Values(Size{1280, 720}, Size{2340, 1080}, Size{1024, 768}),
                         nameOfScreen);
