// What a strike does to whom it meets.

#include <algorithm>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/bullets/BulletBase.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/ObjectEffect.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/BulletSkill.h"
#include "battle/skills/SkillBase.h"
#include "battle/skills/Summons.h"
#include "tables/MonsterProperties.h"
#include "tables/SkillProperties.h"
#include "tables/StableGameProperties.h"

using SkillBase::isLucky;

namespace {
double share(double perTenThousand) { return perTenThousand / FOUDATION_PERCENT; }

void showOnLiving(ObjectBase& target, const std::string& effect) {
    if (!target.isDestroyed()) showEffect(target, effect);
}
// Heroes' words are written in their own colour.
void showWord(ObjectBase& target, const std::string& word) {
    showOnLiving(target, target.campId_ == HERO_CAMP ? word + "_1" : word);
}
}  // namespace

void BulletBase::hurt(ObjectBase* attacker, ObjectBase& target, double amount) {
    if (target.get<DestroyedBehavior>()) runtime_.handler_->hit(attacker, target, std::max(0.0, amount));
}

void BulletBase::strike(ObjectBase& target) {
    if (const auto damage = calcDamage(target)) hurt(source_, target, *damage);
}

std::vector<ObjectBase*> BulletBase::enemiesNear(Vec2 place, double radius, int most) const {
    auto near = runtime_.getRangeEnemies(campId_, place, radius);
    if (near.size() > static_cast<std::size_t>(most)) near.resize(most);
    return near;
}

std::vector<ObjectBase*> BulletBase::meantNear(Vec2 place, double radius, int most) const {
    if (!isSkill()) return enemiesNear(place, radius, most);
    return SkillBase::dealTarget(runtime_, place, radius, most, skillConfig->actionObject, source_);
}

void BulletBase::strikeAsMeant(ObjectBase& unit) {
    if (isSkill())
        dealSkillAttack(&unit);
    else
        strike(unit);
}

bool BulletBase::strikeNear(Vec2 place, double radius, int most) {
    const auto meant = meantNear(place, radius, most);
    for (ObjectBase* unit : meant) strikeAsMeant(*unit);
    return !meant.empty();
}

void BulletBase::strikePassed(double radius, std::vector<const ObjectBase*>& struck) {
    for (ObjectBase* unit : meantNear(position_, radius, everybody)) {
        if (std::ranges::count(struck, unit) > 0) continue;
        struck.push_back(unit);
        strikeAsMeant(*unit);
    }
}

void BulletBase::suckHp() {
    if (source_ && source_->attributes.suckHp > 0)
        source_->get<DestroyedBehavior>()->increaseHp(source_->attributes.suckHp);
}

double BulletBase::calcReduceDamage(const ObjectBase& target, double amount) const {
    const double pierced = source_ ? share(source_->attributes.addReduceDamage) : 0;
    return amount * (1 - share(target.attributes.reduceDamage) * (1 - pierced));
}

std::optional<double> BulletBase::calcDamage(ObjectBase& target) {
    double amount = attack_;
    if (isSkill()) {
        amount = SkillBase::lessen(amount, skillConfig->attackType, target);
    } else {
        if (isLucky(target.attributes.dodge)) {
            showWord(target, "Miss");
            return {};
        }
        if (isCri) showWord(target, "Kroom");
        amount = calcReduceDamage(target, amount);
        throwBack(target);
    }
    if (!weaponConfig.hitImages.empty() && !isPicture(weaponConfig.hitImages))
        showOnLiving(target, weaponConfig.hitImages);
    return std::max(0.0, amount * BuffBase::weakness(target, source_));
}

// Some states hurt whoever strikes the one that carries them.
void BulletBase::throwBack(ObjectBase& target) {
    if (!source_) return;
    for (const PowerChance& thorns : BuffBase::reboundAttacks(target))
        if (isLucky(thorns.chance))
            hurt(nullptr, *source_, SkillBase::calcAttack(source_, thorns.power, &target, nullptr));
}

// --- Skills

void BulletBase::dealSkillAttack(ObjectBase* target) {
    const SkillRow& skill = *skillConfig;
    if (target) {
        if (skill.skillAttack) {
            const double amount = skillAmount(*target);
            if (skill.attackType == ATTACK_TYPE_ADDHP) {
                if (auto* life = target->get<DestroyedBehavior>()) life->increaseHp(amount);
            } else {
                const bool isStove = weaponConfig.mainID == StableGameProperties().FIRE_TOTEM_BULLET_ID;
                if (isStove && source_) hurt(nullptr, *source_, amount);
                hurt(nullptr, *target, amount);
            }
            throwBack(*target);
        }
        BulletSkill::dealSkillHitState(*target, source_, skillConfig);
        if (skill.skillAddGold && SkillBase::draw() < skill.skillAddGold->chance)
            BattleDataManager::addGold(skill.skillAddGold->gold);
    }
    if (skill.callUnit) dealBulletCallUnit();
}

double BulletBase::skillAmount(ObjectBase& target) {
    const SkillRow& skill = *skillConfig;
    double amount = calcDamage(target).value_or(0);
    const int feedsOn = skill.skillAttack->source;
    if (feedsOn == ATTACK_SRC_TARGET_MAXHP || feedsOn == ATTACK_SRC_TARGET_HP) {
        amount = SkillBase::calcAttack(source_, *skill.skillAttack, &target, &skill);
        if (skill.attackType == ATTACK_TYPE_REDUCE) amount = calcReduceDamage(target, amount);
    }
    if (skill.attackType == ATTACK_TYPE_ADDHP) amount *= SkillBase::healingGift(source_);
    return std::max(0.0, amount);
}

bool BulletBase::bringsMonster() const {
    return skillConfig && skillConfig->callUnit && MonsterProperties.find(skillConfig->callUnit->id);
}

void BulletBase::dealBulletCallUnit() {
    const Summon& summon = *skillConfig->callUnit;
    if (SkillBase::draw() >= summon.chance) return;
    if (!MonsterProperties.find(summon.id))
        callArea(runtime_, summon.id, skillConfig, source_, position_);
    else if (path_)
        callMonster(runtime_, summon.id, position_, *path_, pointIndex_ + 1,
                    source_ && source_->isFlipSprite());
}
