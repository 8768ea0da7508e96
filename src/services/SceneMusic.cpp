#include "services/SceneMusic.h"

#include "engine/sound/Sound.h"
#include "services/GlobalData.h"

void playSceneMusic(const std::string& name) {
    GlobalData::setMusicName(name);
    if (!GlobalData::getMusicOn()) return;
    setMusicVolume(GlobalData::getMusicVolume() / 100.0);
    playMusic(name);
}
