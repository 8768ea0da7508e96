#pragma once
// On desktops a gloved hand takes the mouse pointer's place. The system's own is hidden exactly as long as
// the hand is there.

#include "engine/nodes/Node.h"

class Image;

class MouseUI : public Node {
 public:
    MouseUI();

 protected:
    void onEnter() override;
    void onExit() override;

 private:
    void follow();

    Image* image_;
    double height_;  // of the pointing hand, which the pressing one is placed by, too
};
