#pragma once
// Parts of the interface that are still to be built. What the others ask of them stands here already and does
// nothing; whoever builds one gives it files of its own.

#include <string>

#include "battleui/BattlePanel.h"

class ObjectBase;
class RangeObject;

// Items to be used in battle, at the right edge. They wait out of view until they are asked in.
class RMBSkillBtnPanel : public BattlePanel {
 public:
    void show() {}
    void onShowBtnClicked() {}
    void updateItemCount() {}
};

// Round buttons at the top that open a tip, such as the card of a new monster.
class TipsBtnPanel : public BattlePanel {
 public:
    void addOneBtn(int /*tipsType*/, const std::string& /*monster*/ = {}) {}
    void removeAllBtn() {}
};

// What a mechanism on the map can do.
class SkillRangePanel : public BattlePanel {
 public:
    SkillRangePanel() { setVisible(false); }
    void show(RangeObject& /*mechanism*/) {}
    void hide() {}
};

// Things that fall from above and can be picked up.
class FlyBtnPanel : public BattlePanel {
 public:
    void createFlyBtn(int /*flyBtnType*/) {}
};
