#include "battle/behaviors/DestroyedBehavior.h"

#include <algorithm>
#include <cmath>

#include "battle/behaviors/HeroBehavior.h"
#include "battle/map/LifeLine.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillFactory.h"
#include "engine/data/Log.h"

DestroyedBehavior::DestroyedBehavior(ObjectBase& owner) : BehaviorBase(owner) {}
DestroyedBehavior::~DestroyedBehavior() = default;

double DestroyedBehavior::getMaxHp() const { return object.attributes.maxHp; }

void DestroyedBehavior::reset() {
    object.attributes.maxHp = std::max(1.0, std::trunc(object.attributes.maxHp));
    hp_ = getMaxHp();
    destroyed_ = false;
}

void DestroyedBehavior::setHp(double hp) {
    if (hp < 0 || hp > getMaxHp()) broken("DestroyedBehavior.setHp() - invalid hp " + std::to_string(hp));
    hp_ = hp;
    destroyed_ = hp_ <= 0;
}

void DestroyedBehavior::changeMaxHp(double maxHp) {
    hp_ += maxHp - getMaxHp();
    object.attributes.maxHp = maxHp;
}

void DestroyedBehavior::decreaseHp(double amount) {
    if (destroyed_) return;
    if (auto* hero = object.get<HeroBehavior>()) hero->backInFight();
    if (amount < 0) broken("DestroyedBehavior.decreaseHp() - invalid amount " + std::to_string(amount));
    // Skills look at the whole blow, also when a shield takes it.
    SkillFactory::checkHpTriggerSkill(object, std::max(0.0, hp_ - amount) / getMaxHp());
    hp_ = std::max(0.0, hp_ - BuffBase::absorbDamage(object, amount));
    destroyed_ = hp_ <= 0;
    showHp();
}

void DestroyedBehavior::increaseHp(double amount) {
    const bool isElf = object.mainID_ == "100107";  // to be let go, not to be healed
    if (destroyed_ || isElf) return;
    if (amount < 0) broken("DestroyedBehavior.increaseHp() - invalid amount " + std::to_string(amount));
    hp_ = std::min(hp_ + amount, getMaxHp());
    showHp();
}

// --- The bar. Towers have none: nobody attacks them.

void DestroyedBehavior::createView(const MapLayers& layers) {
    if (object.campId_ == TOWER_CAMP) return;
    const bool isFriend = object.campId_ == HERO_CAMP, isHero = isFriend && !object._isSoldier;
    // Those of heroes are all alike, the others fit the body, and can be read on small ones, too.
    constexpr double narrowest = 28;
    const double width = isHero ? 0 : std::max(narrowest, object.radius_ * 1.1);
    bar_ = std::make_unique<LifeLine>(
        *layers.batch, isHero ? "ui/fight/lifeLine/heroHpOut.png" : "ui/fight/lifeLine/heroHpOut2.png",
        isFriend ? "ui/fight/lifeLine/heroHp.png" : "ui/fight/lifeLine/monsterHp.png", width);
    if (isFriend) bar_->bringForward();
    updateView();
}

void DestroyedBehavior::showHp() {
    if (!bar_) return;
    bar_->setShare(hp_ / getMaxHp());
    bar_->setVisible(object.isVisible() && hp_ > 0);
}

void DestroyedBehavior::updateView() {
    showHp();
    fastUpdateView();
}

void DestroyedBehavior::fastUpdateView() {
    if (!bar_) return;
    const Vec2 middle = object.seenCentre();
    const double top = middle.y + object.radius_ + object.barOffsetY_;
    bar_->setPosition({middle.x - bar_->getWidth() / 2, top + HP_BAR_OFFSET_Y});
}

void DestroyedBehavior::removeView() { bar_.reset(); }
void DestroyedBehavior::setVisible(bool /*visible*/) { showHp(); }
