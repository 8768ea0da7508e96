#pragma once
// Parts of the interface that are still to be built. What the others ask of them stands here already and does
// nothing; whoever builds one gives it files of its own.

#include <string>

#include "battleui/BattlePanel.h"

class ObjectBase;

// Round buttons at the top that open a tip, such as the card of a new monster.
class TipsBtnPanel : public BattlePanel {
 public:
    void addOneBtn(int /*tipsType*/, const std::string& /*monster*/ = {}) {}
    void removeAllBtn() {}
};
