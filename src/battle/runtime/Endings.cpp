// Victory and defeat, pause, and playing again.

#include "battle/BattleInterface.h"
#include "battle/behaviors/HeroBehavior.h"
#include "battle/bullets/BulletBase.h"
#include "battle/map/LifeLine.h"
#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/MapConstants.h"
#include "battle/map/MapRuntimeC.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/LevelRules.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/Tomb.h"
#include "engine/Node.h"
#include "engine/Sound.h"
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

struct BossAward {
    int level;
    const char* achievement;
    const char* boss;
};
constexpr BossAward bossAwards[] = {
    {3, "141202", "100502"},  {6, "141209", "100501"},  {9, "141216", "100503"},
    {12, "141219", "100504"}, {15, "141220", "100505"},
};
}  // namespace

void MapRuntime::checkHp() {
    if (BattleDataManager::getHp() <= 0) expectDefeat(defeatAfter);
}

void MapRuntime::expectDefeat(double after) {
    if (isDefeatNear_) return;
    isDefeatNear_ = true;
    umengSdk::setLevelStart(utils::getSDKLevelID().value(), 3);
    if (const auto level = utils::getSDKLevelID(true))
        umengSdk::customEvent_1("new_level_failed", *level, std::to_string(BattleDataManager::getCurRound()));
    addTimer(after, [this] { loseGame(); });
}

bool MapRuntime::checkPassGame() const {
    return BattleDataManager::getCurRound() == BattleDataManager::getTotalRound() &&
           roundAllMonsterAppeared &&
           map_.getDestroyedMonsterCount() == map_.getTotalMonsterCountInThisMap() &&
           BattleDataManager::getHp() > 0;
}

void MapRuntime::setRoundMonsterFinished(bool finished) {
    if (roundAllMonsterAppeared == finished) return;
    roundAllMonsterAppeared = finished;
    // The last monster may have died before the last group was counted.
    if (finished) checkVictory();
}

void MapRuntime::checkVictory() {
    if (isVictoryNear_ || !checkPassGame()) return;
    isVictoryNear_ = true;
    umengSdk::setLevelStart(utils::getSDKLevelID().value(), rules_->isGoalReached() ? 2 : 3);
    for (const BossAward& award : bossAwards)
        if (award.level == gameLv && gameMode == GAME_MODE_ONE &&
            GlobalData::getAchieve(award.achievement) == 0)
            addTimer(bossAwardAfter, [this, &award] { map_.uiLayer->showBossKillLayer(award.boss); });
    addTimer(victoryAfter, [this] { winGame(); });
}

void MapRuntime::winGame() {
    // Who fell last may have left somebody behind.
    if (map_.getDestroyedMonsterCount() < map_.getTotalMonsterCountInThisMap())
        return addTimer(victoryAfter, [this] { winGame(); });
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
    paused_ = true;
    AudioMgr::pauseAllEffects();
    forEachAnimated([](ObjectBase& object) { object.pause(); });
}

void MapRuntime::resumePlay() {
    paused_ = false;
    AudioMgr::resumeAllEffects();
    forEachAnimated([](ObjectBase& object) { object.resume(); });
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
    towers_.clear();
    isDefeatNear_ = isVictoryNear_ = false;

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
