#pragma once
// The collision engine: once a frame it looks who has come into an area or into whose sight, and whom each
// unit can reach. It remembers what it told, so that it tells only what changed.

#include <memory>
#include <span>
#include <vector>

#include "engine/data/Geometry.h"

class ObjectBase;
class ObjectSet;

enum MapEventType {
    // `object` came into the area `other`, or into the sight of the unit `other`; and left it.
    kMapEventCollisionBegan = 1,
    kMapEventCollisionEnded,
    // `object` can reach `targets`; or nobody.
    kMapEventCollisionFire,
    kMapEventCollisionNoTarget
};

struct CollisionEvent {
    MapEventType type;
    ObjectBase* object;
    ObjectBase* other = nullptr;
    // A tower's are those it shall shoot at, most wanted first.
    std::span<ObjectBase* const> targets = {};
};

class MapRuntimeC {
 public:
    MapRuntimeC();
    ~MapRuntimeC();

    // Forgets everything: when a battle opens or begins anew.
    void clearData();
    // Nobody has seen or reached it yet; areas still know that it is in them.
    void forget(const ObjectBase& unit);
    // After all units have moved: `added` and `removed` are who joined and left the collision set since the
    // last call. The events hold until the next one. A hit may remove whom a later event names, so whoever
    // goes through them looks at _hasBeRemoved.
    std::span<const CollisionEvent> newTick(const ObjectSet& added, const ObjectSet& removed);

    // Units and towers of the set within this range around a point.
    static std::vector<ObjectBase*> getFireTargets(Vec2 point, const ObjectSet& checkobjects, double range);

 private:
    struct Memory;
    std::unique_ptr<Memory> memory_;
};

// One for the whole run.
MapRuntimeC& GLOBAL_MapRuntimeC();
