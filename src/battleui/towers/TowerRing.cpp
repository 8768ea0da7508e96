/*
 * Remembers the slot and the tower by id, not by pointer, and resolves them anew through tower()
 * whenever they are needed. openOn() sets both ids before the ring opens; update() then follows
 * the tower, or hides the ring, before it refreshes the offers.
 */
#include "battleui/towers/TowerRing.h"

#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/BuffBase.h"
#include "battleui/towers/RangeEllipse.h"
#include "battleui/towers/RingButton.h"
#include "services/AudioMgr.h"

TowerRing::TowerRing() : CommandRing("ui/fight/tower/towerCircle.png") {
    range_ = &addRange("ui/fight/tower/fireRange.png");
    removeBtn = &addButton("sell", "ui/fight/tower/sell_Btn.png", 0.85);
    removeBtn->onClick([this](Node&) { onClickRemoveBtn(); });
}

TowerObject* TowerRing::tower() const {
    const ObjectBase* slot = rt->map_.getObject(slotId_);
    auto* tower = slot ? static_cast<TowerObject*>(slot->get<TowerLocationBehavior>()->tower) : nullptr;
    // Comparing ids makes another tower on the same slot count as gone, so a tap cannot act on a
    // tower the ring was not opened for.
    return tower && tower->id_ == towerId_ ? tower : nullptr;
}

void TowerRing::openOn(const TowerLocationBehavior& slot) {
    const auto& standing = static_cast<const TowerObject&>(*slot.tower);
    slotId_ = slot.object.id_;
    towerId_ = standing.id_;
    clearChoice();
    removeBtn->setChosen(false);
    removeBtn->setGain(standing.refund());
    range_->setRange(standing.attributes.fireRange);
    range_->setVisible(true);
    open(standing.centre());
}

void TowerRing::update() {
    constexpr int frozen = 48;  // the slot of states in which a tower can do nothing
    const TowerObject* standing = tower();
    if (!standing || BuffBase::hasTimeBuff(*standing, frozen)) return hide();
    setPlace(standing->centre());
    updateOffers();
}

void TowerRing::onClickRemoveBtn() {
    if (!isOpen() || !tower()) return;
    // This leaves the sale's own choice alone, so the next test still tells whether this is the
    // first tap or the second.
    clearChoice();
    if (!removeBtn->isChosen()) {
        AudioMgr::playSound(AudioMgr::allUIEffect::Choice);
        return removeBtn->setChosen(true);
    }
    // tower() was found above, which proves that the slot object and its behavior are there to
    // dereference.
    rt->sellTower(*rt->map_.getObject(slotId_)->get<TowerLocationBehavior>());
    hide();
}
