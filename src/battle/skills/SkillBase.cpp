#include "battle/skills/SkillBase.h"

#include <algorithm>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/TowerBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "engine/data/Environment.h"
#include "services/GlobalData.h"
#include "tables/SkillProperties.h"
#include "tables/TowerProperties.h"

namespace {
double hpOf(const ObjectBase& unit) {
    const auto* life = unit.get<DestroyedBehavior>();
    return life ? life->getHp() : 0;
}

// The value that a power takes its share of.
double valueOf(int attackSource, const ObjectBase* source, const ObjectBase* target) {
    static const Attributes nothing;
    const Attributes& worth = source ? source->attributes : nothing;
    switch (attackSource) {
        case ATTACK_SRC_ATTACK:
            return worth.attack;
        case ATTACK_SRC_ARMOR:
            return worth.armor;
        case ATTACK_SRC_SRC_MAXHP:
            return worth.maxHp;
        case ATTACK_SRC_SRC_HP:
            return source ? hpOf(*source) : 0;
        case ATTACK_SRC_DODGE:
            return worth.dodge;
        case ATTACK_SRC_CRITICAL:
            return worth.critical;
        case ATTACK_SRC_CRITICALPOWER:
            return worth.criticalPower;
        case ATTACK_SRC_GOLD:
            return BattleDataManager::getGoldCount();
        case ATTACK_SRC_TARGET_MAXHP:
            return target ? target->attributes.maxHp : 0;
        case ATTACK_SRC_TARGET_HP:
            return target ? hpOf(*target) : 0;
        default:
            return 0;
    }
}

// The flag that stands for this unit; nothing for what no skill reaches.
const int* flagFor(const ObjectBase& unit, const TargetFlags& flags) {
    enum { heroes = 1, soldiers, arrowTowers, ground = 7, underground, air };
    switch (unit.campId_) {
        case HERO_CAMP:
            return &flags[unit._isSoldier ? soldiers : heroes];
        case TOWER_CAMP: {
            const auto* tower = unit.get<TowerBehavior>();
            const int type = tower && tower->row ? tower->row->towerType : 0;
            const bool isKnown = type >= TOWER_TYPE_TOWER && type <= TOWER_TYPE_ALTAR;
            return isKnown ? &flags[arrowTowers + type - TOWER_TYPE_TOWER] : nullptr;
        }
        case MONSTER_CAMP:
            return &flags[unit.walkLayer() == MONSTER_WALK_LAYER_SKY     ? air
                          : unit.walkLayer() == MONSTER_WALK_LAYER_UNDER ? underground
                                                                         : ground];
        default:
            return nullptr;
    }
}
}  // namespace

int SkillBase::draw() { return environment().random.between(1, FOUDATION_PERCENT); }

double SkillBase::calcAttack(const ObjectBase* source, const Power& power, const ObjectBase* target,
                             const SkillRow* skill) {
    const double amount = power.x / FOUDATION_PERCENT * valueOf(power.source, source, target) + power.y;
    if (!skill) return amount;
    return amount * skill->weatherValue.at(BattleDataManager::getWeather()) / FOUDATION_PERCENT;
}

double SkillBase::lessen(double damage, int attackType, const ObjectBase& target) {
    if (attackType == ATTACK_TYPE_REDUCE) damage *= 1 - target.attributes.reduceDamage / FOUDATION_PERCENT;
    return std::max(0.0, damage);
}

double SkillBase::healingGift(const ObjectBase* healer) {
    static const Attribute treatmentEffect = *attributeNamed("treatmentEffect");
    const bool isGifted =
        healer && healer->has(BehaviorKind::Hero) && healer->attributes.has(treatmentEffect);
    return isGifted ? healer->attributes.treatmentEffect / FOUDATION_PERCENT : 1;
}

std::vector<ObjectBase*> SkillBase::dealTarget(const MapRuntime& runtime, Vec2 centre, double distance,
                                               int maxCount, const TargetFlags& actionObject,
                                               const ObjectBase* caster) {
    std::vector<ObjectBase*> found = runtime.getRangeTargets(centre, distance);
    std::erase_if(found,
                  [&](const ObjectBase* unit) { return !checkSkillTarget(*unit, actionObject, caster); });
    if (static_cast<int>(found.size()) > maxCount) found.resize(std::max(0, maxCount));
    return found;
}

bool SkillBase::checkSkillTarget(const ObjectBase& unit, const TargetFlags& actionObject,
                                 const ObjectBase* caster) {
    if (unit.isDestroyed()) return false;
    const int* flag = &unit == caster ? &actionObject.front() : flagFor(unit, actionObject);
    return flag && *flag == 1;
}

const Value* SkillBase::changesOf(std::string_view mainID) {
    const auto& changes = GlobalData::getChangesData();
    const auto found = changes.find(mainID);
    return found == changes.end() ? nullptr : &found->second;
}
