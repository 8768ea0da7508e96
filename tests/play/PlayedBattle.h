#pragma once
// A battle on the screen: how one enters it, what runs behind it, where its things are seen, and how one gets
// past its lessons.

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/BattleUI.h"
#include "engine/Value.h"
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

// First battles stop until the player has done what they teach: to cast a skill, to use an item, and to call
// a hero back.
inline void takeLessons(Player& player) {
    const MapRuntime* battle = runningBattle(player);
    if (!battle || !battle->isPaused() || battle->over_) return;
    if (player.sees("GuideMask")) {
        for (const char* hero : {"hero1", "hero2", "hero3"})
            if (player.sees(hero) && !player.sees("confirmRelive")) player.click(hero);
        for (const char* item : {"item1", "item2", "item3"})
            if (player.sees("GuideMask") && player.sees(item)) player.click(item);
        player.wait(0.3);
        if (player.sees("confirmRelive")) player.click("confirmRelive");
    } else if (player.sees("skill1")) {
        constexpr Vec2 inTheLight{1067, 120};
        player.click("skill1");
        player.click(onScreen(*battle, inTheLight));
    }
}
// `player.skip` through such a battle.
inline void playOn(Player& player, int seconds) {
    for (int i = 0; i < seconds; ++i) {
        player.skip(1);
        takeLessons(player);
    }
}
