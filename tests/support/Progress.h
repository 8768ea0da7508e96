#pragma once
// Somebody who has come this far, for tests that do not begin at the beginning.

#include <algorithm>

#include "services/GlobalData.h"

// All that the hall tells has been heard.
inline void skipStory() {
    GlobalData::setPainterHasShow();
    GlobalData::setStoryGuideHasShow();
    GlobalData::setFinishLv4GuideHasShow();
}

// Three stars on easy in each level from the first to this one.
inline void winUpTo(int last) {
    GlobalData::setGameMode(1);
    GlobalData::setHardMode(1);
    for (int level = 1; level <= last; ++level) {
        GlobalData::setGameLv(level);
        GlobalData::addTotalStar(3);
    }
}

// So many of the first heroes, at most one a seat. They are his from now on.
inline void seatHeroes(int count) {
    const auto& order = GlobalData::getHeroOrder();
    GlobalData::LineUp lineUp;
    for (std::size_t seat = 0; seat < std::min(lineUp.size(), static_cast<std::size_t>(count)); ++seat) {
        GlobalData::setCurActiveHero(order[seat]);
        lineUp[seat] = order[seat];
    }
    GlobalData::setHeroInFight(lineUp);
}
