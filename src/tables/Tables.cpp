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

const std::vector<AnyTable> allTables = {
    {"AchievementsProperties_PC", [] { AchievementsProperties_PC.all(); }},
    {"AreaProperties", [] { AreaProperties.all(); }},
    {"AutoSkillProperties", [] { AutoSkillProperties.all(); }},
    {"BuffProperties", [] { BuffProperties.all(); }},
    {"BuildingProperties", [] { BuildingProperties.all(); }},
    {"BulletProperties", [] { BulletProperties.all(); }},
    {"DailyPackageProperties", [] { DailyPackageProperties.all(); }},
    {"EditorConstants", [] { EditorConstants(); }},
    {"EffectProperties", [] { EffectProperties.all(); }},
    {"GroupProperties", [] { GroupProperties.all(); }},
    {"HeroGetWayProperties", [] { HeroGetWayProperties.all(); }},
    {"HeroGrowth", [] { HeroGrowth.all(); }},
    {"HeroProperties", [] { HeroProperties.all(); }},
    {"LoadingTips", [] { LoadingTips(); }},
    {"ManualSkillProperties", [] { ManualSkillProperties.all(); }},
    {"MapConfig", [] { MapConfig.all(); }},
    {"MonsterOrder", [] { MonsterOrder.getAll(); }},
    {"MonsterProperties", [] { MonsterProperties.all(); }},
    {"NPCProperties", [] { NPCProperties.all(); }},
    {"PainterProperties", [] { PainterProperties::getGroup(); }},
    {"PassiveSkillProperties", [] { PassiveSkillProperties.all(); }},
    {"RMBSkillProperties", [] { RMBSkillProperties.all(); }},
    {"RangeObjectsProperties", [] { RangeObjectsProperties.all(); }},
    {"SkillInFight", [] { SkillInFight.getAll(); }},
    {"SoldierProperties", [] { SoldierProperties.all(); }},
    {"SpecialTowerProperties", [] { SpecialTowerProperties.all(); }},
    {"StableGameProperties", [] { StableGameProperties(); }},
    {"StaticObjectsDecorationProperties", [] { StaticObjectsDecorationProperties.all(); }},
    {"StaticObjectsProperties", [] { StaticObjectsProperties.all(); }},
    {"TowerObjectsProperties", [] { TowerObjectsProperties.all(); }},
    {"TowerOrder", [] { TowerOrder.getAll(); }},
    {"TowerProperties", [] { TowerProperties.all(); }},
    {"TowerTalentProperties", [] { TowerTalentProperties.all(); }},
    {"WordLanguage", [] { WordLanguage("title"); }},
};

void loadTables() {
    for (const AnyTable& table : allTables) table.load();
}
