#pragma once
// What can be placed on a map, as a grid of pictures around the point where it will stand.

#include <string>
#include <vector>

#include "engine/nodes/Node.h"

class Toolbox : public Node {
 public:
    struct Choice {
        std::string id, classId;
        std::string picture;  // a still one, or an animation
    };
    // On the map's marks layer, kept inside the part of the map that is seen. `cell` is how far pictures lie
    // apart.
    Toolbox(std::vector<Choice> choices, Vec2 at, const Rect& seen, double cell);

    // What lies at this point of the map, or nothing.
    const Choice* checkPoint(Vec2 at) const;

 private:
    void addCell(const Choice& choice, Vec2 centre);

    const std::vector<Choice> choices_;
    const double cell_;
    int columns_;
    Vec2 upperLeft_;  // on the map
};
