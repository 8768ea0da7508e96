#pragma once
// Where on the map there is room for a sign and for the tap that it asks for: beside panels and heroes.

#include "engine/data/Geometry.h"

class BattleUI;

class SignRoom {
 public:
    // Where signs point at those who are tall, from where they stand.
    static constexpr double overRoof = 70, overHead = 50, overSlot = 10, belowSlot = 24;

    explicit SignRoom(const BattleUI& battleUI) : battleUI_(battleUI) {}

    // Of the panels at the edges, with air for a sign.
    bool isClear(Vec2 place) const;
    bool canBeTapped(Vec2 place) const;
    // For a sign whose arrow ends there, from above or hanging below it.
    bool isFree(Vec2 place, bool hangs = false) const;
    // Whether a slot's sign has room over it, or hanging below.
    bool canCarry(Vec2 slot, double above) const;

    // How far the map would have to move, and whether that helps.
    Vec2 wayIntoView(Vec2 place) const;
    bool canBeBrought(Vec2 place) const;

 private:
    Vec2 seenAt(Vec2 place) const;

    const BattleUI& battleUI_;
};
