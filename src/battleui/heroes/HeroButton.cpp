#include "battleui/heroes/HeroButton.h"

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/HeroBehavior.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/Tomb.h"
#include "battleui/BattlePanel.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/widgets/Bar.h"
#include "services/Flourish.h"
#include "services/Settings.h"
#include "tables/WordLanguage.h"

namespace {
const std::string folder = "ui/fight/heroControl/", portraits = "ui/Icons/heroIcon/";
constexpr Vec2 middle{52, 52};
constexpr int behind = -1;
constexpr double full = 100;
}  // namespace

HeroButton::HeroButton(const ObjectBase& hero) {
    setAnchor({0.5, 0.5});
    setSize({middle.x * 2, middle.y * 2});
    halo_ = &addPart(folder + "heroSelect.png", {}, behind);
    rays_ = &addPart(folder + "heroSelect2.png", {}, behind);
    rays_->run(forever(rotateBy(1, 360)));
    constexpr Vec2 aside{48, 0};
    addPart(folder + "heroExpOut.png", -aside).setFlipped(true, false);
    addPart(folder + "heroExpOut.png", aside);
    hp_ = &addBar(folder + "heroHp.png", -aside);
    exp_ = &addBar(folder + "heroExp.png", aside);
    addPart(folder + "heroBtnBg.png");
    addPart(portraits + hero.mainID_ + ".png");
    grey_ = &addBar(portraits + hero.mainID_ + "hui.png", {});
    const TextStyle red{.size = 30, .colour = {255, 92, 70}, .outline = 3, .font = GLOBAL_FONTNAME};
    relive_ = &add(std::make_shared<Label>(WordLanguage("Relive"), red));
    relive_->setPosition(middle);
    relive_->run(forever(sequence(scaleTo(0.3, 1.2), scaleTo(0.3, 0.85))));
    flag_ = &addPart(folder + hero.mainID_ + "_LvImg.png", {0, -52});
    level_ = &flag_->add(figures("", 22));
    level_->setPosition(flag_->size().middle());
    setSelected(false);
    show(hero, nullptr);
}

Sprite& HeroButton::addPart(const std::string& picture, Vec2 fromMiddle, int zOrder) {
    Sprite& part = add(std::make_shared<Sprite>(picture), zOrder);
    part.setPosition(middle + fromMiddle);
    return part;
}

Bar& HeroButton::addBar(const std::string& picture, Vec2 fromMiddle) {
    Bar& bar = add(std::make_shared<Bar>(picture, Bar::Up));
    bar.setPosition(middle + fromMiddle);
    return bar;
}

void HeroButton::show(const ObjectBase& hero, const Tomb* tomb) {
    using namespace BattleDataManager;
    const auto& self = *hero.get<HeroBehavior>();
    const auto& life = *hero.get<DestroyedBehavior>();
    hp_->setPercent(full * life.getHp() / life.getMaxHp());
    const bool isAway = self.leftFrom.has_value();
    grey_->setVisible(self.isDead_ || isAway);
    relive_->setVisible(self.isDead_);
    if (self.isDead_) {
        const bool isWaiting = tomb && tomb->allReviveTime > 0;
        grey_->setPercent(isWaiting ? full * tomb->reviveTime / tomb->allReviveTime : full);
        return;
    }
    if (isAway) grey_->setPercent(full);
    const bool isHighest = self.level_ == getMaxHeroLevel();
    exp_->setPercent(isHighest ? full : full * self.exp_ / getHeroLevelNeedExp(self.level_ + 1));
    const std::string level = std::to_string(self.level_);
    if (level_->text() == level) return;
    if (self.level_ > 1) popIn(*flag_);
    level_->setText(level);
}

void HeroButton::addBond(const std::string& icon) {
    constexpr double apart = 25;
    Sprite& bond = addPart("ui/Icons/groupIcon/" + icon + ".png", {34 + apart * bonds_++, -52});
    bond.setScale(0.2);
}

void HeroButton::setSelected(bool selected) {
    halo_->setVisible(selected);
    rays_->setVisible(selected);
}
bool HeroButton::isSelected() const { return halo_->isVisible(); }
