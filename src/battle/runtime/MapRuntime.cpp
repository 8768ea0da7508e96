// The beginning and the stopping of a battle.

#include "battle/runtime/MapRuntime.h"

#include "battle/behaviors/TowerBehavior.h"
#include "battle/bullets/BulletBase.h"
#include "battle/map/LifeLine.h"
#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/MapConstants.h"
#include "battle/map/MapEvent.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/BossCountdown.h"
#include "battle/runtime/DragonFlight.h"
#include "battle/runtime/LevelRules.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "battle/runtime/Tomb.h"
#include "battle/runtime/Weather.h"
#include "battle/skills/SkillFactory.h"
#include "engine/nodes/Node.h"
#include "services/EventNames.h"
#include "services/GlobalData.h"
#include "services/NotifyCenter.h"
#include "services/Timer.h"
#include "tables/TowerProperties.h"

MapRuntime::MapRuntime(Map& map, MapRuntimeC& collisionEngine)
    : map_(map),
      handler_(std::make_unique<NormalMapEventHandler>(*this, map)),
      bossCountdown(std::make_unique<BossCountdown>()),
      gameLv(GlobalData::getGameLv()),
      gameMode(GlobalData::getGameMode()),
      collisionEngine_(collisionEngine),
      rules_(LevelRules::make(*this)),
      weather_(std::make_unique<Weather>(*rules_)) {}

MapRuntime::~MapRuntime() = default;

void MapRuntime::preparePlay() {
    time_ = lastSecond_ = _gameStartTime = 0;
    handler_->preparePlay();
    soldierTowers_.clear();
    specialTowers_.clear();
    for (ObjectBase* object : map_.getAllObjects()) {
        object->validate();
        object->preparePlay();
        object->updateView();
        object->mapRuntime_ = this;
        const auto* tower = object->get<TowerBehavior>();
        if (!tower || !tower->row) continue;
        if (tower->row->towerType == TOWER_TYPE_ALTAR) soldierTowers_.push_back(object);
        if (tower->row->towerType == TOWER_TYPE_SPECIAL) specialTowers_.push_back(object);
    }
    map_.getCamera().setOffset(0, 0);
    map_.getCamera().setScale(1);
    // On their own, since auras of heroes are new objects.
    for (ObjectBase* hero : map_.getHero()) SkillFactory::initSkillAndBuff(*hero, *this);
    SkillFactory::listManualSkills(map_);
    NotifyCenter::notify(EventNames::UI_UPDATE_MANUL_SKILL_PAGE);
    tell(MapEvent::MAP_PREPARE_PLAY);
}

void MapRuntime::startPlay() {
    starting_ = true;
    over_ = paused_ = false;
    towers_.clear();
    tell(MapEvent::MAP_START_PLAY);
}

void MapRuntime::stopPlay() {
    for (const auto& bullet : bullets_) bullet->removeView();
    bullets_.clear();
    for (ObjectBase* hero : map_.getHero()) BattleDataManager::setHeroWillAttackTarget(*hero, nullptr);
    BattleDataManager::clearTowerNum();
    starting_ = false;
    tell(MapEvent::MAP_STOP_PLAY);
}
