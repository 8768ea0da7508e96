// What only some towers can do: altars gather energy, tower 160304 gathers souls, tower 160204 puts stoves on
// the road, tower 160104 chooses its targets.

#include <algorithm>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/bullets/BulletBase.h"
#include "battle/bullets/BulletFactory.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectEffect.h"
#include "battle/map/Path.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/FirstPlays.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/BuffBase.h"
#include "engine/data/Environment.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Sprite.h"
#include "services/EventNames.h"
#include "services/GlobalData.h"
#include "services/NotifyCenter.h"
#include "services/animation/CsbAni.h"
#include "services/math2d.h"
#include "tables/BulletProperties.h"
#include "tables/StableGameProperties.h"
#include "tables/TowerProperties.h"

// --- The altar's energy

void TowerObject::dealTowerPlunderPower(double seconds) { addPlunderPower(row().restorePower[0] * seconds); }

void TowerObject::addPlunderPower(double power) {
    const int level = GlobalData::getGameLv();
    const bool isBeforeAltars = GlobalData::getGameMode() == GAME_MODE_ONE && (level == 1 || level == 2);
    if (isBeforeAltars || !BattleDataManager::getCanPlunder()) return;
    _plunderPower = std::min(_plunderPower + power, row().restorePower[1]);
    showPlunderPower();
    if (!canPlunder()) return;
    // On level 3 the player is told what this is for.
    if (FirstPlays::isBeforeFirstVictoryOn(3)) NotifyCenter::notify(EventNames::SHOW_PLUNDER_GUIDE_TIPS);
}

bool TowerObject::canPlunder() const {
    const double needed = row().restorePower[1];
    return needed > 0 && _plunderPower >= needed;
}

void TowerObject::emptyPlunderPower() {
    _plunderPower = 0;
    showPlunderPower();
}

// One of four layers for each quarter; and once it is full, a ring as wide as a plunder reaches.
void TowerObject::showPlunderPower() {
    if (!player_) return;
    const double share = _plunderPower / row().restorePower[1];
    const int layer = canPlunder() ? 4 : share > 0.75 ? 3 : share > 0.5 ? 2 : share > 0.25 ? 1 : 0;
    static_cast<CsbAni*>(player_)->showPlunderEff(layer);
    if (canPlunder() == (_plunderFullEff != nullptr)) return;
    if (_plunderFullEff) {
        _plunderFullEff->remove();
        _plunderFullEff = nullptr;
        return;
    }
    constexpr double drawnRadius = 280;
    const double scale = row().plunderRange / drawnRadius;
    constexpr int onTheGround = -1;
    _plunderFullEff =
        &sprite_->add(std::make_shared<Sprite>("ui/fight/soldierTower/jitan_plunder.png"), onTheGround);
    _plunderFullEff->setPosition({0, 25});
    _plunderFullEff->setScale({scale, math2d::rangeHeight * scale});
    _plunderFullEff->run(forever(sequence(fadeTo(0.5, 100), fadeTo(0.3, 255))));
}

// --- Souls

void TowerObject::dealTowerFantasy(double seconds) {
    if (_secondBulletInterval && (*_secondBulletInterval -= seconds) <= 0 && newSoulBullet(1))
        _secondBulletInterval.reset();
    const StableGame& constants = StableGameProperties();
    _allSouls = std::min(_allSouls + constants.FOUR_LV_MAGIC_TIME_RESTORE * seconds,
                         constants.FOUR_LV_MAGIC_NEED_SOULS);
    if (_allSouls < constants.FOUR_LV_MAGIC_NEED_SOULS) return;
    showSouls();
    if (!newSoulBullet(0)) return;
    _allSouls = 0;
    _secondBulletInterval = constants.FOUR_LV_MAGIC_FIRE_INTERVAL / MILLISECOND;
}

namespace {
// Right and left of the tower, and a little above its muzzle.
Vec2 soulPlace(const TowerObject& tower, int side) {
    const Vec2 muzzle = tower.centre() + Vec2{tower.row().fireOffsetX, tower.row().fireOffsetY};
    return muzzle + Vec2{side == 0 ? 100.0 : -100.0, 20};
}
}  // namespace

