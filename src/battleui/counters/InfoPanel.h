#pragma once
// The box in the upper left corner: lives, gold, waves and weather. A new weather's picture slides out from
// under the wood while the old one slides in, and wind blows over the map.

#include "battleui/BattlePanel.h"

class Sprite;

class InfoPanel : public BattlePanel {
 public:
    InfoPanel();

    void tick(double seconds) override;
    // The battle's own counts are other ones now.
    void updateHp();
    void updateGold();
    void updateCurRound();

    void changeWeather();

    Node* board;  // all but the counts, which are read most when somebody leaves the map below them

 private:
    // A picture and the number beside it.
    struct Count {
        Node* icon;
        BitmapText* label;
    };
    Count addCount(const char* icon, Vec2 iconAt, double middle);
    void blow();

    Count hp_, gold_, round_;
    int shownHp_ = 0, shownGold_ = 0;
    int lost_ = 0;  // lives, as the floating number tells
    std::weak_ptr<Node> toldLoss_;

    Sprite* weatherSprite;   // of the weather that is
    Sprite* weatherSprite2;  // the spare one
    double beWindTime = 0;   // s since the last gust
};
