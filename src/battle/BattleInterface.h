#pragma once
// What the battle tells the player's side directly, beside its named events. The interface on the screen
// derives from this; a battle without one speaks to this class itself, which hears everything and does
// nothing.

#include <string>

class BattleInterface {
 public:
    virtual ~BattleInterface() = default;

    // A wave has begun.
    virtual void startRound(int /*round*/) {}
    // The player has built a tower.
    virtual void buildOneTower() {}
    // The battle is won or lost: its result page.
    virtual void showWinLayer() {}
    virtual void showLoseLayer() {}
    // A monster that the player has never met.
    virtual void seeOneNewEnemy(const std::string& /*monster*/) {}
    virtual void heroDestroyed(const std::string& /*hero*/) {}
    // The award for a boss that was beaten for the first time. It comes before the result page.
    virtual void showBossKillLayer(const std::string& /*boss*/) {}

    // What is taught in first battles: heroes and their skills (waves 1 and 3 of level 1), items, summons.
    virtual void guideWhenRoundStart(int /*round*/) {}
    virtual void guideItemSkill(int /*item*/) {}
    virtual void onShowSummonGuideTips() {}
};
