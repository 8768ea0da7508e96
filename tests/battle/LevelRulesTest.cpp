// What mode 3 asks for on single levels: each is won and lost once.

#include "battle/runtime/LevelRules.h"

#include <gtest/gtest.h>

#include <algorithm>

#include "battle/StraightRoad.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/JungleItem.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/Summons.h"
#include "battle/skills/UnitSkills.h"
#include "tables/SkillProperties.h"
#include "tables/StableGameProperties.h"

namespace {
using Waves = std::vector<std::vector<Group>>;

// Who waits beside the road, out of everybody's sight.
constexpr const char* threeHeroes =
    "objects[\"rangeobject:10\"] = {defineId = \"heroes\", x = 500, y = 2000}\n";

BattlePlayer modeThree(int level, const Waves& waves, const std::string& areas = "") {
    return battleOf(waves, threeHeroes + areas, {.level = level, .mode = 3});
}
LevelGoal goal(BattlePlayer& battle) { return battle.runtime().rules().goal(); }

// A hero is carried there, and stays.
void put(ObjectBase& hero, Vec2 at) {
    hero.setPosition(at.x, at.y);
    hero.patrolX_ = at.x, hero.patrolY_ = at.y;
}
std::vector<JungleItem*> shownItems(BattlePlayer& battle, int dayeType) {
    std::vector<JungleItem*> found;
    for (ObjectBase* object : battle.map().dayeItems_)
        if (auto* item = static_cast<JungleItem*>(object);
            item->area.dayeType == dayeType && item->isVisible())
            found.push_back(item);
    return found;
}
void playOn(BattlePlayer& battle, double seconds = 400) {
    for (double left = seconds; left > 0 && battle.step(0.05); left -= 0.05) {
    }
}

void killElves(BattlePlayer& battle, int count) {
    battle.callWave();
    wait(battle, 1);
    while (count-- > 0) kill(battle, firstMonster(battle));
    playOn(battle);
}

void enterCircles(BattlePlayer& battle) {
    battle.callWave();
    wait(battle, 9);
    const auto circles = shownItems(battle, DAYE_TYPE_SIX);
    ASSERT_EQ(circles.size(), 3u);
    EXPECT_GT(goal(battle).timeLeft, 0.9);
    for (int i = 0; i < 3; ++i) put(*battle.map().getHero()[i], circles[i]->position());
    wait(battle, 3);
    EXPECT_EQ(monsters(battle), 0) << "they have fallen all at once";
    EXPECT_EQ(goal(battle).timeLeft, 0);
    playOn(battle);
}

constexpr Vec2 home{800, 1500}, aside{500, 2000};
bool isCarrying(const ObjectBase& hero) {
    constexpr int burden = 22;
    return BuffBase::hasTimeBuff(hero, burden);
}
void fetchEssences(BattlePlayer& battle, int count) {
    ObjectBase& hero = *battle.map().getHero().front();
    battle.callWave();
    while (goal(battle).count < count && battle.step(0.05)) {
        const auto essences = shownItems(battle, DAYE_TYPE_SEVEN);
        put(hero, isCarrying(hero) ? home : essences.empty() ? aside : essences.front()->position());
    }
    put(hero, aside);
}
void bringEssences(BattlePlayer& battle, int count) {
    fetchEssences(battle, count);
    const bool areEnough = goal(battle).count == goal(battle).wanted;
    for (double left = 35; areEnough && left > 0 && battle.step(0.05); left -= 0.05)
        EXPECT_TRUE(shownItems(battle, DAYE_TYPE_SEVEN).empty()) << "no more are needed";
    playOn(battle);
}

// The last monster falls while somebody has the last essence in his hands, and it takes him a while.
void carryTheLastOne(BattlePlayer& battle, double seconds) {
    fetchEssences(battle, 7);
    ObjectBase& hero = *battle.map().getHero().front();
    while (!isCarrying(hero) && battle.step(0.05)) {
        const auto essences = shownItems(battle, DAYE_TYPE_SEVEN);
        if (!essences.empty()) put(hero, essences.front()->position());
    }
    put(hero, aside);
    while (monsters(battle) == 0 && battle.step(0.05)) {
    }
    kill(battle, firstMonster(battle));
    playOn(battle, seconds);
    put(hero, home);
    playOn(battle);
}

// The monsters of the first waves stand on every treasure, so many times.
void loseTreasures(BattlePlayer& battle, std::size_t count) {
    battle.callWave();
    while (battle.step(0.05)) {
        const auto treasures = shownItems(battle, DAYE_TYPE_EIGHT);
        if (!treasures.empty() && monsters(battle) > 0 && goal(battle).treasures.size() < count)
            firstMonster(battle).setPosition(treasures.front()->x_, treasures.front()->y_);
    }
}

// Towers stand where they may, and whoever comes falls at once.
void killEverybody(BattlePlayer& battle) {
    battle.build("towerlocation:3", "160101");
    battle.callWave();
    while (battle.step(0.05))
        for (ObjectBase* monster :
             std::vector(battle.map().simpleMonsters.begin(), battle.map().simpleMonsters.end()))
            kill(battle, *monster);
}
void letEverybodyPass(BattlePlayer& battle) {
    battle.callWave();
    playOn(battle);
}

struct Case {
    const char* name;
    int level;
    Waves waves;
    const char* areas;
    void (*play)(BattlePlayer& battle);
    bool isWon;
};
void PrintTo(const Case& test, std::ostream* out) { *out << test.name; }

const Waves elves = {{{6, 0, 0, "100107"}}}, manyWeak = {{{40, 0, 100}}}, few = {{{5, 0, 500}}},
            late = {{{1, 280000, 0}}}, oneEach(6, {{1, 0, 0}, {1, 15000, 0}}),
            spirits = {{{8, 0, 300, "100207"},
                        {8, 0, 300, "100208"},
                        {8, 0, 300, "100209"},
                        {8, 0, 300, "100210"},
                        {8, 0, 300, "100211"}}},
            twice = {{{20, 0, 100}}, {{20, 0, 100}}};
constexpr const char* circles = R"(
objects["rangeobject:21"] = {defineId = "magicCircle", x = 100, y = 1500}
objects["rangeobject:22"] = {defineId = "magicCircle", x = 400, y = 1500}
objects["rangeobject:23"] = {defineId = "magicCircle", x = 700, y = 1500}
objects["rangeobject:24"] = {defineId = "magicCircle", x = 1000, y = 1500}
)";
constexpr const char* essences = R"(
objects["rangeobject:21"] = {defineId = "essence", x = 100, y = 1500}
objects["rangeobject:22"] = {defineId = "essence", x = 400, y = 1500}
objects["rangeobject:23"] = {defineId = "essenceHome", x = 800, y = 1500}
)";
constexpr const char* treasures = R"(
objects["rangeobject:21"] = {defineId = "treasure", x = 100, y = 1500}
objects["rangeobject:22"] = {defineId = "treasure", x = 400, y = 1500}
)";

