#pragma once
// The row of round buttons at the top of the screen that open what is new: the card of a monster that the
// player has never met, and in mode 3 the rules once more. A card's button goes when it was tapped, and the
// others close up; the rules stay.

#include <string>
#include <vector>

#include "battleui/BattlePanel.h"

class BattleUI;

class TipsBtnPanel : public BattlePanel {
 public:
    explicit TipsBtnPanel(BattleUI& battleUI);

    // Whoever has a skill, a hero or soldiers in his hand means the map below them.
    void tick(double seconds) override;

    // TipsType_NewEnemy with its monster, or TipsType_ModeThree.
    void addOneBtn(int tipsType, const std::string& monster = {});
    void removeAllBtn();
    // Where the first button stands, on the screen.
    Vec2 firstPlace() const;

 private:
    void onTipsBtnClick(Node& item, int tipsType, const std::string& monster);
    void closeUp(Node& gone);
    Vec2 placeOf(std::size_t index) const;
    // Everybody goes to his place.
    void arrange(double after);

    BattleUI& battleUI_;
    std::vector<Node*> tipsBtns;  // from the left
};
