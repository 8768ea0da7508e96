#include "battle/runtime/DragonFlight.h"

#include <algorithm>

#include "battle/behaviors/MonsterBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/BossSkills.h"
#include "battle/skills/BuffBase.h"
#include "engine/data/Environment.h"
#include "services/animation/SpineAni.h"
#include "services/math2d.h"
#include "tables/SkillProperties.h"
#include "tables/StableGameProperties.h"
#include "tables/StaticObjectsProperties.h"

namespace {
constexpr double from = 1634, to = -50;
constexpr const char* frost = "220907";

double drawHeight() {
    const int drawn = environment().random.between(1, 1000);
    return drawn < 250 ? 545 : drawn < 555 ? 400 : 215;
}
}  // namespace

DragonFlight::DragonFlight(ObjectBase& dragon) : dragon_(dragon), place_{from, drawHeight()} {
    dragon.setVisible(false);
    dragon.mapRuntime_->relocate(dragon, Map::offTheMap);
    Node* sky = dragon.map_.getMarksLayer();
    const StaticObjectRow* look = StaticObjectsProperties.find(dragon.defineId_);
    if (!sky || !look) return;
    view_ = std::make_shared<SpineAni>(dragon.mainID_, look->imageName);
    sky->add(view_).setPosition(place_);
    view_->setScale(look->scale);
    view_->setFlippedX(true);
    view_->playAni(AutoSkillProperties.find(BossSkills::flight)->roleAction, true);
}

DragonFlight::~DragonFlight() {
    if (view_) view_->removeSelf();
}

void DragonFlight::setPaused(bool paused) const {
    if (view_) paused ? view_->pause() : view_->resume();
}

void DragonFlight::tick(double dt) {
    place_.x -= StableGameProperties().BING_LONG_FLY_SPEED * dt;
    if (view_) view_->setPosition(place_);
    freezeTowers();
    if (place_.x < to) land();
}

void DragonFlight::freezeTowers() {
    constexpr double reach = 1.5;  // of a tower's radius
    for (const MapRuntime::BuiltTower& built : dragon_.mapRuntime_->towers_) {
        ObjectBase& tower = *built.tower;
        if (math2d::dist(tower.centre(), place_) >= reach * tower.radius_) continue;
        if (std::ranges::count(frozen_, tower.index_) > 0) continue;
        frozen_.push_back(tower.index_);
        BuffBase::addTimeBuff(tower, frost, &dragon_);
    }
}

void DragonFlight::land() {
    isOver_ = true;
    if (dragon_.isDestroyed() || dragon_._hasBeRemoved) return;
    auto& home = dragon_.get<MonsterBehavior>()->_beforeFlyPos;
    dragon_.mapRuntime_->relocate(dragon_, *home);
    dragon_.setVisible(true);
    dragon_.isHide = false;
    dragon_.playAni("Disappear_02", false, true, {}, [&dragon = dragon_, &home] {
        home.reset();
        dragon.setState(ObjectState::IDLE);
        dragon.playAni("Idle", true);
    });
}
