#pragma once
// A round area with a role: where monsters appear and leave, where heroes start, magic circles, mushrooms to
// tap. What happens in it is the battle's affair.

#include "battle/map/StaticObject.h"
#include "tables/RangeObjectsProperties.h"

class RangeObject : public StaticObject {
 public:
    static constexpr int DEFAULT_RADIUS = 80, MIN_RADIUS = 16, MAX_RADIUS = 500;
    RangeObject(std::string id, Value state, Map& map);
    // The heroes' start puts up the heroes.
    void init() override;
    // Unless they stand at another start already.
    void createHeroes();

    // Its role and all that belongs to it: the row of its look with what the level says laid over it.
    RangeObjectRow area;
    int getRangeType() const { return area.rangeType; }
    void setRadius(double radius);

    // Paths that start within a spawn; the first shows where the monsters go.
    std::vector<std::string> getPathIds() const;

    // Mechanisms and tasks: whether a tap counts now, and the ms until a mechanism is ready again.
    bool _canTouch = true;
    double _clickCD = 0;

    // Casts a skill from where it stands.
    void cast(const std::string& skill);

    // A jungle item may come alive in this wave.
    virtual void roundStart(int /*round*/) {}
    // The player has tapped the map here. Gives whether that was for this jungle item.
    virtual bool onClick(Vec2 /*at*/) { return false; }

    // Anything in `area` too, and what only other programs read.
    bool change(const std::string& key, const Value& value) override;

    // Exits, jumps, hiding places and tunnels are for monsters alone.
    bool concerns(const ObjectBase& unit) const override;
    // The map editor shows errands whose time has not come; play begins without them.
    void setDebugViewEnabled(bool enabled) override;
    Value vardump() const override;

 protected:
    std::shared_ptr<Node> makeView() override;
    Node* viewLayer() const override;
};
