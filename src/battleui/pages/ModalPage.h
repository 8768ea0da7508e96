#pragma once
// A page over the whole battle that must be answered before anything else: it darkens the screen and takes
// every touch that its own controls do not.

#include "engine/nodes/Node.h"

class ModalPage : public Node {
 public:
    ModalPage();

 protected:
    // The second of two quick taps does not reach the battle below.
    void leave();
};
