// Levels made with the mouse.

#include <gtest/gtest.h>

#include <SDL.h>

#include "battle/map/ObjectBase.h"
#include "editor/MapEditorUILayer.h"
#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "engine/nodes/Stage.h"
#include "play/PlayedBattle.h"
#include "support/Expected.h"

namespace {
constexpr const char* file = "levels/MapA0003-1Data.lua";
constexpr const char* nothing =
    "local map = {size = {width = 1400, height = 800}, imageName = \"mapBg/MapA0003Bg.jpg\", objects = {}}\n"
    "return map\n";
constexpr const char* oneWave = R"(local waves = {objects = {
    total = 1, heroUpLevelLimit = {}, heroAddExp = 0, addMonsterHp = {100, 100},
    ["round:1"] = {delayTime = 1000, award = 0, total = 1,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 900, resourceId = "100401", pathId = 2, deadGold = 9}}
}}
return waves
)";

class MapEditor : public testing::Test {
 protected:
    MapEditor() {
        environment().platform = Platform::Windows;
        const auto own = environment().writableDirectory / "testRes/res";
        writeFile(own / file, nothing);
        writeFile(own / "levels/MapA0003-1Monster.lua", oneWave);
        player = std::make_unique<Player>();
        GlobalData::setHeroInFight({"110202", "110101", ""});
        enterBattle(3);
        player->wait(0.1);
        // The map's left and right end are seen, and what lies above the toolbar.
        player->drag({300, 600}, {900, 600});
        player->drag({300, 500}, {240, 380});
    }

    Map& map() { return dynamic_cast<MapEditorUILayer&>(*player->find("MapEditorUILayer")).map_; }
    Vec2 seen(Vec2 place) { return map().getCamera().convertToWorldPosition(place.x, place.y); }
    void click(Vec2 place) { player->click(seen(place)); }
    void drag(Vec2 from, Vec2 to) { player->drag(seen(from), seen(to)); }
    void place(const char* button, Vec2 at, const char* what) {
        player->click(button);
        click(at);
        player->picture(std::string("toolbox-") + what);
        player->click(what);
        player->wait(0.1);
    }
    void type(const char* text) {
        SDL_Event event{};
        event.type = SDL_TEXTINPUT;
        std::snprintf(event.text.text, sizeof event.text.text, "%s", text);
        SDL_PushEvent(&event);
        player->wait(0.05);
        player->press(Key::Enter);
    }

    std::unique_ptr<Player> player;
};
}  // namespace

TEST_F(MapEditor, MakesALevelThatIsSavedPlayedAndWon) {
    expectedErrors = 1;  // the wave has no path yet
    EXPECT_FALSE(player->sees("BattleUI"));
    player->picture("empty");
    player->click("AddRoad");
    for (const double y : {392, 408, 424, 440}) drag({90, y}, {1130, y});
    player->picture("road");

    player->click("CreatePath");
    for (const double x : {1130, 900, 700, 400, 60}) click({x, 416});
    player->picture("path");

    place("CreateRangeObject", {1130, 416}, "spawn");
    place("CreateRangeObject", {60, 416}, "exit");
    place("CreateRangeObject", {400, 416}, "heroes");
    place("CreateObject", {500, 300}, "TowerLocation01");
    place("CreateObject", {700, 300}, "TowerLocation01");
    place("CreateObject", {600, 560}, "160401");
    player->picture("made");

    player->click("SaveMap");
    player->picture("saved");
    const std::string saved = readResource(file).value_or("");
    Map again("A0003", 1, true);
    again.init();
    EXPECT_EQ(again.dump(), saved);
    EXPECT_EQ(again.getAllObjects().size(), 8u + 2u) << "with two heroes";

    player->click("PlayMap");
    player->waitFor("roundStart");
    skipPages(*player);
    player->wait(0.5);
    player->picture("battle");
    EXPECT_FALSE(player->sees("MapEditorUILayer"));
    player->click("ToggleDebug");
    player->wait(0.2);
    player->picture("battle-marks");
    player->click("ToggleDebug");
    player->click("roundStart");
    for (int i = 0; i < 60 && !runningBattle(*player)->over_; ++i) playOn(*player, 2);
    player->wait(3);
    player->picture("won");
    EXPECT_TRUE(GlobalData::isWon(3));
}

TEST_F(MapEditor, KeepsWhatIsPlayedWithoutBeingSaved) {
    expectedErrors = 2;  // the wave has no path, neither read nor played
    place("CreateObject", {500, 300}, "TowerLocation01");
    player->click("PlayMap");
    player->wait(0.1);
    const auto kept = readFile(environment().writableDirectory / "unsaved" / file);
    EXPECT_NE(kept.value_or("").find("x = 500"), std::string::npos);
}

TEST_F(MapEditor, TakesTypedValuesForWhatIsChosen) {
    expectedErrors = 1;
    const auto change = [&](const char* key, const char* typed) {
        player->click(std::string("edit ") + key);
        type(typed);
    };
    place("CreateRangeObject", {600, 300}, "molehill");
    const ObjectBase& area = **map().getObjectsByClassId("rangeobject").begin();
    change("addGold", "lots");
    EXPECT_EQ(area.vardump()["addGold"], 15) << "no number";
    change("addGold", "40");
    change("checkWave", "3, 5");
    EXPECT_EQ(area.vardump()["addGold"], 40);
    EXPECT_EQ(area.vardump()["checkWave"], (Value::List{3, 5}));
    // Its edge is pulled with the handle.
    drag({640, 300}, {700, 300});
    EXPECT_NEAR(area.radius_, 100, 2);
    player->click("edit canClick");
    player->picture("typing");
    player->press(Key::Escape);
    player->picture("area");

    place("CreateObject", {800, 300}, "160401");
    const ObjectBase& altar = **map().getObjectsByClassId("towerobject").begin();
    change("towerId", "nobody");
    EXPECT_EQ(altar.vardump()["towerId"], "160401");
    change("position", "700, 350.4");
    EXPECT_EQ(altar.position(), (Vec2{700, 350}));
    player->click("movePanel");  // into the corner of the button that hides the tools
    player->click("hideToolbar");
    EXPECT_FALSE(player->sees("zoomIn"));
    player->click("hideToolbar");
    player->click("closePanel");
    drag({700, 350}, {650, 400});
    EXPECT_FALSE(player->sees("closePanel")) << "closed for this one";
    EXPECT_EQ(altar.position(), (Vec2{650, 400}));
    player->click("zoomIn");
    player->picture("zoomed");
    player->click("RemoveObject");
    click({650, 400});
    EXPECT_TRUE(map().getObjectsByClassId("towerobject").empty());
}
