/*
 * Sets up a battle and drives it by hand, either one it owns or one that is already drawn. In both
 * cases step() runs frame_, and orders are checked here against slot, limit and gold before Orders
 * carries them out. The hooks that fill won, lost and damage are set by the first constructor
 * alone. Level, mode, gold and map row are shared through GlobalData and BattleDataManager, so two
 * battles at once would overwrite each other's.
 */
#include "battles/BattlePlayer.h"

#include <algorithm>

#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/MapRuntimeC.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/LevelRules.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "battles/Orders.h"
#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "engine/nodes/Stage.h"
#include "services/GlobalData.h"
#include "support/Progress.h"
#include "tables/LevelModule.h"
#include "tables/MapConfig.h"
#include "tables/TowerProperties.h"
#include "tables/TowerTalentProperties.h"

namespace {
// The lessons of levels 2 to 4 bring one item each. Who is thrifty always has one of each, and ten diamonds
// more a level.
void fillBag(int level) {
    // The change passed on is the wanted count less the present one: at level 3 with five of item
    // 1 it is 1 - 5 = -4, and item 3 goes down to 0, as 3 > 3 is false.
    for (const int item : {1, 2, 3})
        GlobalData::changeSkillItemsCount(item, (level > item) - GlobalData::getSkillItemsCount(item));
    // Sets the total whatever an earlier battle left: at level 4 with 15 diamonds it adds 40 - 15
    // = 25.
    GlobalData::addDiamondCount(10 * level - GlobalData::getDiamondCount());
}

const TowerLimit* limitOf(const std::string& tower) { return BattleDataManager::getConfig().limitOf(tower); }

bool canPay(const std::string& tower) {
    return TowerProperties.find(tower)->levelGold <= BattleDataManager::getGoldCount();
}
}  // namespace

// A level counts as playable in a mode if its file of monster waves is found; nothing is loaded or
// changed.
bool BattlePlayer::canPlay(const Battle& battle) {
    const std::string waves = levelModuleName(mapIdOf(battle.level), battle.mode, "Monster");
    return findResource(levelModuleFile(waves)).has_value();
}

void BattlePlayer::prepare(const Battle& battle) {
    // Seeded before anything else, so that all later draws from this generator start from the same
    // state.
    environment().random.seed(battle.seed);
    GlobalData::setGameLv(battle.level);
    GlobalData::setGameMode(battle.mode);
    GlobalData::setHardMode(battle.difficulty);
    const MapConfigRow config =
        getMapConfig(mapIdOf(battle.level), mapConfigIndex(battle.mode, battle.difficulty)).value();
    // In mode 1, level 2 with a limit of 4 heroes seats min(2, 4) = 2; the other modes start from
    // 3 whatever the level.
    if (battle.isPrepared) {
        // One more in each of the first levels; modes 2 and 3 open later. Some battles are fought by fewer.
        seatHeroes(std::min(battle.mode == GAME_MODE_ONE ? battle.level : 3, config.heroLimit.count));
        fillBag(battle.level);
    }
    BattleDataManager::setConfig(config);
}

BattlePlayer::BattlePlayer(const Battle& battle) : scene_(std::make_shared<Node>()) {
    prepare(battle);
    // The shared runtime data is emptied first, since the MapRuntime made below is handed the same
    // object and must not find an earlier battle in it.
    GLOBAL_MapRuntimeC().clearData();
    ownMap_ = std::make_unique<Map>(mapIdOf(battle.level), battle.mode, false);
    ownMap_->init();
    ownMap_->setUILayer(*this);
    ownMap_->createView(*scene_);
    stage().show(scene_);
    ownRuntime_ = std::make_unique<MapRuntime>(*ownMap_, GLOBAL_MapRuntimeC());
    runtime_ = ownRuntime_.get();
    orders_ = std::make_unique<Orders>(*runtime_);
    // The battle moves before the stage, both by the same time. Capturing this is sound because a
    // BattlePlayer can be neither copied nor moved: its unique_ptr members and its declared
    // destructor rule that out.
    frame_ = [this](double seconds) {
        runtime_->tick(seconds);
        stage().step(seconds);
    };
    // Set before the play starts, so that no hit is missed. A tower "160203" adds to "1602"; a
    // null attacker or anything that is no tower adds to "".
    runtime_->handler_->onHit = [this](const ObjectBase* attacker, const ObjectBase& target, double lost) {
        if (!target.has(BehaviorKind::Monster)) return;
        const bool isTower = attacker && attacker->has(BehaviorKind::Tower);
        damage[isTower ? attacker->mainID_.substr(0, 4) : ""] += lost;
    };
    runtime_->preparePlay();
    runtime_->startPlay();
}

