#include "battle/runtime/Tomb.h"

#include <algorithm>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/HeroBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/ObjectEffect.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/SkillFactory.h"
#include "battle/skills/UnitSkills.h"
#include "engine/nodes/Sprite.h"
#include "services/AudioMgr.h"
#include "tables/StableGameProperties.h"

Tomb::Tomb(ObjectBase& hero, MapRuntime& runtime, bool isSkillRevive, double reviveSkillCD)
    : mainID(hero.mainID_),
      reviveTime(hero.get<HeroBehavior>()->reviveTime_),
      mapRuntime_(runtime),
      object_(&hero),
      place_(hero.position()),
      post_{hero.patrolX_, hero.patrolY_},
      level_(hero.get<HeroBehavior>()->level_),
      heroDeadCount_(hero.get<HeroBehavior>()->heroDeadCount_ + (isSkillRevive ? 0 : 1)),
      exp_(hero.get<HeroBehavior>()->exp_),
      // The skill cools down while the hero lies here, but longer stays do not count.
      reviveSkillCD_(std::max(0.0, reviveSkillCD - reviveTime)) {
    const StableGame& constants = StableGameProperties();
    if (!isSkillRevive)
        reviveTime = std::min(reviveTime + (heroDeadCount_ - 1) * constants.HERO_DEAD_ADD_TIME,
                              constants.HERO_DEAD_MAX_TIME);
    allReviveTime = reviveTime;
    hero.setVisible(false);  // it leaves the map with the next frame, which a pause may put off
    if (Node* layer = runtime.map_.getBatchLayer()) {
        sprite_ = std::make_shared<Sprite>("hero/tomb.png");
        layer->add(sprite_);
    }
    changePosition(place_);
    if (const auto home = hero.get<HeroBehavior>()->leftFrom) {
        place_ = post_ = *home;
        leave();
    }
}

Tomb::~Tomb() {
    if (sprite_) sprite_->remove();
}

void Tomb::changePosition(Vec2 to) {
    place_ = to;
    if (!sprite_) return;
    sprite_->setPosition(to);
    sprite_->setZOrder(MAX_OBJECT_ZORDER - static_cast<int>(to.y));
}

void Tomb::leave() {
    leftFrom_ = place_;
    changePosition(Map::offTheMap);
}

void Tomb::comeBack() {
    if (leftFrom_) changePosition(*leftFrom_);
    leftFrom_.reset();
}

void Tomb::tick(double dt) {
    // The hero cannot leave the map while its own death is still playing.
    if (object_) mapRuntime_.map_.removeObject(*object_);
    object_ = nullptr;
    reviveTime -= dt;
    if (reviveTime <= 0) revive();
}

void Tomb::revive() {
    isOver_ = true;
    const Vec2 post = leftFrom_ ? Map::offTheMap : post_;
    ObjectBase* hero = mapRuntime_.map_.newHero(Value::Record{{"defineId", mainID},
                                                              {"behaviors", "HeroBehavior"},
                                                              {"x", place_.x},
                                                              {"y", place_.y},
                                                              {"patrolX", post.x},
                                                              {"patrolY", post.y}},
                                                &mapRuntime_, true);
    if (!hero) return;
    auto& self = *hero->get<HeroBehavior>();
    self.heroDeadCount_ = heroDeadCount_;
    self.level_ = level_;
    self.exp_ = exp_;
    self.leftFrom = leftFrom_;
    if (level_ > 1)
        self.heroDataInit();
    else
        SkillFactory::initSkillAndBuff(*hero, mapRuntime_);
    auto& life = *hero->get<DestroyedBehavior>();
    life.setHp(life.getMaxHp());
    if (Trigger* skill = SkillFactory::reviveSkill(*hero)) skill->left = reviveSkillCD_;

    AudioMgr::playSound("Revive");
    hero->act(ObjectState::RELIVE, "Relive");
    showEffect(*hero, "Relive");
}
