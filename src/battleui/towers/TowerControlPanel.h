#pragma once
// The ring around a tower of level 1 to 3: upgrade it (a third-level tower into one of two final forms), or
// sell it. The first tap on an upgrade shows the tower to come in place of the present one, the second buys
// it.

#include <array>

#include "battleui/towers/TowerRing.h"

struct TowerRow;

class TowerControlPanel : public TowerRing {
 public:
    TowerControlPanel();

    // A new player may be taught to upgrade it.
    void show(TowerLocationBehavior& slot, bool isTaught = false);
    // Whether this level and the player's gold allow the next level, or a final form.
    static bool canUpgrade(const TowerObject& tower);

 protected:
    void updateOffers() override;
    void clearChoice() override;
    void closed() override;

 private:
    void arrange(const TowerObject& tower);
    void checkLevelLimits(const TowerObject& tower);

    struct Upgrade {
        RingButton* button;
        const TowerRow* next = nullptr;  // none: there is no such upgrade
    };
    void onClickFirstBtn(const Upgrade& clicked);
    void onClickBuildBtn(const Upgrade& chosen);
    void showNext(const Upgrade& chosen);

    std::array<Upgrade, 2> upgrades_;
    RangeEllipse* nextRange_;
};
