#pragma once
// The menu of a paused battle, and the settings in the hall: music, sound, and the ways on. Whoever opens it
// over a battle has paused the battle before; the menu goes on with it, begins it anew, or leaves it.

#include "engine/Layout.h"

class CheckBox;
class PausedBattle;

class SettingUI : public Node {
 public:
    // Without a battle it shows the settings.
    explicit SettingUI(PausedBattle* battle = nullptr);

 private:
    void showWords();
    void showSwitches();
    CheckBox& addSwitch(const std::string& name, const std::string& word, double captionX, double x);
    void showButtons();
    void onClick(const std::string& button);
    void goOn();

    PausedBattle* battle_;
    Layout layout_;
};
