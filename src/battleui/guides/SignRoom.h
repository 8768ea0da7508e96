#pragma once
// Where on the map there is room for a sign and for the tap that it asks for: beside panels and heroes.

#include "engine/data/Geometry.h"

class BattleUI;

class SignRoom {
 public:
    // Where arrows end, from where somebody or something stands.
    static constexpr double overRoof = 70, overHead = 50, overSlot = 10, belowSlot = 24;

    explicit SignRoom(const BattleUI& battleUI) : battleUI_(battleUI) {}

    // A place may be tapped when no button and no hero takes the tap.
    bool canBeTapped(Vec2 place) const;
    // Away from the panels at the edges, with air for a sign.
    bool isClear(Vec2 place) const;
    // Whether a sign whose arrow ends there is seen whole, standing on it or hanging below it.
    bool fitsSign(Vec2 tip, bool hangs = false) const;
    // The same for whatever stands on a slot, whose sign may do either.
    bool fitsSignAt(Vec2 slot, double above) const;

    // Whether an empty slot can be shown and tapped, as the map lies now.
    bool canShow(Vec2 slot) const;
    // How far the map would have to move for that, and whether it helps.
    Vec2 wayIntoView(Vec2 slot) const;
    bool canBeBrought(Vec2 slot) const;

 private:
    Vec2 seenAt(Vec2 place) const;

    const BattleUI& battleUI_;
};
