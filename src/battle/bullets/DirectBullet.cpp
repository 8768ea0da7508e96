/*
 * Strikes within fireBegan() and has no flight: a skill hands its attack on to dealSkillAttack(),
 * an ordinary blow works out its own damage in blow().
 */
#include "battle/bullets/DirectBullet.h"

#include "battle/map/ObjectBase.h"
#include "battle/map/ObjectEffect.h"
#include "engine/nodes/Sprite.h"
#include "services/animation/EffectAniCache.h"
#include "tables/SkillProperties.h"
#include "tables/StableGameProperties.h"

void DirectBullet::fireBegan() {
    over_ = true;
    if (!isSkill()) return blow();
    const bool isGhostCut = skillConfig->mainID.starts_with("13022");
    // The attack is worked out before it is dealt; this group of skills gets an addition to it.
    calcSrcAttack(isGhostCut ? StableGameProperties().TIE_SHAN_ADD_CRI : 0);
    dealSkillAttack(target_);
}

// It earns nobody gold.
void DirectBullet::blow() {
    calcSrcAttack();
    const auto damage = target_ ? calcDamage(*target_) : std::nullopt;
    // Without a target or damage the shooter sucks no blood either.
    if (!damage) return;
    hurt(nullptr, *target_, *damage);
    suckHp();
    if (!source_ || source_->attributes.suckHp <= 0 || source_->isDestroyed()) return;
    const auto [blood, offsetY, offsetX] =
        EffectAniCache::getEffectAniCache("eff_vampire_1", false, {}, source_);
    constexpr int behind = -1;
    if (Node* view = source_->getView()) view->add(blood, behind).setPosition({offsetX, offsetY});
}
