#pragma once
// The box beside a ring that tells what a tower would be: its name, what it does, how hard and how fast it
// strikes. It stands on the side where there is room.

#include "battleui/BattlePanel.h"

class Image;
class Label;
struct TowerRow;

class TowerDetailPanel : public BattlePanel {
 public:
    TowerDetailPanel();

    // For a slot at this place of the map.
    void show(const TowerRow& towerConfig, Vec2 slot);
    void hide() { setVisible(false); }
    void tick(double seconds) override;
    // On the screen.
    Rect place() const;

 private:
    Image* board_;
    Node* inside_;
    Label* name_;
    Label* text_;
    Label* speed_;
    Node* values_;
    BitmapText* attack_;
    Vec2 slot_;
};
