#pragma once
// The buttons that call the next wave, one beside each place where its monsters will appear. The first wave
// waits for the player; later ones come by themselves, and a ring around the button shows when. Whoever calls
// them earlier is paid for the time saved.

#include <functional>
#include <string>
#include <vector>

#include "battleui/BattlePanel.h"

class Button;
class RadialBar;
class Value;

class RoundStartBtnPanel : public BattlePanel {
 public:
    RoundStartBtnPanel();

    void setRuntime(MapRuntime& runtime) override;
    void tick(double seconds) override;
    // Of the wave that the event names.
    void showRoundStartBtn(const Value& wave);
    void hideRoundStartBtn();

    // Whether a hero stands under this point of the screen.
    std::function<bool(Vec2)> isOverHero;
    // Where the values of a unit lie, and whether they are seen.
    Rect details;
    bool areDetailsShown = false;
    // What the level asks for, if it is written on the screen: the buttons stay below.
    Rect goalBoard;

    // The lowest button, and how far it is turned: guides hang a box on it, which there covers no counters.
    Node* bornPointNode = nullptr;
    double rotationNum = 0;

 private:
    struct BornPoint {
        std::vector<std::string> pathIds;
        Vec2 place;    // on the map
        double angle;  // clockwise from upright to the way the monsters will go
    };
    struct CallButton {
        Node* holder;
        Button* button;
        RadialBar* progress;
        Vec2 place;
        Vec2 home = {};         // its middle on the screen, before it made way for details
        bool isRaised = false;  // it has just done so, or come back
    };
    void getBornPointsData();
    bool sendsMonsters(const BornPoint& point, int round) const;
    void addButton(const BornPoint& point);
    void place(CallButton& shown) const;
    bool wasThere(Vec2 at) const;
    void callWave();
    void showEcho(const Node& holder);

    std::vector<BornPoint> bornPoints;
    std::vector<CallButton> beganBtns;
    bool isFirstRound = false;
    double beginTime = 0;  // s of battle time
    double aboveDetails_ = 0;
    bool wereDetailsShown_ = false;
    double sinceDetails_ = 60;  // s since they came or went
};
