/*
 * Turns the level's tower limits into buttons once, at construction, and reuses them for each slot
 * the ring opens on. show() resets the choice and works out the locks, while update() refreshes
 * the gold and hides the ring once slot() finds the place unusable. The id in buildId links the
 * two taps: a tap on a different tower selects it, and a tap on the same one builds it.
 */
#include "battleui/towers/TowerSelectPanel.h"

#include <algorithm>

#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/towers/RangeEllipse.h"
#include "battleui/towers/RingButton.h"
#include "battleui/towers/TowerDetailPanel.h"
#include "battleui/towers/TowerPreview.h"
#include "engine/nodes/Sprite.h"
#include "services/AudioMgr.h"
#include "tables/MapConfig.h"
#include "tables/TowerObjectsProperties.h"
#include "tables/TowerProperties.h"
#include "tables/WordLanguage.h"

namespace {
// The middle of a tower, above its slot.
constexpr double TOWER_PRE_DIFF = 20;
}  // namespace

std::vector<TowerSelectPanel::Offer> TowerSelectPanel::offers() {
    constexpr Vec2 places[] = {{0, 80}, {-70, -50}, {70, -50}};
    std::vector<Offer> found;
    for (const TowerLimit& limit : BattleDataManager::getConfig().towerLimit) {
        const TowerRow* tower = TowerProperties.find(limit.id);
        const TowerObjectRow* look = TowerObjectsProperties.find(limit.id);
        // Limits without a row in both tables are passed over and take up no place. If the second
        // of five limits has no row, the first, third and fourth fill the three places and the
        // fifth is left out.
        if (!tower || !look || found.size() == std::size(places)) continue;
        found.push_back({tower, limit.num, "ui/fight/tower/" + look->towerId + ".png", places[found.size()]});
    }
    return found;
}

TowerSelectPanel::TowerSelectPanel() : CommandRing("ui/fight/tower/towerCircle.png") {
    name = "TowerSelectPanel";
    range_ = &addRange("ui/fight/tower/fireRange2.png");
    for (const auto& [tower, num, picture, place] : offers()) {
        RingButton& button = addButton(tower->mainID, picture, 0.9);
        button.setPrice(tower->levelGold);
        button.setPosition(place);
        const TowerButton entry{&button, tower, num};
        // The handler takes a copy of the entry, because a reference into towerBtns would dangle
        // when the vector grows.
        button.onClick([this, entry](Node&) { onClickTowerBtn(entry); });
        towerBtns.push_back(entry);
    }
}

void TowerSelectPanel::show(TowerLocationBehavior& slot, const std::string& taught) {
    AudioMgr::playSound("Arataki");
    slotId_ = slot.object.id_;
    // Forgetting the last choice makes the first tap after reopening a preview, even on the tower
    // chosen before.
    buildId.clear();
    range_->setVisible(false);
    for (const auto& [button, tower, num] : towerBtns) {
        button->setChosen(false);
        // Counted once per opening. With a limit of 2, a second standing tower locks the button; a
        // limit of 0 locks it from the start.
        button->setLocked(BattleDataManager::getTowerNum(tower->mainID) >= num);
    }
    const auto shown = std::ranges::find(towerBtns, taught, [](auto& entry) { return entry.tower->mainID; });
    pointAt(shown == towerBtns.end() ? nullptr : shown->button);
    open(slot.object.position() + Vec2{0, TOWER_PRE_DIFF});
}

TowerLocationBehavior* TowerSelectPanel::slot() const {
    const ObjectBase* object = rt->map_.getObject(slotId_);
    auto* slot = object ? object->get<TowerLocationBehavior>() : nullptr;
    // A slot that has been built on or locked since the ring opened counts as none, just like one
    // that has left the map.
    return slot && !slot->tower && !slot->isLock ? slot : nullptr;
}

void TowerSelectPanel::update() {
    if (!slot()) return hide();
    for (const auto& entry : towerBtns) entry.button->setGold(BattleDataManager::getGoldCount());
}

void TowerSelectPanel::onClickTowerBtn(const TowerButton& clicked) {
    if (!isOpen() || !slot()) return;
    // The reason depends on the limit: a positive one has been used up, while at zero the tower is
    // not allowed at all.
    if (clicked.button->isLocked())
        return clicked.button->refuse(WordLanguage(clicked.num > 0 ? "EnoughTowers" : "Limited"));
    if (clicked.tower->mainID == buildId)
        onClickBuild(clicked);
    else
        select(clicked);
}

void TowerSelectPanel::select(const TowerButton& chosen) {
    AudioMgr::playSound(AudioMgr::allUIEffect::Choice);
    buildId = chosen.tower->mainID;
    for (const auto& entry : towerBtns) entry.button->setChosen(entry.button == chosen.button);
    range_->setRange(chosen.tower->fireRange);
    range_->setVisible(true);
    const TowerPreview preview = previewOf(buildId);
    // The ring sits 20 above the slot, so that much is taken off: an offset of (0, 30) from the
    // slot becomes (0, 10) in the ring.
    showPreview(preview.picture, preview.offset - Vec2{0, TOWER_PRE_DIFF});
    // slot() is not tested here; onClickTowerBtn() has already made sure of it.
    box<TowerDetailPanel>().show(*chosen.tower, slot()->object.position());
}

void TowerSelectPanel::onClickBuild(const TowerButton& chosen) {
    // The choice stays after this refusal, so another tap tries to build again.
    if (!chosen.button->isAffordable()) return chosen.button->refuseForGold();
    rt->buildTower(*slot(), buildId);
    hide();
}
