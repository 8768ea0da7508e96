#pragma once
// The ring that opens on an empty slot: one button for each kind of tower that the level allows. The first
// tap on a button shows how the tower would stand there, how far it would reach and what it can do; the
// second builds it.

#include <string>
#include <vector>

#include "battleui/towers/CommandRing.h"

class RingButton;
class TowerLocationBehavior;
struct TowerRow;

class TowerSelectPanel : public CommandRing {
 public:
    TowerSelectPanel();

    // A hand points at the tower that a new player is to build, if there is one.
    void show(TowerLocationBehavior& slot, const std::string& taught = {});

    // What the level lets build, and where in the ring.
    struct Offer {
        const TowerRow* tower;
        int num;  // how many may stand at once
        std::string picture;
        Vec2 place;
    };
    static std::vector<Offer> offers();

    struct TowerButton {
        RingButton* button;
        const TowerRow* tower;
        int num;
    };
    std::vector<TowerButton> towerBtns;

 protected:
    void update() override;

 private:
    // Null when nothing can be built there any more.
    TowerLocationBehavior* slot() const;
    void onClickTowerBtn(const TowerButton& clicked);
    void select(const TowerButton& chosen);
    void onClickBuild(const TowerButton& chosen);

    std::string slotId_, buildId;
    RangeEllipse* range_;
};
