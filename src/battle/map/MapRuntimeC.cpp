#include "battle/map/MapRuntimeC.h"

#include <algorithm>
#include <cmath>

#include "battle/behaviors/CollisionBehavior.h"
#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/TowerBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/ObjectSet.h"
#include "engine/data/Fresh.h"
#include "services/math2d.h"
#include "tables/TowerProperties.h"

namespace {
// Where nobody can be met: the place of all that take no part for a while.
constexpr Vec2 nowhere{1e9, 1e9};
// It chooses among its targets itself.
constexpr const char* ownChoice = "160104";

// A unit or tower that can be met: what the many tests of a frame need of it, side by side in memory.
struct Body {
    Vec2 centre;
    double radius;
    int place;  // in the memory of those who may meet it
    ObjectBase* object;

    // Most pairs are far from each other and need no more than two comparisons.
    bool isWithin(Vec2 point, double reach) const {
        const double far = reach + radius;
        return std::abs(centre.x - point.x) <= far && std::abs(centre.y - point.y) <= far &&
               math2d::pointInEllipse(point, centre, reach, radius);
    }
};

bool takesPart(const ObjectBase& object) {
    const auto* life = object.get<DestroyedBehavior>();
    const auto* collision = object.get<CollisionBehavior>();
    return !(life && life->destroyed_) && collision && collision->collisionEnabled_;
}

// Shooters look at nobody while they strike, cast or are stunned, nor heroes while the player moves them.
bool looksAround(const ObjectBase& unit) {
    if (unit.has(BehaviorKind::Tower) || unit.attributes.fireVision == MELEE_VISION) return true;
    switch (unit.curState) {
        case ObjectState::ATTACK:
        case ObjectState::FAR_ATTACK:
        case ObjectState::COMA:
        case ObjectState::RELEASE_SKILL:
            return false;
        case ObjectState::MOVE:
            return !unit.has(BehaviorKind::Hero);
        default:
            return true;
    }
}

// Of all in a tower's reach those that it shoots at, by the kinds that it wants most.
void chooseTargets(const TowerRow& tower, const std::vector<ObjectBase*>& reach,
                   std::vector<ObjectBase*>& chosen) {
    const std::size_t enough = chosen.size() + tower.atkNumber;
    const auto mayBeShot = [&](const ObjectBase& monster) {
        return !monster.isHide && std::ranges::count(tower.enemyType, monster.attributes.walkLayer) > 0;
    };
    for (const int wanted : tower.atkPriority)
        for (ObjectBase* monster : reach) {
            if (chosen.size() >= enough) return;
            const auto* traits = monster->get<MonsterBehavior>();
            if (traits && traits->AImode_ == wanted && mayBeShot(*monster)) chosen.push_back(monster);
        }
}

// Props are on a side, too, but nobody fights them.
bool isOpponent(const ObjectBase& object) {
    return object.has(BehaviorKind::Monster) || object.has(BehaviorKind::Hero);
}

bool isArea(const ObjectBase& object) { return object.classIndex_ == kMapObjectClassIndexRange; }
}  // namespace

struct MapRuntimeC::Memory {
    // Who can be met has a place: the number by which areas and units remember him.
    struct Area {
        ObjectBase* object;
        std::vector<char> holds;
    };
    struct Unit {
        ObjectBase* object;
        int place;
        // Of a tower, which has no eyes: whom it can reach, also in the order in which they came.
        std::vector<char> sees;
        std::vector<ObjectBase*> reach;
    };
    std::vector<Area> areas;
    std::vector<Unit> units;
    std::vector<int> freePlaces;
    int places = 0;

    struct CampMembers {
        int camp;
        std::vector<Body> bodies;
    };
    std::vector<CampMembers> camps;

    std::vector<CollisionEvent> events;
    std::vector<ObjectBase*> targets;  // of all events, one after another

    void add(ObjectBase& object);
    void remove(const ObjectBase& object);
    void forget(const Unit& forgotten);
    void gatherBodies();
    void test(Unit& unit);
    void testAreas(const Unit& unit);
    void testReach(Unit& tower, const Body& other);
    void testSight(Unit& unit, const Body& other);
    void finishTargets();
};

void MapRuntimeC::Memory::add(ObjectBase& object) {
    if (isArea(object)) {
        areas.push_back({&object, std::vector<char>(places)});
        return;
    }
    int place = places;
    if (freePlaces.empty()) {
        ++places;
        for (Area& area : areas) area.holds.push_back(false);
        for (Unit& unit : units) unit.sees.push_back(false);
    } else {
        place = freePlaces.back();
        freePlaces.pop_back();
    }
    units.push_back({&object, place, std::vector<char>(places), {}});
}

void MapRuntimeC::Memory::remove(const ObjectBase& object) {
    std::erase_if(areas, [&](const Area& area) { return area.object == &object; });
    const auto found = std::ranges::find(units, &object, &Unit::object);
    if (found == units.end()) return;
    forget(*found);
    for (Area& area : areas) area.holds[found->place] = false;
    freePlaces.push_back(found->place);
    units.erase(found);
}

void MapRuntimeC::Memory::forget(const Unit& forgotten) {
    for (Unit& unit : units) {
        unit.sees[forgotten.place] = false;
        std::erase(unit.reach, forgotten.object);
    }
}

