// What a unit can do: its skills at the level of its star, what bonds add, what passive skills make of it.

#include <algorithm>
#include <cmath>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillBase.h"
#include "battle/skills/SkillFactory.h"
#include "battle/skills/Summons.h"
#include "battle/skills/UnitSkills.h"
#include "engine/data/Log.h"
#include "services/GlobalData.h"
#include "tables/GroupProperties.h"
#include "tables/HeroProperties.h"
#include "tables/SkillProperties.h"
#include "tables/StableGameProperties.h"

namespace {
constexpr const char* normalAttack = "1";
constexpr const char* thorns = "220901";  // a passive state that is also carried

// What the rows say, before it is turned into something to cast.
struct Learned {
    std::vector<std::string> passive, routine;
    std::vector<SkillTrigger> automatic;
};

std::string atLevel(const std::string& skill, int level) {
    return skill.substr(0, 5) + std::to_string(level);
}

// A hero's second skill comes with the second star and its third with the third; each grows with every star
// from there on.
void dealSkillUpLv(const HeroRow& hero, int star, Learned& learned) {
    for (const int place : {1, 2}) {
        const std::string& first = hero.activeOrder[place];
        const int level = star - place;
        if (level > 0) {
            const std::string now = atLevel(first, level);
            std::ranges::replace(learned.passive, first, now);
            std::ranges::replace(learned.routine, first, now);
            for (SkillTrigger& each : learned.automatic)
                if (each.skill == first) each.skill = now;
            continue;
        }
        std::erase(learned.passive, first);
        std::erase_if(learned.automatic, [&](const SkillTrigger& each) { return each.skill == first; });
        if (place == 1)
            std::ranges::replace(learned.routine, first, std::string(normalAttack));
        else
            std::erase(learned.routine, first);
    }
}

// What his bonds bring a hero. Some also change skills and states, for everybody who uses them in this
// battle.
void dealGroupSkill(ObjectBase& hero, Learned& learned) {
    for (const std::string& id : GlobalData::getActiveGroup()) {
        const GroupRow* bond = GroupProperties.find(id);
        if (!bond) continue;
        const auto gift = bond->gifts.find(hero.mainID_);
        if (gift == bond->gifts.end()) continue;
        for (const auto& [row, fields] : gift->second.changes)
            for (const auto& [field, value] : fields.record())
                GlobalData::getChangesData()[row].set(field, value);
        for (const AttributeChange& change : gift->second.attributes)
            if (double& value = hero.originalPro_[change.attribute]; hero.originalPro_.has(change.attribute))
                value = change.of(value);
        std::ranges::copy(gift->second.passiveSkill, std::back_inserter(learned.passive));
        std::ranges::copy(gift->second.AIskill, std::back_inserter(learned.automatic));
    }
}

// Here a change of kind 1 counts in per cent.
void applyPassive(ObjectBase& unit, const std::string& id, MapRuntime& runtime) {
    std::optional<SkillRow> row = PassiveSkillProperties.get(id);
    if (!row) return logError(unit.mainID_ + ": no passive skill is called \"" + id + "\"");
    SkillBase::dealChangeData(*row);
    const auto skill = std::make_shared<const SkillRow>(std::move(*row));
    for (const std::string& state : skill->buffs) {
        std::optional<BuffRow> buff = BuffProperties.get(state);
        if (!buff) continue;
        SkillBase::dealChangeData(*buff);
        for (const AttributeChange& change : buff->buffData) {
            if (!unit.originalPro_.has(change.attribute)) continue;
            double& value = unit.originalPro_[change.attribute];
            value = change.kind == 0 ? value + change.value : std::floor(value * (100 + change.value) / 100);
        }
        if (state == thorns) BuffBase::addTimeBuff(unit, state, &unit, skill);
    }
    for (const std::string& area : skill->area) addAura(unit, area, skill, runtime);
}

// `firstWait` is the share of its cooldown that a skill waits at first, unless it was known before.
void addAISkill(UnitSkills& skills, const UnitSkills& before, const std::vector<SkillTrigger>& added,
                double firstWait) {
    enum { hitPoints = 1, attack, time };
    const auto add = [&](std::vector<Trigger>& list, const std::vector<Trigger>& old, Trigger trigger) {
        for (const Trigger& known : old)
            if (known.skill->mainID == trigger.skill->mainID) trigger.left = known.left;
        list.push_back(std::move(trigger));
    };
    for (const SkillTrigger& each : added) {
        const auto skill = SkillFactory::autoSkill(each.skill);
        if (!skill) continue;
        if (each.kind == hitPoints)
            add(skills.hpTriggerSkill, before.hpTriggerSkill, {each.value / FOUDATION_PERCENT, skill, 0});
        else if (each.kind == attack)
            add(skills.attackTriggerSkill, before.attackTriggerSkill, {each.value, skill, 0});
        else if (each.kind == time)
            add(skills.timeTriggerSkill, before.timeTriggerSkill,
                {each.value, skill, skill->skillCD / MILLISECOND * firstWait});
    }
}
}  // namespace

