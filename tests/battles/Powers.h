#pragma once
// What an attentive player uses beside towers and heroes: altars, items, whatever on the map can be tapped.

#include <array>
#include <cstddef>

#include "engine/data/Geometry.h"

class BattlePlayer;
class Map;
class MapRuntime;
class ObjectBase;
class Orders;
class TowerObject;

class Powers {
 public:
    // Soldiers are called when so many towers stand.
    Powers(BattlePlayer& battle, std::size_t towersFirst);
    // One look round.
    void use(bool tapsItems);

 private:
    void useAltar(TowerObject& altar);
    void summon(TowerObject& altar, int soldiers, const ObjectBase& against);
    // When several are about to get away, one item after the other. What he has not got he buys.
    void useItems();
    void tapTheMap(bool tapsItems);

    const Map& map_;
    MapRuntime& runtime_;
    Orders& orders_;
    const std::size_t towersFirst_;
    double nextItem_ = 0;
    std::array<double, 3> itemReadyAt_{};
};
