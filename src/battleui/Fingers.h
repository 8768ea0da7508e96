#pragma once
// How a tap is understood. Buttons come first, the topmost before others. What none of them takes means the
// map (MapTaps.cpp), and the first of these that can use it gets it:
//
//   1. soldiers who wait for their place
//   2. an open ring, which closes
//   3. a skill, then a hero, who wait for theirs
//   4. what one sees there (MapPicks.cpp): hero, tower or slot, altar, errand or mechanism, fruit, monster
//
// A finger that moves further than a tap pulls the map; only what waits for a place still gets it then.
//
// Fingers are wide: they also mean what lies just beside them, and the nearest or foremost of several things.
// Eyes are slow: fingers go to where something was seen a moment ago, and mean nothing that has just come.
// A full hand looks for a place: whatever could wait lets its taps through (BattleUI::letTapsThrough).

inline constexpr double fingertip = 20;    // from its middle to its edge, on a screen of 1280 x 720
inline constexpr double reaction = 0.25;   // s from seeing to tapping
inline constexpr double timeToStop = 0.5;  // s in which a finger still does what it was on its way for
