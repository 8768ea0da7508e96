#pragma once
// A box beside a ring that tells about what was tapped there. It stands on the side where there is room.

#include "battleui/BattlePanel.h"

class Image;

class SideBox : public BattlePanel {
 public:
    void hide() { setVisible(false); }
    void tick(double seconds) override;
    // On the screen.
    Rect place() const;

 protected:
    // Right of the ring for slots that are seen further left than this.
    explicit SideBox(double leftmost);
    // For a slot at this place of the map.
    void showFor(Vec2 slot);

    Image* board_ = nullptr;
    Node* inside_;  // what is written

 private:
    const double leftmost_;
    Vec2 slot_;
};
