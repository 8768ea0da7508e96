#pragma once
// The heroes at the left edge. A tap on a living one chooses it, and the next tap on the map sends it there;
// a tap on a dead one offers its return for diamonds. When a hero falls for the first time ever, the player
// is shown how to call it back.

#include <array>
#include <memory>

#include "battleui/BattlePanel.h"

class BattleUI;
class HeroButton;

class HeroControlPanel : public BattlePanel {
 public:
    explicit HeroControlPanel(BattleUI& battleUI);

    void setRuntime(MapRuntime& runtime) override;
    void tick(double seconds) override;
    void onRestart() override;

    // Heroes are counted from 0, in the order of the line-up. Only one can be selected.
    void setSelected(bool selected, int hero);
    void cancelSeletAll();
    // The first hero's button rests while the first skill is taught.
    void setTouchable(bool touchable);
    // A tap, or a key.
    void heroBtnClicked(int hero);

 private:
    void addSeat(int seat);
    void addBonds();
    void guideHeroRelive(int hero);

    BattleUI& battleUI_;
    std::array<HeroButton*, 3> buttons_{};  // null: nobody sits there
    std::array<double, 3> fallenFor_{};     // s
    std::weak_ptr<Node> guide_;
    bool guideWasRefused_ = false;  // in this battle
};
