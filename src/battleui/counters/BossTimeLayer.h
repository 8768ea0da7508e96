#pragma once
// Buttons that hang over what walks on the map: the countdown of a boss's great spell, to be tapped until it
// breaks, and the weathers of a weather machine, of which the player picks one as it goes by.

#include <vector>

#include "battleui/BattlePanel.h"
#include "engine/nodes/Layout.h"

class Bar;
class Button;
class ObjectBase;
class RMBSkillBtnPanel;
class Sprite;

class BossTimeLayer : public BattlePanel {
 public:
    explicit BossTimeLayer(RMBSkillBtnPanel& items);

    void tick(double seconds) override;
    void onRestart() override;

 private:
    struct WeatherBtn {
        const ObjectBase* weatherBoss;  // the machine: the map keeps it, also destroyed, until a restart
        Button* btn;
        Sprite* weatherImg;
        Bar* weatherMaskImg;
        double weatherTime = 0;    // s that this weather has been shown
        double inVisibleTime = 0;  // s since the last tap
        int weatherIndex = 0;      // the weather shown
        bool hasMovedOn = false;   // from another one
    };
    void showCountdown(double seconds);
    void findMachines();
    void addWeatherBtn(const ObjectBase& machine);
    void onClickWeatherBtn(WeatherBtn& pressed);
    static void tickWeatherBtn(WeatherBtn& shown, double seconds);
    static void showWeather(WeatherBtn& shown, int further);
    void hangOver(Node& button, const ObjectBase& owner, double height) const;

    RMBSkillBtnPanel& items_;
    Layout countdown_;
    double keepsTaps_ = 0;  // s that its button still does so
    std::vector<WeatherBtn> weatherBtns_;
};
