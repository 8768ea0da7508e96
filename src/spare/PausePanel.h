#pragma once
// An older menu of a paused battle, without words: go on, begin anew, leave, and three switches. Whoever
// opens it has halted the battle.

#include "battleui/pages/ModalPage.h"
#include "engine/nodes/Layout.h"

class MapRuntime;

namespace spare {
class PausePanel : public ModalPage {
 public:
    explicit PausePanel(MapRuntime& rt);

 private:
    void onClick(const std::string& control);
    void onMusicBtnClicked();
    void onSoundBtnClicked();
    void onvibrationBtnClicked();
    void showSwitches();

    MapRuntime& rt_;
    Layout layout_;
};
}  // namespace spare
