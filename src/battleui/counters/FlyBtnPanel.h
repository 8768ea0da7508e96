#pragma once
// What the bonds of the heroes drop from above: gold, a heart for one hero, weather. Who taps it in time has
// it, also when the battle has begun anew meanwhile. The weather in a bubble changes as it falls, and stays
// in the sky for a while.

#include <vector>

#include "battleui/BattlePanel.h"

class Sprite;

class FlyBtnPanel : public BattlePanel {
 public:
    FlyBtnPanel();

    void createFlyBtn(int flyBtnType);
    void tick(double seconds) override;

 private:
    struct FlyBtn {
        Node* view;
        Sprite* btnIcon;
        int btnType;
        double x, age = 0;
        int weather() const;
        double place() const;
    };
    void onClickFlyBtn(const Node& clicked);
    double freeColumn() const;

    std::vector<FlyBtn> allBtns;
};
