#include "battle/behaviors/HeroBehavior.h"

#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/skills/SkillFactory.h"
#include "tables/HeroProperties.h"
#include "tables/SoldierProperties.h"

void HeroBehavior::reset() {
    object.campId_ = HERO_CAMP;
    object.maskId_ = HERO_CAMP_MASK;
    const auto take = [this](const Fighter& row) {
        object.fighter_ = &row;
        object.mainID_ = row.mainID;
        object.attributes.lay(row);
    };
    if (const HeroRow* hero = HeroProperties.find(object.defineId_)) {
        take(*hero);
        if (const HeroGrowthRow* growth = heroGrowth(object.defineId_, 1)) object.attributes.lay(*growth);
    } else if (const SoldierRow* soldier = SoldierProperties.find(object.defineId_)) {
        take(*soldier);
        object._isSoldier = true;
    }
    isDead_ = false;
    backInFight();
}

bool HeroBehavior::getAttackMode() { return SkillFactory::isAttackTurn(object); }
