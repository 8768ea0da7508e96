#include "screens/HallScene.h"

#include "engine/Stage.h"
#include "screens/worldHall.h"
#include "services/SceneMusic.h"
#include "services/viewMgr.h"

HallScene::HallScene(int showNextLv) {
    name = "HallScene";
    add(std::make_shared<worldHall>(showNextLv)).setPosition(stage().centre());
}

void HallScene::onEnter() {
    playSceneMusic("music/hall.mp3");
    viewMgr::show(viewMgr::def.MOUSE_UI);
}
