#pragma once
// What a node does besides being seen, kept apart because most nodes do nothing: actions, calls each frame,
// input handlers, ears for events. Only the engine includes this.

#include <functional>
#include <string>
#include <vector>

#include "engine/data/Value.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Touch.h"

class Node;

struct NodeWork {
    struct Running {
        ActionPtr action;
        int tag = 0;
        bool started = false, stopped = false;
    };
    struct Ear {
        std::string event;
        std::function<void(const Value&)> heard;
    };

    NodeWork() = default;
    NodeWork(const NodeWork&) = delete;
    NodeWork& operator=(const NodeWork&) = delete;
    ~NodeWork();
    // Puts the node on the list of those that have work; it leaves with the death of its work.
    void join(Node& node);
    template <class Which>
    void stop(Which which) {
        for (std::vector<Running>* list : {&actions, stepping})
            if (list)
                for (Running& running : *list) running.stopped = running.stopped || which(running);
    }

    std::vector<Running> actions;
    std::vector<std::function<void(double)>> frameCalls;
    std::vector<Ear> ears;
    TouchHandler touch;
    std::function<bool(Key)> key;
    int place = -1;  // on the list of workers
    // While actions take their step: those that do, taken out of `actions`, and the one whose turn it is.
    std::vector<Running>* stepping = nullptr;
    const Running* atTurn = nullptr;
};
