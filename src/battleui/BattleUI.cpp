#include "battleui/BattleUI.h"

#include "battle/runtime/MapRuntime.h"
#include "battleui/InfoPanel.h"
#include "battleui/RoundStartBtnPanel.h"
#include "battleui/TowerSelectPanel.h"
#include "engine/BitmapText.h"
#include "engine/Button.h"
#include "engine/Sprite.h"
#include "engine/Stage.h"
#include "engine/Touch.h"
#include "services/AudioMgr.h"
#include "services/EventNames.h"
#include "services/GlobalData.h"
#include "services/NotifyCenter.h"
#include "services/viewMgr.h"

BattleUI::BattleUI() {
    name = "BattleUI";
    const Size screen = stage().size();
    setSize(screen);
    const double s = battleScale();
    infoPanel = &add(std::make_shared<InfoPanel>());
    infoPanel->setPosition({145 * s, screen.height - 52 * s});
    addButtons();
    towerSelectPanel = &add(std::make_shared<TowerSelectPanel>(this));
    roundStartBtnPanel = &add(std::make_shared<RoundStartBtnPanel>());
    listenToBattle();
}

BattleUI::~BattleUI() = default;

void BattleUI::addButtons() {
    const Size screen = stage().size();
    const double s = battleScale();
    pauseBtn = &add(std::make_shared<Button>(
        Button::Faces{.normal = "ui/fight/pause.png", .pressed = "ui/fight/pause_pressed.png"}));
    pauseBtn->name = "pause";
    pauseBtn->setScale(s);
    pauseBtn->setPosition({screen.width - 60 * s, screen.height - 41 * s});
    pauseBtn->onClick([this](Node&) { showPauseMenu(); });

    Node& frame = add(std::make_shared<Sprite>("ui/hall/wordMap/diamond.png"));
    frame.setScale(s);
    frame.setPosition({screen.width - 205 * s, screen.height - 35 * s});
    diamondCountLabel = &frame.add(figures(std::to_string(GlobalData::getDiamondCount())));
    diamondCountLabel->setPosition({frame.size().width / 2 + 15, frame.size().height / 2 - 3});

    onKey([this](Key key) {
        if (key != Key::Escape || !rt) return false;
        if (!viewMgr::hide(viewMgr::def.SETTING_UI)) showPauseMenu();
        return true;
    });
}

void BattleUI::showPauseMenu() {
    AudioMgr::playSound(AudioMgr::allUIEffect::Function);
    viewMgr::show(viewMgr::def.SETTING_UI, rt);
}

void BattleUI::listenToBattle() {
    using namespace EventNames;
    listen(UI_UPDATE_HP, [this](const Value&) { infoPanel->updateHp(); });
    listen(UI_UPDATE_GOLD, [this](const Value&) { infoPanel->updateGold(); });
    listen(UI_UPDATE_CUR_ROUND, [this](const Value&) { infoPanel->updateCurRound(); });
    listen(UI_UPDATE_WEATHER, [this](const Value&) { infoPanel->changeWeather(); });
    listen(UI_SHOW_ROUND_START_BTN,
           [this](const Value& wave) { roundStartBtnPanel->showRoundStartBtn(wave); });
    listen(UI_HIDE_ROUND_START_BTN, [this](const Value&) { roundStartBtnPanel->hideRoundStartBtn(); });
    listen(RT_RESTART, [this](const Value&) { onRtRestart(); });
}

void BattleUI::setRuntime(MapRuntime& runtime) {
    rt = &runtime;
    roundStartBtnPanel->setRuntime(runtime);
    towerSelectPanel->setRuntime(runtime);
    infoPanel->setRuntime(runtime);
}

void BattleUI::tick(double seconds) {
    if (!rt) return;
    towerSelectPanel->tick(seconds);
    roundStartBtnPanel->tick(seconds);
    infoPanel->tick(seconds);
}

void BattleUI::onRtRestart() { checkandHidePanels(); }

void BattleUI::showWinLayer() {}
void BattleUI::showLoseLayer() {}
