/*
 * Flies towards an aim that is renewed each tick while the target lives, and strikes on arrival.
 * Skills go through dealSkillAttack(), ordinary shots through calcDamage() and hurt(), with
 * soulStrike() in between for souls. The count of souls is kept on the monster, so all bullets
 * that strike it share one row.
 */
#include "battle/bullets/TrackBullet.h"

#include <cmath>

#include "battle/behaviors/MonsterBehavior.h"
#include "battle/bullets/Talents.h"
#include "battle/map/MapConstants.h"
#include "battle/map/TowerObject.h"
#include "services/math2d.h"
#include "tables/StableGameProperties.h"

TrackBullet::TrackBullet(Shot shot) : BulletBase(std::move(shot)), aim_(aimPoint()) {
    // The start has to be moved before the view is made. The cast relies on the id that isSoul()
    // has checked.
    if (isSoul()) position_ = static_cast<TowerObject*>(source_)->soulBulletStart();
    createView();
}

bool TrackBullet::isSoul() const {
    return source_ && source_->mainID_ == "160304" &&
           weaponConfig.mainID == StableGameProperties().FOUR_LV_MAGIC_SOUL_BULLET_ID;
}

void TrackBullet::tickBullet(double dt) {
    constexpr double near = 3;  // on each axis
    const Vec2 before = position_;
    // At speed 600 a tick of 0.1 s covers 60 of a distance of 100, so 0.6 of the way. A distance
    // of 0 takes the first branch below and is not divided by.
    const double distance = math2d::dist(before, aim_), step = weaponConfig.flySpeed * dt;
    // A step that reaches the aim ends there: whatever flew past it would circle round it.
    flyTo(step >= distance ? aim_ : before + (aim_ - before) * (step / distance));
    if (std::abs(position_.x - aim_.x) < near && std::abs(position_.y - aim_.y) < near) return arrive();
    // After the target's death the aim stays at its last place, and the bullet still gets there.
    if (target_ && !target_->isDestroyed()) aim_ = aimPoint();
}

void TrackBullet::arrive() {
    over_ = true;
    if (isSkill()) {
        dealSkillAttack(target_);
    } else if (const auto damage = target_ ? calcDamage(*target_) : std::nullopt) {
        suckHp();
        hurt(source_, *target_, isSoul() ? soulStrike(*damage) : *damage);
    }
    removeView();
}

double TrackBullet::soulStrike(double damage) {
    const StableGame& constants = StableGameProperties();
    if (auto* monster = target_->get<MonsterBehavior>()) {
        auto& series = monster->_soulAttackCount;
        // Each soul starts the age of the row afresh.
        series.age = 0;
        // The amount is raised after its use: the first soul has the power 0, and at 120 percent
        // the next ones strike 1.2 and 1.44 times as hard.
        damage *= constants.FOUR_LV_MAGIC_ADD_ATTACK / FOUDATION_PERCENT *
                  std::pow(constants.FOUR_LV_MAGIC_ADD_PERCENT_ATT / FOUDATION_PERCENT, series.amount++);
    }
    // This runs before hurt(), so the states are on the target when the damage comes.
    if (const TowerTalentRow* talent = talentOf(source_, 1)) layTalentStates(*talent, *source_, *target_);
    return damage;
}
