#pragma once
// The ring around an altar: three summons, each for gold, and the plunder, once the altar is full. A chosen
// summon waits for its place, which the next tap on the map gives within the altar's reach.

#include <array>
#include <optional>
#include <string>

#include "battleui/towers/CommandRing.h"

class BattleUI;
class RingButton;
class TowerObject;

class SoldierTowerPanel : public CommandRing {
 public:
    explicit SoldierTowerPanel(BattleUI& battleUI);

    // A new player may be taught to call somebody.
    void show(TowerObject& altar, bool isTaught = false);
    // That the ring was opened on last, or null when it is gone.
    TowerObject* altar() const;

 protected:
    void update() override;
    void closed() override;

 private:
    void addSummon(int summon);
    void addPlunder();
    void onClickSoldierBtn(int summon);
    void onClickPlunderBtn();
    // 1 to 3, 0 for none.
    void choose(int summon);
    void clearRoad(int chosen);
    void teach(int chosen);
    std::optional<Vec2> placeOnTheRoad() const;
    bool isSeen(Vec2 mapPlace) const;
    bool lives(const TowerObject& altar, int summon) const;

    BattleUI& battleUI_;
    std::string altarId_;
    bool isTaught_ = false;
    RangeEllipse* range_;
    struct Summon {
        RingButton* button;
        Node* aliveEff;  // shines while soldiers of this summon live
    };
    std::array<Summon, 3> summons_{};
    RingButton* plunder_;
    Node* ready_;
};
