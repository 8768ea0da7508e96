// Objects coming to the map and going from it.

#include "battle/map/Map.h"

#include <algorithm>
#include <utility>

#include "battle/BattleInterface.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/MapCamera.h"
#include "battle/map/MapConstants.h"
#include "battle/map/NewAStar.h"
#include "battle/map/ObjectFactory.h"
#include "battle/map/RangeObject.h"
#include "battle/map/Road.h"
#include "battle/skills/SkillFactory.h"
#include "engine/data/Log.h"
#include "engine/nodes/Node.h"
#include "tables/LevelModule.h"

namespace {
BattleInterface nobody;

// What can be met: units, towers, props and areas. Of the typed areas, those that something happens in.
bool isChecked(const ObjectBase& object) {
    if (object.classIndex_ <= kMapObjectClassIndexPath || object.classId_ == ObjectType::TOWER_LOCATION)
        return false;
    if (object.classId_ != "rangeobject") return true;
    switch (static_cast<const RangeObject&>(object).getRangeType()) {
        case END_RANGE:
        case SLOW_DOWN_RANGE:
        case JUMP_RANGE:
        case HIDE_RANGE:
        case ENTER_RANGE:
        case OUT_RANGE:
            return true;
        default:
            return false;
    }
}

bool isBoss(const ObjectBase& monster) { return monster.mainID_.starts_with("1005"); }
}  // namespace

Map::Map(std::string id, int modeId, bool debug)
    : uiLayer(&nobody), id_(std::move(id)), modeId_(modeId), debug_(debug), debugViewEnabled_(debug) {
    mapModuleName_ = levelModuleName(id_, modeId_, "Data");
    monsterModuleName_ = levelModuleName(id_, modeId_, "Monster");
    loadLevel();
}

Map::~Map() = default;

ObjectBase* Map::newObject(const std::string& classId, Value state, std::string id) {
    if (id.empty()) {
        if (nextObjectIndex_ >= firstHeroIndex && nextObjectIndex_ <= lastHeroIndex)
            nextObjectIndex_ = lastHeroIndex + 1;
        id = classId + ":" + std::to_string(nextObjectIndex_);
    }
    nextObjectIndex_ = std::max(nextObjectIndex_, objectIndex(id)) + 1;
    owned_.push_back(ObjectFactory::newObject(classId, std::move(id), std::move(state), *this));
    ObjectBase& object = *owned_.back();
    object.setDebugViewEnabled(debugViewEnabled_);
    object.init();
    ObjectFactory::bindFixedBehaviors(object);
    object.resetAllBehaviors();
    enlist(object);
    if (!ready_) return &object;

    object.validate();
    if (!object.valid_) {
        logFault(mapModuleName_, "Map:newObject() - invalid object " + object.id_);
        removeObject(object);
        return nullptr;
    }
    if (isViewCreated()) {
        object.createView(layers_);
        object.updateView();
    }
    return &object;
}

std::string Map::freeId(const std::string& classId, int index) const {
    while (objects_.find(index) || (index >= firstHeroIndex && index <= lastHeroIndex)) ++index;
    return classId + ":" + std::to_string(index);
}

void Map::enlist(ObjectBase& object) {
    objects_.add(object);
    objectsByClass_[object.classId_].add(object);
    if (object.classId_ == "rangeobject" && static_cast<RangeObject&>(object).getRangeType() == DAYE_RANGE)
        dayeItems_.add(object);
    if (!isChecked(object)) return;
    checkobjects_.add(object);
    addedCheckObjs_.add(object);
    if (object.has(BehaviorKind::Monster)) (isBoss(object) ? bossMonsters : simpleMonsters).add(object);
}

void Map::removeObject(ObjectBase& object) {
    // One hit can end a unit in several places.
    if (object._hasBeRemoved) return;
    if (!objects_.has(object)) broken("Map:removeObject() - object " + object.id_ + " not exists");
    object._hasBeRemoved = true;
    if (auto* feet = object.get<MovableBehavior>()) feet->unbindPath();  // its own way goes with it
    std::erase(pathids_, object.id_);
    if (object.isViewCreated()) object.removeView();
    delist(object);
}

void Map::delist(ObjectBase& object) {
    if (isChecked(object)) removeCheckObjs_.add(object);
    for (ObjectSet* set : {&objects_, &objectsByClass_[object.classId_], &dayeItems_, &checkobjects_,
                           &simpleMonsters, &bossMonsters})
        set->remove(object);
}

void Map::change(ObjectBase& object, const std::function<void()>& how) {
    const bool isSeen = object.isViewCreated();
    if (isSeen) object.removeView();
    delist(object);
    how();
    object.resetAllBehaviors();
    enlist(object);
    if (!isSeen) return;
    object.createView(layers_);
    object.updateView();
}

void Map::removeAllObjects() {
    for (ObjectBase* object : ObjectSet(objects_)) removeObject(*object);
    std::ranges::move(owned_, std::back_inserter(former_));
    owned_.clear();
    formerWaited_ = false;
    nextObjectIndex_ = 1;
}

void Map::forgetFormerObjects() {
    if (formerWaited_) former_.clear();
    formerWaited_ = true;
}

const ObjectSet& Map::getObjectsByClassId(std::string_view classId) const {
    static const ObjectSet none;
    const auto found = objectsByClass_.find(classId);
    return found == objectsByClass_.end() ? none : found->second;
}

std::vector<RangeObject*> Map::getRanges(int rangeType) const {
    std::vector<RangeObject*> ranges;
    for (ObjectBase* object : getObjectsByClassId("rangeobject"))
        if (auto* range = static_cast<RangeObject*>(object); range->getRangeType() == rangeType)
            ranges.push_back(range);
    return ranges;
}

std::vector<Vec2> Map::calPos(double x, double y) { return {{x, y}, {x - 85, y}, {x + 85, y}}; }

ObjectBase* Map::newHero(Value state, MapRuntime* mapRuntime, bool isRelive) {
    if (!isRelive) {
        ObjectBase* const hero =
            newObject("static", std::move(state), "static:" + std::to_string(firstHeroIndex + heros.size()));
        if (hero) heros.push_back(hero);
        return hero;
    }
    const auto fallen = std::ranges::find(heros, state["defineId"].text(), &ObjectBase::mainID_);
    if (fallen == heros.end()) return nullptr;
    ObjectBase* const hero = newObject("static", std::move(state));
    if (!hero) return nullptr;
    hero->mapRuntime_ = mapRuntime;
    *fallen = hero;
    if (mapRuntime) SkillFactory::initSkillAndBuff(*hero, *mapRuntime);
    return hero;
}

void Map::gatherHeroes() {
    for (ObjectBase* hero : std::exchange(heros, {})) removeObject(*hero);
    for (RangeObject* start : getRanges(HERO_BORN_RANGE)) start->createHeroes();
}

void Map::setDebugViewEnabled(bool enabled) {
    debugViewEnabled_ = enabled;
    for (ObjectBase* object : objects_) object->setDebugViewEnabled(enabled);
    if (layers_.debug) layers_.debug->setVisible(enabled);
}

Road* Map::newRoad() {
    // A road without a point would not be valid; the editor moves this one.
    return static_cast<Road*>(newObject("road", Value::Record{{"points", Value::List{Value::List{-1, -1}}}}));
}

void Map::startRound(int round) {
    for (ObjectBase* item : ObjectSet(dayeItems_)) static_cast<RangeObject*>(item)->roundStart(round);
}
