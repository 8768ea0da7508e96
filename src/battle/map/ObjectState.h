#pragma once
// What a unit is doing. Behaviours move and fight by it, and the collision engine leaves out some tests in
// some states.

enum class ObjectState {
    NONE = 0,
    MOVE = 2,       // no search for targets until the move ends; monsters start in it
    IDLE,           // stands; finding a target leads to TRACK
    TRACK,          // closes in on a target
    FAR_ATTACK,     // shoots until the target dies, leaves its sight or comes within melee reach
    ATTACK,         // melee
    STOP,           // held by force: neither attacks nor moves
    RELEASE_SKILL,  // casts, channels included
    COMA,
    PATROL,
    MOVE_TO_PATROL,  // back to the guarded point, no enemy being left near it
    DEATH,           // plays its death
    DEATHED,
    RELIVE,
    FALL,
    DANCE,
    BORN,       // a summoned unit plays its birth
    BOSS_REST,  // a boss whose time is up
    UP_TO_LAND,
    DOWN_TO_DOWNLAND
};
