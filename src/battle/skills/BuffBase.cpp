#include "battle/skills/BuffBase.h"

#include <algorithm>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/ObjectEffect.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "battle/skills/BuffStates.h"
#include "battle/skills/SkillBase.h"
#include "engine/data/Log.h"
#include "engine/nodes/Sprite.h"
#include "services/animation/EffectAniCache.h"

namespace {
using BuffPtr = std::shared_ptr<TimeBuff>;

constexpr const char *lava = "220908", *sulk = "210303", *gust = "220913";
constexpr double sulkingScale = 1.1, calmScale = 0.8;

std::vector<BuffPtr> buffsOf(const ObjectBase& unit) {
    std::vector<BuffPtr> all;
    if (unit.buffs_)
        for (const auto& [slot, buff] : unit.buffs_->timeBuff_) all.push_back(buff);
    return all;
}

bool stops(const BuffRow& row) { return row.addData.coma || row.addData.disappear || row.addData.forbidFly; }
bool isAway(const ObjectBase& unit) {
    const auto* monster = unit.get<MonsterBehavior>();
    return monster && monster->_beforeFlyPos;
}

// How much a state moves the maximum of the hit points.
double maxHpChange(const ObjectBase& unit, const BuffRow& row) {
    const double base = unit.originalPro_.maxHp;
    double change = 0;
    for (const AttributeChange& each : row.buffData)
        if (attributeNames[static_cast<std::size_t>(each.attribute)].place == &Attributes::maxHp)
            change += each.of(base) - base;
    return change;
}

double beatAmount(const ObjectBase& unit, const TimeBuff& buff, const ObjectBase* giver) {
    const double amount = SkillBase::calcAttack(giver, buff.row.stateAttack->power, &unit, buff.skill.get());
    const bool heals = buff.row.attackType == ATTACK_TYPE_ADDHP;
    return std::max(0.0, heals ? amount * SkillBase::healingGift(giver) : amount);
}

// Some are drawn behind their unit.
std::shared_ptr<Node> makeView(ObjectBase& unit, const BuffRow& row) {
    if (row.effect.empty() || !unit.getView()) return nullptr;
    const bool isBehind = row.mainID.starts_with("21040") || row.mainID == "210801";
    std::shared_ptr<Sprite> image;
    double height = 0;
    if (isPicture(row.effect)) {
        image = makeImage(row.effect);
    } else {
        const auto effect = EffectAniCache::getEffectAniCache(row.effect, true, {}, &unit);
        image = effect.sprite, height = effect.offsetY;
    }
    unit.addView(image, height, false, isBehind ? AUREOLE_IMAGE_ZORDER : OBJECT_BUFF_ZORDER);
    return image;
}

void scaleSulking(ObjectBase& unit, const BuffRow& row, double scale) {
    if (row.mainID == sulk && unit.getView()) unit.getView()->setScale(scale);
}

void takeOff(ObjectBase& unit, const BuffPtr& buff) {
    if (!buff->isOn) return;
    buff->isOn = false;
    unit.buffs_->timeBuff_.erase(buff->row.occupied);
    BuffBase::dealStateAddData(unit, *buff, false);
    if (buff->row.impact) BuffBase::dealImpact(unit, false);
    scaleSulking(unit, buff->row, calmScale);
    if (buff->view) buff->view->remove();
    BuffBase::updateBuffData(unit);
    auto* life = unit.get<DestroyedBehavior>();
    if (life && maxHpChange(unit, buff->row) != 0 && life->hp_ > life->getMaxHp())
        life->setHp(life->getMaxHp());
}

void putOn(ObjectBase& unit, const BuffPtr& buff, ObjectBase* giver) {
    const BuffRow& row = buff->row;
    UnitBuffs& carried = *unit.buffs_;
    carried.timeBuff_[row.occupied] = buff;
    if (const auto& shield = row.absorbShield) {
        carried.absorbed = 0;
        carried.absorbedMost = SkillBase::calcAttack(&unit, shield->power, nullptr, nullptr);
    }
    if (row.stateAttack) buff->beatAmount = beatAmount(unit, *buff, giver);
    BuffBase::dealStateAddData(unit, *buff, true);
    if (row.impact) BuffBase::dealImpact(unit, true);
    scaleSulking(unit, row, sulkingScale);
    BuffBase::updateBuffData(unit);
    // Whoever may have fewer hit points has fewer, but a state alone kills nobody.
    const double change = maxHpChange(unit, row);
    if (auto* life = unit.get<DestroyedBehavior>(); life && change != 0)
        life->hp_ = std::min(std::max(life->hp_ + change, 1.0), life->getMaxHp());
    buff->view = makeView(unit, row);
}

// The last beat falls into the frame that ends the state.
void tick(ObjectBase& unit, const BuffPtr& buff, double seconds) {
    const BuffRow& row = buff->row;
    const double lasts = row.retainTime / MILLISECOND;
    if (lasts <= 0) return;  // until somebody takes it off
    buff->age += seconds;
    if (row.stateAttack && buff->age * row.stateAttack->beats > (buff->beats + 1) * lasts) {
        ++buff->beats;
        if (row.attackType == ATTACK_TYPE_ADDHP)
            unit.get<DestroyedBehavior>()->increaseHp(buff->beatAmount);
        else
            unit.mapRuntime_->handler_->hit(nullptr, unit, buff->beatAmount);
        if (unit.isDestroyed() || !buff->isOn) return;
    }
    const bool hasStruckAll = row.impact && BuffBase::tickImpact(unit, *buff);
    if (row.mainID == gust && buff->view) buff->view->setMirrored(!unit.isFlipSprite());
    if (hasStruckAll || buff->age > lasts) takeOff(unit, buff);
}
}  // namespace

