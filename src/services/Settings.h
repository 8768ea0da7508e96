#pragma once
// Settings of the whole process, fixed at the start. Only GLOBAL_FIGHT_UI_SCALE changes later: the battle's
// camera sets it. The save file's key and the reporting of errors are settings of the build.

#include "engine/data/Geometry.h"

// Release behaviour, in every build: the save file is enciphered, the first levels are guided.
inline constexpr bool GLOBAL_PUBLISH = true;
inline constexpr bool GLOBAL_NEED_ENCRYPT = GLOBAL_PUBLISH;
inline constexpr bool NEED_NEW_GUIDE = true;
// Battle markers follow the map when it is dragged.
inline constexpr bool GLOBAL_MOBILE_UI_CODE = true;
// Desktops would have achievements of their own, and smaller popups.
inline constexpr bool GLOBAL_SHOW_WIN_TYPE = false;
// The font of texts that code makes; smaller ones than 24 pick the plain font by themselves when none is
// named.
inline constexpr const char* GLOBAL_FONTNAME = "fonts/LXGWWenKai-Bold.ttf";

// Layouts are made for 1280 x 720. At the first scale they are seen whole, at the second they cover the
// screen.
extern double GLOBAL_HALL_UI_SCALE2, GLOBAL_BIG_UI_SCALE;
// For a page made for 2048 x 1536.
extern double GLOBAL_HALL_UI_SCALE;
extern double GLOBAL_FIGHT_UI_SCALE;

// By how much a backdrop must grow in a layout that is seen whole, to reach the edges of every screen.
inline double backdropScale() { return GLOBAL_BIG_UI_SCALE / GLOBAL_HALL_UI_SCALE2; }
// What lies over a battle is drawn for 1280 x 720, too, and also grows with a map that has to grow to fill
// the screen.
inline double battleScale() {
    return GLOBAL_FIGHT_UI_SCALE != 1 ? GLOBAL_FIGHT_UI_SCALE : GLOBAL_HALL_UI_SCALE2;
}

void configureScreen(Size screen);
