// A whole evening by taps alone, from the first picture on; and the next start, which must find all of it.

#include <gtest/gtest.h>

#include "battle/map/ObjectBase.h"
#include "engine/data/Environment.h"
#include "engine/drawing/Picture.h"
#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "play/PlayedBattle.h"

using std::string;

namespace {
string textOf(Player& player, const string& control) {
    const Node& node = player.waitFor(control);
    const auto* figures = dynamic_cast<const BitmapText*>(&node);
    return figures ? figures->text() : dynamic_cast<const Label&>(node).text();
}

void enterHall(Player& player) {
    player.click("enter");
    player.waitFor("HallScene");
    player.skip(1);
}

void open(Player& player, const char* button) {
    player.click(button);
    player.skip(0.6);
}

void closeNewHero(Player& player) {
    player.waitFor("heroNameImg");
    player.skip(1);
    player.click(Vec2{640, 60});
}

void goToBattle(Player& player, const char* picture) {
    player.picture(picture);
    player.click("btn_begin");
    player.waitFor("TransitionScene");
    player.waitFor("roundStart", 30);
    readPages(player);
    player.wait(0.3);
    player.click("roundStart");
}

void takeStars(Player& player) {
    player.waitFor("victory");
    player.skip(3);
    player.click("Back");
    player.waitFor("HallScene");
    player.skip(1);
    player.wait(0.1);
}

// Battles are fought elsewhere: here every monster falls as soon as it comes.
void winFirstBattle(Player& player) {
    goToBattle(player, "choice-1");
    EXPECT_LT(pictureMemory() >> 20, 150u) << "the hall's pictures have made room";
    MapRuntime& battle = *runningBattle(player);
    for (int seconds = 0; seconds < 400 && !player.sees("victory"); ++seconds) {
        for (ObjectBase* monster : ObjectSet(battle.map_.simpleMonsters)) battle.objectDestroyed(*monster);
        playOn(player, 1);
    }
    takeStars(player);
}
void win(Player& player, const char* picture) {
    goToBattle(player, picture);
    runningBattle(player)->winGame();
    takeStars(player);
}

void fetchAwards(Player& player) {
    open(player, "Button_ach");
    for (int row = 1; row <= 8; ++row)
        if (const string award = "getAward_" + std::to_string(row); player.sees(award)) player.click(award);
    player.skip(1);
    player.picture("awards");
    player.click("btn_close");
}

// What is found on a walk through all rooms.
string walk(Player& player) {
    string found = "stars " + textOf(player, "star_Txt") + ", diamonds " + textOf(player, "diamond_Txt");
    open(player, "Button_hero");
    found += ", Wim has";
    for (int star = 1; star <= 5; ++star)
        if (player.sees("upLvStone_" + std::to_string(star))) found += " *";
    found += ", left " + textOf(player, "has_Star_txt");
    player.click("close_btn");
    open(player, "Button_item");
    found += ", hourglasses " + textOf(player, "itemCountLab1");
    player.click("closeBtn");
    open(player, "Button_ach");
    found += player.sees("getAward_1") ? ", an award waits" : ", awards are fetched";
    player.click("btn_close");
    open(player, "btnDaily");
    player.click("getAward");  // today's has been taken
    player.click("colseBtn");
    open(player, "towerBtn_5");
    found += ", seated";
    for (const char* seat : {"img_bigHeroIcon1", "img_bigHeroIcon2", "img_bigHeroIcon3"})
        found += " " + dynamic_cast<Sprite&>(player.waitFor(seat)).pictureName().substr(18, 6);
    player.click("close_btn");
    return found;
}
}  // namespace

TEST(Hall, AnEveningIsThereTheNextTime) {
    constexpr double day = 86400;
    double now = 20000 * day;
    const auto clock = [&] { return now; };
    const string evening =
        "stars 12/180, diamonds 100, Wim has * *, left 10, hourglasses 1, awards are fetched, "
        "seated 110202 110101 110301";
    {
        environment().clock = clock;
        Player player;
        player.click("enter");
        for (int page = 1; page <= 5; ++page) {
            player.wait(1.5);
            player.click(Vec2{200, 300});
        }
        player.waitFor("HallScene");
        hearTheStory(player);
        player.picture("hall");
        EXPECT_TRUE(player.sees("flagArraw") && !player.sees("towerBtn_2"));
        open(player, "towerBtn_1");
        winFirstBattle(player);

        // The first star goes to Wim, and his card is read.
        player.picture("won");
        EXPECT_TRUE(player.sees("GuideMask"));
        open(player, "Button_hero");
        player.picture("first-star");
        player.click("upLv_btn");
        player.click("sureBtn");
        open(player, "heroSkillBg_2");
        player.picture("skill");
        player.click("closeBtn");
        player.click("close_btn");

        // Maud comes, sits down, and brings a bond.
        open(player, "towerBtn_2");
        closeNewHero(player);
        player.click("btn_110101");
        open(player, "btn_jiban_2");
        player.picture("bond");
        EXPECT_EQ(textOf(player, "skillName") + " " + textOf(player, "skillWay"), "风箱 已激活");
        player.click("closeBtn");
        player.wait(0.2);
        player.click("jiban_bg_1_5");
        EXPECT_TRUE(player.sees("AniText")) << "where nobody sits it says why there is none";
        player.wait(0.1);
        player.picture("no bond");
        win(player, "choice-2");

        open(player, "towerBtn_3");
        closeNewHero(player);
        win(player, "choice-3");

        EXPECT_FALSE(player.sees("FirstGuideAni")) << "the new land is seen before anybody speaks";
        // Ellis calls to her stall. It takes an award to buy there.
        player.waitFor("continueLab");
        player.click(Vec2{640, 300});
        player.waitFor("GuideMask");
        open(player, "Button_item");
        player.click("closeBtn");
        fetchAwards(player);
        open(player, "Button_item");
        player.click("buyBtn");
        player.picture("bought");
        player.click("closeBtn");

        open(player, "towerBtn_4");
        win(player, "choice-4");
        open(player, "btnDaily");
        player.click("getAward");
        player.skip(1.5);
        player.wait(0.1);
        player.picture("gift");
        player.click("goOn");
        player.skip(0.6);
        player.click("close_btn");
        fetchAwards(player);
        EXPECT_EQ(walk(player), evening);
    }
    startAgain();
    environment().clock = clock;
    Player player;
    enterHall(player);
    player.picture("next-start");
    EXPECT_FALSE(player.sees("FirstGuideAni") || player.sees("GuideMask")) << "all that was told before";
    EXPECT_EQ(walk(player), evening);

    now += day;
    open(player, "btnDaily");
    player.click("getAward");
    player.click("colseBtn");
    EXPECT_EQ(textOf(player, "diamond_Txt"), "115") << "a new day brings a new gift";
}