// The images of a full charge, until their bullets leave.
void TowerObject::showSouls() {
    if (_soulBulletImgs[0]) {
        for (const auto& image : _soulBulletImgs) image->setVisible(true);
        return;
    }
    const BulletRow* soul = BulletProperties.find(StableGameProperties().FOUR_LV_MAGIC_SOUL_BULLET_ID);
    if (!soul || !isViewCreated()) return;
    for (const int side : {0, 1}) {
        _soulBulletImgs[side] = makeImage(soul->bulletImages);
        _soulBulletImgs[side]->setPosition(soulPlace(*this, side));
        layers().batch->add(_soulBulletImgs[side], BULLET_ZORDER);
    }
}

Vec2 TowerObject::soulBulletStart() const { return soulPlace(*this, _secondBulletInterval ? 1 : 0); }

// At the strongest monster on some path; false when nobody walks there.
bool TowerObject::newSoulBullet(int image) {
    const std::vector<std::string>& paths = map_.getPathIds();
    const BulletRow* soul = BulletProperties.find(StableGameProperties().FOUR_LV_MAGIC_SOUL_BULLET_ID);
    if (paths.empty() || !soul) return false;
    const std::string& path = paths[environment().random.between(0, static_cast<int>(paths.size()) - 1)];
    ObjectBase* target = nullptr;
    double most = 0;
    for (const ObjectSet* monsters : {&map_.simpleMonsters, &map_.bossMonsters})
        for (ObjectBase* monster : *monsters) {
            if (monster->get<MovableBehavior>()->bindingPathId_ != path) continue;
            if (monster->isHide || monster->walkLayer() == MONSTER_WALK_LAYER_UNDER) continue;
            const double hp = monster->get<DestroyedBehavior>()->getHp();
            if (hp > most) most = hp, target = monster;
        }
    if (!target) return false;
    if (_soulBulletImgs[image]) _soulBulletImgs[image]->setVisible(false);
    if (auto bullet = BulletFactory::newBullets(
            soul->bulletType,
            {.runtime = *mapRuntime_, .source = this, .target = target, .weaponConfig = *soul}))
        mapRuntime_->addBullet(std::move(bullet));
    return true;
}

void TowerObject::removeView() {
    for (auto& image : _soulBulletImgs) {
        if (image) image->remove();
        image.reset();
    }
    _plunderFullEff = nullptr;
    ObjectBase::removeView();
}

// --- Stoves

// Seldom twice in the same place.
std::optional<Vec2> TowerObject::totemPlace() {
    if (!_inRangePoints) {
        _inRangePoints.emplace();
        for (const std::string& id : map_.getPathIds())
            for (const Vec2 point : static_cast<const Path&>(*map_.getObject(id)).points_)
                if (math2d::pointInEllipse(centre(), point, attributes.fireRange))
                    _inRangePoints->push_back(point);
    }
    const int count = static_cast<int>(_inRangePoints->size());
    if (count == 0) return {};
    int chosen = environment().random.between(1, count);
    if (chosen == _totemPosIndex) chosen = _totemPosIndex = environment().random.between(1, count);
    if (_totemPosIndex == 0) _totemPosIndex = chosen;
    return _inRangePoints->at(chosen - 1);
}

// --- Tower 160104

std::vector<ObjectBase*> TowerObject::checkAttackTargets(std::vector<ObjectBase*> targets) const {
    std::erase_if(targets, [](const ObjectBase* monster) { return monster->isHide; });
    const int poison = StableGameProperties().FIVE_LV_TOWER_POISON_BUFF_OCCP;
    const auto isFresh = [poison](const ObjectBase* monster) {
        return !BuffBase::hasTimeBuff(*monster, poison);
    };
    const auto firstPoisoned = std::ranges::stable_partition(targets, isFresh).begin();
    const std::size_t fresh = firstPoisoned - targets.begin(), wanted = row().atkNumber;

    // With fewer fresh ones than arrows all of them are taken, and the wanted kinds decide about the rest.
    std::vector<ObjectBase*> chosen;
    if (fresh <= wanted) chosen.assign(targets.begin(), firstPoisoned);
    const std::vector<ObjectBase*> others = fresh > wanted ? std::vector(targets.begin(), firstPoisoned)
                                                           : std::vector(firstPoisoned, targets.end());
    for (const int mode : row().atkPriority)
        for (ObjectBase* monster : others)
            if (chosen.size() < wanted && monster->get<MonsterBehavior>()->AImode_ == mode)
                chosen.push_back(monster);
    return chosen;
}
