#include "tables/Tables.h"

#include "tables/AreaProperties.h"
#include "tables/BuffProperties.h"
#include "tables/BulletProperties.h"
#include "tables/EffectProperties.h"
#include "tables/HeroProperties.h"
#include "tables/MonsterProperties.h"
#include "tables/RangeObjectsProperties.h"
#include "tables/SkillProperties.h"
#include "tables/SoldierProperties.h"
#include "tables/StableGameProperties.h"
#include "tables/StaticObjectsProperties.h"
#include "tables/TowerObjectsProperties.h"
#include "tables/TowerProperties.h"

void loadTables() {
    AreaProperties.all();
    AutoSkillProperties.all();
    BuffProperties.all();
    BulletProperties.all();
    EffectProperties.all();
    HeroGrowth.all();
    HeroProperties.all();
    ManualSkillProperties.all();
    MonsterProperties.all();
    PassiveSkillProperties.all();
    RMBSkillProperties.all();
    RangeObjectsProperties.all();
    SoldierProperties.all();
    SpecialTowerProperties.all();
    StableGameProperties();
    StaticObjectsProperties.all();
    TowerObjectsProperties.all();
    TowerProperties.all();
}
