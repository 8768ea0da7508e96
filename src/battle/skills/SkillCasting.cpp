// From the wish to cast to the effect: target and price, the caster's gesture, the skill itself.

#include <algorithm>

#include "battle/behaviors/FireBehavior.h"
#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/TowerBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/BossSkills.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/BulletSkill.h"
#include "battle/skills/ItemSkills.h"
#include "battle/skills/SkillBase.h"
#include "battle/skills/SkillFactory.h"
#include "battle/skills/Summons.h"
#include "battle/skills/UnitSkills.h"
#include "services/AudioMgr.h"
#include "services/EventNames.h"
#include "services/GlobalData.h"
#include "services/NotifyCenter.h"
#include "tables/SkillProperties.h"
#include "tables/StableGameProperties.h"
#include "tables/TowerProperties.h"

namespace {
bool is(const SkillRow& skill, const char* family) { return skill.mainID.starts_with(family); }

constexpr const char *healingDew = "13016", *protectionMoney = "13015";

// The dew takes what its bond gives only while that is charged.
bool isDewCharged() {
    constexpr const char* bond = "21";
    return std::ranges::count(GlobalData::getActiveGroup(), bond) > 0 &&
           BattleDataManager::getLunChanCount() > 0;
}

bool findTarget(const ObjectBase& caster, const SkillRow& skill, ObjectBase*& target) {
    if (skill.target == SKILL_FIND_FIRE_TARGET) {
        const auto& fight = *caster.get<FireBehavior>();
        const auto& near = !fight.bList.empty() ? fight.bList : fight.lookList;
        target = near.empty() ? nullptr : near.front();
        const bool devours = skill.mainID == "130405" || skill.mainID == "130427";
        constexpr const char* tooLarge[] = {"170106", "170204", "170205", "170301"};
        return target && !caster.isDestroyed() &&
               !(devours && std::ranges::count(tooLarge, target->mainID_) > 0) &&
               SkillBase::checkSkillTarget(*target, skill.actionObject, &caster);
    }
    if (skill.target != SKILL_FIND_RANGE_TARGET) return true;
    const auto found = SkillBase::dealTarget(*caster.mapRuntime_, caster.centre(), skill.skillRange, 1,
                                             skill.actionObject, &caster);
    target = found.empty() ? nullptr : found.front();
    return target;
}

bool pay(ObjectBase& caster, const SkillRow& skill) {
    const int kind = static_cast<int>(skill.powerCost[0]);
    const double amount = skill.powerCost[1];
    if (kind == SKILL_COST_GOLD) {
        if (BattleDataManager::getGoldCount() < amount) return false;
        BattleDataManager::costGold(amount);
    } else if (kind == SKILL_COST_MP) {
        if (!caster.skills_ || caster.skills_->mp_ < amount) return false;
        caster.skills_->mp_ -= amount;
    }
    return true;
}

// Whether there is anything for it to do. It is paid by then.
bool isOfUse(ObjectBase& caster, const SkillRow& skill) {
    const Map& map = caster.map_;
    if (skill.mainID == BossSkills::flight) return BossSkills::canTakeOff(caster, skill);
    if (is(skill, "13025"))
        return std::ranges::any_of(map.getHero(),
                                   [](const ObjectBase* hero) { return BuffBase::hasHarmfulBuff(*hero); });
    if (putsUpTotem(skill))
        return std::ranges::none_of(map.fireTotem_, [&](const ObjectBase* totem) {
            return totem->get<HeroBehavior>()->_towerIndex == caster.index_;
        });
    return true;
}

// Skills of one place share their cooldown: those of the player, and those of all heroes.
void restartManual(Map& map, const std::string& cast) {
    const auto own = std::ranges::find(map.manualSkills, cast, &ManualSkill::id);
    if (own == map.manualSkills.end()) return;
    const int place = own->CDplace;
    for (ManualSkill& skill : map.manualSkills)
        if (skill.CDplace == place) skill.left = skill.full;
}
void restartOfHeroes(const ObjectBase& caster, int place) {
    const UnitSkills* own = caster.skills_.get();
    if (!caster.has(BehaviorKind::Hero) || !own) return;
    if (own->timeTriggerSkill.empty() && own->hpTriggerSkill.empty()) return;
    for (ObjectBase* hero : caster.map_.getHero()) {
        if (!hero->skills_) continue;
        for (auto* list : {&hero->skills_->timeTriggerSkill, &hero->skills_->hpTriggerSkill})
            for (Trigger& trigger : *list)
                if (trigger.skill->CDplace == place) trigger.left = trigger.skill->skillCD / MILLISECOND;
    }
}

// What the bonds of the line-up drop for the player to pick up.
void dropGifts(const SkillRow& skill) {
    using NotifyCenter::notify;
    for (const std::string& bond : GlobalData::getActiveGroup()) {
        if (bond == "19" && is(skill, healingDew))
            notify(EventNames::UI_CREATE_ADD_HERO_MAX_HP_BTN, FLY_BTN_TYPE_ADD_HERO_MAX_HP);
        if (bond == "19" && is(skill, protectionMoney))
            notify(EventNames::UI_CREATE_RETURN_GOLD_BTN, FLY_BTN_TYPE_RETURN_GOLD);
        if (bond == "21" && is(skill, "13070") &&
            SkillBase::isLucky(StableGameProperties().GROUP_21_RANDOM)) {
            notify(EventNames::UI_CREATE_CHANGE_WEATHER_BTN, FLY_BTN_TYPE_CHANGE_WEATHER);
            BattleDataManager::changeLunChanCount(1);
        }
    }
}

void newSkill(const Cast& cast) {
    const SkillRow& skill = *cast.skill;
    if (cast.skillType == SKILL_TYPE_RMB) return ItemSkills::release(cast);
    dropGifts(skill);
    if (!skill.bulletType.empty()) return BulletSkill::cast(cast);
    if (skill.callUnit) return callUnits(cast);
    BulletSkill::dealSelfStateSkill(cast);
}

struct Gesture {
    std::string cast, idle;
};
// Towers turn their back to whom they strike behind them, if they have one.
Gesture gestureOf(const ObjectBase& caster, const SkillRow& skill, const ObjectBase* target) {
    if (caster.campId_ != TOWER_CAMP) return {skill.roleAction, "Idle"};
    const TowerRow& tower = *caster.get<TowerBehavior>()->row;
    const bool hasBack = tower.towerType != TOWER_TYPE_TURRET || tower.level < 4;
    const bool isBehind = target && target->y_ + target->offsetY_ > caster.y_ + caster.offsetY_;
    if (!hasBack || !isBehind) return {skill.roleAction, "Idle_01"};
    return {skill.roleAction == "Attack_Far_01" ? "Attack_Far_02" : skill.roleAction + "_Up", "Idle_02"};
}
}  // namespace

