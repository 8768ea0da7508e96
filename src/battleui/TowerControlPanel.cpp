#include "battleui/TowerControlPanel.h"

#include <algorithm>

#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/BuffBase.h"
#include "battleui/RangeEllipse.h"
#include "battleui/RingButton.h"
#include "battleui/TowerPreview.h"
#include "services/AudioMgr.h"
#include "tables/MapConfig.h"
#include "tables/TowerProperties.h"

namespace {
constexpr int frozen = 48;  // the slot of states in which a tower can do nothing
constexpr const char* arrow = "ui/fight/tower/levelup_Btn.png";

// The tower that this one becomes, `step` levels further.
std::string nextId(const TowerObject& tower, int step) {
    return tower.mainID_.substr(0, 5) + std::to_string(tower.row().level + step);
}

int highestLevel(const TowerObject& tower) {
    const auto& limits = BattleDataManager::getConfig().towerLimit;
    const auto found = std::ranges::find(limits, tower.getDefineId().substr(0, 5) + "1", &TowerLimit::id);
    return found == limits.end() ? 1 : found->level;
}
}  // namespace

bool TowerControlPanel::canUpgrade(const TowerObject& tower) {
    constexpr int highestForm = 3;
    const TowerRow* next = TowerProperties.find(nextId(tower, 1));
    return next && next->level <= std::min(highestForm, highestLevel(tower)) &&
           next->levelGold <= BattleDataManager::getGoldCount();
}

TowerControlPanel::TowerControlPanel() : CommandRing("ui/fight/tower/towerCircle.png") {
    name = "TowerControlPanel";
    constexpr double scaleOnDesktop = 0.85;
    range_ = &addRange("ui/fight/tower/fireRange.png");
    nextRange_ = &addRange("ui/fight/tower/fireRange2.png");
    for (Upgrade& upgrade : upgrades_) {
        upgrade.button =
            &addButton(&upgrade == &upgrades_[0] ? "upgrade1" : "upgrade2", arrow, scaleOnDesktop);
        upgrade.button->onClick([this, &upgrade](Node&) { onClickFirstBtn(upgrade); });
    }
    removeBtn = &addButton("sell", "ui/fight/tower/sell_Btn.png", scaleOnDesktop);
    removeBtn->onClick([this](Node&) { onClickSceondBtn(); });
}

TowerObject* TowerControlPanel::tower() const {
    const ObjectBase* slot = rt->map_.getObject(slotId_);
    auto* tower = slot ? static_cast<TowerObject*>(slot->get<TowerLocationBehavior>()->tower) : nullptr;
    return tower && tower->id_ == towerId_ ? tower : nullptr;
}

void TowerControlPanel::show(TowerLocationBehavior& slot, bool isTaught) {
    slotId_ = slot.object.id_;
    towerId_ = slot.tower->id_;
    const auto& standing = static_cast<const TowerObject&>(*slot.tower);
    arrange(standing);
    checkLevelLimits(standing);
    clearChoice();
    pointAt(isTaught ? upgrades_[0].button : nullptr);
    removeBtn->setChosen(false);
    removeBtn->setGain(standing.row().sellGold);
    range_->setRange(standing.attributes.fireRange);
    range_->setVisible(true);
    open(standing.centre());
}

void TowerControlPanel::arrange(const TowerObject& tower) {
    auto& [first, second] = upgrades_;
    const bool branches = tower.row().level == 3;
    first.next = TowerProperties.find(nextId(tower, 1));
    second.next = branches ? TowerProperties.find(nextId(tower, 2)) : nullptr;
    first.button->setPosition(branches ? Vec2{-75, 60} : Vec2{-80, 0});
    second.button->setPosition({75, 60});
    removeBtn->setPosition(branches ? Vec2{0, -80} : Vec2{80, 0});
    for (const Upgrade& upgrade : upgrades_) {
        upgrade.button->setVisible(upgrade.next);
        if (!upgrade.next) continue;
        upgrade.button->setPicture(branches ? "ui/fight/tower/" + upgrade.next->mainID + ".png" : arrow);
        upgrade.button->setPrice(upgrade.next->levelGold);
    }
}

void TowerControlPanel::checkLevelLimits(const TowerObject& tower) {
    for (const Upgrade& upgrade : upgrades_)
        if (upgrade.next) upgrade.button->setLocked(upgrade.next->level > highestLevel(tower));
}

void TowerControlPanel::update() {
    const TowerObject* standing = tower();
    if (!standing || BuffBase::hasTimeBuff(*standing, frozen)) return hide();
    setPlace(standing->centre());
    for (const Upgrade& upgrade : upgrades_) upgrade.button->setGold(BattleDataManager::getGoldCount());
}

void TowerControlPanel::clearChoice() {
    for (const Upgrade& upgrade : upgrades_) upgrade.button->setChosen(false);
    nextRange_->setVisible(false);
}

void TowerControlPanel::closed() {
    if (const TowerObject* standing = tower(); standing && standing->getView())
        standing->getView()->setVisible(true);
}

void TowerControlPanel::onClickFirstBtn(const Upgrade& clicked) {
    if (!isOpen()) return;
    removeBtn->setChosen(false);
    if (clicked.button->isLocked()) {
        clearChoice();
        AudioMgr::playSound(AudioMgr::allUIEffect::Error);
        return;
    }
    if (clicked.button->isChosen())
        onClickBuildBtn(clicked);
    else
        showNext(clicked);
}

void TowerControlPanel::showNext(const Upgrade& chosen) {
    const TowerObject* standing = tower();
    if (!standing) return;
    AudioMgr::playSound(AudioMgr::allUIEffect::Choice);
    clearChoice();
    chosen.button->setChosen(true);
    nextRange_->setRange(chosen.next->fireRange);
    nextRange_->setVisible(true);
    const TowerPreview preview = previewOf(chosen.next->mainID);
    showPreview(preview.picture, standing->position() + preview.offset - place());
    if (standing->getView()) standing->getView()->setVisible(false);
    showDetails(*chosen.next, standing->position());
}

void TowerControlPanel::onClickBuildBtn(const Upgrade& chosen) {
    TowerObject* standing = tower();
    if (!standing) return;
    if (!chosen.button->isAffordable()) return chosen.button->refuseForGold();
    const std::string next = chosen.next->mainID;
    hide();
    rt->upgradeTower(*standing, next);
}

void TowerControlPanel::onClickSceondBtn() {
    TowerObject* standing = tower();
    if (!isOpen() || !standing) return;
    clearChoice();
    if (!removeBtn->isChosen()) {
        AudioMgr::playSound(AudioMgr::allUIEffect::Choice);
        return removeBtn->setChosen(true);
    }
    rt->sellTower(*rt->map_.getObject(slotId_)->get<TowerLocationBehavior>());
    hide();
}
