// What the world map and the level choice make of a profile, without a window.

#include <gtest/gtest.h>

#include <set>

#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Button.h"
#include "screens/hall/HallScene.h"
#include "screens/levels/ChooseModePanelTest.h"
#include "screens/popups/GetNewHeroUI.h"
#include "services/EventNames.h"
#include "services/GlobalData.h"
#include "services/LocalStorage.h"
#include "services/NotifyCenter.h"
#include "services/Scenes.h"
#include "services/viewMgr.h"
#include "support/Progress.h"

using namespace GlobalData;
using std::string;

namespace {
const string wim = "110202", maud = "110101", ansel = "110201", selri = "110301";

void win(int lv, int mode = 1, int hard = 1, int stars = 3) {
    setGameLv(lv), setGameMode(mode), setHardMode(hard);
    addTotalStar(stars);
}

void step(double seconds = 0.1) { stage().step(seconds); }

struct Hall {
    explicit Hall(int showNextLv = 0) {
        setStoryGuideHasShow();
        viewMgr::def.CHOOSE_UI.make = [](int lv) { return std::make_shared<ChooseModePanelTest>(lv); };
        viewMgr::def.GETNEWHERO_UI.make = [](const string& hero, viewMgr::Closed closed) {
            return std::make_shared<GetNewHeroUI>(hero, std::move(closed));
        };
        stage().show(std::make_shared<HallScene>(showNextLv));
    }
    Node& operator[](const string& control) const {
        Node* found = stage().scene()->find(control);
        if (!found) throw std::runtime_error("no " + control);
        return *found;
    }
    bool sees(const string& control) const {
        const Node* node = stage().scene()->find(control);
        while (node && node->isVisible()) node = node->parent();
        return !node && stage().scene()->find(control);
    }
    // As soon as the page takes taps.
    void tap(const string& control) const {
        for (int i = 0; i < 40 && sees("veil"); ++i) step();
        const Node& node = (*this)[control];
        const Vec2 middle = node.toStage().apply(node.size().middle());
        stage().touchBegan(0, middle);
        stage().touchEnded(0, middle);
        step();
    }
    // The level choice, grown to its size.
    void choose(int lv) const {
        viewMgr::show(viewMgr::def.CHOOSE_UI, lv);
        for (int i = 0; i < 4; ++i) step();
    }
    void closeNewHero() const {
        for (int i = 0; i < 8; ++i) step();
        tap("textImg_4");
        for (int i = 0; i < 4; ++i) step();
    }
    string figures(const string& control) const { return dynamic_cast<BitmapText&>((*this)[control]).text(); }
};
}  // namespace

// --- The world map

TEST(WorldMap, OpensOneFlagAfterTheOther) {
    struct Case {
        int won, flags, ways, seals;
    };
    for (const auto& [won, flags, ways, seals] :
         {Case{0, 1, 0, 4}, {2, 3, 2, 4}, {3, 4, 3, 3}, {14, 15, 14, 0}, {15, 15, 14, 0}}) {
        SCOPED_TRACE(won);
        winUpTo(won);
        // What has just opened is still being uncovered on the first visit.
        Hall();
        const Hall hall;
        const auto count = [&](const string& name, int last) {
            int seen = 0;
            for (int i = 1; i <= last; ++i)
                seen +=
                    stage().scene()->find(name + std::to_string(i)) && hall.sees(name + std::to_string(i));
            return seen;
        };
        EXPECT_EQ(count("towerBtn_", 15), flags);
        EXPECT_EQ(count("Sprite_", 15), ways);
        EXPECT_EQ(count("seal_", 5), seals);
        EXPECT_EQ(hall.figures("star_Txt"), std::to_string(3 * won) + "/180");
    }
}

TEST(WorldMap, PointsAtTheFirstLevelThatModeOneHasNotWon) {
    win(1);
    win(2, 2);
    const Hall hall;
    EXPECT_EQ(hall["flagArraw"].parent()->name, "towerBtn_2");
    EXPECT_EQ(getCurActiveHero(), std::vector<string>{wim}) << "everybody begins with the first hero";
}

TEST(WorldMap, OpensTheNextLevelByItselfAndIgnoresTapsUntilThen) {
    winUpTo(8);
    const Hall hall(9);
    stage().touchBegan(0, hall["towerBtn_1"].toStage().apply({36, 37}));
    stage().touchEnded(0, hall["towerBtn_1"].toStage().apply({36, 37}));
    EXPECT_FALSE(viewMgr::find(viewMgr::def.CHOOSE_UI));
    step();
    ASSERT_TRUE(viewMgr::find(viewMgr::def.CHOOSE_UI));
    EXPECT_EQ(hall.figures("BitmapFontLabel_1"), "9");
}

