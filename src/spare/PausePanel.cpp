/*
 * Builds the pause menu from its layout and turns the name of a clicked control into an action. A
 * switch flips its setting, draws the three pictures anew and leaves the page open; every other
 * control acts on the battle and then removes the page.
 */
#include "spare/PausePanel.h"

#include "battle/runtime/MapRuntime.h"
#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Stage.h"
#include "engine/sound/Sound.h"
#include "services/AudioMgr.h"
#include "services/GlobalData.h"
#include "services/SceneMusic.h"
#include "services/Scenes.h"
#include "services/Settings.h"
#include "spare/Layouts.h"

namespace spare {
PausePanel::PausePanel(MapRuntime& rt) : rt_(rt) {
    name = "PausePanel";
    layout_ = openLayout("PausePanel", [this](const std::string& control) { onClick(control); });
    Node& page = add(layout_.root());
    page.setScale(GLOBAL_FIGHT_UI_SCALE);
    page.setPosition({stage().centre().x, stage().size().height});
    layout_.get<BitmapText>("gameLvLabel").setText(std::to_string(GlobalData::getGameLv()));
    showSwitches();
}

// Reads the settings themselves and keeps no copy, so it has to run after each change.
void PausePanel::showSwitches() {
    layout_["musicOnImg"]->setVisible(GlobalData::getMusicOn());
    layout_["soundOnImg"]->setVisible(AudioMgr::getSoundOn());
    layout_["vibrationOnImg"]->setVisible(GlobalData::getVibrationOn());
}

void PausePanel::onClick(const std::string& control) {
    // Returns before the sound below, so this switch clicks silently, as "close" does.
    if (control == "vibrationBtn") return onvibrationBtnClicked();
    if (control != "close") AudioMgr::playSound(AudioMgr::allUIEffect::Function);
    if (control == "musicBtn") return onMusicBtnClicked();
    if (control == "soundBtn") return onSoundBtnClicked();
    if (control == "restart") {
        rt_.restart();
    } else if (control == "quit") {
        rt_.stopMusicAndSound();
        Scenes::replace("HallScene");
    } else {
        // "close" ends up here, and so does any name that is not listed above.
        rt_.resumePlay();
    }
    // Comes last, as the panel may not outlive it.
    remove();
}

void PausePanel::onMusicBtnClicked() {
    GlobalData::setMusicOn(!GlobalData::getMusicOn());
    // Asks for the value just flipped: on starts the music under its stored name, off stops it.
    if (GlobalData::getMusicOn())
        playSceneMusic(GlobalData::getMusicName());
    else
        stopMusic();
    showSwitches();
}

void PausePanel::onSoundBtnClicked() {
    AudioMgr::setSoundOn(!AudioMgr::getSoundOn());
    showSwitches();
}

void PausePanel::onvibrationBtnClicked() {
    GlobalData::setVibrationOn(!GlobalData::getVibrationOn());
    showSwitches();
}
}  // namespace spare
