/*
 * Keeps the chain for bullets that go from one target to the next: last_ and next_ are the ends of
 * the present leap, met_ holds those already chosen. The bullet calls strikeNext() before leap(),
 * because leap() moves next_ on and raises the count that weakens the strike.
 */
#include "battle/bullets/LeapingBulletBase.h"

#include <algorithm>
#include <cmath>

#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "services/math2d.h"
#include "tables/Fighter.h"

LeapingBulletBase::LeapingBulletBase(Shot shot)
    : BulletBase(std::move(shot)), last_(source_), next_(target_), met_{target_} {}

bool LeapingBulletBase::leap() {
    ObjectBase* found = findNextTarget();
    ++count_;
    // The ends of the leap stay as they were when nobody is found.
    if (!found) return false;
    met_.push_back(found);
    last_ = next_;
    next_ = found;
    return true;
}

// Skills choose by whom they are meant for, ordinary shots also by whom their shooter can reach.
ObjectBase* LeapingBulletBase::findNextTarget() const {
    const Vec2 centre = next_ ? next_->centre() : point_;
    // It stays null for skills and shots without a source, which switches off the test of walking
    // layers below.
    const Fighter* shooter = !isSkill() && source_ ? source_->fighter_ : nullptr;
    std::vector<ObjectBase*> near = meantNear(centre, weaponConfig.jumpDistance, everybody);
    std::erase_if(near, [&](const ObjectBase* unit) {
        return std::ranges::count(met_, unit) > 0 ||
               (shooter && std::ranges::count(shooter->enemyType, unit->walkLayer()) == 0);
    });
    const auto nearest = std::ranges::min_element(
        near, {}, [&](const ObjectBase* unit) { return math2d::dist(centre, unit->position()); });
    return nearest == near.end() ? nullptr : *nearest;
}

void LeapingBulletBase::strikeNext() {
    if (isSkill()) return dealSkillAttack(next_);
    if (!next_) return;
    // The first strike has the power 0 and full strength; at 80 percent the next ones do 0.8 and
    // 0.64 of the damage.
    if (const auto damage = calcDamage(*next_))
        hurt(source_, *next_, *damage * std::pow(weaponConfig.jumpReduce / FOUDATION_PERCENT, count_ - 1));
}
