#include "battleui/heroes/HeroSkillButton.h"

#include "engine/nodes/Sprite.h"
#include "engine/widgets/Bar.h"
#include "services/animation/EffectAniCache.h"
#include "tables/SkillProperties.h"

namespace {
const std::string folder = "ui/fight/heroSkill/";
constexpr Vec2 middle{56, 56};
constexpr int charges = 5;
}  // namespace

HeroSkillButton::HeroSkillButton(const SkillRow& skill) : skillID(skill.mainID) {
    setAnchor({0.5, 0.5});
    setSize({middle.x * 2, middle.y * 2});
    const auto put = [this](auto part) {
        auto& added = add(std::move(part));
        added.setPosition(middle);
        return &added;
    };
    frame_ = put(std::make_shared<Sprite>(folder + "skillBg.png"));
    icon_ = put(std::make_shared<Sprite>("ui/Icons/heroSkillIcon/" + skill.icon + ".png"));
    const EffectAniCache::Effect ready = EffectAniCache::getEffectAniCache("eff_cdup", true);
    cdOnEff_ = put(ready.sprite);
    mask_ = put(std::make_shared<Sprite>(folder + "cooldown-old.png"));
    progress_ = put(std::make_shared<Bar>(folder + "cooldown.png", Bar::Up));
    selected_ = put(std::make_shared<Sprite>(folder + "skillSelected.png"));
    add(std::make_shared<Sprite>(folder + skill.icon + "_flag.png")).setPosition(middle + Vec2{-44, 40});
    setRest(0);
    setSelected(false);
}

void HeroSkillButton::setRest(double share) {
    constexpr Colour dull{125, 125, 125};
    frame_->setColour(share > 0 ? dull : white);
    icon_->setGrey(share > 0);
    mask_->setVisible(share > 0);
    cdOnEff_->setVisible(share <= 0);
    progress_->setPercent(share * 100);
}

void HeroSkillButton::setSelected(bool selected) const { selected_->setVisible(selected); }

void HeroSkillButton::setCharges(int count) {
    constexpr double apart = 20;
    for (int i = static_cast<int>(insideImgs_.size()); i < charges; ++i) {
        Sprite& frame = add(std::make_shared<Sprite>("ui/fight/fwq.png"));
        frame.setPosition(middle + Vec2{(i - charges / 2) * apart, 66});
        Sprite& lit = frame.add(std::make_shared<Sprite>("ui/fight/fwq2.png"));
        lit.setPosition(frame.size().middle());
        insideImgs_.push_back(&lit);
    }
    for (int i = 0; i < charges; ++i) insideImgs_[i]->setVisible(i < count);
}
