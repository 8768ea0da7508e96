#include "screens/hall/HallScene.h"

#include "engine/drawing/Picture.h"
#include "engine/nodes/Stage.h"
#include "screens/hall/FirstGuideAni.h"
#include "screens/hall/worldHall.h"
#include "services/GlobalData.h"
#include "services/SceneMusic.h"
#include "services/Settings.h"
#include "services/viewMgr.h"

HallScene::HallScene(int showNextLv) {
    name = "HallScene";
    worldHall& map = add(std::make_shared<worldHall>(showNextLv));
    map.setPosition(stage().centre());
    if (!NEED_NEW_GUIDE || GlobalData::getStoryGuideHasShow()) return;
    add(std::make_shared<FirstGuideAni>(FirstGuideAni::story(), [&map] {
        GlobalData::setStoryGuideHasShow();
        viewMgr::show(viewMgr::def.JIGSAW_UI, [&map] { map.newGuide_1(); });
    }));
}

void HallScene::onEnter() {
    limitPictures(usualPictureLimit);
    playSceneMusic("music/hall.mp3");
    viewMgr::show(viewMgr::def.MOUSE_UI);
}
