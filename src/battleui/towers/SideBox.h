#pragma once
// A box beside a ring that tells about what was tapped there. It stands on the side where there is room.

#include "battleui/BattlePanel.h"

class Image;
class Label;

class SideBox : public BattlePanel {
 public:
    void hide() { setVisible(false); }
    void onTap(std::function<void()> action);
    void tick(double seconds) override;
    // By how much the ring's buttons have stepped aside.
    void follow(double aside) { aside_ = aside; }
    // On the screen.
    Rect place() const;

 protected:
    // Right of the ring for slots that are seen further left than this.
    explicit SideBox(double leftmost);
    // For a slot at this place of the map.
    void showFor(Vec2 slot);
    // A description, so far below the upper edge; a long one makes the board higher. Gives the height of that
    // edge above the board's middle.
    double describe(Label& text, const std::string& words, double width, double below);

    Image* board_ = nullptr;
    Node* inside_;  // what is written

 private:
    const double leftmost_;
    Vec2 slot_;
    double aside_ = 0;
};