std::shared_ptr<const SkillRow> SkillFactory::autoSkill(const std::string& id) {
    std::optional<SkillRow> skill = AutoSkillProperties.get(id);
    if (!skill) return logError("no skill is called \"" + id + "\""), nullptr;
    SkillBase::dealChangeData(*skill);
    return std::make_shared<const SkillRow>(std::move(*skill));
}

void SkillFactory::initSkillAndBuff(ObjectBase& unit, MapRuntime& runtime) {
    auto* life = unit.get<DestroyedBehavior>();
    const double hp = life ? life->getHp() : 0;
    const bool isNew = !unit.skills_;
    const UnitSkills before = isNew ? UnitSkills{.nature = unit.attributes} : std::move(*unit.skills_);
    unit.skills_ = std::make_unique<UnitSkills>(
        UnitSkills{.nature = before.nature, .attackCount_ = before.attackCount_, .mp_ = before.mp_});
    UnitSkills& skills = *unit.skills_;
    unit.originalPro_ = skills.nature;

    Learned learned;
    if (unit.fighter_)
        learned = {unit.fighter_->passiveSkill, unit.fighter_->attackMode, unit.fighter_->AIskill};
    if (const HeroRow* hero = unit._isSoldier ? nullptr : HeroProperties.find(unit.mainID_)) {
        const int star = GlobalData::getHeroStar(hero->mainID, true);
        dealSkillUpLv(*hero, star, learned);
        for (const std::string& skill : hero->manualSkill) skills.manualSkill.push_back(atLevel(skill, star));
        dealGroupSkill(unit, learned);
    }
    const double withBonds = unit.originalPro_.maxHp;
    for (const std::string& id : learned.passive) applyPassive(unit, id, runtime);
    addAISkill(skills, before, learned.automatic, 0);
    skills.attackMode = std::move(learned.routine);

    unit.attributes = unit.originalPro_;
    if (unit.buffs_) BuffBase::updateBuffData(unit);
    // Bonds make a fresh unit healthier at once; nobody is hurt by learning.
    if (life && !life->isDestroyed())
        life->setHp(std::min(life->getMaxHp(), isNew ? hp + withBonds - skills.nature.maxHp : hp));
}

void SkillFactory::grow(ObjectBase& unit, const Attributes& level, MapRuntime& runtime) {
    if (!unit.skills_) initSkillAndBuff(unit, runtime);
    unit.skills_->nature.lay(level);
    initSkillAndBuff(unit, runtime);
}

void SkillFactory::setAISkill(ObjectBase& unit, const std::vector<SkillTrigger>& added) {
    if (!unit.skills_) unit.skills_ = std::make_unique<UnitSkills>(UnitSkills{.nature = unit.attributes});
    const UnitSkills before = *unit.skills_;
    for (auto* list :
         {&unit.skills_->hpTriggerSkill, &unit.skills_->attackTriggerSkill, &unit.skills_->timeTriggerSkill})
        list->clear();
    addAISkill(*unit.skills_, before, added,
               StableGameProperties().TOWER_CD_SKILL_FIRST_CD / FOUDATION_PERCENT);
}
