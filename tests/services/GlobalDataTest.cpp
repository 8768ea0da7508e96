#include "services/GlobalData.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <stdexcept>

#include "engine/data/Environment.h"
#include "engine/nodes/Stage.h"
#include "services/EventNames.h"
#include "services/LocalStorage.h"
#include "support/Expected.h"

using namespace GlobalData;

namespace {
Value& document() { return UserLocalStorage().data; }
// What the next start of the game would find.
Value onDisk() { return LocalStorage("mine").data; }

void win(int lv, int mode, int hard, int stars) {
    setGameLv(lv), setGameMode(mode), setHardMode(hard);
    addTotalStar(stars);
}
}  // namespace

TEST(GlobalData, ANewPlayerHasNothingButSound) {
    EXPECT_EQ(getLanguage(), Language::CN);
    EXPECT_TRUE(getMusicOn() && getSoundEffectOn());
    EXPECT_FALSE(getVibrationOn());
    EXPECT_EQ(getMusicVolume(), 100);
    EXPECT_EQ(getTotalStar() + getDiamondCount() + getSkillItemsCount(1) + getNewThroughMode(7), 0);
    EXPECT_TRUE(getCurActiveHero().empty() && getTimeHeroTable().empty() && getUnlockOneMonster().empty());
    EXPECT_EQ(getHeroInFight(), LineUp());
    EXPECT_FALSE(getPainterHasShow());
    EXPECT_EQ(onDisk()["isMusicOn"], Value(true));
    EXPECT_EQ(onDisk()["painterHasShow"], Value(false));
    EXPECT_FALSE(onDisk().has("bgVolume"));
}

TEST(GlobalData, TheNextStartSpeaksTheSameLanguage) {
    GlobalData::setLanguage(Language::EN);
    ::setLanguage(Language::CN);
    load();
    EXPECT_EQ(getLanguage(), Language::EN);
}

TEST(GlobalData, StarsCountOnlyBeyondTheRecordOfTheSameWayToPlay) {
    win(1, 1, 1, 3);
    win(1, 1, 1, 2);
    EXPECT_EQ(getTotalStar(), 3);
    win(1, 1, 2, 3);
    win(1, 2, 1, 1);
    win(1, 2, 1, 3);
    win(15, 3, 1, 2);
    EXPECT_EQ(getTotalStar(), 11);
    EXPECT_EQ(getLvStar(1), (LvStar{3, 3, 3, 0}));
    EXPECT_EQ(getLvStar(15), (LvStar{0, 0, 0, 2}));
    EXPECT_EQ(getLvStar(0), std::nullopt);
    EXPECT_EQ(getLvStar(16), std::nullopt);
    reduceTotalStar(20);
    EXPECT_EQ(getTotalStar(), 0);
    EXPECT_EQ(getHasGetStar(), 11);
    EXPECT_EQ(onDisk()["lvStar"][0], (Value::List{Value::List{3, 3}, 3, 0}));
}

TEST(GlobalData, PriceAndGoodsChangeHandsTogetherOrNotAtAll) {
    addDiamondCount(100);
    const auto giveHero = [] { setCurActiveHero("110102"); };
    const Value before = onDisk();
    for (const int price : {101, 0, -5}) EXPECT_FALSE(payDiamonds(price, giveHero)) << price;
    const auto fail = [&] {
        giveHero();
        EXPECT_EQ(onDisk(), before) << "nothing is saved half way";
        throw std::runtime_error("the goods are broken");
    };
    EXPECT_THROW(payDiamonds(40, fail), std::runtime_error);
    EXPECT_EQ(document(), before);

    EXPECT_TRUE(payDiamonds(100, giveHero));
    EXPECT_EQ(getDiamondCount(), 0);
    EXPECT_TRUE(getHeroActive("110102"));
    EXPECT_EQ(onDisk(), document());
    EXPECT_FALSE(payStars(1, giveHero));
}

