#pragma once
// A small sign with an arrow under it that points at the next thing to tap: a slot, an altar, a button. It
// breathes, and stands with the tip of its arrow where it is put, or hangs from there where it has no room
// above. A tap on its words is one on what it points at.

#include <functional>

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

class Widget;

class TipsBoxPanel : public Node {
 public:
    // Over a button, which then hears such taps; whoever puts it over the map asks isOnWords.
    explicit TipsBoxPanel(TipsBox words, Widget* button = nullptr);
    void hang(bool isBelow);
    // Whoever tapped before he could read them means what he saw there.
    bool isOnWords(Vec2 stagePoint) const { return wasRead_ && box_->covers(stagePoint); }
    // The words step aside from where they would be hidden, as far as the arrow reaches. False when that does
    // not help; then they stay.
    bool stepAside(const std::function<bool(const Rect&)>& isHidden);

 private:
    Node* sign_;
    Node* box_;
    Node* arrow_;
    bool wasRead_ = false;
};
