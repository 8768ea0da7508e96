#include "battle/runtime/NormalMapEventHandler.h"

#include <algorithm>
#include <cmath>
#include <limits>

#include "battle/BattleInterface.h"
#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectEffect.h"
#include "battle/map/Path.h"
#include "battle/map/RangeObject.h"
#include "battle/map/Road.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/BossCountdown.h"
#include "battle/runtime/FirstPlays.h"
#include "battle/runtime/LevelRules.h"
#include "battle/runtime/MapRuntime.h"
#include "engine/data/Log.h"
#include "services/AudioMgr.h"
#include "services/Campaign.h"
#include "services/EventNames.h"
#include "services/GlobalData.h"
#include "services/NotifyCenter.h"
#include "services/SceneMusic.h"
#include "services/animation/CsbAni.h"
#include "tables/MapConfig.h"
#include "tables/MonsterProperties.h"
#include "tables/StableGameProperties.h"
#include "tables/WaveModule.h"

using namespace BattleDataManager;
using FirstPlays::isFirstPlayOf;

namespace {
constexpr double never = std::numeric_limits<double>::infinity();
constexpr double hiddenOpacity = 60, shownOpacity = 255;
constexpr Vec2 bridge{970, 630};
}  // namespace

double NormalMapEventHandler::now() const { return runtime_.time_ * MILLISECOND; }

void NormalMapEventHandler::preparePlay() {
    MapEventHandler::preparePlay();
    releases_.clear();
    roundStarted = false;
    setCurRound(0);
    offerNextRound();
}

void NormalMapEventHandler::offerNextRound() {
    const int next = getCurRound() + 1;
    offeredTime_ = now();
    bBtnHasShow = true;
    NotifyCenter::notify(EventNames::UI_SHOW_ROUND_START_BTN,
                         Value::Record{{"round", next}, {"isFirstRound", next == 1}});
}

void NormalMapEventHandler::startRoundByClickBtn() {
    if (roundStarted) payEarlyCall();
    setCurRound(getCurRound() + 1);
    startRound(getCurRound());
}

// A wave that is called late earns nothing.
void NormalMapEventHandler::payEarlyCall() {
    const double saved = std::max(0.0, callTime - (now() - offeredTime_));
    runtime_.dealQuickPass(saved);
    if (const Wave* next = getRoundMonsterData(getCurRound() + 1))
        addGold(std::floor(next->award * saved / callTime));
}

void NormalMapEventHandler::startRound(int round) {
    runtime_.setRoundMonsterFinished(false);
    roundStarted = true;
    setRoundStarted(round);
    const Wave* wave = getRoundMonsterData(round);
    if (!wave) return;

    if (isFirstPlayOf(1) && (round == 1 || round == 3)) map_.uiLayer->guideWhenRoundStart(round);
    if (round == 1) {
        runtime_._gameStartTime = runtime_.time_;
        playSceneMusic("music/map" + std::to_string(Campaign::landOf(runtime_.gameLv)) + ".mp3");
    } else {
        healHeroes();
    }
    openRoads(round);

    roundStartTime_ = now();
    bBtnHasShow = false;
    Release& release = releases_.emplace_back(Release());
    int monsters = 0;
    for (const WaveGroup& group : wave->groups) {
        release.groups.push_back({&group, group.num, roundStartTime_ + group.delayTime});
        monsters += group.num;
    }
    log("这一波" + std::to_string(round) + "总共有" + std::to_string(monsters) + "个小怪");

    map_.startRound(round);
    runtime_.rules().startRound(round);
    map_.uiLayer->startRound(round);
}

void NormalMapEventHandler::openRoads(int round) {
    for (const RoadOpening& opening : getConfig().addRoad) {
        auto* road = dynamic_cast<Road*>(map_.getObject(opening.road));
        if (opening.wave != round || !road) continue;
        AudioMgr::playSound("UpRoad");
        road->setWalkable(true);
        map_.addAstarLoad(*road);
        if (!map_.getBatchLayer()) continue;
        const auto view = std::make_shared<CsbAni>("fuQiao", "daye/fuqiao.csb");
        view->playAni("Born");
        map_.getBatchLayer()->add(view).setPosition(bridge);
        runtime_.addRoad(view);
    }
}

void NormalMapEventHandler::healHeroes() {
    for (ObjectBase* hero : map_.getHero()) {
        auto& life = *hero->get<DestroyedBehavior>();
        if (hero->get<HeroBehavior>()->isDead_ || life.getHp() >= hero->originalPro_.maxHp) continue;
        life.increaseHp(hero->attributes.restoreHp);
        showEffect(*hero, "Treat");
    }
}

void NormalMapEventHandler::time() {
    const Wave* current = getRoundMonsterData(getCurRound());
    if (!roundStarted || !current) return;
    const bool isLast = getCurRound() == getTotalRound();
    const double left = isLast ? never : roundStartTime_ + current->delayTime - now();
    if (left < callTime && !bBtnHasShow) offerNextRound();
    showGuides(left);
    if (left < 0) {
        NotifyCenter::notify(EventNames::UI_HIDE_ROUND_START_BTN);
        setCurRound(getCurRound() + 1);
        return startRound(getCurRound());
    }
    letOut();
}

