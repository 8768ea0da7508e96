#pragma once
// What the rings around towers have in common: they stay with their tower, close when it freezes or is gone,
// and offer to sell it.

#include <string>

#include "battleui/towers/CommandRing.h"

class RangeEllipse;
class RingButton;
class TowerLocationBehavior;
class TowerObject;

class TowerRing : public CommandRing {
 protected:
    TowerRing();

    void openOn(const TowerLocationBehavior& slot);
    // The tower that the ring is open on, or null when it is gone.
    TowerObject* tower() const;
    void update() override;
    // The player's gold counts for what it offers.
    virtual void updateOffers() = 0;
    // Of all but the sale.
    virtual void clearChoice() = 0;

    RingButton* removeBtn;

 private:
    void onClickRemoveBtn();

    std::string slotId_, towerId_;
    RangeEllipse* range_;
};
