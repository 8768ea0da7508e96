#pragma once
// The weather as it is seen over the map: rain and snow in front of everything, sunbeams and the dark of the
// night behind the panels. Wind is the information panel's.

#include <memory>

#include "engine/nodes/Node.h"

// Of Weather::sun to Weather::wind.
std::string weatherPicture(int weather);

class BattleWeather {
 public:
    explicit BattleWeather(Node& root) : root_(root) {}

    void show(int weather);

 private:
    void shine();
    void darken();

    Node& root_;
    std::weak_ptr<Node> particle, sunEff, nightEff;
};