TEST(GlobalData, ANewHeroBringsItsAchievementsAndABadge) {
    int told = 0;
    stage().show(std::make_shared<Node>());
    stage().scene()->listen(EventNames::REFRUSH_NEWGETHERO, [&](const Value&) { ++told; });
    for (const char* first : {"110202", "110101", "110201"}) setCurActiveHero(first);
    EXPECT_FALSE(getNewGetHero());
    setCurActiveHero("110203");
    EXPECT_EQ(getAchieve("141242"), 1);
    EXPECT_TRUE(getNewGetHero());
    EXPECT_EQ(told, 1);
    EXPECT_EQ(getAchieve("141217"), 0);
    setCurActiveHero("110204");
    EXPECT_EQ(getAchieve("141217"), 2) << "five heroes: an achievement without an award is claimed at once";
    setHeroStar("110204", 5);
    EXPECT_EQ(getAchieve("141213"), 1);
    EXPECT_EQ(onDisk(), document());
}

TEST(GlobalData, AHeroOnTrialFightsWithThreeStars) {
    EXPECT_EQ(getHeroStar("110205", true), 3);
    EXPECT_EQ(getHeroStar("110205"), 1);
    setTimeHero("110205", 3, true);
    setTimeHero("110205", 3, true);
    EXPECT_EQ(getTimeHeroNum("110205"), 6);
    setTimeHero("110205", 5);
    EXPECT_EQ(getTimeHeroTable(), (std::map<std::string, int>{{"110205", 5}}));
}

TEST(GlobalData, OnlyTheFirstMeetingMakesAMonsterTheNewest) {
    seeOneMonster("100101");
    seeOneMonster("100102");
    seeOneMonster("100101");
    EXPECT_EQ(getUnlockOneMonster(), "100102");
    EXPECT_TRUE(getOneMonsterHasBeSee("100101"));
    EXPECT_FALSE(getOneMonsterHasBeSee("100103"));
}

// A profile of a later version, or one that somebody edited.
TEST(GlobalData, KeepsWhatItDoesNotKnowAndTakesWhatIsWrongForMissing) {
    document() =
        Value::Record{{"castles", Value::List{1, 2}},
                      {"lvStar", Value::List{Value::List{Value::List{99, -5}, "x"}}},
                      {"totalStar", "many"},
                      {"diamondCount", 1e300},
                      {"heros", Value::Record{{"110202", Value::Record{{"star", 70}, {"hat", "red"}}}}},
                      {"activeHero", Value::List{110202, "110101", "110999"}},
                      {"heroInFight", Value::List{"110202", 0, "110999"}},
                      {"skillItemsCount", Value::List{4}},
                      {"seeMonsters", 3}};
    EXPECT_EQ(getLvStar(1), (LvStar{3, 0, 0, 0}));
    EXPECT_EQ(getLvStar(15), LvStar());
    EXPECT_EQ(getTotalStar(), 0);
    addDiamondCount(1);
    EXPECT_GT(getDiamondCount(), 0);
    EXPECT_EQ(getHeroStar("110202"), 5);
    EXPECT_EQ(getCurActiveHero(), (std::vector<std::string>{"110202", "110101"}));
    EXPECT_EQ(getHeroInFight(), (LineUp{"110202"}));
    changeSkillItemsCount(3, 2);
    EXPECT_EQ(getSkillItemsCount(1) * 10 + getSkillItemsCount(3), 42);
    seeOneMonster("100101");
    EXPECT_EQ(onDisk()["castles"], (Value::List{1, 2}));
    EXPECT_EQ(onDisk()["heros"]["110202"]["hat"], Value("red"));

    setGameLv(16);
    addTotalStar(3);
    changeSkillItemsCount(4, 1);
    setNewThroughMode(0, 1);
    EXPECT_EQ(getTotalStar(), 0);
    expectedErrors = 3;
}
