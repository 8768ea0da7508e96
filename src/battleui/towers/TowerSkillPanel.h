#pragma once
// The ring around a tower in its final form: learn its two talents level by level, or sell it. The first tap
// on a talent tells what it does, the second learns it.

#include <array>

#include "battleui/towers/TowerRing.h"

class Sprite;

class TowerSkillPanel : public TowerRing {
 public:
    TowerSkillPanel();

    void show(TowerLocationBehavior& slot);

 protected:
    void updateOffers() override;
    void clearChoice() override;

 private:
    struct Talent {
        int index;
        RingButton* button = nullptr;
        std::array<Sprite*, 3> marks{};  // one for each level learned
    };
    void addTalent(Talent& talent);
    void arrange(const Talent& talent, const TowerObject& tower);
    void onClickSkillBtn(const Talent& clicked);

    std::array<Talent, 2> talents_{Talent{1}, Talent{2}};
};