const Case cases[] = {
    {"FourElvesMayDie", 7, elves, "", [](auto& battle) { killElves(battle, 4); }, true},
    {"TheFifthElfLoses", 7, elves, "", [](auto& battle) { killElves(battle, 5); }, false},
    {"CirclesClearTheRoad", 9, manyWeak, circles, enterCircles, true},
    {"CirclesThatNobodyEntersHelpNobody", 9, manyWeak, circles, letEverybodyPass, false},
    {"SpiritsCanBeBeaten", 8, spirits, "", killEverybody, true},
    {"SpiritsThatPassLose", 8, spirits, "", letEverybodyPass, false},
    {"EightEssencesWin", 10, late, essences, [](auto& battle) { bringEssences(battle, 8); }, true},
    {"SevenEssencesDoNot", 10, late, essences, [](auto& battle) { bringEssences(battle, 7); }, false},
    {"TheEighthMayBeBroughtHome", 10, late, essences, [](auto& battle) { carryTheLastOne(battle, 20); },
     true},
    {"ButNotForEver", 10, late, essences, [](auto& battle) { carryTheLastOne(battle, 40); }, false},
    {"GrownHeroesWin", 11, twice, "", killEverybody, true},
    {"HeroesWhoWaitLose", 11, twice, "", letEverybodyPass, false},
    {"KeysWin", 12, twice, "", killEverybody, true},
    {"LockedSlotsLose", 12, twice, "", letEverybodyPass, false},
    {"ThreeTreasuresMayGo", 14, oneEach, treasures, [](auto& battle) { loseTreasures(battle, 3); }, true},
    {"TheFourthTreasureLoses", 14, oneEach, treasures, [](auto& battle) { loseTreasures(battle, 4); }, false},
    {"FallenTowersAreNoDefeat", 15, twice, "", killEverybody, true},
    {"NobodyWhoShootsLoses", 15, twice, "", letEverybodyPass, false},
};
class ModeThree : public testing::TestWithParam<Case> {};
}  // namespace

TEST_P(ModeThree, IsWonOrLost) {
    const Case& test = GetParam();
    BattlePlayer battle = modeThree(test.level, test.waves, test.areas);
    test.play(battle);
    EXPECT_TRUE(battle.isOver()) << goal(battle).count << " at " << battle.runtime().time_;
    EXPECT_EQ(battle.won, test.isWon) << goal(battle).count << " at " << battle.runtime().time_;

    // The next attempt begins with nothing.
    battle.won = battle.lost = false;
    battle.runtime().restart();
    EXPECT_EQ(goal(battle).count, 0);
    EXPECT_TRUE(goal(battle).treasures.empty());
    playOn(battle, 5);
    EXPECT_FALSE(battle.isOver());
}
INSTANTIATE_TEST_SUITE_P(, ModeThree, testing::ValuesIn(cases),
                         [](const auto& test) { return test.param.name; });

