#include "battles/BattlePlayer.h"

#include <algorithm>

#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/MapRuntimeC.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "engine/Environment.h"
#include "engine/Stage.h"
#include "services/GlobalData.h"
#include "tables/MapConfig.h"
#include "tables/TowerProperties.h"

namespace {
// Which entry of a level's settings holds for a way of playing it.
int configEntry(const BattlePlayer::Battle& battle) {
    return battle.mode == GAME_MODE_ONE ? battle.difficulty : battle.mode + 2;
}
}  // namespace

BattlePlayer::BattlePlayer(const Battle& battle) : scene_(std::make_shared<Node>()) {
    environment().random.seed(battle.seed);
    GlobalData::setGameLv(battle.level);
    GlobalData::setGameMode(battle.mode);
    GlobalData::setHardMode(battle.difficulty);
    const std::string id = (battle.level < 10 ? "A000" : "A00") + std::to_string(battle.level);
    const MapConfigRow config = getMapConfig(id, configEntry(battle)).value();
    BattleDataManager::setConfig(config);
    GLOBAL_MapRuntimeC().clearData();
    map_ = std::make_unique<Map>(id, battle.mode, false);
    map_->init();
    map_->setUILayer(*this);
    runtime_ = std::make_unique<MapRuntime>(*map_, GLOBAL_MapRuntimeC());
    runtime_->preparePlay();
    runtime_->startPlay();
}

BattlePlayer::~BattlePlayer() { runtime_->stopPlay(); }

bool BattlePlayer::step(double seconds) {
    runtime_->tick(seconds);
    return !isOver();
}

bool BattlePlayer::build(const std::string& slot, const std::string& tower) {
    auto* place = map_->getObject(slot)->get<TowerLocationBehavior>();
    const int price = TowerProperties.find(tower)->levelGold;
    const auto& limits = BattleDataManager::getConfig().towerLimit;
    const auto limit = std::ranges::find(limits, tower, &TowerLimit::id);
    if (place->tower || place->isLock || price > BattleDataManager::getGoldCount() || limit == limits.end() ||
        BattleDataManager::getTowerNum(tower) >= limit->num)
        return false;
    place->addTower(*runtime_, tower);
    BattleDataManager::costGold(price);
    BattleDataManager::addTowerNum(tower);
    return true;
}

bool BattlePlayer::callWave() {
    if (!runtime_->handler_->isRoundOffered()) return false;
    runtime_->handler_->startRoundByClickBtn();
    return true;
}

int BattlePlayer::stars() const { return won ? BattleDataManager::getStars() : 0; }
