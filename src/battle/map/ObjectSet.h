#pragma once
// Map objects in the order of their indices, the same in every run of a seeded battle. Finding one takes a
// few steps, so does adding or removing one. Whoever may remove objects while walking through a set walks a
// copy.

#include <string_view>
#include <vector>

class ObjectBase;

class ObjectSet {
 public:
    void add(ObjectBase& object);
    void remove(const ObjectBase& object);
    void clear() { objects_.clear(); }

    // Null when it is not here.
    ObjectBase* find(int index) const;
    ObjectBase* find(std::string_view id) const;
    bool has(const ObjectBase& object) const;

    std::size_t size() const { return objects_.size(); }
    bool empty() const { return objects_.empty(); }
    auto begin() const { return objects_.begin(); }
    auto end() const { return objects_.end(); }

 private:
    std::vector<ObjectBase*> objects_;
};
