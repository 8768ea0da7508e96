#pragma once
// What the battle tells the player's side directly, beside its named events. The interface on the screen
// derives from this; a battle without one speaks to this class itself, which hears everything and does
// nothing.

class BattleInterface {
 public:
    virtual ~BattleInterface() = default;

    // The countdown of the magic circles of level 9.
    virtual void showFaZhenTime() {}
    virtual void hideFaZhenTime() {}
};
