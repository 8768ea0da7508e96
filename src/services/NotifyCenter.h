#pragma once
// Tells everybody who listens that something happened in the game; EventNames.h has the names. All listeners
// have run when notify returns. A listener is bound to a node: it hears while the node is in the running
// scene and ends with it, so there is nothing to unregister.

#include <functional>
#include <string>

#include "engine/data/Events.h"
#include "engine/nodes/Node.h"

namespace NotifyCenter {
void notify(const std::string& name, const Value& userData = {});

// `register` in the game's vocabulary, which C++ keeps for itself.
inline void listen(const std::string& name, std::function<void(const Value&)> callFunc, Node& target) {
    target.listen(name, std::move(callFunc));
}
}  // namespace NotifyCenter
