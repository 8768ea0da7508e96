#include "screens/HallScene.h"

#include "engine/Sound.h"
#include "engine/Stage.h"
#include "screens/worldHall.h"
#include "services/GlobalData.h"
#include "services/viewMgr.h"

HallScene::HallScene(int showNextLv) {
    name = "HallScene";
    add(std::make_shared<worldHall>(showNextLv)).setPosition(stage().centre());
}

void HallScene::onEnter() {
    constexpr const char* music = "music/hall.mp3";
    setMusicVolume(GlobalData::getMusicVolume() / 100.0);
    if (GlobalData::getMusicOn()) playMusic(music);
    GlobalData::setMusicName(music);
    viewMgr::show(viewMgr::def.MOUSE_UI);
}
