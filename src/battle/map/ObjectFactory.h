#pragma once
// Makes map objects by the name of their class, as level data write it. The one list of classes stands in the
// .cpp.

#include <memory>
#include <string>

class Map;
class ObjectBase;
class Value;

namespace ObjectType {
inline constexpr const char* TOWER_LOCATION = "towerlocation";
}

namespace ObjectFactory {
// Made, but not yet set up: its init() and the next function do that.
std::unique_ptr<ObjectBase> newObject(const std::string& classId, std::string id, Value state, Map& map);
// What every object of its class can do, beside the behaviours of its own.
void bindFixedBehaviors(ObjectBase& object);
}  // namespace ObjectFactory
