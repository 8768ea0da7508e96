#include "screens/levels/EditorScene.h"

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/MapConstants.h"
#include "battle/map/MapRuntimeC.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/BattleUI.h"
#include "editor/EditorView.h"
#include "editor/MapEditorUILayer.h"
#include "engine/data/Environment.h"
#include "engine/data/Log.h"
#include "engine/data/Value.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "engine/widgets/Button.h"
#include "services/AudioMgr.h"
#include "services/EventNames.h"
#include "services/GlobalData.h"
#include "services/SceneMusic.h"
#include "services/viewMgr.h"
#include "tables/EditorConstants.h"
#include "tables/LevelModule.h"
#include "tables/MapConfig.h"

EditorScene::EditorScene(const Value& parameters) {
    name = "EditorScene";
    setSize(stage().size());
    const std::string& mapId = parameters["mapId"].text();
    const int modeId = parameters["modeId"].integer(GAME_MODE_ONE);
    const auto config = getMapConfig(mapId, mapConfigIndex(modeId, GlobalData::getHardMode()));
    if (!config) broken("no battle is called \"" + mapId + "\" in mode " + std::to_string(modeId));
    BattleDataManager::setConfig(*config);

    mapLayer_ = &add(std::make_shared<Node>());
    addTouchLayer();
    const bool isEdited = environment().isDesktop();
    if (isEdited) introduceEditorViews();
    map_ = std::make_unique<Map>(mapId, modeId, isEdited);
    map_->init();
    map_->createView(*mapLayer_);
    if (isEdited)
        editMap();
    else
        playMap();
}

EditorScene::~EditorScene() {
    if (editorLayer_ && !mapRuntime_) map_->keepUnsaved();
}

// One finger at a time: a second one takes over, and the map does not jump between them.
void EditorScene::addTouchLayer() {
    Node& layer = add(std::make_shared<Node>());
    layer.setSize(stage().size());
    const auto isOurs = [this](const Touch& touch) { return finger_ == touch.finger; };
    layer.onTouch({.began =
                       [this](const Touch& touch) {
                           finger_ = touch.finger;
                           battleUI->onDown2(touch.at);
                           return true;
                       },
                   .moved =
                       [this, isOurs](const Touch& touch) {
                           if (!isOurs(touch) || !battleUI->onMove2(touch.at, touch.start)) return;
                           const Vec2 way = touch.at - touch.previous;
                           map_->getCamera().moveOffset(way.x, way.y);
                       },
                   .ended =
                       [this, isOurs](const Touch& touch) {
                           if (isOurs(touch)) battleUI->onUp2(touch.at);
                       },
                   .cancelled =
                       [this, isOurs](const Touch& touch) {
                           if (isOurs(touch)) battleUI->hideMarkers();
                       }});
}

// The map may be pulled out from under the toolbar; then the mat below it is seen.
void EditorScene::editMap() {
    constexpr double tile = 160;
    for (double x = 0; x < size().width; x += tile)
        for (double y = 0; y < size().height; y += tile)
            add(std::make_shared<Sprite>("EditorBg.png"), -1).setPosition({x + tile / 2, y + tile / 2});
    const auto& look = EditorConstants();
    const double edge = look.MAP_PADDING;
    map_->getCamera().setMargin(edge, edge, edge + look.MAP_TOOLBAR_HEIGHT + 20, edge);
    map_->getCamera().setScale(1);
    editorLayer_ = &add(std::make_shared<MapEditorUILayer>(*map_));
    listen(EventNames::RT_PLAY_MAP, [this](const Value&) {
        if (mapRuntime_) return;
        editorLayer_->remove();
        playEditedMap();
    });
}

// The battle has what a saved level would have.
void EditorScene::playEditedMap() {
    map_->keepUnsaved();
    map_->reset(readLevelModule(map_->dump()).value);
    map_->setDebugViewEnabled(false);
    map_->createView(*mapLayer_);
    map_->getDebugLayer()->setVisible(false);
    addDebugButton();
    playMap();
    after(0, [this] { startBattle(); });
}

void EditorScene::addDebugButton() {
    Button& button = add(std::make_shared<Button>(Button::Faces{.normal = "editor/ToggleDebug.png"}));
    button.name = "ToggleDebug";
    button.setPosition({stage().size().width - 340, stage().size().height - 36});
    button.onClick([this](Node&) {
        map_->setDebugViewEnabled(!map_->isDebugViewEnabled());
        map_->updateView();
    });
}

void EditorScene::playMap() {
    battleUI = &add(std::make_shared<BattleUI>());
    map_->setUILayer(*battleUI);
    GLOBAL_MapRuntimeC().clearData();
    map_->getCamera().setMargin(0, 0, 0, 0);
    map_->getCamera().setScale(1);
    mapRuntime_ = std::make_unique<MapRuntime>(*map_, GLOBAL_MapRuntimeC());
    // The first wave's button is made from the runtime as soon as the battle is prepared.
    battleUI->setRuntime(*mapRuntime_);
}

void EditorScene::onEnter() {
    viewMgr::show(viewMgr::def.MOUSE_UI);
    onFrame([this](double seconds) { tick(seconds); });
    playSceneMusic("music/beforeFight.mp3");
    // The interface hears nothing before it is on stage, too.
    if (mapRuntime_) after(0, [this] { startBattle(); });
}

void EditorScene::startBattle() {
    mapRuntime_->preparePlay();
    mapRuntime_->startPlay();
}

// The interface shows what the battle's last frame has left.
void EditorScene::tick(double seconds) {
    if (!mapRuntime_) return;
    battleUI->tick(seconds);
    mapRuntime_->tick(seconds);
}

void EditorScene::onExit() {
    if (mapRuntime_) mapRuntime_->stopPlay();
    AudioMgr::stopAllSound();
}
