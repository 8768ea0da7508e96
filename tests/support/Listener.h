#pragma once

#include "engine/nodes/Node.h"
#include "engine/nodes/Stage.h"

// Counts how often an event was heard.
struct Listener {
    explicit Listener(const char* event) {
        stage().show(node);
        node->listen(event, [this](const Value&) { ++count; });
    }
    std::shared_ptr<Node> node = std::make_shared<Node>();
    int count = 0;
};
