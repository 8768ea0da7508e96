#pragma once
// The strip at the bottom that tells who was tapped last: name and three values, and in green what they are
// above or below the usual. It slides away by itself.

#include <array>
#include <string>

#include "battleui/BattlePanel.h"

class Label;
class ObjectBase;
class Sprite;

class ObjectDetailPanel : public BattlePanel {
 public:
    ObjectDetailPanel();

    // The values of this moment; those of a tower that grows meanwhile follow.
    void show(const ObjectBase& unit);
    void hide();
    void tick(double seconds) override;
    // Where it lies on the screen while it is shown.
    Rect place() const;

 private:
    struct Slot {
        Sprite* icon;
        BitmapText* base;
        BitmapText* change;
        Label* word;  // in place of a number
    };
    void fit(const Slot& slot) const;
    void slideTo(double height);

    Label* name_;
    std::array<Slot, 3> slots_{};
    std::string shown_, kind_;
    double showTime = 0;
    bool isUp_ = false;
};
