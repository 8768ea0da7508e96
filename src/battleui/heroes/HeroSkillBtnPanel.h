#pragma once
// The heroes' skills that the player drops on the map: a tap on a ready one takes it into the hand, the next
// tap on the map casts it there. On the first evening the player is taught how.

#include <array>
#include <memory>
#include <optional>
#include <vector>

#include "battleui/BattlePanel.h"

class BattleUI;
class HeroSkillButton;
class Widget;

class HeroSkillBtnPanel : public BattlePanel {
 public:
    explicit HeroSkillBtnPanel(BattleUI& battleUI);

    // Once, as soon as the heroes know their skills.
    void show();
    void tick(double seconds) override;
    void onRestart() override;

    void selectCancel();
    void updateXingHuaCount();
    // The first that could be cast now, or null.
    Widget* readySkill() const;

    // --- The lesson: two seconds after it is asked for, as soon as monsters come by, the battle stands still
    // until the skill is cast on them, or until the player has tapped elsewhere a few times.
    bool needSkillGuide = false;
    void fourRoundStart();
    void skillGuideOver();
    void tappedElsewhere();

 private:
    void addSlot(int slot);
    void lockSlots();
    void onButtonClicked(std::size_t slot);
    void guideTheTap();
    void guideTheCast();
    void clearGuide();
    bool hasTargets() const;
    Vec2 middleOfCrowd(double light) const;

    BattleUI& battleUI_;
    std::array<Node*, 3> slots_{}, locks_{};
    std::vector<HeroSkillButton*> skillBtns;
    double oldtime = 0;  // s until the covers of resting skills are drawn anew
    std::optional<double> fourRoundStartTime;
    std::vector<std::weak_ptr<Node>> guide_;  // hand, sign, darkness
    bool wasHandSeen_ = false;
    int refusals_ = 0;
};
