#include "battle/behaviors/FireBehavior.h"

#include <algorithm>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/behaviors/TowerBehavior.h"
#include "battle/bullets/BulletBase.h"
#include "battle/bullets/BulletFactory.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/SkillFactory.h"
#include "engine/data/Log.h"
#include "services/AudioMgr.h"
#include "tables/BulletProperties.h"
#include "tables/StableGameProperties.h"
#include "tables/TowerProperties.h"

void FireBehavior::reset() {
    fireCooldown_ = fireCooldown1_ = fireCooldown2_ = 0;
    const auto* tower = object.get<TowerBehavior>();
    fireEnabled_ = !tower || !tower->row || tower->row->fireEnabled;
    onDead();
    object.setState(ObjectState::IDLE);
}

// --- What is decided each frame

void FireBehavior::tick(double dt) {
    const bool isTower = object.campId_ == TOWER_CAMP;
    const bool wasBusy = isBusy();
    if (isTower) watchTower(dt);
    if (wasBusy || object._isImpact) return;
    const ObjectState before = object.curState;
    if (object.has(BehaviorKind::Monster)) {
        monsterStep(dt);
    } else if (object.has(BehaviorKind::Hero)) {
        using enum ObjectState;
        if (before != MOVE && before != RELIVE) heroStep(dt);
        if (before == TRACK) return;  // its pauses run on when it has arrived
    } else if (isTower) {
        towerStep(dt);
    }
    coolDown(dt);
}

// Pauses between attacks begin when this is over.
bool FireBehavior::isBusy() const {
    using enum ObjectState;
    switch (object.curState) {
        case ATTACK:
        case FAR_ATTACK:
        case RELEASE_SKILL:
        case BORN:
        case BOSS_REST:
        case DOWN_TO_DOWNLAND:
        case UP_TO_LAND:
            return true;
        default:
            break;
    }
    const auto* monster = object.get<MonsterBehavior>();
    return monster && monster->_needRest;
}

void FireBehavior::coolDown(double dt) {
    for (double* left : {&fireCooldown_, &fireCooldown1_, &fireCooldown2_})
        *left = std::max(0.0, *left - dt * MILLISECOND);
}

void FireBehavior::restartCooldowns() {
    fireCooldown_ = object.attributes.cooldown;
    fireCooldown1_ = object.attributes.cooldown1;
    fireCooldown2_ = object.attributes.cooldown2;
}

void FireBehavior::monsterStep(double dt) {
    if (object.isStunned() || SkillFactory::checkTimeTriggerSkill(object, dt)) return;
    auto& self = *object.get<MonsterBehavior>();
    if (BattleDataManager::isMonsterInHeroTarget(object)) {
        // It stands and waits for the hero that comes for it.
        if (object.setState(ObjectState::IDLE)) object.playAni("Idle", true);
        if (bList.empty()) return;
        face(*bList.front());
        if (fireCooldown1_ > 0) return;
        const bool strikes = self.getAttackMode();
        if (!strikes) return;
        target = bList.front();
        return attack();
    }
    const bool shoots = self.AImode_ == MONSTER_AI_MODE_TWO || self.AImode_ == MONSTER_AI_MODE_THREE;
    if (shoots && object.map_.shows(object) && find()) {
        if (fireCooldown2_ <= 0) {
            const bool fires = self.getAttackMode();
            if (fires) return farAttack({target});
        }
        if (self.AImode_ == MONSTER_AI_MODE_TWO) return;
    }
    walkOn();
}

void FireBehavior::walkOn() {
    using enum ObjectState;
    if (object.curState == DEATH || isBusy()) return;
    object.get<MovableBehavior>()->checkFlip();
    if (object.curState == MOVE) return;
    object.setState(MOVE);
    object.playAni("Move_Side", true);
}

void FireBehavior::heroStep(double dt) {
    auto& self = *object.get<HeroBehavior>();
    if (self.isDead_ || object.isStunned() || SkillFactory::checkTimeTriggerSkill(object, dt)) return;
    if (ObjectBase* opponent = BattleDataManager::getOpponent(object)) return closeWith(*opponent);

    const bool shoots = object.attributes.fireVision != MELEE_VISION;
    if (!shoots || lookList.empty() || fireCooldown2_ > 0) return;
    ObjectBase* aim = pickShot();
    if (!aim) return;
    const bool fires = self.getAttackMode();
    if (!fires) return;
    self.backInFight();
    farAttack({aim});
}

// Goes to the monster that it is to fight, and strikes when it stands before it.
void FireBehavior::closeWith(ObjectBase& opponent) {
    auto& self = *object.get<HeroBehavior>();
    auto& feet = *object.get<MovableBehavior>();
    if (object.curState == ObjectState::TRACK) return;
    if (object.curState == ObjectState::IDLE) feet.unbindPath();
    // It steps up to everybody once: whom it could strike from afar may not reach as far and would only stand
    // there.
    if (target != &opponent || std::ranges::count(bList, &opponent) == 0) {
        self.backInFight();
        target = &opponent;
        object.setState(ObjectState::TRACK);
        feet.track(opponent);
        object.playAni("Move_Side", true);
        return;
    }
    face(opponent);
    if (fireCooldown1_ > 0) return;
    const bool strikes = self.getAttackMode();
    if (!strikes) return;
    self.backInFight();
    attack();
}

