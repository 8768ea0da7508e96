// What heroes and soldiers do beside fighting: go where they are sent, grow, rest, fall and come back.

#include <gtest/gtest.h>

#include <algorithm>

#include "battle/StraightRoad.h"
#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/RangeObject.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/Tomb.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillFactory.h"
#include "battle/skills/UnitSkills.h"
#include "engine/nodes/Sprite.h"
#include "services/GlobalData.h"
#include "tables/HeroProperties.h"
#include "tables/StableGameProperties.h"

namespace {
// Two heroes on their first evening without a teacher.
struct HeroLife : testing::Test {
    // Who is only on trial would know more than a beginner.
    static BattlePlayer withBeginners() {
        for (const std::string& hero : GlobalData::getHeroOrder()) GlobalData::setCurActiveHero(hero);
        return BattlePlayer({.level = 2});
    }
    BattlePlayer battle = withBeginners();
    MapRuntime& runtime = battle.runtime();

    ObjectBase& hero(int index) { return *battle.map().getHero().at(index); }
    HeroBehavior& self(int index) { return *hero(index).get<HeroBehavior>(); }
    // Until the stone stands.
    void bury(int index) {
        kill(battle, hero(index));
        while (runtime.tombs.empty()) battle.step();
    }
    RangeObject& errand(double spendTime) {
        return static_cast<RangeObject&>(
            *battle.map().newObject("rangeobject", Value::Record{{"defineId", "errand"},
                                                                 {"x", 600},
                                                                 {"y", 300},
                                                                 {"spendTime", spendTime},
                                                                 {"awardCount", 30}}));
    }
};

// Those that are seen, of hit points and of time.
std::vector<const Sprite*> bars(BattlePlayer& battle) {
    std::vector<const Sprite*> found;
    for (const auto& node : battle.map().getBatchLayer()->children())
        if (const auto* sprite = dynamic_cast<const Sprite*>(node.get());
            sprite && sprite->isVisible() && sprite->pictureName().starts_with("ui/fight/lifeLine/"))
            found.push_back(sprite);
    return found;
}
}  // namespace

TEST_F(HeroLife, GuardThePlaceToWhichTheyAreSent) {
    const Vec2 there = hero(1).position(), before = hero(0).position();
    runtime.moveSingleHeroTo(hero(0), there);
    EXPECT_EQ(hero(0).curState, ObjectState::MOVE);
    wait(battle, 3);
    EXPECT_EQ(hero(0).position(), there);
    EXPECT_EQ(hero(0).curState, ObjectState::IDLE);

    hero(0)._isComa = true;
    runtime.moveSingleHeroTo(hero(0), before);
    EXPECT_EQ(hero(0).curState, ObjectState::IDLE) << "a stunned hero takes no orders";
}

TEST_F(HeroLife, WhoComesToAnotherWalksToHisRoomAndThenNobodySlides) {
    runtime.moveSingleHeroTo(hero(0), hero(1).position());
    while (hero(0).curState == ObjectState::MOVE) battle.step();
    const Vec2 guest = hero(0).seenAt(), host = hero(1).seenAt();
    EXPECT_GT((guest - host).length(), 30);
    wait(battle, 1);
    EXPECT_EQ(hero(0).seenAt(), guest);
    EXPECT_EQ(hero(1).seenAt(), host);
}

