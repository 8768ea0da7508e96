#pragma once
// A round place on the map: a tower slot or the area of a skill. Exits, bushes and whatever else a level
// gives a role are RangeObjects.

#include "battle/map/ObjectBase.h"

class Range : public ObjectBase {
 public:
    static constexpr int DEFAULT_RADIUS = 80, MIN_RADIUS = 16, MAX_RADIUS = 500;
    Range(std::string id, Value state, Map& map);

    double getRadius() const { return radius_; }
    virtual void setRadius(double radius);
    Value vardump() const override;
    bool change(const std::string& key, const Value& value) override;

    // What a skill area does to who comes in, and takes back from who leaves.
    virtual void objectEnterRange(ObjectBase& /*unit*/) {}
    virtual void objectExitRange(ObjectBase& /*unit*/) {}
};
