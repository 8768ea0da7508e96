#pragma once
// What tools, toolbar and inspector tell each other: "SELECT_RANGE", "PLAY_MAP", and the object that it is
// about.

#include <functional>
#include <map>
#include <string>

class ObjectBase;

class EditorEvents {
 public:
    using Listener = std::function<void(ObjectBase*)>;
    void addEventListener(const std::string& name, Listener listener) {
        listeners_.emplace(name, std::move(listener));
    }
    void dispatchEvent(const std::string& name, ObjectBase* object = nullptr) const {
        const auto [first, last] = listeners_.equal_range(name);
        for (auto each = first; each != last; ++each) each->second(object);
    }

 private:
    std::multimap<std::string, Listener> listeners_;
};