TEST_F(HeroLife, NobodySlidesWhenAFightBeginsOrEnds) {
    runtime.moveSingleHeroTo(hero(0), hero(1).position());
    wait(battle, 5);
    const auto slides = [this](double seconds) {
        const auto stands = [](const ObjectBase* unit) { return !unit->get<MovableBehavior>()->isMoving(); };
        double way = 0;
        for (const double end = runtime.time_ + seconds; runtime.time_ < end;) {
            std::vector<std::pair<const ObjectBase*, Vec2>> standing;
            for (const ObjectBase* unit : battle.map().getHero())
                if (stands(unit)) standing.emplace_back(unit, unit->seenAt());
            battle.step();
            for (const auto& [unit, place] : standing)
                if (stands(unit)) way += (unit->seenAt() - place).length();
        }
        return way;
    };
    ObjectBase& monster = *runtime.newObject("static", Value::Record{{"defineId", "100401"},
                                                                     {"behaviors", "MonsterBehavior"},
                                                                     {"x", hero(0).x_ + 90},
                                                                     {"y", hero(0).y_}});
    monster.get<DestroyedBehavior>()->changeMaxHp(1e6);
    EXPECT_LT(slides(5), 1);
    EXPECT_GT(lost(monster), 0);
    kill(battle, monster);
    EXPECT_LT(slides(5), 1);
}

TEST_F(HeroLife, WhoStandsBeforeHisOpponentAlreadyKeepsLookingAtHim) {
    const ObjectBase& left = *runtime.newObject(
        "static",
        Value::Record{{"defineId", "100401"}, {"behaviors", "MonsterBehavior"}, {"x", 500}, {"y", 300}});
    hero(0).setPosition(500 + left.radius_ + hero(0).radius_, 300);
    hero(0).setFlipSprite(true);
    hero(0).get<MovableBehavior>()->track(left);
    EXPECT_TRUE(hero(0).isFlipSprite());
}

TEST(HeroOrders, LeaveAHeroWhereItStandsWhenNoWayLeadsThere) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}});
    ObjectBase& hero = *battle.map().newHero(
        Value::Record{{"defineId", "110202"}, {"behaviors", "HeroBehavior"}, {"x", 300}, {"y", 400}});
    battle.runtime().moveSingleHeroTo(hero, {700, 400});
    EXPECT_EQ(hero.curState, ObjectState::IDLE);
    EXPECT_EQ((Vec2{hero.patrolX_, hero.patrolY_}), (Vec2{300, 400}));
}

TEST(HeroOrders, SendAllSideBySideAndKeepThePlaceOfTheFallen) {
    BattlePlayer battle({.level = 3});
    const auto& heroes = battle.map().getHero();
    const Vec2 to = heroes[0]->position() + Vec2{-10, 0};
    kill(battle, *heroes[1]);
    battle.runtime().moveMasterTo(to);
    EXPECT_EQ((Vec2{heroes[0]->patrolX_, heroes[0]->patrolY_}), to);
    EXPECT_EQ((Vec2{heroes[2]->patrolX_, heroes[2]->patrolY_}), to + (Vec2{85, 0}));
}

TEST(HeroOrders, HoldAfterAStunEvenWhenSomebodyWaitsThere) {
    BattlePlayer battle({.level = 10});
    ObjectBase& hero = *battle.map().getHero().front();
    const Vec2 there{1253, 422};
    ObjectBase& monster = *battle.runtime().newObject(
        "static",
        Value::Record{
            {"defineId", "100401"}, {"behaviors", "MonsterBehavior"}, {"x", there.x}, {"y", there.y}});
    battle.runtime().moveSingleHeroTo(hero, there);
    wait(battle, 1);
    BuffBase::addTimeBuff(hero, "200302", nullptr);
    while (lost(monster) == 0) {
        battle.step();
        ASSERT_TRUE(battle.map().isWalkable(hero.x_, hero.y_)) << "it keeps to the road";
    }
}

