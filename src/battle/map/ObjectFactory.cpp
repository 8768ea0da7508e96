#include "battle/map/ObjectFactory.h"

#include <algorithm>

#include "battle/map/JungleItem.h"
#include "battle/map/MapConstants.h"
#include "battle/map/Path.h"
#include "battle/map/RangeObject.h"
#include "battle/map/Road.h"
#include "battle/map/Snowball.h"
#include "battle/map/TowerLocation.h"
#include "battle/map/TowerObject.h"
#include "battle/skills/AreaObject.h"
#include "engine/data/Log.h"

namespace {
template <class Kind>
std::unique_ptr<ObjectBase> make(std::string id, Value state, Map& map) {
    return std::make_unique<Kind>(std::move(id), std::move(state), map);
}

// Jungle items are areas that do something of their own.
std::unique_ptr<ObjectBase> makeArea(std::string id, Value state, Map& map) {
    RangeObjectRow area = RangeObjectsProperties.get(state["defineId"].text()).value_or(RangeObjectRow());
    layOver(area, state);
    if (area.rangeType != DAYE_RANGE) return make<RangeObject>(std::move(id), std::move(state), map);
    constexpr const char* snowball = "7";
    return (area.mainID == snowball ? make<Snowball> : make<JungleItem>)(std::move(id), std::move(state),
                                                                         map);
}

struct ObjectClass {
    const char* classId;
    std::unique_ptr<ObjectBase> (*make)(std::string id, Value state, Map& map);
    std::vector<const char*> behaviors;  // bound to each, beside its own
};
const ObjectClass classes[] = {
    {"static", make<StaticObject>, {"StaticObjectEditorBehavior"}},
    {"towerobject", make<TowerObject>, {"TowerObjectEditorBehavior"}},
    {"path", make<Path>, {"PathEditorBehavior"}},
    {"apath", make<Path>, {"PathEditorBehavior"}},
    {"range", make<Range>, {"RangeEditorBehavior"}},
    {"towerlocation", make<TowerLocation>, {"TowerLocationBehavior", "TowerLocationEditorBehavior"}},
    {"rangeobject", makeArea, {"RangeObjectEditorBehavior"}},
    {"areaobject", make<AreaObject>, {}},
    {"road", make<Road>, {"RoadEditorBehavior"}},
};

const ObjectClass& classOf(const std::string& classId) {
    const auto found = std::ranges::find(classes, classId, &ObjectClass::classId);
    if (found == std::end(classes)) broken("Map:newObject() - invalid classId " + classId);
    return *found;
}
}  // namespace

std::unique_ptr<ObjectBase> ObjectFactory::newObject(const std::string& classId, std::string id, Value state,
                                                     Map& map) {
    return classOf(classId).make(std::move(id), std::move(state), map);
}

void ObjectFactory::bindFixedBehaviors(ObjectBase& object) {
    for (const char* name : classOf(object.classId_).behaviors) object.bindBehavior(name);
}
