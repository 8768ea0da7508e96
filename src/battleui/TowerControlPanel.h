#pragma once
// The ring around a tower of level 1 to 3: upgrade it (a third-level tower into one of two final forms), or
// sell it. The first tap on an upgrade shows the tower to come in place of the present one, the second buys
// it.

#include <array>
#include <string>

#include "battleui/CommandRing.h"

class ObjectBase;
class RingButton;
class TowerLocationBehavior;
class TowerObject;
struct TowerRow;

class TowerControlPanel : public CommandRing {
 public:
    TowerControlPanel();

    // A new player may be taught to upgrade it.
    void show(TowerLocationBehavior& slot, bool isTaught = false);
    // Whether this level and the player's gold allow the next level, which is no final form yet.
    static bool canUpgrade(const TowerObject& tower);

 protected:
    void update() override;
    void closed() override;

 private:
    // The tower that the ring is open on, or null when it is gone.
    TowerObject* tower() const;
    void arrange(const TowerObject& tower);
    void checkLevelLimits(const TowerObject& tower);

    struct Upgrade {
        RingButton* button;
        const TowerRow* next = nullptr;  // none: there is no such upgrade
    };
    void onClickFirstBtn(const Upgrade& clicked);
    void onClickSceondBtn();
    void onClickBuildBtn(const Upgrade& chosen);
    void showNext(const Upgrade& chosen);
    void clearChoice();

    std::string slotId_, towerId_;
    std::array<Upgrade, 2> upgrades_;
    RingButton* removeBtn;
    RangeEllipse* range_;
    RangeEllipse* nextRange_;
};