bool SkillFactory::checkIsSkillPowerEnough(ObjectBase& caster, const SkillRow& skill, ObjectBase*& target) {
    return findTarget(caster, skill, target) && pay(caster, skill) && isOfUse(caster, skill);
}

void SkillFactory::playSkillAni(const Cast& cast, bool isInTurn) {
    ObjectBase& caster = *cast.source;
    const SkillRow& skill = *cast.skill;
    if (BossSkills::dealSpecialSkill(cast)) return;
    if (skill.mainID == "130419") return releaseSkill(cast, isInTurn);
    caster.curState = ObjectState::RELEASE_SKILL;
    if (auto* hero = caster.get<HeroBehavior>()) hero->backInFight();
    if (cast.target)
        caster.setFlipSprite(cast.target->x_ + cast.target->offsetX_ <= caster.x_ + caster.offsetX_);
    const Gesture gesture = gestureOf(caster, skill, cast.target);
    const auto release = [cast, isInTurn] { releaseSkill(cast, isInTurn); };
    if (gesture.cast == "Impact") {  // the state that it lays sets the caster going
        release();
        if (caster.curState == ObjectState::RELEASE_SKILL) caster.setState(ObjectState::IDLE);  // none came
        return;
    }
    const auto finish = [&caster, idle = gesture.idle] {
        if (caster.isDestroyed()) return;
        caster.setState(ObjectState::IDLE);
        caster.playAni(idle, true);
    };
    if (gesture.cast.empty()) {
        release();
        return finish();
    }
    if (is(skill, "13024")) AudioMgr::playSound(skill.sound);
    caster.playAni(gesture.cast, false, false, release, finish);
}

void SkillFactory::releaseSkill(const Cast& cast, bool isInTurn) {
    const SkillRow& skill = *cast.skill;
    newSkill(cast);
    if (cast.skillType == SKILL_TYPE_MANUAL) restartManual(cast.runtime.map_, skill.mainID);
    if (cast.skillType == SKILL_TYPE_AUTO && cast.source) restartOfHeroes(*cast.source, skill.CDplace);
    const bool isHeard =
        cast.skillType == SKILL_TYPE_MANUAL || (cast.source && cast.source->classId_ != "rangeobject");
    if (isHeard && !is(skill, "13024")) AudioMgr::playSound(skill.sound);
    auto* fight = cast.source ? cast.source->get<FireBehavior>() : nullptr;
    if (isInTurn && fight) fight->restartCooldowns();
}

std::shared_ptr<const SkillRow> SkillFactory::manualSkill(const std::string& id) {
    std::optional<SkillRow> skill = ManualSkillProperties.get(id);
    if (!skill) return nullptr;
    if (!is(*skill, healingDew) || isDewCharged()) SkillBase::dealChangeData(*skill);
    return std::make_shared<const SkillRow>(std::move(*skill));
}

void SkillFactory::castManual(MapRuntime& runtime, const std::string& id, Vec2 point) {
    const auto skill = manualSkill(id);
    if (!skill) return;
    if (is(*skill, healingDew) && isDewCharged()) BattleDataManager::changeLunChanCount(-1);
    ObjectBase* caster = nullptr;
    for (ObjectBase* hero : runtime.map_.getHero())
        if (!caster && hero->skills_ && std::ranges::count(hero->skills_->manualSkill, id) > 0) caster = hero;
    releaseSkill({.runtime = runtime,
                  .skill = skill,
                  .skillType = SKILL_TYPE_MANUAL,
                  .source = caster,
                  .point = point});
    if (is(*skill, protectionMoney))
        BattleDataManager::castPengMoWang(BattleDataManager::getGoldCount() *
                                          StableGameProperties().KAI_ER_MANUL_SKILL_COST_GOLD /
                                          FOUDATION_PERCENT);
}

void SkillFactory::listManualSkills(Map& map) {
    map.manualSkills.clear();
    for (const ObjectBase* hero : map.getHero()) {
        if (!hero->skills_ || hero->skills_->manualSkill.empty()) continue;
        std::optional<SkillRow> skill = ManualSkillProperties.get(hero->skills_->manualSkill.front());
        if (!skill) continue;
        SkillBase::dealChangeData(*skill);
        map.manualSkills.push_back({skill->mainID, skill->skillCD, 0, skill->CDplace});
    }
}
