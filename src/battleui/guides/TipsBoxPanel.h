#pragma once
// A small sign with an arrow under it that points at the next thing to tap: a slot, an altar, a button. It
// breathes, takes no touches, and stands with the tip of its arrow where it is put.

#include "engine/nodes/Node.h"

enum class TipsBox {
    ClickToStart,
    ClickSkillBtn,
    ClickToBuildTower,
    BuildMagicTower,
    BuildBurstTower,
    CallSummon,
    Upgrade,
    CastSkillHere,
    ChooseHero,
    SendHeroHere
};

class TipsBoxPanel : public Node {
 public:
    explicit TipsBoxPanel(TipsBox words);
};