TEST_F(HeroLife, GrowHealthierWithEachLevelUpToTheLast) {
    const auto needed = [&] { return BattleDataManager::getHeroLevelNeedExp(self(0).level_ + 1); };
    hero(0).get<DestroyedBehavior>()->setHp(50);
    const double before = hero(0).attributes.maxHp;
    self(0).heroAddExp(needed() - 1);
    EXPECT_EQ(self(0).level_, 1);
    self(0).heroAddExp(5000);
    EXPECT_EQ(self(0).level_, 2) << "one at a time";
    EXPECT_EQ(self(0).exp_, 0);
    EXPECT_GT(hero(0).attributes.maxHp, before);
    EXPECT_EQ(hp(hero(0)), 50 + hero(0).attributes.maxHp - before);

    EXPECT_EQ(GlobalData::getAchieve("141204"), 0);
    for (int i = 0; i < 20; ++i) self(0).heroAddExp(5000);
    EXPECT_EQ(self(0).level_, BattleDataManager::getMaxHeroLevel());
    EXPECT_NE(GlobalData::getAchieve("141204"), 0);
}

TEST_F(HeroLife, GrowWithTheStatesThatTheyCarry) {
    constexpr const char* poison = "200501";
    BuffBase::addTimeBuff(hero(0), poison, nullptr);
    const auto states = hero(0).buffs_->timeBuff_.size();
    self(0).heroAddExp(5000);
    EXPECT_EQ(self(0).level_, 2);
    EXPECT_EQ(hero(0).buffs_->timeBuff_.size(), states);
}

TEST_F(HeroLife, DanceWhenNobodyComesAndThenRecover) {
    self(0).backInFight();
    hero(0).get<DestroyedBehavior>()->setHp(50);
    wait(battle, 4.9);
    EXPECT_EQ(hp(hero(0)), 50);
    while (hero(0).curState != ObjectState::DANCE) battle.step();
    const double begin = runtime.time_;
    while (hp(hero(0)) == 50) battle.step();
    EXPECT_NEAR(runtime.time_ - begin, 1, 0.1);
    EXPECT_EQ(hp(hero(0)), 50 + hero(0).attributes.maxHp * 0.04);
    while (hero(0).curState == ObjectState::DANCE) battle.step();
    while (hero(0).curState != ObjectState::DANCE) battle.step();
    EXPECT_GT(runtime.time_ - begin, 12) << "once now and then";
    battle.runtime().handler_->hit(nullptr, hero(0), 1);
    EXPECT_FALSE(self(0).isOutFight_);
}

TEST_F(HeroLife, ComeBackAsExperiencedAsTheyFellAndEachTimeLater) {
    self(0).heroAddExp(5000);
    self(0).heroAddExp(7);
    const std::string id = hero(0).id_;
    const Vec2 place = hero(0).position();
    for (const double expected : {14, 19, 24, 29, 30}) {
        bury(0);
        const Tomb& tomb = *runtime.tombs.front();
        EXPECT_EQ(tomb.allReviveTime, expected);
        EXPECT_TRUE(self(0).isDead_);
        while (!runtime.tombs.empty()) battle.step();
        EXPECT_EQ(hero(0).curState, ObjectState::RELIVE);
        EXPECT_NE(hero(0).id_, id);
        EXPECT_EQ(self(0).level_, 2);
        EXPECT_EQ(self(0).exp_, 7);
        EXPECT_EQ(hp(hero(0)), hero(0).attributes.maxHp);
        EXPECT_EQ(hero(0).position(), place);
    }
    bury(0);
    runtime.tombs.front()->reviveTime = 0;
    runtime.pausePlay();
    battle.step();
    EXPECT_TRUE(self(0).isDead_) << "the battle is paused";
    runtime.resumePlay();
    battle.step();
    EXPECT_FALSE(self(0).isDead_);
    bury(0);
    runtime.restart();
    EXPECT_TRUE(runtime.tombs.empty());
}

TEST_F(HeroLife, AreCalledBackAtOnceByTheirSkillWhenItIsReady) {
    GlobalData::setHeroStar("110202", 3);
    runtime.restart();
    ASSERT_EQ(hero(0).mainID_, "110202");
    bury(0);
    EXPECT_EQ(runtime.tombs.front()->allReviveTime, 0);
    battle.step();
    EXPECT_FALSE(self(0).isDead_);
    bury(0);
    EXPECT_EQ(runtime.tombs.front()->allReviveTime, 14)
        << "its skill cools down, and one death did not count";
}

