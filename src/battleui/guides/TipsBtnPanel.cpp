#include "battleui/guides/TipsBtnPanel.h"

#include <algorithm>

#include "battle/map/MapConstants.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/BattleUI.h"
#include "battleui/guides/GameTips.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Layout.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Button.h"
#include "services/AudioMgr.h"
#include "services/viewMgr.h"

namespace {
constexpr double growth = 0.38, closingUp = 0.2;
constexpr double firstX = 80;
}  // namespace

TipsBtnPanel::TipsBtnPanel(BattleUI& battleUI) : battleUI_(battleUI) {
    name = "TipsBtnPanel";
    setScale(battleScale());
}

Vec2 TipsBtnPanel::firstPlace() const { return toStage().apply({firstX, 0}); }

// Right of the counters. When there are many they close up, so that diamonds, pause and the map stay free.
Vec2 TipsBtnPanel::placeOf(std::size_t index) const {
    constexpr double usual = 120, diamondsAndPause = 380;
    const double room = (stage().size().width - toStage().apply({firstX, 0}).x) / battleScale();
    const double gaps = std::max(1.0, static_cast<double>(tipsBtns.size()) - 1);
    return {firstX + std::min(usual, (room - diamondsAndPause) / gaps) * static_cast<double>(index), 0};
}

void TipsBtnPanel::arrange(double after) {
    for (std::size_t i = 0; i < tipsBtns.size(); ++i)
        tipsBtns[i]->run(sequence(delay(after), moveTo(closingUp, placeOf(i))));
}

void TipsBtnPanel::tick(double) {
    for (const Node* item : tipsBtns)
        for (const auto& part : item->children())
            if (auto* button = dynamic_cast<Button*>(part.get()))
                button->setTouchable(!battleUI_.isHandFull());
}

void TipsBtnPanel::addOneBtn(int tipsType, const std::string& monster) {
    const bool isMonster = tipsType == TipsType_NewEnemy;
    const std::string folder = "ui/fight/gameGuide/";
    const Layout layout = Layout::create("TipsBtnPanel");
    layout.get<Sprite>("ring").setPicture(folder + (isMonster ? "huan01.png" : "huan02.png"));
    layout.get<Node>("ring").run(forever(rotateBy(1, 360)));
    layout.get<Node>("icon").setVisible(isMonster);
    if (isMonster) layout.get<Sprite>("icon").setPicture("ui/Icons/monsterIcon/" + monster + ".jpg");

    Node& item = add(layout.root());
    tipsBtns.push_back(&item);
    item.setPosition(placeOf(tipsBtns.size() - 1));
    item.setScale(0.2);
    item.run(scaleTo(growth, 1, ease::backOut));
    arrange(0);
    Button& button = layout.get<Button>("btn");
    button.name = isMonster ? "newEnemy" : "rules";
    button.setFaces({.normal = folder + (isMonster ? "newEnemyBtn.png" : "otherTipsBtn.png")});
    button.onClick([=, this, &item](Node&) { onTipsBtnClick(item, tipsType, monster); });
}

void TipsBtnPanel::onTipsBtnClick(Node& item, int tipsType, const std::string& monster) {
    AudioMgr::playSound(AudioMgr::allUIEffect::Function);
    if (tipsType == TipsType_ModeThree) {
        battleUI_.addPage(
            std::make_shared<GameTips>(battleUI_, GameTips::Guide{.canCloseAtOnce = true, .pauses = true}));
        return;
    }
    const bool wasPaused = rt->isPaused();
    const auto closed = [this, wasPaused] {
        if (!wasPaused) rt->resumePlay();
    };
    if (!viewMgr::show(viewMgr::def.NEWMONSTER_UI, monster, closed)) return;
    rt->pausePlay();
    closeUp(item);
}

void TipsBtnPanel::closeUp(Node& gone) {
    const auto place = std::ranges::find(tipsBtns, &gone);
    if (place == tipsBtns.end()) return;
    tipsBtns.erase(place);
    gone.run(sequence(scaleTo(growth, 0.2), removeSelf()));
    arrange(growth);
}

void TipsBtnPanel::removeAllBtn() {
    tipsBtns.clear();
    removeChildren();
}
