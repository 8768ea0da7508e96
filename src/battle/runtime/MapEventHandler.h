#pragma once
// What the collision engine has seen, and every hit, become effects on units here: all damage of a battle
// goes through hit().

#include <functional>
#include <map>
#include <set>
#include <vector>

class Map;
class MapRuntime;
class ObjectBase;

class MapEventHandler {
 public:
    MapEventHandler(MapRuntime& runtime, Map& map) : runtime_(runtime), map_(map) {}
    virtual ~MapEventHandler() = default;
    MapEventHandler(const MapEventHandler&) = delete;
    MapEventHandler& operator=(const MapEventHandler&) = delete;

    virtual void preparePlay();
    // Called every 0.1 s of battle time.
    virtual void time() {}

    virtual void objectEnterRange(ObjectBase& object, ObjectBase& range);
    virtual void objectExitRange(ObjectBase& object, ObjectBase& range);
    // The first came into the sight of the second, or left it.
    void objectCollisionBegan(ObjectBase& object, ObjectBase& watcher);
    void objectCollisionEnded(ObjectBase& object, ObjectBase& watcher);
    void fire(ObjectBase& object, const std::vector<ObjectBase*>& targets);
    void noTarget(ObjectBase& object);

    // Takes hit points away and sees to everything that a death brings with it. Without an attacker no tower
    // earns gold. Nothing happens to the dead, or once the battle is decided.
    void hit(ObjectBase* attacker, ObjectBase& target, double damage);
    // More than any shield takes.
    static constexpr double deadly = 1e9;
    // For whoever keeps count of what each hit took.
    std::function<void(const ObjectBase* attacker, const ObjectBase& target, double lost)> onHit;

 protected:
    MapRuntime& runtime_;
    Map& map_;
    // For each area who is inside.
    std::map<const ObjectBase*, std::set<const ObjectBase*>> objectsInRange_;

 private:
    void destroy(ObjectBase& target);
};