TEST_F(HeroLife, RunErrandsTogetherAndNobodyGetsLost) {
    const Vec2 first = hero(0).position(), second = hero(1).position();
    const int gold = BattleDataManager::getGoldCount();
    bury(0);
    RangeObject &task = errand(20000), &other = errand(5000);
    runtime.canTouchRanges = {&task, &other};
    runtime.heroDoTask(task);
    runtime.heroDoTask(other);
    EXPECT_EQ(runtime.canTouchRanges, std::vector<RangeObject*>{&other}) << "it waits until they are back";
    EXPECT_EQ(hero(1).position(), Map::offTheMap);
    runtime.moveSingleHeroTo(hero(1), second);
    EXPECT_EQ(hero(1).position(), Map::offTheMap);

    wait(battle, 15);
    EXPECT_FALSE(self(0).isDead_);
    EXPECT_EQ(hero(0).position(), Map::offTheMap) << "back among the living, and at work with the other";
    wait(battle, 1);
    EXPECT_TRUE(runtime.nowHeroTask) << "18 s of work are done: 14 by one, 2 by each of two";
    kill(battle, hero(1));
    wait(battle, 4);
    EXPECT_FALSE(runtime.nowHeroTask);
    EXPECT_TRUE(task._hasBeRemoved);
    EXPECT_EQ(BattleDataManager::getGoldCount(), gold + 30);
    EXPECT_EQ(hero(0).position(), first);
    while (self(1).isDead_) battle.step();
    EXPECT_EQ(hero(1).position(), second);
    EXPECT_EQ((Vec2{hero(1).patrolX_, hero(1).patrolY_}), second);
}

TEST(Errands, ShowTheirOwnTimeWhileAnotherIsRun) {
    BattlePlayer battle = battleOf({{{1, 100000, 0}}}, R"(
objects["rangeobject:5"] = {defineId = "errand", imageName = "tower/shadow.png", x = 200, y = 500, appearTime = 500, spendTime = 20000}
objects["rangeobject:6"] = {defineId = "errand", imageName = "tower/shadow.png", x = 400, y = 500, appearTime = 500, spendTime = 10000}
)");
    battle.callWave();
    wait(battle, 1);
    battle.runtime().heroDoTask(static_cast<RangeObject&>(*battle.map().getObject("rangeobject:5")));
    const auto shareOfOther = [&] { return bars(battle).back()->children().front()->scale().x; };
    const double before = shareOfOther();
    wait(battle, 5);
    EXPECT_NEAR(shareOfOther(), before / 2, 0.1);
    wait(battle, 6);
    EXPECT_EQ(shareOfOther(), 0) << "it waits for the heroes, and its time is over";
}

TEST(Kael, EarnsMoreOnErrandsAndIsBackSooner) {
    for (const int star : {2, 3, 5}) {
        GlobalData::setHeroInFight({"110203", "", ""});
        GlobalData::setHeroStar("110203", star);
        BattlePlayer battle = battleOf({{{1, 0, 0}}}, R"(
objects["rangeobject:5"] = {defineId = "heroes", x = 500, y = 700}
objects["rangeobject:6"] = {defineId = "errand", x = 200, y = 500, spendTime = 12000, awardCount = 100}
)",
                                       {.isPrepared = false});
        const int gold = BattleDataManager::getGoldCount();
        battle.runtime().heroDoTask(static_cast<RangeObject&>(*battle.map().getObject("rangeobject:6")));
        while (battle.runtime().nowHeroTask) battle.step();
        const auto [time, more] = star == 2   ? std::pair(12.0, 0)
                                  : star == 3 ? std::pair(10.0, 50)
                                              : std::pair(8.0, 100);
        EXPECT_NEAR(battle.runtime().time_, time, 0.05);
        EXPECT_EQ(BattleDataManager::getGoldCount(), gold + 100 + more);
    }
}

