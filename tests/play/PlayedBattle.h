#pragma once
// A battle on the screen: how one enters it, what runs behind it, where its things are seen, and how one gets
// past its lessons.

#include <gtest/gtest.h>

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/BattleUI.h"
#include "engine/data/Value.h"
#include "services/GlobalData.h"
#include "services/Scenes.h"
#include "support/Player.h"
#include "tables/LevelModule.h"

// Mode 1 is easy. Without the loading page.
inline void enterBattle(int level, int mode = 1) {
    GlobalData::setGameLv(level);
    GlobalData::setGameMode(mode);
    GlobalData::setHardMode(1);
    Scenes::replace("EditorScene", Value::Record{{"mapId", mapIdOf(level)}, {"modeId", mode}});
}

// None in the hall.
inline MapRuntime* runningBattle(const Player& player) {
    const auto* ui = dynamic_cast<BattleUI*>(player.find("BattleUI"));
    return ui ? ui->rt : nullptr;
}

inline Vec2 onScreen(const MapRuntime& battle, Vec2 place) {
    return battle.map_.getCamera().convertToWorldPosition(place.x, place.y);
}

// Beside testing::Test for whatever is tested in a battle.
struct BattleOnScreen {
    Player player;
    explicit BattleOnScreen(Size screen = {1280, 720}) : player(screen) {}

    MapRuntime& battle() const { return *runningBattle(player); }
    BattleUI& ui() const { return dynamic_cast<BattleUI&>(*player.find("BattleUI")); }
    Vec2 seen(Vec2 place) const { return onScreen(battle(), place); }
    // Plays on until something has happened.
    template <class Happened>
    void until(Happened happened) {
        for (int i = 0; i < 3000 && !happened(); ++i) player.skip(0.1);
        ASSERT_TRUE(happened());
    }
};

// Does the one thing that the game shows, as somebody would who knows nothing yet: closes a page that was
// read, takes an award, taps where a hand or a sign points. False when nothing is shown.
inline bool followGuides(Player& player) {
    for (const char* button : {"okBtn", "continueBtn", "confirmBtn"})
        if (player.sees(button)) return player.click(button), true;
    if (player.sees("GameTips")) return false;
    if (player.sees("finger")) return player.click("finger"), true;
    const Node* sign = player.find("TipsBoxPanel");
    if (sign) {
        constexpr double beyondItsTip = -20;
        const Node& arrow = *sign->find("arrow");
        player.click(arrow.toStage().apply({arrow.size().width / 2, beyondItsTip}));
    }
    return sign;
}

// Pages that explain a level lie over its beginning.
inline void readPages(Player& player) {
    for (; player.sees("GameTips"); player.skip(0.5)) followGuides(player);
}

// For battles that are about something else.
inline void skipPages(const Player& player) {
    while (Node* page = player.find("GameTips")) page->remove();
}

// What is told when the hall is first entered. It ends with the torn map, and at the first flag.
inline void hearTheStory(Player& player) {
    for (int speech = 1; speech <= 3; ++speech) {
        player.skip(2.1);
        player.waitFor("continueLab");
        player.click(Vec2{300, 300});
    }
    player.skip(0.6);
    player.waitFor("JigsawStudioUI");
    player.skip(0.5);
    player.click("closeBtn");
}

// First battles stop until the player has done what they teach.
inline void takeLessons(Player& player) {
    const MapRuntime* battle = runningBattle(player);
    if (battle && battle->isPaused() && !battle->over_) followGuides(player);
}
// `player.skip` through such a battle.
inline void playOn(Player& player, int seconds) {
    for (int i = 0; i < seconds; ++i) {
        player.skip(1);
        takeLessons(player);
    }
}