void FireBehavior::towerStep(double dt) {
    if (object.isStunned() || SkillFactory::checkTimeTriggerSkill(object, dt) || fireCooldown_ > 0) return;
    const auto* tower = object.get<TowerBehavior>();
    if (!tower || !tower->row || tower->row->towerType == TOWER_TYPE_ALTAR) return;
    Units aims = canFireObjects;
    if (object.mainID_ == "160104") aims = static_cast<TowerObject&>(object).checkAttackTargets(aims);
    if (aims.empty()) return;
    bList = aims;
    const bool casts = SkillFactory::checkAttackTriggerSkill(object);
    bList.clear();
    if (!casts) farAttack(std::move(aims));
}

// A tower whose attack never comes to its end goes on after its pause.
void FireBehavior::watchTower(double dt) {
    if (object.curState != ObjectState::FAR_ATTACK) return;
    _farAttStateTime += dt;
    if (_farAttStateTime >= object.attributes.cooldown / MILLISECOND) finish(_towerIdleName);
}

// --- Attacks: the bullets leave when the animation strikes, the pauses begin when it ends.

void FireBehavior::attack() {
    if (!target) broken("FireBehavior.attack() - no target");
    begin({ObjectState::ATTACK, "Attack_01", "Idle", true}, {target});
}

void FireBehavior::farAttack(Units targets) {
    if (object.campId_ != TOWER_CAMP)
        return begin({ObjectState::FAR_ATTACK, "Attack_Far", "Idle", false}, std::move(targets));
    const ObjectBase& first = *targets.front();
    if (first.y_ != object.y_) _isPlayBackAni = first.y_ > object.y_;
    const bool hasBack = object.get<TowerBehavior>()->row->towerType != TOWER_TYPE_TURRET;
    const bool showsBack = hasBack && first.y_ + first.offsetY_ > object.y_ + object.offsetY_;
    _farAttStateTime = 0;
    _towerIdleName = showsBack ? "Idle_02" : "Idle_01";
    begin({ObjectState::FAR_ATTACK, showsBack ? "Attack_Far_02" : "Attack_Far_01", _towerIdleName, false},
          std::move(targets));
}

void FireBehavior::begin(const Attack& attack, Units targets) {
    if (auto* feet = object.get<MovableBehavior>()) feet->forgetMove();
    face(*targets.front());
    if (attack.isBlow) AudioMgr::playSound(object.fighter_->sound_attack);
    object.setState(attack.state);
    object.playAni(
        attack.animation, false, false,
        [this, targets = std::move(targets), isBlow = attack.isBlow] { strike(targets, isBlow); },
        [this, idle = attack.idle] { finish(idle); });
}

void FireBehavior::face(const ObjectBase& other) {
    const auto* tower = object.get<TowerBehavior>();
    if (other.x_ == object.x_ || (tower && tower->row->towerType == TOWER_TYPE_SPECIAL)) return;
    object.setFlipSprite(other.x_ < object.x_);
}

// Who grows with this very attack strikes the harder for it, but shoots as before.
void FireBehavior::strike(const Units& targets, bool isBlow) {
    const auto learn = [this] {
        if (auto* hero = object.get<HeroBehavior>()) hero->heroAddExp(BattleDataManager::getHeroAddExp());
    };
    if (isBlow) {
        learn();
        fire(targets, isBlow);
    } else {
        AudioMgr::playSound(object.fighter_->sound_farAttack);
        fire(targets, isBlow);
        learn();
    }
}

void FireBehavior::fire(const Units& targets, bool isNearAttack) {
    const Fighter& fighter = *object.fighter_;
    if (!fireEnabled_) return logError("FireBehavior.fire() - fire disabled");
    const std::string& id = isNearAttack ? StableGameProperties().NEAR_ATTACK_BULLET : fighter.bulletType;
    const BulletRow* weapon = BulletProperties.find(id);
    if (!weapon) return logFault("BulletProperties", "no \"" + id + "\", which " + object.id_ + " fires");
    const bool hitsAll = isNearAttack || object.campId_ == TOWER_CAMP;
    const std::size_t count =
        hitsAll ? targets.size() : std::min<std::size_t>(targets.size(), fighter.atkNumber);
    for (std::size_t i = 0; i < count; ++i) {
        const int kind = isNearAttack ? BulletType::DIRECT : weapon->bulletType;
        auto bullet = BulletFactory::newBullets(kind, {.runtime = *object.mapRuntime_,
                                                       .source = &object,
                                                       .target = targets[i],
                                                       .weaponConfig = *weapon,
                                                       .trajectory = fighter.trajectory});
        if (bullet) object.mapRuntime_->addBullet(std::move(bullet));
    }
}

void FireBehavior::finish(const char* idle) {
    _farAttStateTime = 0;
    object.setState(ObjectState::IDLE);
    object.playAni(idle, true);
    restartCooldowns();
}