// A hero throws them wherever monsters walk, and nobody can tell her not to.
TEST(RunawayElves, LiveThroughThorns) {
    BattlePlayer battle = modeThree(7, {{{12, 0, 0, "100107"}}});
    const auto skill = std::make_shared<const SkillRow>(*AutoSkillProperties.find("130283"));
    battle.callWave();
    for (const double x : {200, 500})
        callArea(battle.runtime(), "120153", skill, battle.map().getHero().front(), {x, 400});
    playOn(battle);
    EXPECT_TRUE(battle.won) << goal(battle).count << " died";
}

TEST(WeatherSpirits, AreStrongInTheirWeather) {
    BattlePlayer battle = modeThree(8, {{{1, 0, 0, "100207"},
                                         {1, 0, 0, "100208"},
                                         {1, 0, 0, "100209"},
                                         {1, 0, 0, "100210"},
                                         {1, 0, 0, "100211"}}});
    BattleDataManager::setWeather(0);
    battle.callWave();
    wait(battle, 1);
    const auto areStrong = [&] {
        std::string strong;
        for (const ObjectBase* spirit : battle.map().simpleMonsters)
            if (BuffBase::hasTimeBuff(*spirit, 40) || spirit->walkLayer() == MONSTER_WALK_LAYER_UNDER ||
                !spirit->skills_->timeTriggerSkill.empty())
                strong += spirit->mainID_;
        return strong;
    };
    EXPECT_EQ(areStrong(), "100207");
    const char* const expected[] = {"100207", "100209", "100208", "100210", "100211"};
    for (const int weather : {1, 2, 3, 4, 0}) {
        battle.runtime().rules().weatherChanged(weather);
        EXPECT_EQ(areStrong(), expected[weather]);
    }
}

TEST(GrowingHeroes, GainWithEveryKillAndKeepIt) {
    BattlePlayer battle = modeThree(11, {{{20, 0, 0}}});
    battle.callWave();
    wait(battle, 2);
    ObjectBase& hero = *battle.map().getHero().front();
    const Attributes before = hero.attributes;
    for (int i = 0; i < 10; ++i) kill(battle, firstMonster(battle));
    const double share = 10 * StableGameProperties().ADD_HP_PERCENT / 10000;
    const double maxHp = before.maxHp + hero.originalPro_.maxHp * share;
    EXPECT_NEAR(hero.attributes.maxHp, maxHp, 0.1);
    EXPECT_NEAR(hero.attributes.attack, before.attack + hero.originalPro_.attack * share, 0.1);
    EXPECT_NEAR(hp(hero), hero.attributes.maxHp, 1) << "what it gains is healthy";
    kill(battle, hero);
    while (battle.map().getHero().front() == &hero && battle.step()) {
    }
    wait(battle, 0.1);
    EXPECT_NEAR(battle.map().getHero().front()->attributes.maxHp, maxHp, 0.1);
}

TEST(LockedSlots, OpenWithAKeyEach) {
    BattlePlayer battle = modeThree(12, {{{30, 0, 0}}}, R"(
objects["towerlocation:21"] = {defineId = "TowerLocation01", x = 700, y = 480}
)");
    battle.callWave();
    wait(battle, 1);
    const int needed = goal(battle).wanted;
    for (int i = 0; i < needed; ++i) {
        EXPECT_FALSE(battle.build("towerlocation:3", "160101"));
        kill(battle, firstMonster(battle));
    }
    kill(battle, firstMonster(battle));
    EXPECT_EQ(goal(battle).count, needed) << "nothing counts while a key waits";
    EXPECT_TRUE(battle.build("towerlocation:3", "160101"));
    EXPECT_FALSE(battle.build("towerlocation:21", "160101")) << "one key, one slot";
    EXPECT_GT(goal(battle).wanted, needed);
}

TEST(FallingTowers, OneEachWaveAndItsSlotIsLost) {
    BattlePlayer battle = modeThree(15, {{{1, 0, 0}}, {{1, 0, 0}}});
    ASSERT_TRUE(battle.build("towerlocation:3", "160101"));
    battle.callWave();
    EXPECT_EQ(battle.runtime().towers_.size(), 1u);
    wait(battle, 15);
    const int gold = BattleDataManager::getGoldCount();
    battle.callWave();
    EXPECT_TRUE(battle.runtime().towers_.empty());
    EXPECT_GT(BattleDataManager::getGoldCount(), gold);
    EXPECT_FALSE(battle.build("towerlocation:3", "160101"));
    wait(battle, 5);
    EXPECT_FALSE(battle.isOver()) << "the wave is still to be beaten";
}
