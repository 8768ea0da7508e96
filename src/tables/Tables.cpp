#include "tables/Tables.h"

#include "tables/AreaProperties.h"
#include "tables/BuffProperties.h"
#include "tables/BulletProperties.h"
#include "tables/EditorConstants.h"
#include "tables/EffectProperties.h"
#include "tables/GroupProperties.h"
#include "tables/HeroProperties.h"
#include "tables/Lists.h"
#include "tables/MapConfig.h"
#include "tables/MonsterProperties.h"
#include "tables/PainterProperties.h"
#include "tables/PropProperties.h"
#include "tables/RangeObjectsProperties.h"
#include "tables/RewardProperties.h"
#include "tables/SkillProperties.h"
#include "tables/SoldierProperties.h"
#include "tables/StableGameProperties.h"
#include "tables/StaticObjectsProperties.h"
#include "tables/TowerObjectsProperties.h"
#include "tables/TowerProperties.h"
#include "tables/TowerTalentProperties.h"
#include "tables/WordLanguage.h"

void loadTables() {
    AchievementsProperties_PC.all();  // reads the common achievements too
    AreaProperties.all();
    AutoSkillProperties.all();
    BuffProperties.all();
    BuildingProperties.all();
    BulletProperties.all();
    DailyPackageProperties.all();
    EditorConstants();
    EffectProperties.all();
    GroupProperties.all();
    HeroGetWayProperties.all();
    HeroGrowth.all();
    HeroProperties.all();
    LoadingTips();
    ManualSkillProperties.all();
    MapConfig.all();
    MonsterOrder.getAll();
    MonsterProperties.all();
    NPCProperties.all();
    PainterProperties::getGroup();
    PassiveSkillProperties.all();
    RMBSkillProperties.all();
    RangeObjectsProperties.all();
    SkillInFight.getAll();
    SoldierProperties.all();
    SpecialTowerProperties.all();
    StableGameProperties();
    StaticObjectsDecorationProperties.all();
    StaticObjectsProperties.all();
    TowerObjectsProperties.all();
    TowerOrder.getAll();
    TowerProperties.all();
    TowerTalentProperties.all();
    WordLanguage("title");
}