TEST_F(HeroLife, WhoFallsAtTheVeryEndOfAnErrandComesHomeToo) {
    const Vec2 home = hero(1).position();
    runtime.heroDoTask(errand(20000));
    kill(battle, hero(1));
    runtime.taskSpentTime = 0.001;
    battle.step();
    ASSERT_FALSE(runtime.nowHeroTask);
    ASSERT_TRUE(runtime.tombs.empty()) << "its death still plays";
    while (self(1).isDead_) battle.step();
    EXPECT_EQ(hero(1).position(), home);
}

// --- Soldiers

TEST(Soldiers, StayForTheirTimeOrUntilOthersAreSent) {
    BattlePlayer battle({.level = 3});
    MapRuntime& runtime = battle.runtime();
    ASSERT_FALSE(runtime.soldierTowers_.empty());
    ObjectBase& altar = *runtime.soldierTowers_.front();
    const Vec2 place = battle.map().getHero().front()->position();
    const auto& soldiers = battle.map().soldiers;
    BattleDataManager::setGoldCount(74);
    runtime.callTowerSoldier(altar, 1, place);
    EXPECT_TRUE(soldiers.empty()) << "too dear";
    EXPECT_EQ(BattleDataManager::getGoldCount(), 74);

    BattleDataManager::setGoldCount(400);
    runtime.callTowerSoldier(altar, 1, place);
    EXPECT_EQ(soldiers.size(), 3u);
    runtime.callTowerSoldier(altar, 2, place);
    EXPECT_EQ(soldiers.size(), 4u);
    EXPECT_EQ(BattleDataManager::getGoldCount(), 175);
    ObjectBase* former = soldiers.front();
    BuffBase::addTimeBuff(*former, "211405", former);  // a shield
    runtime.callTowerSoldier(altar, 1, place);
    EXPECT_EQ(soldiers.size(), 4u);
    EXPECT_TRUE(former->isDestroyed());
    EXPECT_EQ(GlobalData::getTowerCallSoldierCount(), 3);
    wait(battle, 24.8);
    EXPECT_EQ(soldiers.size(), 4u);
    wait(battle, 0.4);
    EXPECT_EQ(soldiers.size(), 1u);
}

TEST(Soldiers, TakeTheirBarsWithThemWhenTheyFall) {
    BattlePlayer battle({.level = 3});
    BattleDataManager::setGoldCount(400);
    const auto before = bars(battle).size();
    battle.runtime().callTowerSoldier(*battle.runtime().soldierTowers_.front(), 3,
                                      battle.map().getHero().front()->position());
    EXPECT_EQ(bars(battle).size(), before + 2) << "its hit points and its time";
    kill(battle, *battle.map().soldiers.front());
    EXPECT_EQ(bars(battle).size(), before);
    wait(battle, 0.1);
    EXPECT_EQ(bars(battle).size(), before);
}

TEST(Soldiers, TheBigSplashSpendsItselfOnItsAttacks) {
    BattlePlayer battle = battleOf({{{1, 0, 0, "100502"}}});
    battle.callWave();
    wait(battle, 1);
    ObjectBase& boss = **battle.map().bossMonsters.begin();
    for (Attributes* worth : {&boss.attributes, &boss.originalPro_}) worth->attack = worth->dodge = 0;
    ObjectBase& splash = *battle.runtime().newSoldier("170204", boss.position() + Vec2{60, 0});
    int blows = 0;
    for (double wounds = lost(boss); !splash.isDestroyed() && battle.runtime().time_ < 29; battle.step())
        if (lost(boss) > wounds) wounds = lost(boss), ++blows;
    EXPECT_EQ(blows, StableGameProperties().WATER_ELENTAL_ATT_COUNT - 1);
}

