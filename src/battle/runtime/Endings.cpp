// Victory and defeat, pause, and playing again.

#include <algorithm>
#include <utility>

#include "battle/BattleInterface.h"
#include "battle/behaviors/HeroBehavior.h"
#include "battle/bullets/BulletBase.h"
#include "battle/map/LifeLine.h"
#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/MapConstants.h"
#include "battle/map/MapEvent.h"
#include "battle/map/MapRuntimeC.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/Achievements.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/BossCountdown.h"
#include "battle/runtime/DragonFlight.h"
#include "battle/runtime/LevelRules.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/Tomb.h"
#include "engine/nodes/Node.h"
#include "engine/sound/Sound.h"
#include "services/AudioMgr.h"
#include "services/EventNames.h"
#include "services/GlobalData.h"
#include "services/NotifyCenter.h"
#include "services/SceneMusic.h"
#include "services/Timer.h"
#include "services/umengSdk.h"
#include "services/utils.h"

namespace {
constexpr double defeatAfter = 1, victoryAfter = 3, bossAwardAfter = 1.5;
}  // namespace

void MapRuntime::checkHp() {
    if (BattleDataManager::getHp() <= 0) expectDefeat(defeatAfter);
}

void MapRuntime::expectDefeat(double after) {
    if (isDefeatNear_) return;
    isDefeatNear_ = true;
    umengSdk::setLevelStart(utils::getSDKLevelID().value(), umengSdk::failed);
    if (const auto level = utils::getSDKLevelID(true))
        umengSdk::customEvent_1("new_level_failed", *level, std::to_string(BattleDataManager::getCurRound()));
    addTimer(after, [this] { loseGame(); });
}

bool MapRuntime::checkPassGame() const {
    return BattleDataManager::getCurRound() == BattleDataManager::getTotalRound() &&
           roundAllMonsterAppeared &&
           map_.getDestroyedMonsterCount() == map_.getTotalMonsterCountInThisMap() &&
           BattleDataManager::getHp() > 0 && !isAnybodyComing();
}

// Who fell last may leave somebody behind, and what a boss threw last may still be in the air.
bool MapRuntime::isAnybodyComing() const {
    return heirs_ > 0 ||
           std::ranges::any_of(bullets_, [](const auto& bullet) { return bullet->bringsMonster(); });
}

void MapRuntime::setRoundMonsterFinished(bool finished) { roundAllMonsterAppeared = finished; }

void MapRuntime::checkVictory() {
    if (isVictoryNear_ || isDefeatNear_ || !checkPassGame() || rules_->isGoalNear()) return;
    isVictoryNear_ = true;
    umengSdk::setLevelStart(utils::getSDKLevelID().value(),
                            rules_->isGoalReached() ? umengSdk::succeeded : umengSdk::failed);
    for (const Achievements::BossAward& award : Achievements::bossAwards)
        if (award.level == gameLv && gameMode == GAME_MODE_ONE &&
            GlobalData::getAchieve(award.achievement) == 0)
            addTimer(bossAwardAfter, [this, &award] { map_.uiLayer->showBossKillLayer(award.boss); });
    // Only now, since the awards ask what was before; and not with the result page, since whoever leaves
    // before it has won, too.
    if (rules_->isGoalReached()) BattleDataManager::recordVictory(BattleDataManager::getStars());
    addTimer(victoryAfter, [this] { winGame(); });
}

void MapRuntime::winGame() {
    if (!rules_->isGoalReached()) return loseGame();
    if (decide()) map_.uiLayer->showWinLayer();
}
void MapRuntime::loseGame() {
    if (decide()) map_.uiLayer->showLoseLayer();
}

// Whichever of a near victory and a near defeat comes first counts.
bool MapRuntime::decide() {
    if (over_) return false;
    over_ = true;
    pausePlay();
    return true;
}

// --- Pause. The music goes on. One resumePlay ends any number of pauses.

template <class Do>
void MapRuntime::forEachAnimated(Do call) {
    for (const auto* side : {&map_.heros, &map_.soldiers})
        for (ObjectBase* unit : *side)
            if (!unit->get<HeroBehavior>()->isDead_) call(*unit);
    for (const auto* kind : {&map_.simpleMonsters, &map_.bossMonsters, &map_.dayeItems_})
        for (ObjectBase* object : *kind) call(*object);
    for (const BuiltTower& built : towers_) call(*built.tower);
    for (ObjectBase* altar : soldierTowers_) call(*altar);
}

void MapRuntime::pausePlay() {
    if (!std::exchange(paused_, true)) tell(MapEvent::MAP_PAUSE_PLAY);
    AudioMgr::pauseAllEffects();
    forEachAnimated([](ObjectBase& object) { object.pause(); });
    for (const auto& flight : flights_) flight->setPaused(true);
}

void MapRuntime::resumePlay() {
    if (std::exchange(paused_, false)) tell(MapEvent::MAP_RESUME_PLAY);
    AudioMgr::resumeAllEffects();
    forEachAnimated([](ObjectBase& object) { object.resume(); });
    for (const auto& flight : flights_) flight->setPaused(false);
}

void MapRuntime::stopMusicAndSound() {
    stopMusic();
    AudioMgr::stopAllSound();
}

// --- Playing again

void MapRuntime::addRoad(std::shared_ptr<Node> road) { addRoads.push_back(std::move(road)); }

void MapRuntime::restart() {
    timers_.clear();
    tombs.clear();
    nowHeroTask = nullptr;
    taskSpentTime = 0;
    stopPlay();
    collisionEngine_.clearData();
    rules_->restart();
    canTouchRanges.clear();
    selectedSkillId.clear();
    for (const auto& road : addRoads) road->remove();
    addRoads.clear();
    taskBars_.clear();
    flights_.clear();
    bossCountdown->clear();
    towers_.clear();
    isDefeatNear_ = isVictoryNear_ = false;
    heirs_ = 0;

    map_.removeAllObjects();
    map_.init();
    map_.resetDestroyedMonsterCount();
    map_.resetTotalMonsterCountInThisMap();
    map_.getCamera().setMargin(0, 0, 0, 0);

    BattleDataManager::onRestart();
    BattleDataManager::setConfig(BattleDataManager::getConfig());
    BattleDataManager::resetCurRound();
    preparePlay();
    startPlay();
    // The interface reads the new heroes now.
    NotifyCenter::notify(EventNames::RT_RESTART);
    stopMusicAndSound();
    playSceneMusic("music/beforeFight.mp3");
}