TEST(WorldMap, GreetsTheHeroOfTheSixthLevelOnce) {
    winUpTo(6);
    setNewThroughLv(6);
    Hall();
    step();
    EXPECT_TRUE(viewMgr::find(viewMgr::def.GETNEWHERO_UI));
    Hall();
    step();
    EXPECT_FALSE(viewMgr::find(viewMgr::def.GETNEWHERO_UI));
}

TEST(WorldMap, MarksTheButtonsThatHaveNews) {
    const auto award = [](const Hall& hall) {
        return hall.sees("tips_ach") ? dynamic_cast<Label&>(*hall["tips_ach"].find("text")).text() : "";
    };
    const Hall first;
    EXPECT_EQ(award(first), "");
    EXPECT_TRUE(first.sees("lock")) << "there is no star for a hero yet";
    EXPECT_FALSE(first.sees("tips_hero") || first.sees("tips_icon") || first.sees("heroTips"));

    win(1);
    setAchieve("141201", 1), seeOneMonster("100101"), setCurActiveHero("110204");
    const Hall second;
    EXPECT_EQ(award(second), "1");
    EXPECT_FALSE(second.sees("lock"));
    EXPECT_TRUE(second.sees("tips_icon") && second.sees("heroTips"));
    EXPECT_FALSE(second.sees("tips_hero")) << "the first star has a guide of its own";

    win(2);
    for (int id = 141202; id <= 141210; ++id) setAchieve(std::to_string(id), 1);
    unlockOneMonster("0");
    NotifyCenter::notify(EventNames::REFRUSH_WORLDHALL);
    EXPECT_EQ(award(second), "9+");
    EXPECT_TRUE(second.sees("tips_hero"));
    EXPECT_FALSE(second.sees("tips_icon"));
    reduceTotalStar(5);
    NotifyCenter::notify(EventNames::REFRUSH_WORLDHALL);
    EXPECT_FALSE(second.sees("tips_hero")) << "one star is too few";
}

TEST(WorldMap, TellsOfTheTornMapUntilTheFurtherModesOpen) {
    const auto page = [](const char* name) {
        const auto made = std::make_shared<Node>();
        made->name = name;
        return made;
    };
    for (const int won : {0, 1, 5, 6}) {
        SCOPED_TRACE(won);
        winUpTo(won);
        const Hall hall;
        viewMgr::def.JIGSAW_UI.make = [&](auto) { return page("pieces"); };
        viewMgr::def.OPENMODE_UI.make = [&] { return page("modes"); };
        EXPECT_EQ(hall.sees("dialog"), won == 1 || won == 5);
        hall.tap("Button_jigsaw");
        EXPECT_FALSE(hall.sees("dialog"));
        EXPECT_EQ(hall.sees("pieces"), won < 6);
        EXPECT_EQ(hall.sees("modes"), won == 6);
    }
}

TEST(WorldMap, SpeaksEnglish) {
    GlobalData::setLanguage(Language::EN);
    const Hall hall;
    EXPECT_EQ(dynamic_cast<Sprite&>(hall["hero"]).pictureName(), "ui/hall/wordMap/hero_EN.png");
    hall.choose(1);
    EXPECT_EQ(dynamic_cast<Label&>(hall["txt_content"]).text(), "Hold the exit.\nThree stars for 15 lives.");
    EXPECT_FALSE(hall.sees("guan_2"));
}

// --- The level choice

TEST(LevelChoice, FirstLevelsSeatTheHeroesOneHas) {
    winUpTo(3);
    setCurActiveHero(wim), setCurActiveHero(maud), setCurActiveHero(ansel);
    setOpenLv2GuideHasShow();
    const Hall hall;
    struct Case {
        int lv;
        LineUp seats;
        string locks;
    };
    for (const auto& [lv, seats, locks] : {Case{1, {wim, "", ""}, "23"},
                                           {2, {"", wim, maud}, "1"},
                                           {3, {wim, maud, ansel}, ""},
                                           {4, {wim, maud, ansel}, ""}}) {
        SCOPED_TRACE(lv);
        hall.choose(lv);
        EXPECT_EQ(getHeroInFight(), seats);
        for (const char seat : string("123"))
            EXPECT_EQ(hall.sees(string("lock_") + seat), locks.find(seat) != string::npos) << seat;
        viewMgr::hide(viewMgr::def.CHOOSE_UI);
    }
}

