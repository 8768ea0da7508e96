#include "battle/behaviors/HeroBehavior.h"

#include <algorithm>
#include <array>
#include <string_view>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/map/LifeLine.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/ObjectEffect.h"
#include "battle/runtime/Achievements.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "battle/skills/SkillFactory.h"
#include "engine/data/Environment.h"
#include "engine/data/Log.h"
#include "services/AudioMgr.h"
#include "tables/HeroProperties.h"
#include "tables/SoldierProperties.h"
#include "tables/StableGameProperties.h"

namespace {
// s of peace before the first dance; later ones begin so long after the one before.
constexpr double firstDance = 5;
constexpr int soonestDance = 12, latestDance = 25;
constexpr std::string_view bigSplash = "170204";
// Whom an altar sends show how long they stay.
constexpr std::array<std::string_view, 3> summonedByAltars = {"170106", bigSplash, "170301"};
}  // namespace

HeroBehavior::HeroBehavior(ObjectBase& owner) : BehaviorBase(owner) {}
HeroBehavior::~HeroBehavior() = default;

void HeroBehavior::reset() {
    object.campId_ = HERO_CAMP;
    object.maskId_ = HERO_CAMP_MASK;
    const auto take = [this](const Fighter& fighter) {
        object.fighter_ = &fighter;
        object.mainID_ = fighter.mainID;
        object.attributes.lay(fighter);
    };
    row = HeroProperties.find(object.defineId_);
    const SoldierRow* soldier = row ? nullptr : SoldierProperties.find(object.defineId_);
    if (row) {
        take(*row);
        if (const HeroGrowthRow* growth = heroGrowth(object.defineId_, 1)) object.attributes.lay(*growth);
    } else if (soldier) {
        take(*soldier);
        liveTime_ = oriLiveTime_ = soldier->liveTime / MILLISECOND;
    } else {
        logError(object.id_ + ": no hero or soldier is called \"" + object.defineId_ + "\"");
        object.valid_ = false;
    }
    object._isSoldier = !row;
    level_ = 1;
    exp_ = reviveTime_ = addHpTime_ = 0;
    heroDeadCount_ = attackCount_ = 0;
    isDead_ = false;
    leftFrom.reset();
    backInFight();
}

void HeroBehavior::vardump(Value& state) const { state.set("mainID", object.mainID_); }

void HeroBehavior::initMonsterSkillAndBuff(MapRuntime& runtime) {
    SkillFactory::initSkillAndBuff(object, runtime);
}

// --- Growing

void HeroBehavior::heroAddExp(double count) {
    if (level_ >= BattleDataManager::getMaxHeroLevel()) return;
    exp_ += count;
    if (exp_ < BattleDataManager::getHeroLevelNeedExp(level_ + 1)) return;
    showEffect(object, "Lv_up");
    heroUpLevel();
}

void HeroBehavior::heroUpLevel() {
    AudioMgr::playSound("Upgrade");
    ++level_;
    exp_ = 0;
    heroDataInit();
    if (level_ == 3) Achievements::reach("141204");
    if (level_ == 5) Achievements::reach("141215");
}

void HeroBehavior::heroDataInit() {
    if (!row || !object.mapRuntime_) return;
    const HeroGrowthRow* growth = heroGrowth(object.defineId_, level_);
    if (!growth)
        return logError("hero " + object.defineId_ + " has no values for level " + std::to_string(level_));
    auto& life = *object.get<DestroyedBehavior>();
    const double before = life.getMaxHp();
    SkillFactory::grow(object, *growth, *object.mapRuntime_);
    life.increaseHp(std::max(0.0, life.getMaxHp() - before));
}

// --- What goes on by itself

void HeroBehavior::tick(double dt) {
    tickLife(dt);
    if (isDead_) return;
    tickHealth(dt);
    if (row) tickRest(dt);
}

void HeroBehavior::tickLife(double dt) {
    if (row) return;
    liveTime_ -= dt;
    if (timeLine_) timeLine_->setShare(std::max(0.0, liveTime_ / oriLiveTime_));
    if (liveTime_ <= 0) die();
}

void HeroBehavior::die() { object.mapRuntime_->handler_->hit(nullptr, object, MapEventHandler::deadly); }

// The time runs on while nothing hurts, so that the first wound is soon better.
void HeroBehavior::tickHealth(double dt) {
    const double amount = object.fighter_->restoreHP;
    if (amount <= 0) return;
    addHpTime_ += dt;
    if (addHpTime_ < StableGameProperties().RESTORE_HP_TIME / MILLISECOND) return;
    if (object.get<DestroyedBehavior>()->getHp() >= object.originalPro_.maxHp) return;
    addHpTime_ = 0;
    heal(amount);
}

void HeroBehavior::tickRest(double dt) {
    danceTime_ += dt;
    if (danceTime_ > danceAfter_ && object.curState == ObjectState::IDLE) dance();
    if (!isOutFight_) return;
    restorHPTime_ += dt;
    if (restorHPTime_ < StableGameProperties().IDLE_RESTORE_HP_TIME / MILLISECOND) return;
    const double healthy = object.originalPro_.maxHp;
    if (object.get<DestroyedBehavior>()->getHp() >= healthy) return;
    restorHPTime_ = 0;
    heal(healthy * row->idleRestoreHP / FOUDATION_PERCENT);
}

void HeroBehavior::backInFight() {
    danceTime_ = restorHPTime_ = 0;
    danceAfter_ = firstDance;
    isOutFight_ = false;
}

void HeroBehavior::dance() {
    isOutFight_ = true;
    danceTime_ = 0;
    danceAfter_ = environment().random.between(soonestDance, latestDance);
    object.act(ObjectState::DANCE, "Dance");
}

void HeroBehavior::heal(double amount) {
    object.get<DestroyedBehavior>()->increaseHp(amount);
    showEffect(object, "Treat");
}

bool HeroBehavior::getAttackMode() {
    if (object.mainID_ == bigSplash && ++attackCount_ >= StableGameProperties().WATER_ELENTAL_ATT_COUNT) {
        die();
        return false;
    }
    return SkillFactory::takeTurn(object);
}

// --- The bar of a soldier's time, right under that of its hit points

void HeroBehavior::createView(const MapLayers& layers) {
    if (std::ranges::count(summonedByAltars, object.mainID_) == 0) return;
    timeLine_ = std::make_unique<LifeLine>(*layers.batch, "ui/fight/lifeLine/timeLineOut.png",
                                           "ui/fight/lifeLine/timeLine.png", object.radius_ * 0.85);
    updateView();
}

void HeroBehavior::updateView() {
    setVisible(object.isVisible());
    fastUpdateView();
}

void HeroBehavior::fastUpdateView() {
    constexpr double below = 8;
    if (!timeLine_) return;
    const Vec2 middle = object.seenCentre();
    timeLine_->setPosition(
        {middle.x - timeLine_->getWidth() / 2, middle.y + object.radius_ + HP_BAR_OFFSET_Y - below});
}

void HeroBehavior::removeView() { timeLine_.reset(); }
void HeroBehavior::setVisible(bool visible) {
    if (timeLine_) timeLine_->setVisible(visible && !isDead_);
}
