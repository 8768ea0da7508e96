#pragma once
// How a node takes part in touches and keys. On phones a touch is a finger, on desktops the left mouse
// button.

#include <functional>

#include "engine/data/Geometry.h"

struct Touch {
    Vec2 at, previous, start;  // on the stage
    int finger = 0;

    // A touch that has moved this far is a drag and no click.
    static constexpr double dragDistance = 20;
    bool isDrag() const { return (at - start).length() > dragDistance; }
};

// Handlers are asked from the topmost node down. The node whose `began` gives true gets the rest of that
// touch, and nobody below hears of it unless `swallows` is off. `covers` of the node tells whether the touch
// lies on it.
struct TouchHandler {
    std::function<bool(const Touch&)> began;
    std::function<void(const Touch&)> moved, ended, cancelled;
    bool swallows = true;
    // For parents that follow touches which their children took: a scroll view that turns a press into a
    // drag.
    bool watches = false;
};

enum class Key { Other, Escape, Enter, Backspace, Left, Right, Up, Down, F1, F2, F3, One, Two, Three };
