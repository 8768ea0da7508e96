#pragma once
// Plays a skeleton: heroes, bosses and some monsters. An animation ends when it has run through. On a map
// object a request for what already plays starts it over; "Death" stays.

#include "services/animation/AniPlayer.h"

class SpineAni : public AniPlayer {
 public:
    // Takes the skeleton that SpineCache holds for the id, or else loads `fileName`.
    SpineAni(const std::string& mainID, const std::string& fileName);

    std::string getCurrentAniName(int index = 0) const override;

 private:
    void play(const Request& request) override;
};