BattlePlayer::BattlePlayer(MapRuntime& drawn, std::function<void(double)> frame)
    : BattlePlayer(drawn, std::move(frame), std::make_unique<Orders>(drawn)) {}

// ownRuntime_ stays empty here, which is how the destructor knows that the battle belongs to
// somebody else.
BattlePlayer::BattlePlayer(MapRuntime& drawn, std::function<void(double)> frame,
                           std::unique_ptr<Orders> orders)
    : frame_(std::move(frame)), runtime_(&drawn), orders_(std::move(orders)) {}

// A borrowed battle plays on untouched. For an owned one the stage gets an empty node in place of
// the scene; the members then go in reverse order of declaration, so orders and runtime go before
// the map they refer to.
BattlePlayer::~BattlePlayer() {
    if (!ownRuntime_) return;
    runtime_->stopPlay();
    stage().show(std::make_shared<Node>());
}

Map& BattlePlayer::map() const { return runtime_->map_; }

bool BattlePlayer::step(double seconds) {
    frame_(seconds);
    return !isOver();
}

bool BattlePlayer::isOver() const { return runtime_->over_; }

// A tower for which the map's row has no limit is not allowed at all. With a limit of 2, the
// second may be built and the third may not.
bool BattlePlayer::isAllowed(const std::string& tower) {
    const TowerLimit* limit = limitOf(tower);
    return limit && BattleDataManager::getTowerNum(tower) < limit->num;
}

bool BattlePlayer::build(const std::string& slot, const std::string& tower) {
    // The slot must name a tower location of this map. The level's rules are asked last, so
    // chooseSlot is called only when the tower is otherwise possible.
    auto* place = map().getObject(slot)->get<TowerLocationBehavior>();
    if (place->tower || !isAllowed(tower) || !canPay(tower) || !runtime_->rules().chooseSlot(*place))
        return false;
    return orders_->build(*place, tower);
}

bool BattlePlayer::upgrade(const std::string& slot, int form) {
    auto* tower = static_cast<TowerObject*>(map().getObject(slot)->get<TowerLocationBehavior>()->tower);
    if (!tower) return false;
    // The last digit of an id is the level: "160101" becomes "160102", while "160103" with form 2
    // gives 3 + 2 = 5 and so "160105".
    const int next = tower->row().level + (tower->row().level == 3 ? form : 1);
    const std::string id = tower->mainID_.substr(0, 5) + std::to_string(next);
    // Needed because the first final form has level 4, and 4 + 1 would otherwise name the second
    // form as its upgrade.
    const bool isFinal = tower->row().level > 3;
    if (isFinal || next > limitOf(id)->level || !canPay(id)) return false;
    return orders_->upgrade(*tower, id);
}

bool BattlePlayer::learn(const std::string& slot, int talent) {
    auto* tower = static_cast<TowerObject*>(map().getObject(slot)->get<TowerLocationBehavior>()->tower);
    // Null for an empty slot as well as for a talent with no further step, so one test below
    // covers both. Gold equal to the price is enough.
    const TowerTalentRow* next = tower ? tower->nextTalent(talent) : nullptr;
    if (!next || next->level > limitOf(tower->mainID_)->talentLv ||
        next->levelGold > BattleDataManager::getGoldCount())
        return false;
    return orders_->learn(*tower, talent);
}

bool BattlePlayer::callWave() {
    if (!runtime_->handler_->isRoundOffered()) return false;
    orders_->callWave();
    return true;
}

// A borrowed battle gives 0 here, since nothing sets its won.
int BattlePlayer::stars() const { return won ? BattleDataManager::getStars() : 0; }
