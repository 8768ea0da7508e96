/*
 * Finds the table rows a standing tower can become and offers them on two reusable ring buttons.
 * show() fills in the rows, then the locks, and only then opens the ring, because each step reads
 * what the one before it set. A tap goes through onClickFirstBtn(), which either previews the row
 * with showNext() or buys it with onClickBuildBtn(). The chosen flag on the button is what tells
 * the first tap from the second. The standing tower is looked up again through tower() on each
 * tap, since it may vanish while the ring is open.
 */
#include "battleui/towers/TowerControlPanel.h"

#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/towers/RangeEllipse.h"
#include "battleui/towers/RingButton.h"
#include "battleui/towers/TowerDetailPanel.h"
#include "battleui/towers/TowerPreview.h"
#include "services/AudioMgr.h"
#include "tables/MapConfig.h"
#include "tables/TowerProperties.h"
#include "tables/WordLanguage.h"

namespace {
constexpr const char* arrow = "ui/fight/tower/levelup_Btn.png";

// The tower that this one becomes, `step` levels further.
std::string nextId(const TowerObject& tower, int step) {
    // The first five characters name the line and the level follows them: "160103" at level 3
    // gives "160104" for step 1 and "160105" for step 2.
    return tower.mainID_.substr(0, 5) + std::to_string(tower.row().level + step);
}

int highestLevel(const TowerObject& tower) {
    const TowerLimit* limit = BattleDataManager::getConfig().limitOf(tower.getDefineId());
    // A tower without an entry in the level's limits stays at level 1, so its upgrades count as
    // too high.
    return limit ? limit->level : 1;
}
}  // namespace

bool TowerControlPanel::canUpgrade(const TowerObject& tower) {
    constexpr int lastBeforeFinalForms = 3;
    const TowerRow* next = TowerProperties.find(nextId(tower, 1));
    // The null check must stand first, as the later tests read the row. Gold exactly equal to the
    // price is enough.
    return next && tower.row().level <= lastBeforeFinalForms && next->level <= highestLevel(tower) &&
           next->levelGold <= BattleDataManager::getGoldCount();
}

TowerControlPanel::TowerControlPanel() {
    name = "TowerControlPanel";
    constexpr double scaleOnDesktop = 0.85;
    nextRange_ = &addRange("ui/fight/tower/fireRange2.png");
    for (Upgrade& upgrade : upgrades_) {
        upgrade.button =
            &addButton(&upgrade == &upgrades_[0] ? "upgrade1" : "upgrade2", arrow, scaleOnDesktop);
        // The handler keeps a reference to the array element, so the panel must stay at one
        // address for as long as its buttons live.
        upgrade.button->onClick([this, &upgrade](Node&) { onClickFirstBtn(upgrade); });
    }
}

void TowerControlPanel::show(TowerLocationBehavior& slot, bool isTaught) {
    // The slot must hold a tower here; the pointer is dereferenced without a test.
    const auto& standing = static_cast<const TowerObject&>(*slot.tower);
    arrange(standing);
    checkLevelLimits(standing);
    openOn(slot);
    pointAt(isTaught ? upgrades_[0].button : nullptr);
}

void TowerControlPanel::arrange(const TowerObject& tower) {
    auto& [first, second] = upgrades_;
    // Only a third-level tower has two ways to go. Below that there is one upgrade on the left and
    // the sale on the right; with two upgrades these move up and the sale goes beneath them.
    const bool branches = tower.row().level == 3;
    first.next = TowerProperties.find(nextId(tower, 1));
    second.next = branches ? TowerProperties.find(nextId(tower, 2)) : nullptr;
    first.button->setPosition(branches ? Vec2{-75, 60} : Vec2{-80, 0});
    second.button->setPosition({75, 60});
    removeBtn->setPosition(branches ? Vec2{0, -80} : Vec2{80, 0});
    for (const Upgrade& upgrade : upgrades_) {
        upgrade.button->setVisible(upgrade.next);
        if (!upgrade.next) continue;
        // The same buttons serve every tower, so the picture is set each time, or the arrow would
        // give way to a final form left over from an earlier opening.
        upgrade.button->setPicture(branches ? "ui/fight/tower/" + upgrade.next->mainID + ".png" : arrow);
        upgrade.button->setPrice(upgrade.next->levelGold);
    }
}

void TowerControlPanel::checkLevelLimits(const TowerObject& tower) {
    // A next row of level 3 under a limit of 2 is locked, but its button still shows.
    for (const Upgrade& upgrade : upgrades_)
        if (upgrade.next) upgrade.button->setLocked(upgrade.next->level > highestLevel(tower));
}

void TowerControlPanel::updateOffers() {
    for (const Upgrade& upgrade : upgrades_) upgrade.button->setGold(BattleDataManager::getGoldCount());
}

// The tower to come stays in sight until the ring closes.
void TowerControlPanel::clearChoice() {
    for (const Upgrade& upgrade : upgrades_) upgrade.button->setChosen(false);
    nextRange_->setVisible(false);
}

void TowerControlPanel::closed() {
    // Undoes the hiding done in showNext(). If the tower is gone, or has no view, there is nothing
    // to bring back.
    if (const TowerObject* standing = tower(); standing && standing->getView())
        standing->getView()->setVisible(true);
}

void TowerControlPanel::onClickFirstBtn(const Upgrade& clicked) {
    if (!isOpen()) return;
    removeBtn->setChosen(false);
    if (clicked.button->isLocked()) {
        // A locked upgrade also drops the choice of the other one, so a later tap there previews
        // again and does not buy.
        clearChoice();
        return clicked.button->refuse(WordLanguage("Limited"));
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
    // This must come before the new choice is marked, because it clears both buttons and hides the
    // range.
    clearChoice();
    chosen.button->setChosen(true);
    nextRange_->setRange(chosen.next->fireRange);
    nextRange_->setVisible(true);
    const TowerPreview preview = previewOf(chosen.next->mainID);
    // The offset counts from the slot while the preview is placed relative to the ring. With the
    // slot at (300, 200), the ring at (300, 220) and an offset of (0, 30), the picture goes to (0,
    // 10).
    showPreview(preview.picture, standing->position() + preview.offset - place());
    if (standing->getView()) standing->getView()->setVisible(false);
    box<TowerDetailPanel>().show(*chosen.next, standing->position());
}

void TowerControlPanel::onClickBuildBtn(const Upgrade& chosen) {
    TowerObject* standing = tower();
    if (!standing) return;
    // Gold is tested only on the second tap, so a tower too dear to buy can still be looked at.
    if (!chosen.button->isAffordable()) return chosen.button->refuseForGold();
    const std::string next = chosen.next->mainID;
    // The ring closes while the old tower still stands, so that closed() can find it by its id;
    // the upgrade comes last.
    hide();
    rt->upgradeTower(*standing, next);
}
