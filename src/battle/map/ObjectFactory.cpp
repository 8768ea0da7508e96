#include "battle/map/ObjectFactory.h"

#include <algorithm>

#include "battle/map/Path.h"
#include "battle/map/RangeObject.h"
#include "battle/map/Road.h"
#include "battle/map/TowerLocation.h"
#include "battle/map/TowerObject.h"
#include "battle/skills/AreaObject.h"
#include "engine/Log.h"

namespace {
template <class Kind>
std::unique_ptr<ObjectBase> make(std::string id, Value state, Map& map) {
    return std::make_unique<Kind>(std::move(id), std::move(state), map);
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
    {"rangeobject", make<RangeObject>, {"RangeObjectEditorBehavior"}},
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
