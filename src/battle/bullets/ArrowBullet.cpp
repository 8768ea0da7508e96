#include "battle/bullets/ArrowBullet.h"

#include <algorithm>

#include "battle/behaviors/CollisionBehavior.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/bullets/Burst.h"
#include "battle/bullets/Talents.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/ObjectEffect.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillBase.h"
#include "engine/data/Environment.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Sprite.h"
#include "services/animation/EffectAniCache.h"
#include "services/math2d.h"
#include "tables/StableGameProperties.h"
#include "tables/TowerTalentProperties.h"

namespace {
constexpr double gravity = -1400;
constexpr const char *fireArrow = "150206", *coin = "150102", *arrowTowers = "16010";

bool carriesPoison(const BulletRow& arrow) {
    return arrow.mainID == StableGameProperties().FOUR_LV_TOWER_BULLET_ID;
}
bool pinsSouls(const BulletRow& arrow) {
    return arrow.mainID == StableGameProperties().FIVE_LV_TOWER_BULLET_ID;
}

// Coins swell on their way.
ActionPtr swell(double seconds) { return sequence(scaleTo(seconds / 2, 1.2), scaleTo(seconds / 2, 0.5)); }
}  // namespace

ArrowBullet::ArrowBullet(Shot shot) : CurvedBulletBase(std::move(shot), gravity) {
    isRotateSelf_ = weaponConfig.isRotateSelf;
    const TowerTalentRow* talent = talentOf(source_, 2);
    if (talent && (carriesPoison(weaponConfig) || pinsSouls(weaponConfig)))
        changeBullet(weaponConfig, talent->changeBullets);
    createView();
    if (sprite_ && !isPicture(weaponConfig.bulletImages)) sprite_->setAnchor({0.8, 0.5});
    if (weaponConfig.mainID != coin) {
        scaleFlyTime();
    } else if (sprite_) {
        sprite_->setScale(0.5);
        sprite_->run(swell(flyTime_));
    }
}

// The row's time is that of a shot at full range.
void ArrowBullet::scaleFlyTime() {
    if (!source_) return;
    const Attributes& worth = source_->attributes;
    const double range = campId_ == TOWER_CAMP                             ? worth.fireRange
                         : campId_ == HERO_CAMP || campId_ == MONSTER_CAMP ? worth.fireVision
                                                                           : 0;
    if (range > 0) flyTime_ *= math2d::dist(start_, aimPoint(flyTime_ + delay_)) / range;
}

void ArrowBullet::land() {
    if (checkHit())
        hit();
    else
        showBrokenArrow();
}

// At a bare place it always arrives.
bool ArrowBullet::checkHit() const {
    if (!target_) return true;
    const auto* collision = target_->get<CollisionBehavior>();
    return (!collision || collision->isHittable()) &&
           math2d::dist(position_, target_->centre()) <= target_->radius_;
}

void ArrowBullet::hit() {
    showStuckArrow();
    if (weaponConfig.mainID == fireArrow) {
        blast();
        if (layer()) showEffectAt(*layer(), weaponConfig.bombImages, position_, BULLET_ZORDER);
        return;
    }
    if (isSkill()) {
        dealSkillAttack(target_);
        if (weaponConfig.mainID == coin && target_) showEffect(*target_, "eff_moneybullet", 100);
        return;
    }
    if (!target_) return;
    std::optional<double> damage = calcDamage(*target_);
    if (!damage) return showDodgedHit();
    suckHp();
    if (const TowerTalentRow* talent = talentOf(source_, 2)) {
        if (carriesPoison(weaponConfig)) layTalentStates(*talent, *source_, *target_);
        if (pinsSouls(weaponConfig)) *damage += stackSoulDamage(*talent);
    }
    hurt(source_, *target_, *damage);
}

// Each hit adds to what the next ones do, up to the talent's most. Armour counts twice: for what is added,
// and for the whole.
double ArrowBullet::stackSoulDamage(const TowerTalentRow& talent) {
    auto* monster = target_->get<MonsterBehavior>();
    if (!monster) return 0;
    MonsterBehavior::Stack& stack = monster->_soulAttack;
    stack.amount = std::min(stack.amount + calcReduceDamage(*target_, talent.addDamage), talent.maxDamage);
    stack.age = 0;
    if (stack.marks.empty() && target_->getView()) {
        const auto mark = EffectAniCache::getEffectAniCache("eff_160105_cumulative", true, {}, target_);
        target_->addView(mark.sprite, mark.offsetY, false, OBJECT_BUFF_ZORDER);
        stack.marks.push_back(mark.sprite);
    }
    return calcReduceDamage(*target_, stack.amount);
}

// --- What it leaves behind

void ArrowBullet::showBrokenArrow() {
    const bool isTowers = source_ && source_->mainID_.find(arrowTowers) != std::string::npos;
    if (!sprite_ || !isTowers) return;
    Node& broken = layer()->add(makeImage("bullet/eff_160101_halfarrows.png"), BULLET_ZORDER);
    broken.setPosition(position_);
    broken.setRotation(sprite_->rotation());
    broken.run(fadeAway(0.8));
}

void ArrowBullet::showDodgedHit() {
    const std::string& effect = weaponConfig.hitImages;
    if (!effect.empty() && !isPicture(effect)) showEffect(*target_, effect);
}

// Half of it sticks out of whom it has hit; or the hit is an effect.
void ArrowBullet::showStuckArrow() {
    Node* body = target_ ? target_->getView() : nullptr;
    const std::string& image = weaponConfig.hitImages;
    if (!body || !sprite_ || image.empty() || weaponConfig.mainID == fireArrow) return;
    if (!isPicture(image)) return;  // calcDamage shows it, and else showDodgedHit
    Node& half = body->add(makeImage(image));
    half.setPosition(body->toParent().inverse().apply(position_));
    half.setRotation(sprite_->rotation());
    half.run(fadeAway(0.3));
}