TEST(LevelChoice, WhoHadToMakeRoomOnAnEarlierLevelComesBack) {
    winUpTo(3);
    for (const string& hero : {wim, maud, ansel}) setCurActiveHero(hero);
    setOpenLv2GuideHasShow();
    const Hall hall;
    const auto seatsAt = [&](int lv) {
        hall.choose(lv);
        viewMgr::hide(viewMgr::def.CHOOSE_UI);
        return getHeroInFight();
    };
    for (const int replayed : {1, 2}) {
        setHeroInFight({ansel, maud, wim});
        seatsAt(replayed);
        const LineUp seats = seatsAt(4);
        EXPECT_EQ(std::set(seats.begin(), seats.end()), (std::set{wim, maud, ansel})) << replayed;
    }
    win(4);
    setHeroInFight({wim, maud, ansel});
    setTimeHero(selri, 1);
    EXPECT_EQ(seatsAt(5), (LineUp{wim, maud, selri})) << "on trial";
    setTimeHero(selri, 0);
    EXPECT_EQ(seatsAt(5), (LineUp{wim, maud, ansel}));
    setTimeHero(selri, 1), setCurActiveHero(selri);
    setHeroInFight({selri, maud, wim});
    EXPECT_EQ(seatsAt(5), (LineUp{selri, maud, wim})) << "bought while on trial";
}

TEST(LevelChoice, WhoHasNeverChosenBeginsWithTheFirstHeroes) {
    winUpTo(6);
    setCurActiveHero(maud), setCurActiveHero(selri);
    const Hall hall;
    hall.choose(7);
    EXPECT_EQ(getHeroInFight(), (LineUp{wim, maud, ""}));
    hall.tap("bnt_selectedHero1"), hall.tap("bnt_selectedHero2");
    viewMgr::hide(viewMgr::def.CHOOSE_UI);
    hall.choose(7);
    EXPECT_EQ(getHeroInFight(), LineUp()) << "nobody was chosen";
}

TEST(LevelChoice, TapsSeatHeroesAndLightTheirBonds) {
    winUpTo(6);
    for (const string& hero : {wim, maud, ansel}) setCurActiveHero(hero);
    setHeroInFight({});
    const Hall hall;
    hall.choose(7);
    hall.tap("btn_" + wim);
    hall.tap("btn_" + maud);
    EXPECT_EQ(getHeroInFight(), (LineUp{wim, maud, ""}));
    EXPECT_EQ(getActiveGroup(), std::vector<string>{"1"});
    EXPECT_TRUE(hall.sees("jibanIcon_1") && !hall.sees("jibanIcon_2") && !hall.sees("jibanIcon_3"));

    hall.tap("btn_" + ansel);
    EXPECT_EQ(getActiveGroup(), (std::vector<string>{"1", "2"}));
    EXPECT_TRUE(hall.sees("jibanIcon_3")) << "between the first and the third seat";
    hall.tap("btn_" + wim);  // gets up again
    hall.tap("bnt_selectedHero2");
    EXPECT_EQ(getHeroInFight(), (LineUp{"", "", ansel}));
    EXPECT_TRUE(getActiveGroup().empty());
    hall.tap("btn_" + selri);  // is not owned
    EXPECT_EQ(getHeroInFight(), (LineUp{"", "", ansel}));
}

TEST(LevelChoice, AHeroOnTrialStandsFirstUntilItsBattlesAreSpent) {
    winUpTo(6);
    setCurActiveHero(wim);
    setTimeHero(selri, 2);
    setHeroInFight({selri, wim, ""});
    const Hall hall;
    hall.choose(7);
    EXPECT_GT(hall["btn_" + selri].position().y, hall["btn_" + wim].position().y);
    EXPECT_EQ(dynamic_cast<Label&>(*hall["NumImage"].children()[0]).text(), "体验次:2");
    EXPECT_EQ(getHeroInFight(), (LineUp{selri, wim, ""}));
    viewMgr::hide(viewMgr::def.CHOOSE_UI);

    setTimeHero(selri, 0);
    hall.choose(7);
    EXPECT_EQ(getHeroInFight(), (LineUp{"", wim, ""}));
    EXPECT_TRUE(hall.sees("lock_" + selri));
}

