#pragma once
// The menu of a battle, and the settings in the hall: music, sound, and the ways on. It halts the battle and
// its music while it is open, whatever road it is closed by; the player goes on, begins anew, or leaves.

#include "engine/nodes/Layout.h"

class CheckBox;
class PausedBattle;

class SettingUI : public Node {
 public:
    // Without a battle it shows the settings.
    explicit SettingUI(PausedBattle* battle = nullptr);

 protected:
    void onEnter() override;
    void onExit() override;

 private:
    void showWords();
    void showSwitches();
    CheckBox& addSwitch(const std::string& name, const std::string& word, double captionX, double x);
    void showButtons();
    void onClick(const std::string& button);

    PausedBattle* battle_;
    bool resumesBattle_ = false, leavesBattle_ = false;
    Layout layout_;
};