TEST(Altars, PlunderWhomTheyReachOnceTheyAreFull) {
    BattlePlayer battle({.level = 3});
    MapRuntime& runtime = battle.runtime();
    auto& altar = static_cast<TowerObject&>(*runtime.soldierTowers_.front());
    for (const double distance : {50, 100, 900})
        runtime.newObject("static", Value::Record{{"defineId", "100401"},
                                                  {"behaviors", "MonsterBehavior"},
                                                  {"x", altar.x_ + distance},
                                                  {"y", altar.y_}});
    battle.step();
    const int gold = BattleDataManager::getGoldCount();
    runtime.plunder(altar);
    EXPECT_EQ(BattleDataManager::getGoldCount(), gold) << "it is not full";
    altar.addPlunderPower(1000);
    runtime.plunder(altar);
    EXPECT_EQ(BattleDataManager::getGoldCount(), gold + 2 * 10 + 15);
    EXPECT_FALSE(altar.canPlunder());
    EXPECT_EQ(GlobalData::getPlunderCount(), 1);
    const auto& monsters = battle.map().simpleMonsters;
    const auto isHurt = [](const ObjectBase* monster) {
        return monster->get<DestroyedBehavior>()->getHp() < monster->attributes.maxHp;
    };
    wait(battle, 2);
    EXPECT_FALSE(std::ranges::any_of(monsters, isHurt)) << "coins hurt nobody";
}

TEST(Mechanisms, CastAndRest) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}}, R"(
objects["rangeobject:6"] = {defineId = "mushroomBell", imageName = "tower/shadow.png", x = 200, y = 420, rangeClickCD = 7000, skillId = {"130607"}}
)");
    MapRuntime& runtime = battle.runtime();
    battle.callWave();
    wait(battle, 7.1);
    ASSERT_EQ(runtime.canTouchRanges.size(), 1u);
    ObjectBase& monster = firstMonster(battle);
    monster.setPosition(210, 400);
    runtime.releaseRangeSkill(*runtime.canTouchRanges.front(), "130607");
    EXPECT_TRUE(runtime.canTouchRanges.empty());
    wait(battle, 1);
    EXPECT_LT(monster.get<DestroyedBehavior>()->getHp(), monster.attributes.maxHp);
    wait(battle, 6.1);
    EXPECT_EQ(runtime.canTouchRanges.size(), 1u);
}

// --- Who lives underground fights above it.

TEST(Pairing, BringsMonstersUpAndLetsThemGoDownAgain) {
    BattlePlayer battle({.level = 2});
    ObjectBase& hero = *battle.map().getHero().front();
    struct Case {
        const char* monster;
        int weather, paired, released;
    };
    constexpr int sun = 0, night = 1;
    const Case cases[] = {{"100102", sun, MONSTER_WALK_LAYER_EARTH, MONSTER_WALK_LAYER_UNDER},
                          {"100209", sun, MONSTER_WALK_LAYER_EARTH, MONSTER_WALK_LAYER_EARTH},
                          {"100209", night, MONSTER_WALK_LAYER_EARTH, MONSTER_WALK_LAYER_UNDER},
                          {"100504", sun, MONSTER_WALK_LAYER_EARTH, MONSTER_WALK_LAYER_EARTH}};
    for (const Case& each : cases) {
        BattleDataManager::setWeather(each.weather);
        ObjectBase& monster = *battle.runtime().newObject(
            "static",
            Value::Record{
                {"defineId", each.monster}, {"behaviors", "MonsterBehavior"}, {"x", 300}, {"y", 300}});
        monster.get<MonsterBehavior>()->initMonsterSkillAndBuff(battle.runtime());
        BattleDataManager::setHeroWillAttackTarget(hero, &monster);
        EXPECT_EQ(monster.walkLayer(), each.paired) << each.monster;
        BattleDataManager::setHeroWillAttackTarget(hero, nullptr);
        EXPECT_EQ(monster.walkLayer(), each.released) << each.monster;
    }
}
