#pragma once
// One ability of a map object: to be hit, to fight, to walk, to be a hero. It belongs to one object, keeps
// the state of that ability, and takes part in what the object does as a whole through the hooks below.
//
// A new behaviour derives from this, has `static constexpr BehaviorKind kind`, and a line in the table of
// BehaviorFactory.cpp. Others reach it by object.get<ItsClass>().

#include <cstdint>
#include <string>

class ObjectBase;
class Value;
struct MapLayers;

// In the order in which the hooks of one object run. `reset` alone runs by priority.
enum class BehaviorKind : std::uint8_t {
    Camp,
    Collision,
    Destroyed,
    Fire,
    Movable,
    Decorate,
    Building,
    NPC,
    Tower,
    Hero,
    Monster,
    TowerLocation,
    PathEditor,
    RangeEditor,
    StaticObjectEditor,
    TowerLocationEditor,
    RangeObjectEditor,
    TowerObjectEditor,
    RoadEditor  // the last
};
inline constexpr int behaviorCount = static_cast<int>(BehaviorKind::RoadEditor) + 1;

class BehaviorBase {
 public:
    explicit BehaviorBase(ObjectBase& owner) : object(owner) {}
    virtual ~BehaviorBase() = default;
    BehaviorBase(const BehaviorBase&) = delete;
    BehaviorBase& operator=(const BehaviorBase&) = delete;

    ObjectBase& object;

    // Called once, when the behaviours that this one needs are there: reads its settings from the object's
    // saved state.
    virtual void bind() {}
    virtual void unbind() {}
    // Begins anew. Heroes, monsters and towers lay out their table row first; the others then read it.
    virtual void reset() {}

    // Each follows what the object itself does.
    virtual void tick(double /*seconds*/) {}
    virtual void createView(const MapLayers&) {}
    virtual void updateView() {}
    virtual void fastUpdateView() {}
    virtual void removeView() {}
    virtual void setVisible(bool /*visible*/) {}
    virtual void validate() {}
    virtual void preparePlay() {}
    // Adds what a level module should remember.
    virtual void vardump(Value& /*state*/) const {}
    // Takes another value for something of that. False for what is not its own or does not fit. A reset
    // follows.
    virtual bool change(const std::string& /*key*/, const Value& /*value*/) { return false; }
};
