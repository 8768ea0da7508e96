#include "battle/bullets/CannonBullet.h"

#include <algorithm>

#include "battle/bullets/Talents.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/ObjectEffect.h"
#include "battle/skills/SkillBase.h"
#include "engine/Actions.h"
#include "engine/Environment.h"
#include "engine/Frames.h"
#include "engine/Sprite.h"
#include "services/AudioMgr.h"
#include "services/math2d.h"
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

// For shells without a burst of their own: smoke, and for a moment a ring as wide as it reaches.
void showPlainBurst(Node& layer, Vec2 place, double radius) {
    static const auto smoke =
        std::make_shared<const Frames>(numberedFrames("CannonBoom%04d.png", 1, 15, 0.8 / 15));
    auto& boom = layer.add(makeImage(smoke->pictures.front()), BULLET_ZORDER);
    boom.setPosition(place + Vec2{0, 10});
    boom.setScale(environment().random.between(100, 120) / 100.0);
    const bool isDrawn = boom.size().width > 0;
    boom.run(isDrawn ? sequence(playFrames(smoke), removeSelf()) : removeSelf());
    auto& ring = layer.add(makeImage("ui/fight/circle.png"), BULLET_ZORDER);
    const double scale = 2 * radius / std::max(1.0, ring.size().width);
    ring.setPosition(place);
    ring.setScale({scale, math2d::rangeHeight * scale});
    ring.run(sequence(delay(0.2), fadeOut(0.2), removeSelf()));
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
    if (!weaponConfig.bombSound.empty()) AudioMgr::playSound(weaponConfig.bombSound);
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
    const std::string& bomb = weaponConfig.bombImages;
    if (bomb.empty() || isPicture(bomb)) return showPlainBurst(*layer(), position_, weaponConfig.blastRadius);
    showEffectAt(*layer(), bomb, position_, BULLET_ZORDER).setScale(burstScale(source_));
}
