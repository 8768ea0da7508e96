#pragma once
// A row of pictures shown one after another, such as a flash or a puff of dust, played on a sprite:
// sprite.run(forever(playFrames(frames))).

#include <memory>
#include <string>
#include <vector>

class Action;

struct Frames {
    std::vector<std::string> pictures;
    double interval = 0;  // s for each
};

// "wave_%02d.png" with the numbers from `begin` on.
Frames numberedFrames(const std::string& pattern, int begin, int count, double interval);

std::shared_ptr<Action> playFrames(std::shared_ptr<const Frames> frames);