void MapRuntimeC::Memory::gatherBodies() {
    for (CampMembers& camp : camps) camp.bodies.clear();
    for (const Unit& unit : units) {
        ObjectBase& object = *unit.object;
        if (!isOpponent(object)) continue;
        auto camp = std::ranges::find(camps, object.campId_, &CampMembers::camp);
        if (camp == camps.end()) camp = camps.insert(camp, {object.campId_, {}});
        camp->bodies.push_back(
            {takesPart(object) ? object.centre() : nowhere, object.radius_, unit.place, &object});
    }
}

void MapRuntimeC::Memory::test(Unit& unit) {
    ObjectBase& object = *unit.object;
    const auto* life = object.get<DestroyedBehavior>();
    if (life && life->destroyed_) return;
    const std::size_t first = targets.size();
    if (takesPart(object)) {
        testAreas(unit);
        const bool isTower = object.has(BehaviorKind::Tower);
        if (looksAround(object))
            for (const CampMembers& camp : camps)
                if (object.maskId_ & camp.camp)
                    for (const Body& other : camp.bodies)
                        isTower ? testReach(unit, other) : testSight(unit, other);
        const auto* tower = object.get<TowerBehavior>();
        if (tower && tower->row && object.mainID_ != ownChoice)
            chooseTargets(*tower->row, unit.reach, targets);
        else
            targets.insert(targets.end(), unit.reach.begin(), unit.reach.end());
    }
    const bool hasTargets = targets.size() > first;
    events.push_back({hasTargets ? kMapEventCollisionFire : kMapEventCollisionNoTarget, &object});
    if (hasTargets) events.back().targets = {targets.data(), targets.size() - first};
}

void MapRuntimeC::Memory::testAreas(const Unit& unit) {
    ObjectBase& object = *unit.object;
    const Body body{object.centre(), object.radius_, unit.place, &object};
    for (Area& area : areas) {
        char& holds = area.holds[unit.place];
        const bool isInside = body.isWithin(area.object->centre(), area.object->radius_);
        // Who has been let in can always leave, whatever has become of him.
        if (isInside == static_cast<bool>(holds) || (isInside && !area.object->concerns(object))) continue;
        holds = isInside;
        events.push_back(
            {isInside ? kMapEventCollisionBegan : kMapEventCollisionEnded, &object, area.object});
    }
}

void MapRuntimeC::Memory::testReach(Unit& tower, const Body& other) {
    const bool isReached = other.isWithin(tower.object->centre(), tower.object->attributes.fireRange);
    char& reached = tower.sees[other.place];
    if (isReached == static_cast<bool>(reached)) return;
    reached = isReached;
    if (isReached)
        tower.reach.push_back(other.object);
    else
        std::erase(tower.reach, other.object);
}

void MapRuntimeC::Memory::testSight(Unit& unit, const Body& other) {
    ObjectBase& object = *unit.object;
    const int partner = object._willNearAttackIndex;
    if ((partner == 0 || partner == other.object->index_) &&
        other.isWithin(object.centre(), object.attributes.fireRange))
        targets.push_back(other.object);
    const double vision = object.attributes.fireVision;
    if (vision == MELEE_VISION) return;
    const bool isSeen = other.isWithin(object.centre(), vision);
    char& seen = unit.sees[other.place];
    if (isSeen == static_cast<bool>(seen)) return;
    seen = isSeen;
    events.push_back({isSeen ? kMapEventCollisionBegan : kMapEventCollisionEnded, other.object, &object});
}

// The list of targets has moved while it grew; each event's share follows that of the one before.
void MapRuntimeC::Memory::finishTargets() {
    ObjectBase** next = targets.data();
    for (CollisionEvent& event : events) {
        event.targets = {next, event.targets.size()};
        next += event.targets.size();
    }
}

MapRuntimeC::MapRuntimeC() : memory_(std::make_unique<Memory>()) {}
MapRuntimeC::~MapRuntimeC() = default;

void MapRuntimeC::clearData() { *memory_ = {}; }

void MapRuntimeC::forget(const ObjectBase& unit) {
    const auto found = std::ranges::find(memory_->units, &unit, &Memory::Unit::object);
    if (found != memory_->units.end()) memory_->forget(*found);
}

std::span<const CollisionEvent> MapRuntimeC::newTick(const ObjectSet& added, const ObjectSet& removed) {
    for (ObjectBase* object : added) memory_->add(*object);
    for (ObjectBase* object : removed) memory_->remove(*object);
    memory_->events.clear();
    memory_->targets.clear();
    memory_->gatherBodies();
    for (Memory::Unit& unit : memory_->units) memory_->test(unit);
    memory_->finishTargets();
    return memory_->events;
}

std::vector<ObjectBase*> MapRuntimeC::getFireTargets(Vec2 point, const ObjectSet& checkobjects,
                                                     double range) {
    std::vector<ObjectBase*> found;
    for (ObjectBase* object : checkobjects)
        if (!isArea(*object) && object->campId_ != NO_CAMP &&
            math2d::pointInEllipse(point, object->centre(), range, object->radius_))
            found.push_back(object);
    return found;
}

MapRuntimeC& GLOBAL_MapRuntimeC() {
    static MapRuntimeC engine;
    static const Fresh clear([] { GLOBAL_MapRuntimeC().clearData(); });
    return engine;
}