void BuffBase::addTimeBuff(ObjectBase& unit, const std::string& id, ObjectBase* giver,
                           std::shared_ptr<const SkillRow> skill) {
    if (unit.isDestroyed()) return;
    std::optional<BuffRow> row = BuffProperties.get(id);
    if (!row) return logError("no state is called \"" + id + "\"");
    SkillBase::dealChangeData(*row);
    if (stops(*row) && isAway(unit)) return;
    if (!unit.buffs_) unit.buffs_ = std::make_unique<UnitBuffs>();
    const auto& carried = unit.buffs_->timeBuff_;
    if (const auto found = carried.find(row->occupied); found != carried.end()) {
        if (id == lava) return sinkTower(unit);
        if (row->level < found->second->row.level) return;
        takeOff(unit, BuffPtr(found->second));
    }
    const auto buff = std::make_shared<TimeBuff>();
    buff->row = std::move(*row);
    buff->skill = std::move(skill);
    putOn(unit, buff, giver);
}

void BuffBase::clearOneTimeBuff(ObjectBase& unit, int occupied) {
    for (const BuffPtr& buff : buffsOf(unit))
        if (buff->row.occupied == occupied) takeOff(unit, buff);
}
void BuffBase::clearAllTimeBuff(ObjectBase& unit, int buffType) {
    for (const BuffPtr& buff : buffsOf(unit))
        if (buff->row.buffType == buffType) takeOff(unit, buff);
}
void BuffBase::clearEveryTimeBuff(ObjectBase& unit) {
    for (const BuffPtr& buff : buffsOf(unit)) takeOff(unit, buff);
}

bool BuffBase::hasTimeBuff(const ObjectBase& unit, int occupied) {
    return unit.buffs_ && unit.buffs_->timeBuff_.contains(occupied);
}
bool BuffBase::hasHarmfulBuff(const ObjectBase& unit) {
    return std::ranges::any_of(buffsOf(unit),
                               [](const BuffPtr& buff) { return buff->row.buffType == BUFF_TYPE_BAD; });
}

void BuffBase::setRangeBuff(ObjectBase& unit, const std::string& area, std::vector<AttributeChange> changes) {
    if (!unit.buffs_) unit.buffs_ = std::make_unique<UnitBuffs>();
    unit.buffs_->rangeBuff_[area] = std::move(changes);
    updateBuffData(unit);
}
void BuffBase::clearRangeBuff(ObjectBase& unit, const std::string& area) {
    if (unit.buffs_ && unit.buffs_->rangeBuff_.erase(area) > 0) updateBuffData(unit);
}

void BuffBase::tickBuffBase(ObjectBase& unit, double seconds) {
    if (!unit.buffs_ || unit.isDestroyed()) return;
    const std::vector<BuffPtr> carried = buffsOf(unit);
    for (const BuffPtr& buff : carried) {
        if (buff->isOn) tick(unit, buff, seconds);
        if (unit.isDestroyed()) return;
    }
    if (!carried.empty() || !unit.buffs_->rangeBuff_.empty()) updateBuffData(unit);
}

void BuffBase::updateBuffData(ObjectBase& unit) {
    const Attributes& base = unit.originalPro_;
    const double layer = unit.attributes.walkLayer;
    unit.attributes = base;
    unit.attributes.walkLayer = layer;
    // Each counts from the base: two states of one fifth more give two fifths.
    const auto apply = [&](const std::vector<AttributeChange>& changes) {
        for (const AttributeChange& change : changes) {
            if (!base.has(change.attribute)) continue;
            double& live = unit.attributes[change.attribute];
            live = std::max(0.0, live + change.of(base[change.attribute]) - base[change.attribute]);
        }
    };
    for (const auto& [slot, buff] : unit.buffs_->timeBuff_) {
        apply(buff->row.buffData);
        if (buff->row.addData.forbidFly || buff->row.addData.forbidStealth)
            unit.attributes.walkLayer = MONSTER_WALK_LAYER_EARTH;
    }
    for (const auto& [area, changes] : unit.buffs_->rangeBuff_) apply(changes);
}

double BuffBase::absorbDamage(ObjectBase& unit, double amount) {
    for (const BuffPtr& buff : buffsOf(unit)) {
        UnitBuffs& carried = *unit.buffs_;
        const auto& shield = buff->row.absorbShield;
        const double room = carried.absorbedMost - carried.absorbed;
        if (!shield || room <= 0 || !SkillBase::isLucky(shield->chance)) continue;
        const double taken = std::min(amount, room);
        carried.absorbed += taken;
        amount -= taken;
        if (taken == room) takeOff(unit, buff);
    }
    return amount;
}

double BuffBase::weakness(const ObjectBase& unit, const ObjectBase* attacker) {
    double factor = 1;
    for (const BuffPtr& buff : buffsOf(unit))
        if (attacker && std::ranges::count(buff->row.weakness.to, attacker->mainID_) > 0)
            factor += buff->row.weakness.more / FOUDATION_PERCENT;
    return factor;
}

std::vector<PowerChance> BuffBase::reboundAttacks(const ObjectBase& unit) {
    std::vector<PowerChance> found;
    for (const BuffPtr& buff : buffsOf(unit))
        if (buff->row.reboundAttack) found.push_back(*buff->row.reboundAttack);
    return found;
}
