#pragma once
// All that a player can order in a battle. These orders reach the battle at once; `tests/play/MouseOrders.h`
// gives them as a hand does, with taps that take their time and may come too late.

#include <string>

#include "engine/data/Geometry.h"

class MapRuntime;
class ObjectBase;
class RangeObject;
class TowerLocationBehavior;
class TowerObject;

class Orders {
 public:
    explicit Orders(MapRuntime& runtime) : runtime_(runtime) {}
    virtual ~Orders() = default;
    Orders(const Orders&) = delete;
    Orders& operator=(const Orders&) = delete;

    virtual void callWave();
    // Each gives whether it was done.
    virtual bool build(TowerLocationBehavior& slot, const std::string& tower);
    virtual bool upgrade(TowerObject& tower, const std::string& next);
    virtual bool learn(TowerObject& tower, int talent);

    virtual void send(ObjectBase& hero, Vec2 place);
    virtual void cast(const std::string& skill, Vec2 place);
    virtual void useItem(int item);

    virtual void plunder(TowerObject& altar);
    // 1 to 3, in the order of the altar's ring.
    virtual void summon(TowerObject& altar, int soldiers, Vec2 place);

    // What lies on the map and bursts or pays when it is tapped. False while it sleeps.
    virtual bool tap(RangeObject& thing);
    virtual void sendOnErrand(RangeObject& place);
    // Casts its first skill.
    virtual void use(RangeObject& mechanism);
    // The countdown over a boss.
    virtual void tapBoss();
    // False when the machine offers another weather now.
    virtual bool changeWeather(int weather);

 protected:
    MapRuntime& runtime_;
};
