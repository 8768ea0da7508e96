#pragma once
// A unit's parts, drawn once and laid on a board as the game will do it: for looking at its poses.

#include <map>
#include <string>
#include <utility>
#include <vector>

#include "Board.h"
#include "Pictures.h"
#include "Rig.h"
#include "Store.h"

class Puppet {
 public:
    Puppet(const Rig& rig, const std::vector<PictureOrder>& parts, const Store& store);

    // With its feet at x, y. The time decides which drawings stand in for others.
    void draw(Board& board, const Animation& animation, double time, const Pose& pose, double x, double y,
              double scale) const;

 private:
    std::pair<std::string, Frame> lookOf(std::size_t part, const Animation& animation, double time) const;

    const Rig& rig_;
    std::map<std::string, Drawn> drawn_;
};
