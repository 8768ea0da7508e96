#pragma once
// Asks whether a hero shall begin again with one star: it costs diamonds and gives back every star that was
// spent on the hero.

#include <string>

#include "engine/nodes/Node.h"

class HeroResetStudioUI : public Node {
 public:
    explicit HeroResetStudioUI(std::string hero);

 private:
    // Gives whether the player could pay.
    bool reset();

    const std::string hero_;
};
