// What the player orders, and who is near a point.

#include <algorithm>

#include "battle/BattleInterface.h"
#include "battle/behaviors/CampBehavior.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/MapRuntimeC.h"
#include "battle/map/ObjectEffect.h"
#include "battle/map/Path.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "engine/data/Environment.h"
#include "engine/nodes/Sprite.h"
#include "services/AudioMgr.h"
#include "tables/TowerObjectsProperties.h"
#include "tables/TowerProperties.h"

// --- Towers

void MapRuntime::buildTower(TowerLocationBehavior& slot, const std::string& tower) {
    slot.addTower(*this, tower);
    BattleDataManager::costGold(TowerProperties.find(tower)->levelGold);
    BattleDataManager::addTowerNum(tower);
    map_.uiLayer->buildOneTower();
}

void MapRuntime::upgradeTower(TowerObject& tower, const std::string& next) {
    AudioMgr::playSound("Tower");
    BattleDataManager::costGold(TowerProperties.find(next)->levelGold);
    const int level = next.back() - '0';
    tower.changeView(TowerObjectsProperties.find(tower.defineId_)->imageName.at(level), next);
}

void MapRuntime::learnTalent(TowerObject& tower, int index) { tower.dealUpTowerTalent(index); }

void MapRuntime::sellTower(TowerLocationBehavior& slot) {
    clearSlot(slot, static_cast<const TowerObject&>(*slot.tower).refund());
}

void MapRuntime::loseTower(TowerLocationBehavior& slot) {
    clearSlot(slot, static_cast<const TowerObject&>(*slot.tower).row().sellGold);
}

void MapRuntime::clearSlot(TowerLocationBehavior& slot, int gold) {
    BattleDataManager::removeTowerNum(static_cast<const TowerObject&>(*slot.tower).getDefineId());
    slot.removeTower(*this);
    BattleDataManager::addGold(gold);
    constexpr Vec2 above{0, 40};
    if (Node* layer = map_.getBatchLayer())
        showEffectAt(*layer, "Add_gold", slot.object.position() + above, BULLET_ZORDER);
}

// --- Skills and waves

// The same skill once more is put back.
void MapRuntime::selectOneSkill(const std::string& skill) {
    selectedSkillId = selectedSkillId == skill ? "" : skill;
}

void MapRuntime::dealQuickPass(double leftTime) {
    BattleDataManager::addPasstime(leftTime);
    for (ManualSkill& skill : map_.manualSkills) skill.left = std::max(0.0, skill.left - leftTime);
    for (ObjectBase* altar : soldierTowers_)
        tickIncome(static_cast<TowerObject&>(*altar), leftTime / MILLISECOND);
    for (const BuiltTower& built : towers_)
        BattleDataManager::addGold(static_cast<TowerObject*>(built.tower)->updateGoldProduce(leftTime));
}

// --- Who is near

std::vector<ObjectBase*> MapRuntime::getRangeTargets(Vec2 centre, double range) const {
    std::vector<ObjectBase*> found = MapRuntimeC::getFireTargets(centre, map_.checkobjects_, range);
    std::erase_if(found, [](const ObjectBase* object) { return object->isDestroyed(); });
    return found;
}

std::vector<ObjectBase*> MapRuntime::getRangeEnemies(const ObjectBase& unit, Vec2 centre,
                                                     double range) const {
    const auto* camp = unit.get<CampBehavior>();
    if (!camp) return {};
    std::vector<ObjectBase*> found = getRangeTargets(centre, range);
    std::erase_if(found, [&](const ObjectBase* other) { return !camp->canAttack(*other); });
    return found;
}

std::vector<ObjectBase*> MapRuntime::getRangeEnemies(int campId, Vec2 centre, double range) const {
    const bool isOurs = campId == TOWER_CAMP || campId == HERO_CAMP || campId == SOLDIER_CAMP;
    const bool isTheirs = campId == MONSTER_CAMP || campId == BOSS_CAMP;
    if (!isOurs && !isTheirs) return {};
    std::vector<ObjectBase*> found = getRangeTargets(centre, range);
    const BehaviorKind enemy = isOurs ? BehaviorKind::Monster : BehaviorKind::Hero;
    std::erase_if(found, [&](const ObjectBase* other) { return !other->has(enemy); });
    return found;
}

Vec2 MapRuntime::getOneRandomPathPoint() const {
    const auto& ids = map_.getPathIds();
    if (ids.empty()) return {};
    Random& random = environment().random;
    const auto& id = ids[random.between(0, static_cast<int>(ids.size()) - 1)];
    const auto& path = static_cast<const Path&>(*map_.getObject(id));
    const int last = path.getPointsCount();
    if (last < 3) return path.getPoint(last);
    return path.getPoint(std::clamp(random.between(1, last), 2, last - 1));
}
