#include "battle/skills/SkillFactory.h"

#include "battle/map/ObjectBase.h"

void SkillFactory::initSkillAndBuff(ObjectBase& unit, MapRuntime& /*runtime*/) {
    unit.originalPro_ = unit.attributes;
}
