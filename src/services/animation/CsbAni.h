#pragma once
// Plays a timeline: towers, altars, soldiers, most monsters and everything that moves on the map. The end of
// an animation is its event "end"; one without it never reports an end. After "Death" nothing plays any more.

#include "services/animation/AniPlayer.h"

class CsbAni : public AniPlayer {
 public:
    // `fileName` is "tower/160101.csb". With people only the figure on a tower turns, not the building.
    // Towers start on "Idle_01", all others on "Idle". An altar (isJiTan) shows in four layers how full it
    // is.
    CsbAni(std::string mainID, const std::string& fileName, bool bHasPeople = false, bool bHasBack = false,
           bool isTower = false, bool isJiTan = false);

    std::string getCurrentAniName(int index = 0) const override;
    // Sets the width back to full: timelines are drawn at the size in which they are seen.
    void setFlippedX(bool flip) override;
    // Shows one of an altar's layers, 1 to 4, or none.
    void showPlunderEff(int state);

    const std::string mainID;

 private:
    void play(const Request& request) override;

    std::string currentAniName_;
    bool bHasPeople_;
};
