#include "battleui/guides/TipsBtnPanel.h"

#include <algorithm>
#include <cmath>

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/BattleUI.h"
#include "battleui/Fingers.h"
#include "battleui/guides/GameTips.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Layout.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Button.h"
#include "services/AudioMgr.h"
#include "services/Flourish.h"
#include "services/viewMgr.h"

namespace {
constexpr double growth = 0.38, closingUp = 0.2;
constexpr double firstX = 80, usualGap = 120;
}  // namespace

TipsBtnPanel::TipsBtnPanel(BattleUI& battleUI) : battleUI_(battleUI) {
    name = "TipsBtnPanel";
    setScale(battleScale());
}

Vec2 TipsBtnPanel::firstPlace() const {
    return toStage().apply({places_.empty() ? firstX : places_.front(), 0});
}

// Right of the counters and left of the diamonds, beside what one builds on: when there is little room, the
// cards lie over each other, and where there is none, over what is there.
std::vector<double> TipsBtnPanel::places() const {
    constexpr double diamondsAndPause = 380, step = 10, stacked = 4;
    const double room =
        (stage().size().width - toStage().apply({firstX, 0}).x) / battleScale() - diamondsAndPause;
    const std::vector<Vec2> slots = slotsOnScreen();
    const auto row = [&](double gap) {
        std::vector<double> found;
        const bool isStacked = gap <= stacked;
        for (double x = firstX; found.size() < tipsBtns.size() && (isStacked || x <= firstX + room);) {
            const bool isFree = isStacked || !isOver(slots, x);
            if (isFree) found.push_back(x);
            x += isFree ? gap : step;
        }
        return found;
    };
    double gap = usualGap;
    while (gap > stacked && row(gap).size() < tipsBtns.size()) gap *= 0.8;
    return row(gap);
}

std::vector<Vec2> TipsBtnPanel::slotsOnScreen() const {
    std::vector<Vec2> slots;
    for (const ObjectBase* slot : rt->map_.getObjectsByClassId("towerlocation"))
        slots.push_back(rt->map_.getCamera().convertToWorldPosition(slot->x_, slot->y_));
    return slots;
}

bool TipsBtnPanel::isOver(const std::vector<Vec2>& slots, double x) const {
    constexpr double button = 60;
    const double reach = (button + fingertip) * battleScale();
    const Vec2 place = toStage().apply({x, 0});
    return std::ranges::any_of(slots, [&](Vec2 slot) {
        return std::abs(slot.x - place.x) < reach && std::abs(slot.y - place.y) < reach;
    });
}

// The row stays as it is while the map is pulled, until somebody covers a slot.
void TipsBtnPanel::tick(double seconds) {
    wait_ -= seconds;
    if (tipsBtns.empty() || wait_ > 0) return;
    const std::vector<Vec2> slots = slotsOnScreen();
    if (places_.size() != tipsBtns.size() ||
        std::ranges::any_of(places_, [&](double x) { return isOver(slots, x); }))
        places_ = places();
    const double way = usualGap / closingUp * seconds;
    for (std::size_t i = 0; i < tipsBtns.size(); ++i) {
        const double x = tipsBtns[i]->position().x;
        tipsBtns[i]->setPosition({x + std::clamp(places_[i] - x, -way, way), 0});
    }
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
    places_ = places();
    item.setPosition({places_.back(), 0});
    item.setScale(0.2);
    item.run(scaleTo(growth, 1, ease::backOut));
    Button& button = layout.get<Button>("btn");
    button.name = isMonster ? "newEnemy" : "rules";
    button.setFaces({.normal = folder + (isMonster ? "newEnemyBtn.png" : "otherTipsBtn.png")});
    button.onClick([=, this, &item](Node&) { onTipsBtnClick(item, tipsType, monster); });
    hearOnceSeen(button);
}

void TipsBtnPanel::onTipsBtnClick(Node& item, int tipsType, const std::string& monster) {
    AudioMgr::playSound(AudioMgr::allUIEffect::Function);
    if (tipsType == TipsType_ModeThree) {
        battleUI_.addPage(std::make_shared<GameTips>(battleUI_, GameTips::Guide{.pauses = true}));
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
    wait_ = growth;
}

void TipsBtnPanel::removeAllBtn() {
    tipsBtns.clear();
    places_.clear();
    removeChildren();
}
