#pragma once
// The row of round buttons at the top of the screen that open what is new: the card of a monster that the
// player has never met, and in mode 3 the rules once more. A card's button goes when it was tapped, and the
// others close up; the rules stay. They make way for slots.

#include <string>
#include <vector>

#include "battleui/BattlePanel.h"

class BattleUI;

class TipsBtnPanel : public BattlePanel {
 public:
    explicit TipsBtnPanel(BattleUI& battleUI);
    void tick(double seconds) override;

    // TipsType_NewEnemy with its monster, or TipsType_ModeThree.
    void addOneBtn(int tipsType, const std::string& monster = {});
    void removeAllBtn();
    // Where the first button stands, on the screen.
    Vec2 firstPlace() const;

 private:
    void onTipsBtnClick(Node& item, int tipsType, const std::string& monster);
    void closeUp(Node& gone);
    std::vector<Vec2> slotsOnScreen() const;
    bool isOver(const std::vector<Vec2>& slots, double x) const;
    std::vector<double> places() const;

    BattleUI& battleUI_;
    std::vector<Node*> tipsBtns;  // from the left
    std::vector<double> places_;  // to which they go
    double wait_ = 0;             // until they do
};
