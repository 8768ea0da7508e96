#include "services/Settings.h"

#include "engine/data/Fresh.h"

double GLOBAL_HALL_UI_SCALE2 = 1, GLOBAL_BIG_UI_SCALE = 1, GLOBAL_HALL_UI_SCALE = 1,
       GLOBAL_FIGHT_UI_SCALE = 1;

void configureScreen(Size screen) {
    GLOBAL_HALL_UI_SCALE = std::min(screen.width / 2048, screen.height / 1536);
    GLOBAL_HALL_UI_SCALE2 = std::min(screen.width / 1280, screen.height / 720);
    GLOBAL_BIG_UI_SCALE = std::max(screen.width / 1280, screen.height / 720);
    GLOBAL_FIGHT_UI_SCALE = 1;
}

static const Fresh fresh([] { configureScreen({1280, 720}); });
