#pragma once
// The box beside a ring that tells what a tower would be: its name, what it does, how hard and how fast it
// strikes.

#include "battleui/towers/SideBox.h"

class Label;
struct TowerRow;

class TowerDetailPanel : public SideBox {
 public:
    TowerDetailPanel();

    // For a slot at this place of the map.
    void show(const TowerRow& towerConfig, Vec2 slot);

 private:
    Label* name_;
    Label* text_;
    Label* speed_;
    Node* values_;
    BitmapText* attack_;
};