void NormalMapEventHandler::letOut() {
    for (Release& wave : releases_) {
        std::erase_if(wave.groups, [](const Release::Group& group) { return group.left <= 0; });
        for (Release::Group& group : wave.groups) {
            if (now() < group.nextTime) continue;
            group.nextTime = now() + group.data->intervalTime;
            --group.left;
            addMonsterToMap(*group.data);
        }
    }
    std::erase_if(releases_, [](const Release& wave) { return wave.groups.empty(); });
    if (releases_.empty()) runtime_.setRoundMonsterFinished(true);
}

void NormalMapEventHandler::addMonsterToMap(const WaveGroup& group) {
    auto* path = dynamic_cast<Path*>(map_.getObject("path:" + std::to_string(group.pathId)));
    if (!path)
        return logError("a wave walks path:" + std::to_string(group.pathId) + ", which the level lacks");
    ObjectBase* monster = runtime_.newObject(
        "static",
        Value::Record{
            {"x", -100}, {"y", -100}, {"defineId", group.resourceId}, {"behaviors", "MonsterBehavior"}});
    if (!monster) return;
    map_.addTotalMonsterCountInThisMap(1);

    const std::string& id = monster->mainID_;
    const bool borrowsItsLook = id.starts_with("1006");
    if (!borrowsItsLook) {
        if (!GlobalData::getOneMonsterHasBeSee(id)) map_.uiLayer->seeOneNewEnemy(id);
        GlobalData::seeOneMonster(id);
    }
    if (runtime_.gameMode == GAME_MODE_ONE) {
        const auto& [easy, hard] = getMonsterData().addMonsterHp;
        const double percent = GlobalData::getHardMode() == DIFFICULTY_MODE_HARD ? hard : easy;
        auto& life = *monster->get<DestroyedBehavior>();
        life.changeMaxHp(life.getMaxHp() * percent / 100);
    }
    auto& traits = *monster->get<MonsterBehavior>();
    traits.initMonsterSkillAndBuff(runtime_);
    traits.deadGold_ = group.deadGold;

    monster->get<MovableBehavior>()->bindPath(*path);
    monster->setState(ObjectState::MOVE);
    monster->playAni("Move_Side", true);
    // Nobody marches in step with those before and beside him.
    constexpr double goldenRatio = 0.618;
    monster->skipAniTo(std::fmod(map_.getTotalMonsterCountInThisMap() * goldenRatio, 1));
    if (id == "100205" && monster->getView()) monster->getView()->setScale(0.7);
    if (id == "100416") runtime_.bossCountdown->letGo();  // its button takes all eyes
    runtime_.rules().monsterAppeared(*monster);
}

// What is taught when a level is played for the first time.
void NormalMapEventHandler::showGuides(double untilNextRound) {
    const bool isTime = untilNextRound < StableGameProperties().RMB_GUIDE_BEFORE_TIME;
    if (isFirstPlayOf(4) && isTime) {
        if (getCurRound() == 1) map_.uiLayer->onShowSummonGuideTips();
        if (getCurRound() >= 4 && !GlobalData::getItemSkillHasGuide(3)) map_.uiLayer->guideItemSkill(3);
    }
    const auto isNear = [](const ObjectBase* monster) { return monster->x_ < 924 && monster->y_ > 370; };
    if (isFirstPlayOf(2) && !GlobalData::getItemSkillHasGuide(1) &&
        std::ranges::any_of(map_.simpleMonsters, isNear))
        map_.uiLayer->guideItemSkill(1);
}

// --- Areas. Only monsters are concerned.

void NormalMapEventHandler::objectEnterRange(ObjectBase& object, ObjectBase& range) {
    MapEventHandler::objectEnterRange(object, range);
    const auto* area = dynamic_cast<const RangeObject*>(&range);
    if (!area || !object.has(BehaviorKind::Monster)) return;
    switch (area->getRangeType()) {
        case END_RANGE:
            return reachExit(object);
        case JUMP_RANGE:
            return object.get<MovableBehavior>()->jumpAhead(*area);
        case HIDE_RANGE:
        case ENTER_RANGE:
            return hide(object, true);
        case OUT_RANGE:
            return hide(object, false);
        default:
            return;
    }
}

void NormalMapEventHandler::objectExitRange(ObjectBase& object, ObjectBase& range) {
    MapEventHandler::objectExitRange(object, range);
    const auto* area = dynamic_cast<const RangeObject*>(&range);
    if (area && area->getRangeType() == HIDE_RANGE && object.has(BehaviorKind::Monster) &&
        !isInHideRange(object))
        hide(object, false);
}

void NormalMapEventHandler::reachExit(ObjectBase& monster) {
    AudioMgr::playSound("Hemorrhage");
    setHp(getHp() - monster.get<MonsterBehavior>()->row->passValue);
    runtime_.checkHp();
    monster.get<DestroyedBehavior>()->setHp(0);
    runtime_.removeObject(monster, true);
}

void NormalMapEventHandler::hide(ObjectBase& monster, bool hidden) {
    monster.isHide = hidden;
    monster.changeOpacity(hidden ? hiddenOpacity : shownOpacity);
    if (hidden) clearHeroesOfMonster(monster);
}

bool NormalMapEventHandler::isInHideRange(const ObjectBase& monster) const {
    return std::ranges::any_of(objectsInRange_, [&](const auto& inside) {
        const auto* area = dynamic_cast<const RangeObject*>(inside.first);
        return area && area->getRangeType() == HIDE_RANGE && inside.second.contains(&monster);
    });
}
