#include "battle/map/ObjectSet.h"

#include <algorithm>

#include "battle/map/ObjectBase.h"

namespace {
auto placeOf(auto& objects, int index) {
    return std::ranges::lower_bound(objects, index, {},
                                    [](const ObjectBase* object) { return object->index_; });
}
}  // namespace

void ObjectSet::add(ObjectBase& object) {
    const auto place = placeOf(objects_, object.index_);
    if (place == objects_.end() || *place != &object) objects_.insert(place, &object);
}

void ObjectSet::remove(const ObjectBase& object) {
    const auto place = placeOf(objects_, object.index_);
    if (place != objects_.end() && *place == &object) objects_.erase(place);
}

ObjectBase* ObjectSet::find(int index) const {
    const auto place = placeOf(objects_, index);
    return place != objects_.end() && (*place)->index_ == index ? *place : nullptr;
}

ObjectBase* ObjectSet::find(std::string_view id) const {
    ObjectBase* const object = find(objectIndex(id));
    return object && object->id_ == id ? object : nullptr;
}

bool ObjectSet::has(const ObjectBase& object) const { return find(object.index_) == &object; }
