#include "battle/bullets/CannonBullet.h"

#include <algorithm>

#include "battle/bullets/Burst.h"
#include "battle/bullets/Talents.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/skills/SkillBase.h"
#include "engine/nodes/Sprite.h"
#include "services/AudioMgr.h"
#include "tables/SkillProperties.h"
#include "tables/StableGameProperties.h"
#include "tables/TowerTalentProperties.h"

namespace {
constexpr double gravity = -700;

// The big burst is drawn for the talent's highest level.
double burstScale(const ObjectBase* source) {
    const TowerTalentRow* talent = source && source->mainID_ == "160204" ? talentOf(source, 1) : nullptr;
    const int level = talent ? talent->level : 0;
    return level == 1 ? 1.2 / 1.45 : level == 2 ? 1.3 / 1.45 : 1;
}
}  // namespace

CannonBullet::CannonBullet(Shot shot) : CurvedBulletBase(std::move(shot), gravity) {
    const TowerTalentRow* talent = talentOf(source_, 1);
    if (talent && weaponConfig.mainID == StableGameProperties().FOUR_LV_TURRET_BULLET_ID)
        changeBullet(weaponConfig, talent->changeBullets);
    createView();
}

void CannonBullet::land() {
    showBulletEffect();
    AudioMgr::playSound(weaponConfig.bombSound);
    if (isSkill())
        blastBySkill();
    else
        blast();
}

void CannonBullet::blastBySkill() {
    const TowerTalentRow* talent = talentOf(source_, 1);
    const bool sputters = talent && weaponConfig.mainID == StableGameProperties().FIRE_ARROW_BULLET_ID;
    for (ObjectBase* unit :
         SkillBase::dealTarget(runtime_, aim_, weaponConfig.blastRadius, weaponConfig.blastNumber,
                               skillConfig->actionObject, source_)) {
        if (sputters && unit != target_)
            hurt(source_, *unit, talent->sputterDamage);
        else
            dealSkillAttack(unit);
    }
}

void CannonBullet::showBulletEffect() {
    if (!layer()) return;
    Sprite* burst = showBurst(*layer(), weaponConfig.bombImages, position_, weaponConfig.blastRadius);
    if (burst) burst->setScale(burstScale(source_));
}
