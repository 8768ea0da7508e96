#pragma once
// Everything the player sees and taps over the battle map. It makes the panels, drives them every frame,
// hears what the battle tells, and decides what a tap on the map means.
//
// BattleUI.cpp holds the panels and the battle's events, MapTaps.cpp the taps.

#include <memory>
#include <optional>
#include <string>

#include "battle/BattleInterface.h"
#include "engine/Node.h"

class BattleWeather;
class BitmapText;
class Button;
class CommandRing;
class InfoPanel;
class MapRuntime;
class ObjectBase;
class RangeObject;
class RoundStartBtnPanel;
class TowerControlPanel;
class TowerLocationBehavior;
class TowerSelectPanel;

class BattleUI : public Node, public BattleInterface {
 public:
    // The battle's lives, gold and weather are settled already.
    BattleUI();
    ~BattleUI() override;

    // Before the battle is prepared.
    void setRuntime(MapRuntime& runtime);
    // Before the battle's own tick, also while it is paused.
    void tick(double seconds);

    // --- A touch on the map that no button has taken
    void onDown2(Vec2 at);
    // Whether the map may follow the finger.
    bool onMove2(Vec2 at, Vec2 start);
    void onUp2(Vec2 at);

    // --- What the battle tells
    void showWinLayer() override;
    void showLoseLayer() override;

    // The player has built a tower.
    void buildOneTower() {}

    MapRuntime* rt = nullptr;
    InfoPanel* infoPanel;

 private:
    void addButtons();
    void listenToBattle();
    void showPauseMenu();
    void onRtRestart();

    bool checkandHidePanels();
    bool pickTower(Vec2 at);
    void selectStandRange(TowerLocationBehavior& slot);

    Button* pauseBtn;
    BitmapText* diamondCountLabel;
    TowerSelectPanel* towerSelectPanel;
    RoundStartBtnPanel* roundStartBtnPanel;

    bool click = false;  // the finger has hardly moved since it went down
};