TEST(LevelChoice, TheSecondLevelBringsAHeroAndItsBond) {
    win(1);
    const Hall hall;
    hall.choose(2);
    EXPECT_TRUE(getHeroActive(maud) && getOpenLv2GuideHasShow());
    hall.closeNewHero();
    hall.tap("close_btn");  // the mask lets nothing through
    EXPECT_TRUE(viewMgr::find(viewMgr::def.CHOOSE_UI));
    hall.tap("btn_" + maud);
    EXPECT_EQ(getHeroInFight(), (LineUp{"", wim, maud}));
    EXPECT_TRUE(hall.sees("finger_2"));
    hall.tap("close_btn");
    EXPECT_FALSE(viewMgr::find(viewMgr::def.CHOOSE_UI));
    hall.choose(2);
    EXPECT_EQ(getHeroInFight(), (LineUp{"", wim, maud})) << "whoever has lost does not try again alone";
}

TEST(LevelChoice, TheThirdLevelBringsAHeroOnce) {
    winUpTo(2);
    setCurActiveHero(wim), setCurActiveHero(maud);
    setNewThroughLv(2);
    const Hall hall;
    hall.choose(3);
    EXPECT_TRUE(viewMgr::find(viewMgr::def.GETNEWHERO_UI));
    EXPECT_EQ(getHeroInFight(), (LineUp{wim, maud, ansel}));
    EXPECT_EQ(getNewThroughLv(), 0);
    EXPECT_EQ(getCurActiveHero().size(), 3u);
}

TEST(LevelChoice, FurtherModesOpenTogetherOnceTheSixthLevelIsWon) {
    winUpTo(3);
    const auto faceOfMode2 = [](const Hall& hall) {
        return dynamic_cast<Button&>(hall["btn_mode2"]).faces().normal;
    };
    const Hall hall;
    hall.choose(3);
    EXPECT_NE(faceOfMode2(hall).find("_off"), string::npos);
    hall.tap("btn_mode2");
    EXPECT_TRUE(hall.sees("modeSelected_1"));
    EXPECT_TRUE(hall.sees("AniText")) << "one is told what is missing";
    viewMgr::hide(viewMgr::def.CHOOSE_UI);

    winUpTo(6);
    setNewThroughMode(3, 1);
    hall.choose(3);
    EXPECT_EQ(faceOfMode2(hall).find("_off"), string::npos);
    for (int i = 0; i < 12; ++i) step();
    EXPECT_EQ(getNewThroughMode(3), 0) << "they have shown themselves";
    hall.tap("btn_mode2");
    EXPECT_TRUE(hall.sees("modeSelected_2") && !hall.sees("btn_easy") && hall.sees("titleFrame"));
}

TEST(LevelChoice, AModeMayCloseSeats) {
    winUpTo(15);
    for (const string& hero : {wim, maud, ansel}) setCurActiveHero(hero);
    setHeroInFight({wim, maud, ansel});
    const Hall hall;
    hall.choose(11);
    hall.tap("btn_mode2");
    EXPECT_EQ(getHeroInFight(), (LineUp{wim, "", ""}));
    hall.tap("btn_" + maud);
    EXPECT_EQ(getHeroInFight(), (LineUp{wim, "", ""})) << "there is one seat";

    viewMgr::hide(viewMgr::def.CHOOSE_UI);
    UserLocalStorage().data = LocalStorage("mine").data;
    hall.choose(10);
    EXPECT_EQ(getHeroInFight(), (LineUp{wim, maud, ansel})) << "who had to leave is back, also the next day";
    hall.tap("bnt_selectedHero2");
    hall.tap("btn_mode2");
    hall.tap("btn_mode1");
    EXPECT_EQ(getHeroInFight(), (LineUp{wim, "", ansel})) << "whom the player sent away is not";
}

TEST(LevelChoice, StartsWhatItCanAndTellsTheBattle) {
    string started;
    Scenes::introduce("TransitionScene", [&](const Value& params) {
        started = params["mapId"].text() + "-" + std::to_string(params["modeId"].integer());
        return std::make_shared<Node>();
    });
    const Hall hall;
    hall.choose(1);
    hall.tap("bnt_selectedHero1");
    hall.tap("btn_begin");
    step();
    hall.tap("bnt_selectedHero2");  // closed: this is said in its place
    hall.tap("btn_" + wim);
    hall.tap("btn_hard");
    hall.tap("btn_begin");
    EXPECT_EQ(started, "") << "nobody had been chosen, and it rests while that is read";
    for (int i = 0; i < 12; ++i) step();
    hall.tap("btn_begin");
    EXPECT_EQ(started, "A0001-1");
    EXPECT_EQ(getHardMode(), 2);

    winUpTo(14);
    const Hall later;
    later.choose(15);
    later.tap("btn_begin");
    EXPECT_EQ(started, "A0015-1");
}
