#pragma once
// First battles stop until the player has done what they teach: to cast a skill, and to call a hero back.

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/BattleUI.h"
#include "support/Player.h"

inline void takeLessons(Player& player) {
    const auto* ui = dynamic_cast<BattleUI*>(player.find("BattleUI"));
    if (!ui || !ui->rt->isPaused() || ui->rt->over_) return;
    if (player.sees("GuideMask")) {
        for (const char* hero : {"hero1", "hero2", "hero3"})
            if (player.sees(hero) && !player.sees("confirmRelive")) player.click(hero);
        player.wait(0.3);
        player.click("confirmRelive");
    } else if (player.sees("skill1")) {
        constexpr Vec2 inTheLight{1067, 120};
        player.click("skill1");
        player.click(ui->rt->map_.getCamera().convertToWorldPosition(inTheLight.x, inTheLight.y));
    }
}
// `player.skip` through such a battle.
inline void playOn(Player& player, int seconds) {
    for (int i = 0; i < seconds; ++i) {
        player.skip(1);
        takeLessons(player);
    }
}
