#pragma once
// What a mechanism on the map can do: a button for each of its skills, around it. One tap casts the skill.

#include <array>
#include <string>

#include "battleui/BattlePanel.h"

class Button;
class RangeObject;

class SkillRangePanel : public BattlePanel {
 public:
    SkillRangePanel();

    void show(RangeObject& skillRange);
    void hide() { setVisible(false); }
    // Stays over the mechanism while the map is dragged.
    void tick(double seconds) override;
    bool isOver(const Rect& place) const;

 private:
    void onClickBuildBtn(std::size_t skill);

    std::array<Button*, 3> buttons_{};
    std::string mechanism_;
};
